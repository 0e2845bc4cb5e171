/*
 * Supplies what the duel screens need to be opened as samples. Entries of the default export are
 * either plain input or functions that prepare something first and then return it, often after a
 * request to the server. The players table adjusts the player's stored duel data, and times gives
 * the moment for a screen. Keys are screen names, with a variant after a colon where a screen has
 * several.
 */
import type { Samples } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { ask } from "#net/ask";
import { setLoaclDataWithUId } from "#uikit/playerStorage";
import { sampleFight, sampleMatch } from "../../battle/screens/sampleFight";
import type { SamplePlayers, SampleTimes } from "../../sampleGame";
import { duelFight } from "./fightDuel";
import { leagueLook } from "./leagueLook";
import { CITY, readDuelBoard, STREET } from "./showDuelBoard";

const [WEDNESDAY, SATURDAY] = ["2027-03-10 12:00", "2027-03-13 12:00"];

/** Points before and now, and the place on the ladder. */
const ended = (before: number, now: number, places: [before: number, now: number]) => {
  // What one side gains the other loses: 1195 to 1218 gives 23 and -23. Equal points count as a
  // defeat.
  const { result, sides, back } = sampleMatch(now > before, { points: now - before }, { points: before - now });
  const [left, right] = now > before ? [2, 1] : [0, 2];
  const rank = { before: places[0], now: places[1] };
  // After a defeat both values are the new score: 1218 to 1199 passes 1199 twice, so no fall
  // between leagues appears. A win keeps the two apart.
  const league = { before: Math.min(now, before), now, at: leagueLook };
  return {
    result,
    match: { sides, score: [left, right] as const, rank, league },
    about: "双队切磋",
    rewards: [],
    back,
  };
};
/**
 * Turns the callback of ask into a promise, so that samples can wait for the answer.
 */
const entered = (): Promise<void> =>
  new Promise((done) =>
    ask("DuelServer", "Enter", {}, ({ duelGame }) => {
      // The model is filled before the promise resolves, because whoever awaits it goes on to open
      // a screen that may read it.
      getModel("RollArenaModel").setEnterData(duelGame);
      done();
    }),
  );
/** As somebody who comes for the first time: nothing is news. */
const newcomer = async (): Promise<void> => {
  await entered();
  // This is the key that tellDuelNews reads. Zero counts as never having come, so it returns
  // before showing either message.
  setLoaclDataWithUId("rollSeason", 0);
};
/**
 * Returns a function, so the board is requested when the sample is opened and not when this module
 * loads. The rankId it resolves with is the same input that showDuelBoard passes.
 */
const board = (rankId: number) => () =>
  new Promise<{ rankId: number }>((done) => readDuelBoard(rankId, () => done({ rankId })));

const target = { name: "Captain Confetti", avatar: { avatar: 2007 }, power: 1_234_567, score: 1480 };
/**
 * A function, because the user's id has to be read when the sample is opened.
 */
const logs = () => {
  const me = getModel("UserModel").getUserId()!;
  const log = (attacker: [id: number, score: number], defender: [id: number, score: number], battleId: number) => ({
    attacker: { playerId: attacker[0], score: attacker[1] },
    defender: { playerId: defender[0], score: defender[1] },
    battleId,
    winner: attacker[1] > 0 ? attacker[0] : defender[0],
  });
  // In order: the player defends and wins, attacks and wins, then attacks for 0 points, which
  // makes the defender the winner. The second has battleId 0, for which showDuel gives a tip and
  // no replay.
  return { logs: [log([1201, -14], [me, 14], 3), log([me, 9], [1044, -9], 0), log([me, 0], [1290, 0], 2)] };
};

// ---- a duel of three rounds
const hero = (id: number, hp: number) => ({
  id,
  hp,
  level: 72,
  star: 6,
  stage: 9,
  gridId: 1,
  damage: 1e6,
  heal: 0,
  shield: 0,
  hurt: 5e5,
});
/**
 * The first fallen heroes have no hp left, and the gun goes only when every hero has. Six heroes
 * with 2 fallen leave four and the gun standing.
 */
const team = (ids: number[], gun: number, fallen: number) => ({
  hero: ids.map((id, i) => hero(id, i < fallen ? 0 : 60)),
  gun: [hero(gun, fallen === ids.length ? 0 : 40)],
  skill: [],
});
/**
 * The enemy's teams are the player's own in reverse order: enemy1 mirrors own2, and enemy2 mirrors
 * own1.
 */
const [own1, own2, enemy1, enemy2] = [
  [105, 101, 102, 103, 104, 109],
  [106, 107, 108, 110, 111, 112],
  [112, 111, 110, 108, 107, 106],
  [109, 104, 103, 102, 101, 105],
] as [number[], number[], number[], number[]];
const round = (win: boolean, ...stat: ReturnType<typeof team>[]) => ({ win, battleTime: 40, totalTime: 40, stat });
/**
 * A beaten team makes way for the next while the winner stays. own1 beats enemy1 and falls to
 * enemy2, which own2 then beats, so the match ends 2 to 1.
 */
const duel = {
  info: {
    owner: [{ id: 1, name: "百年老字号面馆传人", serveName: "1号街", avatarInfo: { avatar: 2001 } }],
    target: [{ id: 1201, name: "Captain Confetti", avatarInfo: { avatar: 2007 } }],
  },
  result: {
    win: true,
    battleTime: 120,
    totalTime: 120,
    rounds: [
      round(true, team(own1, 1000, 2), team(enemy1, 1000, 6)),
      round(false, team(own1, 1000, 6), team(enemy2, 1000, 3)),
      round(true, team(own2, 1000, 4), team(enemy2, 1000, 6)),
    ],
  },
};

export const times: SampleTimes = {
  JWDuelBattleView: WEDNESDAY,
  RollArenaView: WEDNESDAY,
  "RollArenaView:paid": WEDNESDAY,
  "RollArenaView:over": SATURDAY,
  RollArenaRank: WEDNESDAY,
  "RollArenaRank:street": WEDNESDAY,
  RollArenaRewardDialog: WEDNESDAY,
};
export const players: SamplePlayers = {
  RollArenaView: ({ player }) => void Object.assign(player.duel, { score: 1268, maxStage: 4, winTimes: 2 }),
  "RollArenaView:paid"({ player }) {
    // The taken ids run from 2 to 20, which is every stage from 2 up to maxStage.
    Object.assign(player.duel, {
      score: 2820,
      maxStage: 20,
      takenStageIds: Array.from({ length: 19 }, (_, i) => i + 2),
    });
    player.refresh.items[10] = { times: 6, buyTimes: 0 };
  },
  // Two wins and two losses make tasks of type 1 count 4 and the others 2.
  RollArenaRewardDialog: ({ player }) =>
    void Object.assign(player.duel, { winTimes: 2, failTimes: 2, takenDayIds: [1] }),
  // Stages 6 to 8 are reached but not yet taken.
  RollArenaRewardStageDialog: ({ player }) =>
    void Object.assign(player.duel, { score: 1590, maxStage: 8, takenStageIds: [2, 3, 4, 5] }),
  RollShowLevelUpDialog: ({ player }) => void Object.assign(player.duel, { score: 1310, maxStage: 5 }),
  RollShowTipDialog: ({ player }) => void Object.assign(player.duel, { score: 1218, maxStage: 4 }),
};

export default {
  JWDuelBattleView: async () => duelFight(await sampleFight("DuelServer", "Begin", {})),
  RollArenaView: newcomer,
  "RollArenaView:over": newcomer,
  RollArenaRank: board(CITY),
  "RollArenaRank:street": board(STREET),
  DuelMatchView: { target, points: 1268, found: () => {} },
  RollShowTipDialog: async () => {
    await entered();
    return { target, score: 18 };
  },
  RollArenaLogDialog: logs,
  "RollArenaLogDialog:empty": { logs: [] },
  RollArenaLogDetailDialog: () => {
    // The replay is built at load with a placeholder id. Its owner becomes the current user here,
    // in place, or 0 if there is none.
    duel.info.owner[0]!.id = getModel("UserModel").getUserId() ?? 0;
    return { battleReplay: duel, fighterScore1: 14, fighterScore2: -14 };
  },
  RollArenaRewardDialog: async () => {
    // The day page reads its counts and states from the model, so the server's answer has to be
    // there first.
    await entered();
    return { index: 1, myRank: 12 } as const;
  },
  "RollArenaRewardDialog:street": { index: 3, myRank: 12 },
  "RollArenaRewardDialog:city": { index: 4, myRank: 0 },
  "BattleWinDialog:duel": ended(1195, 1218, [262, 257]),
  "BattleFailDialog:duel": ended(1218, 1199, [257, 261]),
} satisfies Samples;
