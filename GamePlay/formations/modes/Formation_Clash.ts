import { FormationType } from "#shared/FormationUtils";
import { BoardOfSides } from "./BoardOfSides";

/** The guild's war: either on the way to a fight, or to look after both teams. */
export class Formation_Clash extends BoardOfSides {
  protected readonly attack = FormationType.ClashAttack;
  protected readonly defense = FormationType.ClashDefense;
  protected override get first(): FormationType {
    return this.inData.fmType!;
  }
  protected override get showsSides(): boolean {
    return !!this.inData.extendParam?.notShowOkBtn;
  }
  protected override get starts(): boolean {
    return !this.showsSides;
  }
}
