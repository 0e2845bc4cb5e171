/*
 * Builds the sample states in which the streamers' screens can be opened by themselves. `beginner`
 * only sets the stage, `producer` adds items and streamers to it, and `breaking` changes one of
 * these, so each builds on the one before. The two exported tables share their keys: one holds
 * what a screen is opened with, the other the player who opens it.
 */
import { BEAR, FLOWERS, PLANE } from "#content/items";
import { BEA, FLOSSIE, FOX, GRAN, LILLY, MAX, NATE, PETE, pieceOf, SID, stepOf } from "#content/streamers";
import { firstStage } from "#content/tables/stages/stage";
import { STREAMERS_FROM } from "#content/tables/streamers/vtuber";
import type { Samples } from "#main/BaseView";
import type { Call } from "../../server/Feature";
import { grant } from "../../server/features/items";
import { joins } from "../../server/features/vtuber";
import type { SamplePlayers } from "../sampleGame";

const STAGE = firstStage + STREAMERS_FROM - 1;

/** The studio has just opened: somebody wants to join. */
export const beginner = ({ player }: Call): void => void (player.battle.stageId = STAGE);

/** Six are on air, one can join, and somebody waits for everything that there is. */
export function producer(call: Call): void {
  beginner(call);
  grant(call, [
    [FLOWERS, 12],
    [BEAR, 4],
    [PLANE, 2],
    [pieceOf(BEA), 20],
    [pieceOf(PETE), 12],
    [pieceOf(FOX), 4],
    [pieceOf(MAX), 30],
  ]);
  // Everything is taken by default: `levelReward` equals the level, so no gift is due, and from
  // level 15 on the second letter is answered as well. `more` is assigned last and can undo this.
  // With 0 steps `lastBreakPoint` stays 0.
  const has = (id: number, level: number, extraExp: number, steps: number, more: object = {}) =>
    Object.assign(joins(call, id), {
      level,
      extraExp,
      lastBreakPoint: steps && stepOf(id, steps),
      levelReward: level,
      chatRewards: [stepOf(id, 3), ...(level < 15 ? [] : [stepOf(id, 6)])],
      dailyPrivilege: true,
      ...more,
    });
  has(NATE, 24, 3000, 3);
  has(LILLY, 21, 1200, 3);
  // At level 18 the second letter would count as answered; leaving it out makes it wait.
  has(MAX, 18, 1900, 2, { chatRewards: [stepOf(MAX, 3)] });
  has(SID, 12, 600, 2);
  // Gifts for levels 4 to 9 are still due, as only those up to 3 were taken.
  has(FLOSSIE, 9, 90, 1, { levelReward: 3 });
}

/** One of them waits at a breakthrough. */
const breaking = (call: Call): void => {
  // Must come first: it lets MAX join, and without that entry the assignment below would throw.
  // The last breakthrough stays the second.
  producer(call);
  Object.assign(call.player.live.vtubers[MAX]!, { level: 20, extraExp: 5000 });
  grant(call, [[PLANE, 3]]);
};
const closeCall = () => {};

export default {
  VtuberMainView: {},
  "VtuberMainView:new": {},
  "VtuberMainView:quiet": {},
  VtuberLayer: {},
  VtuberDetailView: { selvtuberId: MAX },
  "VtuberDetailView:joins": { selvtuberId: BEA },
  "VtuberDetailView:tasks": { selvtuberId: GRAN },
  "VtuberDetailView:breaks": { selvtuberId: MAX },
  VtuberDetailView_Level: { view: { playGiftEffect: closeCall }, vtuberId: MAX, closeCall },
  VtuberLevelRewardDialog: { vtuberId: FLOSSIE },
  VtuberShowView: { selvtuberId: MAX },
  VtuberBreakView: {
    selvtuberId: MAX,
    breId: stepOf(MAX, 3),
    lastBreId: stepOf(MAX, 2),
    lastLv: 20,
    closeCall,
  },
} satisfies Samples;

export const players: SamplePlayers = {
  VtuberMainView: producer,
  "VtuberMainView:new": beginner,
  "VtuberMainView:quiet"(call) {
    // The bag is emptied after `producer` has filled it, so neither gifts nor pieces are left
    // while the streamers stay.
    producer(call);
    call.player.bag.items = [];
  },
  VtuberLayer: producer,
  VtuberDetailView: producer,
  "VtuberDetailView:joins": producer,
  "VtuberDetailView:tasks": producer,
  "VtuberDetailView:breaks": breaking,
  VtuberDetailView_Level: producer,
  VtuberLevelRewardDialog: producer,
  VtuberShowView: producer,
  VtuberBreakView: producer,
};
