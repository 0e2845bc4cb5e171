/*
 * Sample data for the trial battle and its victory dialog. The sample player has six heroes, a gun
 * and a skill saved for stage 101, which trialFight then reads.
 */
import type { Samples } from "#main/BaseView";
import battles from "../../../battle/screens/samples";
import type { SamplePlayers } from "../../../sampleGame";
import { recordsOf } from "./DrawBattleView";
import { trialFight } from "./fightTrial";
import { trialPlace } from "./trialRules";

/** Somebody stands there already. */
export const players: SamplePlayers = {
  DrawBattleView: ({ player: { act } }) => {
    const grid = Object.fromEntries([104, 105, 112, 103, 109, 106].map((id, i) => [i + 1, trialPlace(id, i + 1)]));
    act.timeLimitDraw[0]!.drawInfos[1]!.formation[101] = { team: [{ grid, gunId: 1000, skills: { 1: { id: 4 } } }] };
  },
};

/**
 * 9000 beats the former best time of 9500, while 80 hp only equals the old best.
 */
const records = () => recordsOf({ canSend: true, sendHP: 80, sendTime: 9000 }, { bestTime: 9500, bestHp: 80 });

export default {
  DrawBattleView: () => trialFight(1, 1, 101),
  "BattleWinDialog:trial": () => ({
    ...battles.BattleWinDialog,
    about: "商场老板的亲戚们",
    again: undefined,
    records: records(),
  }),
} satisfies Samples;
