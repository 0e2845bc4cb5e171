// Fights the battles that it is sent, one after the other, and says how each ended.
import { parentPort } from "node:worker_threads";
import { fillTab } from "#content/tab";
import { tables } from "#content/tables.gen";
import { decode } from "#proto/codec";
import { BEGUN } from "./ends";
import { fought } from "./fight";

fillTab(tables);
parentPort!.on("message", (battle: Uint8Array) => {
  parentPort!.postMessage(BEGUN);
  const { info, result, frames } = decode("BattleReplay", battle);
  parentPort!.postMessage(fought(info!, { result, frames }));
});
