import { BattleLogic_Arena_Creater } from "./BattleLogic_Arena_Creater";

/** Shows a drawn hero: both sides stand at the greatest bunker, whatever guns they bring. */
export class BattleLogic_Draw_Creater extends BattleLogic_Arena_Creater {
  override CreateHeros(): void {
    this.bunkerArtIndex1 = this.bunkerArtIndex2 = 3;
    super.CreateHeros();
  }
}
