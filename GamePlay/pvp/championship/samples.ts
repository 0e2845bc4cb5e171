import { BUN_CHIPS } from "#content/items";
import type { Samples } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import type { Call } from "../../../server/Feature";
import { makeUp } from "../../../server/features/warRoll/moments";
import { state } from "../../../server/features/warRoll/state";
import { sampleFight } from "../../battle/screens/sampleFight";
import { ChatGameType } from "../../chat/channels";
import { anybody, friend, say } from "../../chat/sampleTalk";
import type { SamplePlayers, SampleTimes } from "../../sampleGame";
import { Rank_Type } from "../../social/ranks/rankTypes";
import type { StoredMatch } from "./JWKOFBattleView";
import { readRaceBoard } from "./ways";

/** A match that the left side won in two rounds, and a bet on the right one. */
async function match(): Promise<StoredMatch> {
  const battleData = await sampleFight("DuelServer", "Begin", {});
  const sides = [battleData.owner![0]!, battleData.target![0]!];
  const stat = sides.map(({ id, name, avatarInfo }) => ({ playerId: id, playerName: name, avatarInfo }));
  const round = { win: true, battleTime: 20, stat: stat.map((side) => ({ ...side, hero: [], gun: [], skill: [] })) };
  const battleEndInfo = { ...round, rounds: [round, round], ownerScore: 12, targetScore: -12 };
  return { battleData, battleEndInfo, myBetId: sides[1]!.id };
}

const model = () => getModel("RollWarModel");
const entered = (): Promise<void> => new Promise((done) => model().getPlayerData(done));
const entering =
  <D>(data: D) =>
  async (): Promise<D> => {
    await entered();
    return data;
  };
const at = (tabIdx: number) => entering({ tabIdx });
const [SATURDAY, GROUPS, LAST_FOUR, FINALS, MONDAY] = [
  "2027-03-13 20:00",
  "2027-03-14 20:09",
  "2027-03-14 20:16",
  "2027-03-14 20:24",
  "2027-03-15 12:00",
];
/** The two who can be bet on. */
const sides = async () => {
  await entered();
  const ids = model()
    .getGuess()!
    .opposingSides!.map(({ id = 0 }) => id);
  await new Promise<void>((done) => model().getPlayersSimpleInfo(ids, done));
  return ids.map((id) => model().getPlayerInfo(id)!);
};
const won = async () => {
  const [one, two] = await sides();
  const [player1, player2] = [one!.uid, two!.uid];
  return { player1, player2, win: true, winnerId: player1, winNum: 150, myBetId: player1 };
};
const guesses = async () => {
  const ids = (await sides()).map(({ uid }) => uid);
  const opposingSides = ids.map((id, i) => ({ id, odds: 1300 + 500 * i, score: i ? -20 : 20, betAmount: 900 }));
  const bet = { opposingSides, winnerId: ids[0]!, myBetNum: 100, battleId: 0 };
  return {
    guesses: [
      { ...bet, round: 6, myBetId: ids[1]! },
      { ...bet, round: 10, myBetId: ids[0]! },
    ],
  };
};

export const times: SampleTimes = {
  "MainView:championship": SATURDAY,
  "RollWarMainView:own": MONDAY,
  "RollWarMainView:race": SATURDAY,
  "RollWarMainView:groups": GROUPS,
  "RollWarMainView:finals": FINALS,
  "RollWarMainView:third": "2027-03-14 20:22",
  "RollWarMainView:champion": "2027-03-14 20:27",
  // Made of a duel, and those rest at weekends.
  JWKOFBattleView: "2027-03-10 12:00",
  RollWarMainView: MONDAY,
  "RollWarMainView:bets": LAST_FOUR,
  "RollWarMainView:decided": "2027-03-14 20:18",
  "RollWarMainView:pause": MONDAY,
  RollWarYugaoDialog: "2027-03-13 19:00",
  RollWarJinCaiDialog: SATURDAY,
  RollWarRank: GROUPS,
  BettingDialog: SATURDAY,
  BettingRecordsDialog: LAST_FOUR,
  RollWarJingCaiResultDialog: LAST_FOUR,
};
/** The player is in the race, too, and has won and lost before. */
function race(call: Call): void {
  makeUp(call);
  const now = state(call);
  const [match] = now.pairs;
  const rival = match!.player2;
  match!.player1 = call.id;
  now.order[9] = call.id;
  const log = (score: number, winner: number) => ({
    battleId: 0,
    winner,
    attacker: { playerId: call.id, score },
    defender: { playerId: rival, score: 0 - score },
  });
  call.own.championship.logs.push(log(20, call.id), log(-18, rival), log(22, call.id));
}
export const players: SamplePlayers = {
  /** The street while the whole city watches. */
  "MainView:championship"() {},
  "RollWarMainView:race": race,
  BettingDialog: ({ player }) => void player.bag.items.push({ id: BUN_CHIPS, count: 350 }),
  "RollWarMainView:bets"(call) {
    call.player.bag.items.push({ id: BUN_CHIPS, count: 350 });
    const bet = JSON.stringify({ playerName1: "Bagel Benny", playerName2: "Kiwi Karl" });
    const loud = { from: anybody, says: "手套戴好！" };
    say(call, [loud, { from: friend, says: bet, type: ChatGameType.WarRollBet }], -1);
  },
};

export default {
  JWKOFBattleView: match,
  RollWarMainView: at(0),
  "RollWarMainView:bets": at(1),
  "RollWarMainView:decided": at(1),
  "RollWarMainView:pause": at(1),
  "RollWarMainView:own": at(2),
  "RollWarMainView:race": at(2),
  "RollWarMainView:groups": at(3),
  "RollWarMainView:finals": at(3),
  "RollWarMainView:third": at(3),
  "RollWarMainView:champion": at(3),
  BettingDialog: async () => ({ card: (await sides())[0]!, power: 2_840_000, odds: 1300 }),
  BettingRecordsDialog: guesses,
  "BettingRecordsDialog:empty": { guesses: [] },
  RollWarJingCaiResultDialog: won,
  RollWarRewardDialog: {},
  RollWarRank: async () => {
    await entered();
    await new Promise<void>(readRaceBoard);
    return { rankId: Rank_Type.rollWar };
  },
  RollWarYugaoDialog: entering({}),
  RollWarJinCaiDialog: async () => {
    await sides();
    return {};
  },
} satisfies Samples;
