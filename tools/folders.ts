// The folders of GamePlay from the ground up: each imports only from those before it.
import { importsOf, strip } from "./imports";

const folders = [
  "net",
  "shared",
  "sdk",
  "uikit",
  "battle",
  "shell",
  "startup",
  "heroes",
  "formations",
  "treasures",
  "gear",
  "player",
  "items",
  "bag",
  "chests",
  "mail",
  "chat",
  "streamers",
  "pve",
  "social",
  "pvp",
  "activities",
  "draws",
  "shop",
  "exploration",
  "mining",
  "city",
  "camps",
  "union",
  "unionwars",
  "guide",
  "demo",
];
/** These look at the whole game. */
const seesAll = /\.test\.ts$|\/samples?(\/|\w*\.ts$)|^GamePlay\/(showcase|testing|startup\/dev)\//;
const folderOf = (file: string): string | undefined => /^GamePlay\/(\w+)\//.exec(file)?.[1];

/** By file: what it imports when the game runs. */
type Needs = Map<string, string[]>;

/** All but rules and numbers: those need nothing of the running game but its language, and neither does what they import. */
function runningIn(needs: Needs): Set<string> {
  const running = new Set<string>();
  const runs = (file: string) =>
    file !== "main/text.ts" && (running.has(file) || !/^(GamePlay|content|proto)\//.test(file));
  for (let before = -1; before < running.size; ) {
    before = running.size;
    for (const [file, targets] of needs) if (targets.some(runs)) running.add(file);
  }
  return running;
}

/** Imports that run upwards, a line each; rules, numbers and types may come from everywhere. */
export function upwards(sources: Map<string, string>): string[] {
  const needs: Needs = new Map(
    [...sources].map(([file, code]) => {
      const imports = importsOf(file, strip(code)).filter(({ type }) => !type);
      const index = (to: string) => to.replace(/\.ts$/, "/index.ts");
      return [file, imports.map(({ to }) => (sources.has(index(to)) ? index(to) : to))];
    }),
  );
  const running = runningIn(needs);
  return [...needs].flatMap(([file, targets]) => {
    const own = folderOf(file);
    if (!own || seesAll.test(file)) return [];
    const place = folders.indexOf(own);
    if (place < 0) return [`${file}: tools/folders.ts does not say where "${own}" stands`];
    const isAbove = (to: string) => {
      const other = folderOf(to);
      return other && other !== own && !folders.slice(0, place).includes(other) && running.has(to);
    };
    return targets.filter(isAbove).map((to) => `${file} imports ${to}: "${folderOf(to)}" stands above "${own}"`);
  });
}
