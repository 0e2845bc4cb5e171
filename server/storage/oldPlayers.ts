// Takes over players from the file in which they were kept before: a line for every request that changed something.
import { existsSync, readFileSync, renameSync } from "node:fs";
import { log } from "#engine/log";
import type { Store } from "./Store";

type Rec = Record<string, any>;

function linesOf(file: string): { id: number; data?: Rec; own?: Rec }[] {
  return readFileSync(file, "utf8")
    .split("\n")
    .flatMap((line) => {
      try {
        return JSON.parse(line);
      } catch {
        return []; // a crash cut it short
      }
    });
}

/** Does nothing when the store has players of its own. */
export function takeOver(file: string, store: Store): void {
  const [own] = store.keys("player/");
  if (own || !existsSync(file)) return;
  const players = new Map<number, { data: Rec; own: Rec }>();
  for (const { id, data, own } of linesOf(file)) {
    // A later line replaces whole fields, not what is inside them: a bag with 5 gold and then one
    // with 8 gives 8, and fields that the later line lacks stay.
    const { data: before, own: ownBefore } = players.get(id) ?? {};
    players.set(id, { data: { ...before, ...data }, own: { ...ownBefore, ...own } });
  }
  const kept: Rec = {};
  for (const [id, { data, own }] of players) {
    const { account, lastSn, ...rest } = own;
    // Skips whoever could not be found again: without a whole number as id, an account or a user.
    if (!Number.isSafeInteger(id) || typeof account !== "string" || !data.user) continue;
    const ownNow = { ...rest, account, dayHere: rest.day, asked: { last: lastSn, kept: [] } };
    for (const [key, value] of Object.entries(data)) kept[`player/${id}/data/${key}`] = value;
    for (const [key, value] of Object.entries(ownNow)) kept[`player/${id}/own/${key}`] = value;
    kept[`shared/account/${account}`] = id;
    // Written anew for each player, so that `lastId` ends as the highest id, in whatever order
    // they come.
    kept["shared/server"] = {
      openTime: data.serverInfo.openTime,
      lastId: Math.max(id, kept["shared/server"]?.lastId ?? 0),
      done: {},
    };
  }
  // Thrown before anything is written or renamed, so store and file stay as they were.
  if (!kept["shared/server"])
    throw new Error(`no player in ${file} can be read. To begin anew, without players, move it away`);
  // One write, so that a crash can't leave half of the players. Ending before the rename does no
  // harm: the next start finds players in the store and returns early.
  store.write(Object.entries(kept).map(([key, value]) => [key, JSON.stringify(value)]));
  renameSync(file, `${file}.old`);
  log(`${players.size} players taken over from ${file}`);
}
