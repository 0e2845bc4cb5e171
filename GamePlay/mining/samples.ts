/*
 * Makes up data and players with which the mine's screens can be shown. The default export holds
 * what a screen is opened with, and `players` holds, by the same kind of key, a function that
 * prepares the player; what follows a colon in a key names another state of the same screen.
 * Nearly all the functions go through `miner`, which hires a crew, fills the bag, digs by the
 * game's own rules and then sets score, science and errands by hand.
 */
import { BOLTS, BOMB, DIAMONDS, FAIR_TICKET, GOLD_DRILL, LASER, TEST_TUBES } from "#content/items";
import { tab } from "#content/tab";
import { firstStage } from "#content/tables/stages/stage";
import type { Samples } from "#main/BaseView";
import type { Call } from "../../server/Feature";
import { grant } from "../../server/features/items";
import { employ } from "../../server/welcome";
import type { SamplePlayers } from "../sampleGame";
import { creditsGoal } from "./dig/boxRules";
import { DigMode, lightOf, placeOf, refusal, settle, strike } from "./dig/shaft";

const STAGE = firstStage + 40;
const HOUR = 3600;
const crew = [101, 102, 106, 109, 111, 116, 117, 118, 122, 124];

/** Has dug as far as a row, always where it is lowest. */
function digDown({ player: { miningAdventure: mine } }: Call, depth: number): void {
  mine.initReward = true;
  // Each round looks at the light again, because a strike changes what can be reached. There has
  // to be at least one allowed place in every round: `reduce` has no start value and throws on an
  // empty list.
  while (mine.lowestY < depth) {
    const light = lightOf(mine);
    const places = [...light.lit].map(placeOf).filter((place) => !refusal(mine, DigMode.Drill, place, light));
    // With `>=` the later of two places in the same row wins.
    const lowest = places.reduce((best, place) => (place.row >= best.row ? place : best));
    strike(mine, DigMode.Drill, lowest);
    settle(mine);
  }
}
/** Somebody who has been down there for a while. */
function miner(call: Call, depth = 22): void {
  const { player, now } = call;
  player.battle.stageId = STAGE;
  for (const id of crew) employ(call, id);
  grant(call, [
    [TEST_TUBES, 240],
    [BOLTS, 86],
    [DIAMONDS, 12_345],
    [GOLD_DRILL, 12],
    [BOMB, 5],
    [LASER, 2],
  ]);
  digDown(call, depth);
  const { miningAdventure: mine } = player;
  // Set after the digging, so that the score is 150 whatever the strikes did to it.
  mine.score = 150;
  mine.scienceInfo = { 101: { level: 5 }, 102: { level: 5 }, 103: { level: 3 }, 104: { level: 2 } };
  // With `out` 0 the start stays 0, which means not sent yet; with 2 * HOUR it is `now` - 7200.
  const errand = (Id: number, taskId: number, out = 0, heroes: number[] = []) => ({
    Id,
    taskId,
    startTime: out && now - out,
    getTaskTime: now - HOUR,
    heroes,
  });
  mine.tasks = {
    1: errand(1, 1, 2 * HOUR, [101]),
    2: errand(2, 2),
    3: errand(3, 6, HOUR, [111, 116]),
    4: errand(4, 12),
    5: errand(5, 8, HOUR, [117]),
  };
}
const item = (id: number, count: number) => ({ id, count });
const crates = {
  id: 9,
  normalIndex: 0,
  getSuper: false,
  normal: [item(TEST_TUBES, 15), item(BOLTS, 15)],
  superRe: item(FAIR_TICKET, 3),
};
/**
 * The same errand as number 3 of `miner`. Only a call knows the time, so the start is simply 1,
 * which is enough to differ from the 0 of `waiting`.
 */
const running = { Id: 3, taskId: 6, startTime: 1, getTaskTime: 1, heroes: [111, 116] };
const waiting = { Id: 2, taskId: 2, startTime: 0, getTaskTime: 1, heroes: [] };
/** A research that goes on for a while. */
const researches = (call: Call): void => {
  miner(call);
  // Ends 42 * 60 + 10 = 2530 seconds from now, and the next line gives `call.own.research` the
  // same end.
  Object.assign(call.player.miningAdventure, { researchingId: 103, researchEndTime: call.now + 42 * 60 + 10 });
  call.own.research = call.player.miningAdventure.researchEndTime;
};

export default {
  MineDigView: undefined,
  "MineDigView:new": undefined,
  "MineDigView:deep": undefined,
  MineBlindBoxDialog: crates,
  "MineBlindBoxDialog:open": { ...crates, normalIndex: 1 },
  MineCreditsDialog: { items: [item(GOLD_DRILL, 10), item(BOMB, 3), item(FAIR_TICKET, 2)] },
  MinePreviewDialog: { stage: 28 },
  MineEmployeeDialog: {},
  "MineEmployeeDialog:empty": {},
  MineEmployeeRewardDialog: waiting,
  MineEmployeeSendDialog: { slot: 0, task: waiting },
  MineEmployeeAdWd: running,
  "MineEmployeeAdWd:videos": running,
  MineEmployeeGetRewardDialog: { isDouble: true, rewards: [item(TEST_TUBES, 16), item(DIAMONDS, 4)] },
  MineScienceView: undefined,
  "MineScienceView:busy": undefined,
  MineScienceUpSucess: { id: 103 },
  MineScienceAllAttrDetail: undefined,
} satisfies Samples;

export const players: SamplePlayers = {
  MineDigView: miner,
  "MineDigView:new": ({ player }) => void (player.battle.stageId = STAGE),
  "MineDigView:deep": (call) => miner(call, 84),
  MineBlindBoxDialog: miner,
  "MineBlindBoxDialog:open": miner,
  MineCreditsDialog(call) {
    miner(call);
    // Has to come after `miner`, which sets the score to 150.
    call.player.miningAdventure.score = creditsGoal();
  },
  MineEmployeeDialog: miner,
  MineEmployeeRewardDialog: miner,
  MineEmployeeSendDialog: miner,
  MineEmployeeAdWd: miner,
  "MineEmployeeAdWd:videos": (call) => {
    miner(call);
    // This switch is all that sets the sample apart from the plain one; both open with `running`.
    call.player.switch.ids.push(tab.advertiseAdd[22]!.systemSwitch);
  },
  MineScienceView: miner,
  "MineScienceView:busy": researches,
  MineScienceUpSucess: miner,
  MineScienceAllAttrDetail: miner,
};
