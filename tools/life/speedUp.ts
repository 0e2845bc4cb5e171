import { getModel } from "#main/ModelManager";
import { ask } from "#net/ask";
import { speedUpLeft } from "../../GamePlay/shell/hud/speed";
import type { Habit } from "./playing/Habit";

const FREE = 2;

/** The day's free drinks. */
export default {
  door: "auto",
  visit() {
    const battle = getModel("BattleModel");
    battle.saveAutoBattle();
    if (speedUpLeft() || (battle.getAutoBattle().free ?? 0) >= FREE) return;
    ask("BattleServer", "BuyAutoItem", { type: 0 });
    ask("BattleServer", "UseAutoItem", {});
  },
} satisfies Habit;
