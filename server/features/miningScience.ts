// What the mine's finds are researched for: one thing at a time.
import { DIAMONDS } from "#content/items";
import { tab } from "#content/tab";
import { RET } from "#proto/RET";
import {
  isUnlocked,
  levelOf,
  priceOfTime,
  researchTime,
  VIDEO_SECONDS,
} from "../../GamePlay/mining/science/scienceRules";
import { type Call, type Feature, Refusal } from "../Feature";
import { countVideo } from "./ads";
import { pay } from "./items";
import { hasMineCard, mineOf } from "./mining";

/**
 * One research at a time is started, shortened and brought to its end, which raises the level of
 * its group by one. Starting and speeding up both go through endAt, which sets the end and
 * finishes at once if that has come. Otherwise overdue finishes it later. The group in
 * researchingId marks the mine as busy, and 0 means idle.
 */
const RESEARCH_VIDEO = 21;

/** When the research ends; 0 while there is none. */
export const own = () => ({ research: 0 });

/** It has ended: the level is there. */
function finish({ player, own }: Call): void {
  const { miningAdventure: mine } = player;
  const { researchingId: group, scienceInfo } = mine;
  scienceInfo[group] = { level: levelOf(scienceInfo, group) + 1 };
  mine.researchingId = 0;
  // Without this, overdue would find the old end again and finish a second time.
  own.research = 0;
}
function mustBeRunning(call: Call) {
  const mine = mineOf(call);
  if (!mine.researchingId) throw new Refusal(RET.Refused);
  return mine;
}
function endAt(call: Call, time: number): void {
  // The end is kept twice, for the player's record and for overdue, and both must change together.
  call.player.miningAdventure.researchEndTime = call.own.research = time;
  if (time <= call.now) finish(call);
}

export default {
  overdue(call) {
    const { research } = call.own;
    if (research && research <= call.now) finish(call);
  },

  services: {
    MiningAdventure: {
      UpgradeScience(call, { scGroupId: group }) {
        const mine = mineOf(call);
        // Rows are numbered by group and present level: group 12 at level 3 looks up row 1203. A
        // row that is absent or has no cost cannot be researched.
        const row = tab.minerScience[100 * group + levelOf(mine.scienceInfo, group)];
        if (mine.researchingId || !row?.cost || !isUnlocked(mine.scienceInfo, row)) throw new Refusal(RET.Refused);
        pay(call, ...row.cost);
        mine.researchingId = group;
        endAt(call, call.now + researchTime(mine.scienceInfo, row, hasMineCard(call)));
      },
      /** By a video, or for diamonds at today's price. */
      SpeedUpResearch(call, { ad }) {
        const { researchEndTime } = mustBeRunning(call);
        const left = researchEndTime - call.now;
        if (ad) countVideo(call, RESEARCH_VIDEO);
        else pay(call, DIAMONDS, priceOfTime(left));
        // Paying with diamonds moves the end to exactly now, so endAt grants the level within this
        // request. A video does so only if it covers all that is left.
        endAt(call, researchEndTime - (ad ? Math.min(VIDEO_SECONDS, left) : left));
      },
      /** What has ended is there already. */
      RefreshScience(call) {
        mineOf(call);
      },
    },
  },
} satisfies Feature;
