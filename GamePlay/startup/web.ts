// The game on a web page.
import { error } from "#engine/log";
import { browserPlatform } from "#engine/platform/browser";
import { openByName } from "./openByName";
import { startGame } from "./startGame";

async function start(): Promise<void> {
  const canvas = document.querySelector("canvas")!;
  await startGame(browserPlatform(canvas), canvas);
  const asked = new URLSearchParams(location.search).get("screen") ?? "ShowcaseView";
  openByName(asked, () => {
    document.title = `ready ${asked}`;
  });
}
start().catch((e) => error("start", e));
