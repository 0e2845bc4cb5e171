import type { Samples } from "#main/BaseView";
import { format, I18N } from "#main/text";
import { sampleFight } from "../battle/screens/sampleFight";
import battles from "../battle/screens/samples";
import type { SamplePlayers } from "../sampleGame";
import { stageFight } from "./fightStage";
import { RogueStageTypeS } from "./runRules";

const stage =
  (id: number, rType = RogueStageTypeS.NormalBattle) =>
  async () =>
    stageFight(await sampleFight("RogueServer", "BeginBattle", { id }), { rType, showSkip: true });

/** Before the landlord's own door, and not everybody has got there well. */
export const players: SamplePlayers = {
  "ExplorationBattleView:boss": ({ player: { rogue } }) => {
    rogue.stages[1]!.id = rogue.stages[1]!.tbId = 5;
    rogue.battleInfo.heroes = { 101: 0, 102: 62, 104: 24 };
  },
};

const crew = [61, 100, 0, 32, 54, 18].map((hp, i) => ({ id: 101 + i, hp: hp / 100 }));

export default {
  "BattleWinDialog:adventure": () => ({
    ...{ ...battles.BattleWinDialog, about: "隔壁面馆", again: undefined, crew },
    note: format(I18N("路通了，下一家：{0}"), I18N("对街奶茶店")),
  }),
  ExplorationBattleView: stage(1),
  "ExplorationBattleView:boss": stage(5, RogueStageTypeS.BossBattle),
} satisfies Samples;
