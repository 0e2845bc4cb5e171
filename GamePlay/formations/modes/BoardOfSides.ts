/*
 * Lets one board edit two formations of a mode. Subclasses name both types, and edit() points the
 * inherited view at one of them and draws it again.
 */
import type { Ui } from "#engine/prefab";
import type { FormationType } from "#shared/FormationUtils";
import { ModeBoard } from "./ModeBoard";
import type { boardOfSides } from "./parts";

/** Two formations, for attack and defense, between which the player switches. */
export abstract class BoardOfSides extends ModeBoard {
  declare ui: Ui<ReturnType<typeof boardOfSides>>;
  protected abstract readonly attack: FormationType;
  protected abstract readonly defense: FormationType;
  /** Whatever kind it was opened for. */
  protected get first(): FormationType {
    return this.attack;
  }
  protected get showsSides(): boolean {
    return true;
  }

  override oninit(): void {
    super.oninit();
    const { sides, name } = this.ui;
    sides.visible = this.showsSides;
    name.visible = !this.showsSides;
    this.edit(this.first);
    sides.choose(this.first === this.attack ? 0 : 1);
    // Set after the first choice, so that choice can't lead to a second edit. Index 0 is attack, 1
    // is defense.
    sides.changed = (i) => this.edit(i ? this.defense : this.attack);
  }
  private edit(type: FormationType): void {
    this._defaultType = type;
    // Dropped before drawing, so a selection doesn't carry over to the other team.
    this.selectHeroId = 0;
    this.draw();
  }
}
