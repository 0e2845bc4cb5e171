import { GUIDED_UNTIL } from "#content/settings";
import { Setting } from "#content/tab";
import type { AnyView } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import type { BattleInstance } from "../../battle/flow/BattleInstance";

/** Who still learns the game loses nothing by looking around: the street waits until the screen closes. */
export function holdBattle(screen: AnyView): void {
  const { battleInstance: battle } = (screen.parentView ?? {}) as { battleInstance?: BattleInstance };
  if (!battle || getModel("BattleModel").getStageId() > Setting[GUIDED_UNTIL]) return;
  battle.SetPauseBattle(true);
  screen.atEnd(() => battle.destroyed || battle.SetPauseBattle(false), "battle");
}
