// A server of its own process, to be killed: every evening it sends each player a letter. Says when it is done with one.
import { fillTab } from "#content/tab";
import { tables } from "#content/tables.gen";
import { Clock } from "../Clock";
import { toEverybody } from "../cards";
import { daily, type Feature } from "../Feature";
import type { Workers } from "../features/battles/ends";
import { sendMail } from "../features/mail";
import { Game } from "../Game";
import { features } from "../player";
import { diskStore } from "../storage/disk";

fillTab(tables);
const [file, time] = process.argv.slice(2);
const debug: Feature = features().find(([name]) => name === "debug")![1];
debug.happenings = { letters: { when: daily("12:00"), run: toEverybody, each: (call) => sendMail(call, 1) } };
const store = await diskStore(file!);
const { write } = store;
store.write = (changes) => {
  write(changes);
  process.stdout.write(".");
};
// Nobody fights, but with somebody there who could others have their turns between the letters.
new Game(new Clock(() => 1000 * Number(time)), store, undefined, {} as Workers);
setInterval(() => {}, 1000);
