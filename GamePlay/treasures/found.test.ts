/*
 * Plays 100 stages against the fake server, once for each of four random seeds, and compares the
 * finds with the table of pace. Stages and new days grant tickets, `spend` turns them into draws,
 * and `make` turns the pieces into treasures, stars and album rewards. At each marked stage a seed
 * adds a quarter of its counts, so `found` ends up holding averages.
 */
import { afterEach, expect, test, vi } from "vitest";
import { GALLERY_TICKET, TREASURE_TICKET } from "#content/items";
import { tab } from "#content/tab";
import { firstStage } from "#content/tables/stages/stage";
import { net } from "#net/fakeServer";
import { RET } from "#proto/RET";
import appraisal from "../../server/features/appraisal";
import { grant } from "../../server/features/items";
import { randomFrom } from "../../server/testing/network";
import { play } from "../../server/testing/play";
import { albumState } from "./rules/albumRules";

const APPRAISED = 12;
const [APPRAISALS, BACK_KITCHEN] = [1, 3];
/**
 * Hours that pass at stage n: none up to 15, then a seventh more for each stage, so 1 hour at
 * stage 22 and about 12 at stage 100.
 */
const idle = (n: number): number => Math.max(0, (n - 15) / 7);

const answer = (service: string, method: string, request: object) =>
  net.answer(service as "DrawServer", method as "Treasure", request)!.result!.code === RET.Success;
/**
 * Repeats a request until the server refuses it, so it ends only for requests that use something
 * up.
 */
const allOf = (service: string, method: string, request: object): void => {
  while (answer(service, method, request));
};
/** Tries with every ticket. */
function spend(): void {
  for (const id of [APPRAISALS, BACK_KITCHEN]) answer("DrawServer", "TreasureFree", { id });
  // What the tasks give in the first round can still be spent in the second.
  for (let round = 0; round < 2; round++) {
    for (const id of [APPRAISALS, 5, 4, BACK_KITCHEN]) allOf("DrawServer", "Treasure", { id, count: 1 });
    for (const id of Object.keys(tab.treasureTask).map(Number))
      answer("DrawServer", "TreasureTakeAwd", { id: APPRAISALS, ids: [id] });
  }
}
/** Makes of the pieces what can be made. */
function make(): void {
  for (const id of Object.keys(tab.treasure).map(Number))
    for (const step of ["Merge", "UpStar", "TakeAlbumExp"]) allOf("TreasureServer", step, { id, count: 1 });
  allOf("TreasureServer", "TakeAlbumReward", { count: 1 });
}

afterEach(() => void vi.restoreAllMocks());

test("who just plays finds by each stage about what the table of pace says", { timeout: 60_000 }, () => {
  const marks = [16, 25, 40, 60, 80, 100];
  const seeds = [1, 2, 3, 4];
  const found = marks.map(() => [0, 0]);
  for (const seed of seeds) {
    vi.spyOn(Math, "random").mockImplementation(randomFrom(seed));
    const game = play();
    let [hours, today] = [0, -1];
    for (let n = 1; n <= marks.at(-1)!; n++) {
      hours += idle(n);
      game.game.change(game.id, (call) => {
        const { battle } = call.player;
        // `stageId` still names the stage just beaten, so this grant has to come before the next
        // line moves it on. Stage 1 has none behind it.
        grant(call, tab.stage[battle.stageId]!.award?.filter(([item]) => n > 1 && item === TREASURE_TICKET) ?? []);
        battle.stageId = firstStage + n - 1;
        const day = Math.floor(hours / 24);
        // `today` starts at -1, so stage 12 counts as a new day although no hours have passed yet.
        if (n >= APPRAISED && day > today) {
          today = day;
          appraisal.newDay(call);
          const boxes = Object.values(tab.taskDailyAward).flatMap((row) => row!.aw);
          grant(
            call,
            boxes.filter(([item]) => item === TREASURE_TICKET || item === GALLERY_TICKET),
          );
        }
      });
      if (n < APPRAISED) continue;
      spend();
      // Those who look every fifth time find the same.
      if (n % 5 && !marks.includes(n)) continue;
      make();
      const { treasure, album } = game.game.read(game.id).data.Treasures;
      const mark = marks.indexOf(n);
      if (mark < 0) continue;
      found[mark]![0]! += Object.keys(treasure).length / seeds.length;
      found[mark]![1]! += albumState(album).takenId / seeds.length;
    }
  }
  for (const [i, n] of marks.entries()) {
    const { treasures, album } = tab.pace[firstStage + n - 1]!;
    const [owned, rows] = found[i]!;
    expect.soft(owned, `treasures by stage ${n}`).toBeGreaterThanOrEqual(treasures.length);
    // The average may fall short by less than one row: for a pace of 5, anything above 4 passes.
    expect.soft(rows, `album by stage ${n}`).toBeGreaterThan(album - 1);
  }
});
