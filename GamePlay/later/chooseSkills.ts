import { ShowTips } from "#main/BaseView";
import { I18N } from "#main/text";
import type { BattleMode } from "../battle/sim/enums";

/** Lets the player choose the skills for battles of a mode; they come with the treasures. */
export const chooseSkills = (_mode: BattleMode, _done: () => void): void => ShowTips(I18N("新的店长技能还在进货"));
