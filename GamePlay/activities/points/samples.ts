/*
 * Sets up players, opening data and days for the screens of the jar and the swaps. The three maps
 * share their keys: a sample finds its player, its day and what it is opened with under one name.
 */
import { CAMP_TICKET, FAIR_TICKET, POLISH, TEA, TIP } from "#content/items";
import type { Samples } from "#main/BaseView";
import type { Call } from "../../../server/Feature";
import { credit, grant } from "../../../server/features/items";
import type { SampleDays, SamplePlayers } from "../../sampleGame";
import { samplePage } from "../samplePage";

const [JAR, SWAPS, DAY] = [12, 13, 26];

/** So many tips are in the jar; the gifts up to `taken` are gone. */
const jar =
  (tips: number, taken: number) =>
  (call: Call): void => {
    // The jar is taken to be the first score record, so the sample's day must be one on which the
    // player has it.
    const [record] = call.player.act.score;
    // Gift ids count from 1: `taken` = 2 gives [1, 2], and 0 gives an empty list.
    record!.hasTaken = Array.from({ length: taken }, (_, i) => i + 1);
    // One number for each job in order; a seventh job would get undefined.
    for (const [i, { progs }] of record!.task.jobs.entries()) progs[0]!.prog = [1, 3, 2, 4, 1, 0][i]!;
    record!.task.jobs[0]!.hasTake = true;
    credit(call, TIP, tips);
  };
function trader(call: Call): void {
  grant(call, [
    [TEA, 12],
    [POLISH, 70],
    [FAIR_TICKET, 3],
    [CAMP_TICKET, 4],
  ]);
  // One swap already made on the last job of the newest record.
  const last = call.player.act.normal.at(-1)!.task.jobs.at(-1)!;
  last.exTimes = 1;
}

export default {
  ActScoreLayer: samplePage(JAR),
  "ActScoreLayer:empty": samplePage(JAR),
  "ActScoreLayer:out": samplePage(JAR),
  LimitRechargeLayer: samplePage(SWAPS),
  "NormalActView:tips": { actId: 301 },
} satisfies Samples;
export const players: SamplePlayers = {
  ActScoreLayer: jar(160, 2),
  "ActScoreLayer:empty": jar(0, 0),
  "ActScoreLayer:out": jar(260, 4),
  LimitRechargeLayer: trader,
  "NormalActView:tips": jar(160, 2),
};
export const days: SampleDays = {
  ActScoreLayer: DAY,
  "ActScoreLayer:empty": DAY,
  "ActScoreLayer:out": DAY,
  LimitRechargeLayer: DAY,
  "NormalActView:tips": DAY,
};
