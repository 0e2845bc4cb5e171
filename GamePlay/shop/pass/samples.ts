/*
 * Sets up sample players and openings for the season's screens. `at` makes a player with a given
 * score and claims; the two tables at the end use the same names, so that a screen and its player
 * belong together.
 */
import { tab } from "#content/tab";
import type { Samples } from "#main/BaseView";
import type { Call } from "../../../server/Feature";
import activities from "../../../server/features/activities";
import seasonFund from "../../../server/features/seasonFund";
import { samplePage } from "../../activities/samplePage";
import type { SamplePlayers } from "../../sampleGame";

const [SEASON, BARBECUE] = [90, 290];
/** So far in the season; the gifts up to `taken` are gone. */
const at =
  (totalScore: number, taken: number, recharge = false) =>
  (call: Call): void => {
    // The order matters: the season is read from the player right after these two logins and must
    // exist by then.
    activities.login(call);
    seasonFund.login(call);
    const season = call.player.act.seasonFund[0]!;
    Object.assign(season, { totalScore, takenNormalId: taken, takenRechargeId: recharge ? taken : 0, recharge });
    // Five amounts in turn, so that the task list shows different states; the sixth job gets 1
    // again.
    for (const [i, { progs }] of season.task.jobs.entries()) progs[0]!.prog = [1, 60, 3, 10, 0][i % 5]!;
  };
const season = { actId: BARBECUE, openId: SEASON };

export default {
  SeasonPassLayer: samplePage(SEASON),
  "SeasonPassLayer:paid": samplePage(SEASON),
  "SeasonPassLayer:last": samplePage(SEASON),
  "ActivityWelfareView:pass": { actId: BARBECUE },
  SeasonBuyLevelDialog: season,
  "SeasonBuyLevelDialog:paid": season,
  SeasonBuySuperDialog: () => ({ foundData: tab.seasonFund[1]! }),
  SeasonGetExpDialog: season,
} satisfies Samples;
/**
 * 1240 points are level 11, so rows up to 12 are reached and, with 10 taken, two wait.
 */
export const players: SamplePlayers = {
  SeasonPassLayer: at(1240, 10),
  "SeasonPassLayer:paid": at(1240, 10, true),
  "SeasonPassLayer:last": at(9400, 51, true),
  "ActivityWelfareView:pass": at(1240, 10),
  SeasonBuyLevelDialog: at(1240, 10),
  "SeasonBuyLevelDialog:paid": at(1240, 10, true),
  SeasonGetExpDialog: at(1240, 10),
};
