// npm run life: three players on the real server for their first 14 days, four visits of eight minutes a day. Shows what
// came when; what players do with a feature stands in tools/life/, a file each.
import { fork } from "node:child_process";
import { once } from "node:events";
import { buildContent } from "./content";
import type { Kind, Life } from "./life/playing/live";

const DAYS = 14;
const [kind] = process.argv.slice(2) as Kind[];
// The players' side of the game stands on what the build writes.
if (!kind) await buildContent();
const { judge, show } = await import("./life/playing/judge");
const { kinds, live } = await import("./life/playing/live");
if (kind) process.send!(live(kind, DAYS));
else {
  // Each has the game for itself.
  const lives = await Promise.all(
    kinds.map(async (kind) => (await once(fork(import.meta.filename, [kind]), "message"))[0] as Life),
  );
  console.log(show(lives));
  // Luck has its part in it: what comes again and again is a matter for the tables.
  console.log(`\n${judge(lives).join("\n") || "Nobody waited too long, and what one spends decides."}`);
}
