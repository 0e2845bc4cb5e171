import { GOLD } from "#content/items";
import { Node } from "#engine/Node";
import type { Samples } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { ask } from "#net/ask";
import { setLoaclDataWithUId } from "#uikit/playerStorage";
import { sampleFight, sampleMatch } from "../../battle/screens/sampleFight";
import type { SamplePlayers, SampleTimes } from "../../sampleGame";
import { roomsOf } from "../../shell/hub/rooms";
import { cityFight, findRival, streetFight } from "./fightArena";

const [WEDNESDAY, FRIDAY, AFTER] = ["2027-03-10 12:00", "2027-03-12 12:00", "2027-03-14 22:30"];
/** A season in which nothing is news any more. */
const LATER = 1000;
const somewhere = new Node();
const arena = () => getModel("ArenaModel");
const entered = (): Promise<void> =>
  new Promise((done) =>
    ask("ArenaServer", "Enter", {}, (reply) => {
      arena().setEnterData(reply);
      done();
    }),
  );

const street = async () => {
  const id = await new Promise<number>(findRival);
  return streetFight(await sampleFight("ArenaServer", "Begin", { id, jump: true }));
};
const city = async () => {
  const [first] = await new Promise<{ rank?: number }[]>((done) =>
    ask("ArenaServer", "EnterPeak", {}, ({ chaps = [] }) => done(chaps)),
  );
  return cityFight(await sampleFight("ArenaServer", "PeakBegin", { rank: first!.rank! }));
};
const rivals = async () => {
  await entered();
  await new Promise<number>(findRival);
  return { challengeType: 1 } as const;
};

const fought = (win: boolean, points: number, rank: { before: number; now: number }) => {
  const { sides, ...data } = sampleMatch(win, { points }, { points: -points });
  return { ...data, about: "初级场", match: { sides, rank }, rewards: [{ id: GOLD, count: win ? 2000 : 500 }] };
};
const logs = [1004, 1250, 1101].map((enemyId, i) => ({
  enemyId,
  win: i !== 1,
  score: i === 1 ? -12 : 24,
  rank: i === 1 ? 0 : -31,
  battleId: i,
}));

export const times: SampleTimes = {
  "EntranceView:own": FRIDAY,
  ArenaView: WEDNESDAY,
  "ArenaView:city": FRIDAY,
  "ArenaView:new": WEDNESDAY,
  ArenaChallengeDialog: WEDNESDAY,
  "ArenaChallengeDialog:paid": WEDNESDAY,
  ArenaPeakTop3Dialog: AFTER,
};
export const players: SamplePlayers = {
  ArenaView: ({ player }) => void (player.arena.hasSignUp = false),
  "ArenaView:new": ({ player }) => {
    player.arena.hasSignUp = false;
    Object.assign(player.arena, { score: 1000, stage: 1, maxStage: 1, stageIds: [], battleTimes: 0 });
  },
  "ArenaChallengeDialog:paid": ({ player }) => void Object.assign(player.arena, { chapTimes: 5, rfTimes: 2 }),
  ArenaPeakTop3Dialog: ({ player }) => void (player.arena.top3 = [{ id: 1300 }, { id: 1299 }, { id: 1298 }]),
};

export default {
  /** The games as this player finds them. */
  "EntranceView:own": () => roomsOf("game"),
  ArenaView: async () => {
    await entered();
    return {};
  },
  "ArenaView:city": async () => {
    await entered();
    setLoaclDataWithUId("ArenaSignUpPeak", LATER);
    return {};
  },
  ArenaChallengeDialog: rivals,
  ArenaReportDialog: { logs, challengeType: 1 },
  "ArenaReportDialog:city": { logs, challengeType: 2 },
  "ArenaReportDialog:empty": { logs: [], challengeType: 1 },
  ArenaRewardDialog: async () => {
    await entered();
    return { city: false, challegeFunc: () => {} };
  },
  "ArenaRewardDialog:city": { city: true, challegeFunc: () => {} },
  ArenaNewStageDialog: { btn2: somewhere },
  PVPBattleView: street,
  "PVPBattleView:city": city,
  "BattleWinDialog:arena": fought(true, 24, { before: 212, now: 198 }),
  "BattleFailDialog:arena": fought(false, -16, { before: 198, now: 203 }),
} satisfies Samples;
