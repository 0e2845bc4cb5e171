/*
 * Gathers the views of a battle, registers them as a feature and asks for the fail dialog to be
 * loaded ahead. The pieces are imported for their side effects alone.
 */
import { ui_pre_download } from "#main/registry";
import { feature } from "../../feature";
import { BattleReplayView } from "./BattleReplayView";
import { BattleSkillDetailHint } from "./notices/BattleSkillDetailHint";
import { BattleStart } from "./notices/BattleStart";
import { HeroDesDia } from "./notices/HeroDesDia";
import "./pieces";
import { BattleFailDialog } from "./results/BattleFailDialog";
import { BattleResult } from "./results/BattleResult";
import { BattleWinDialog } from "./results/BattleWinDialog";
import { CommonBattleCountDialog } from "./statistics/CommonBattleCountDialog";

/**
 * The keys are the names by which the views are opened.
 */
export const views = {
  BattleFailDialog,
  BattleReplayView,
  BattleResult,
  BattleSkillDetailHint,
  BattleStart,
  BattleWinDialog,
  CommonBattleCountDialog,
  HeroDesDia,
};

feature({ views });

ui_pre_download("battleView", "BattleFailDialog");
