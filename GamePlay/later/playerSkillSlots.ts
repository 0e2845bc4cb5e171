import { ShowTips } from "#main/BaseView";
import { I18N } from "#main/text";
import type { BattleMode } from "../battle/sim/enums";
import { SystemUtils } from "../shell/SystemUtils";

/** The places for player skills; what is in them is chosen with the treasures. */
export const playerSkillSlots = {
  /** Why a place is still closed; nothing for an open one. */
  lockText(n: number): string | undefined {
    const [open, , , , text = ""] = SystemUtils.checkSystemOpen(`skill${n}`);
    return open ? undefined : text;
  },
  /** Lets the player choose the skills for battles of a mode. */
  choose: (_mode: BattleMode, _done: () => void): void => ShowTips(I18N("新的店长技能还在进货")),
};
