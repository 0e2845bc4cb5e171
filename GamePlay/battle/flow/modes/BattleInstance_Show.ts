import { BattleEvent } from "../../sim/enums";
import { BattleInstance } from "../BattleInstance";

/** Shows what a hero can do: nothing is reported. */
export class BattleInstance_Show extends BattleInstance {
  /** Skips the dull beginning, in ms of battle time. */
  SetLogicTick(tick: number): void {
    this.logicTick = tick;
  }
  protected override BattleEnd(): void {
    this.over = true;
    this.tell(BattleEvent.END, !!this.logic.win);
  }
}
