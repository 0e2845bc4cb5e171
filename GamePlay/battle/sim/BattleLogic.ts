import type { BattleLogic_Cannon } from "./BattleLogic_Cannon";
import type { BattleMode } from "./enums";
import { error } from "./log";

/** Makes the logic of a battle mode. The modes register themselves: they stand above all that is here. */
export class BattleLogic {
  private static readonly creators = new Map<BattleMode, new (mode: BattleMode) => BattleLogic_Cannon>();

  static register(mode: BattleMode, creator: new (mode: BattleMode) => BattleLogic_Cannon): void {
    BattleLogic.creators.set(mode, creator);
  }

  static create(mode: BattleMode): BattleLogic_Cannon | undefined {
    const creator = BattleLogic.creators.get(mode);
    if (creator) return new creator(mode);
    error(`BattleLogic.create mode: ${mode} not found`);
    return undefined;
  }
}
