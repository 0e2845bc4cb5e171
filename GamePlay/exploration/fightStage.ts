import { tab } from "#content/tab";
import { format, I18N, Lang } from "#main/text";
import { sendInTurn } from "#net/ask";
import { send } from "#net/ServerManager";
import type { Init, ServerBattleInfo } from "#proto/gen/messages";
import { RET } from "#proto/RET";
import { dialogWd1_1 } from "#uikit/openPopups";
import { fighting, ifGranted, showFight } from "../battle/screens/fights";
import type { BattleEnd } from "../battle/screens/ModeBattleView";
import type { ExplorationBattleParams } from "./ExplorationBattleView";
import { RogueStageTypeS } from "./runRules";

/** A stage on offer, and what kind it is. `closed` runs when the player has left the battle, or there was none. */
export interface StageFight {
  id: number;
  rType: RogueStageTypeS;
  showSkip?: boolean;
}
export function fightStage(stage: StageFight, closed?: () => void): void {
  sendInTurn(fighting(), "RogueServer", "BeginBattle", { id: stage.id }, ({ code, info }) => {
    if (code === RET.Success && info)
      showFight("exploration", "ExplorationBattleView", stageFight(info, stage), closed);
    else closed?.();
  });
}

export const stageFight = (
  battleData: Init<ServerBattleInfo>,
  { rType, showSkip }: Omit<StageFight, "id">,
): ExplorationBattleParams => ({
  battleData,
  showSkip,
  sendBattleEndMsg(end, answered) {
    const report = () => send("RogueServer", "EndBattle", end, ifGranted(answered));
    const fallen = rType === RogueStageTypeS.BossBattle ? [] : fallenIn(end);
    if (fallen.length) askFirst(fallen, report, () => answered());
    else report();
  },
});

/** Whoever fell in a won battle; who lost may try again anyway. */
const fallenIn = ({ result: { win, stat } }: BattleEnd): number[] =>
  win ? (stat?.[0]?.hero ?? []).flatMap(({ id = 0, hp }) => (hp !== undefined && hp <= 0 ? id : [])) : [];

/** A victory that was too dear need not have happened. */
function askFirst(fallen: readonly number[], report: () => void, forget: () => void): void {
  const names = fallen.map((id) => Lang(tab.heroBase[id]!.name)).join(" · ");
  dialogWd1_1({
    title: I18N("赢是赢了……"),
    rxdesc: format(Lang("ROGUE_TEXT_86"), names),
    lab1: Lang("ROGUE_TEXT_87"),
    lab2: Lang("ROGUE_TEXT_88"),
    callback1: report,
    callback2: forget,
    closeBtnCb: forget,
  });
}
