// Appraisals and the rooms of the gallery: treasures are found by the try.
import { tab } from "#content/tab";
import type { TreasurePool } from "#content/tables/draws/treasureConfig";
import { TaskCond } from "#content/tables/pve/taskContent";
import { TalentType } from "#content/talents";
import type { DrawTreasure } from "#proto/gen/messages";
import { RET } from "#proto/RET";
import { APPRAISALS, mayTry, oddsOf, piecesOf, sureIn, untilOpen } from "../../GamePlay/draws/appraisal/appraisalRules";
import { isFor } from "../../GamePlay/treasures/rules/hideRule";
import { talentSum } from "../../GamePlay/treasures/rules/talentRules";
import { batchOf, draw, type Kind, payDraws } from "../draws";
import { type Call, type Feature, type Keeps, Refusal, type Whole } from "../Feature";
import { mustBeOpen } from "../unlocks";
import { take } from "./items";
import { did } from "./tasks";

export const data = (): Keeps<"drawTreasures"> => ({ drawTreasures: { treasures: [], mainTreasures: {} } });

/**
 * Ownership is read from the player's treasures at each question, so a find counts as owned from
 * the next draw on.
 */
const owned = ({ player }: Call, id: number): boolean => !!player.Treasures.treasure[id];
const treasures: Kind = { isNew: (call, id) => !owned(call, id), piecesOf };

/** What is counted of one pool; none of them shares anything. */
function counters({ player }: Call, drawId: number): Whole<DrawTreasure> {
  const { treasures } = player.drawTreasures;
  const known = treasures.find((pool) => pool.drawId === drawId);
  if (known) return known;
  treasures.push({ drawId, times: 0, free: 0, one: 0, ten: 0, dTimes: 0, redTimes: 0, takenIds: [] });
  return treasures.at(-1)!;
}
/** Some treasures are not for everybody: nobody finds what the odds don't show them. */
function isThere(call: Call, id: number): boolean {
  const { player, clock, serverDay: day, now } = call;
  // What the player owns stays in the odds even when its conditions no longer hold. Anything else
  // depends on VIP level, server day and local time.
  return owned(call, id) || isFor(id, { vip: player.vip.level, day, now: now + clock.timeZone });
}

/** A pool where the player may try. */
function poolOf(call: Call, id: number): TreasurePool {
  mustBeOpen(call, "treasureConfig");
  const pool = tab.treasureConfig[id];
  // untilOpen may ask for the tries made in other pools, so one pool can wait for another.
  if (!pool || untilOpen(pool, (from) => counters(call, from).times)) throw new Refusal(RET.Refused);
  return pool;
}
function appraise(call: Call, pool: TreasurePool, count: number): void {
  const counts = counters(call, pool.id);
  for (let n = 0; n < count; n++) {
    // Odds are worked out anew for each try, since the count of tries and the treasures owned
    // change within a batch.
    const odds = oddsOf(pool.id, counts.times, (id) => isThere(call, id));
    // Whether this try is the sure one must be asked before the counters move on.
    draw(call, odds, treasures, sureIn(pool, counts) === 1);
    counts.times++;
    // Runs from 0 to reT - 1: with reT 10, a 9 goes back to 0.
    counts.redTimes = (counts.redTimes + 1) % pool.reT;
  }
  did(call, TaskCond.Appraise, count);
}

/**
 * Every check comes before anything is paid. The second way to pay has a limit of its own for each
 * day.
 */
function appraisePaid(call: Call, id: number, asked: number | undefined, second: boolean): void {
  const pool = poolOf(call, id);
  const count = batchOf(asked);
  const counts = counters(call, id);
  if (!mayTry(pool, counts, count)) throw new Refusal(RET.Refused);
  if (second) {
    const most = (pool.timesD ?? 0) + talentSum(call.player, TalentType.Appraisals);
    // Counts tries, not batches: with 10 allowed and 5 used, a batch of 10 is refused.
    if (counts.dTimes + count > most) throw new Refusal(RET.Refused);
    counts.dTimes += count;
  }
  payDraws(call, pool, count, second);
  // Counts batches: ten tries raise "ten" by 1, though dTimes above rises by 10.
  counts[count === 1 ? "one" : "ten"]++;
  appraise(call, pool, count);
}

/** What videos pay with. */
export const appraiseByVideo = (call: Call): void => appraise(call, poolOf(call, APPRAISALS), 1);

export default {
  whole: ["drawTreasures"],
  newDay({ player: { drawTreasures } }) {
    // The tries in all, the way to the next sure one and the rewards taken go on over midnight.
    for (const pool of drawTreasures.treasures) Object.assign(pool, { free: 0, one: 0, ten: 0, dTimes: 0 });
  },

  services: {
    Draw: {
      TreasureFree(call, { id }) {
        const pool = poolOf(call, id);
        const counts = counters(call, id);
        // One free try a day where the pool has them; it leaves the counts of paid batches alone.
        if (!pool.freeON || counts.free) throw new Refusal(RET.Refused);
        counts.free = 1;
        appraise(call, pool, 1);
      },
      Treasure: (call, { id, count }) => void appraisePaid(call, id, count, false),
      TreasureDiamond: (call, { id, count }) => void appraisePaid(call, id, count, true),

      /** For coming often. */
      TreasureTakeAwd(call, { id, ids = [] }) {
        // Going through poolOf refuses a locked pool before its counter is read.
        const { times, takenIds } = counters(call, poolOf(call, id).id);
        take(call, takenIds, ids, (task) => {
          const row = tab.treasureTask[task];
          // Only the APPRAISALS pool has these rewards. A task that asks for 50 tries yields
          // undefined at 49.
          return id === APPRAISALS && row && row.times <= times ? row.re : undefined;
        });
      },
    },
  },
} satisfies Feature;
