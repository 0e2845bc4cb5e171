// The trial version's own screens. The whole game leaves them out.
import { register } from "#main/registry";
import { BattleInstance } from "../battle/flow/BattleInstance";
import { BattleInstance_Show } from "../battle/flow/modes/BattleInstance_Show";
import { BattleLogic } from "../battle/sim/BattleLogic";
import { BattleMode } from "../battle/sim/enums";
import { BattleLogic_Tishen_Creater } from "./BattleLogic_Tishen_Creater";
import { DemoEndDialog } from "./DemoEndDialog";
import { TishenView } from "./TishenView";

// Loading this module is enough to register the rules and the display of this mode, so it must be
// imported before such a battle is entered.
BattleLogic.register(BattleMode.Tishen, BattleLogic_Tishen_Creater);
BattleInstance.register(BattleMode.Tishen, BattleInstance_Show);

export const views = { DemoEndDialog, TishenView };
// The same object feeds the registry and the type below, so both know the same screens.
register(views);

declare module "#main/registry" {
  interface Features {
    demo: { views: typeof views };
  }
}
