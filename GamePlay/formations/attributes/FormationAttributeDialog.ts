import { tab } from "#content/tab";
import { BaseDialog, ShowAnimType } from "#main/BaseView";
import { format, I18N } from "#main/text";
import type { FormationType } from "#shared/FormationType";
import { TabLayers } from "#uikit/TabLayers";
import type prefab from "./FormationAttributeDialog.prefab";

const pages = ["FormationAttributeLayer1", "FormationAttributeLayer2", "FormationAttributeLayer3"].map((layer) => ({
  group: "formationView",
  layer,
}));

/** What the heroes of a team bring along, one team after the other: level and rank, equipment, vehicle. */
export class FormationAttributeDialog extends BaseDialog<
  typeof prefab,
  { formationType: FormationType; formationIndex: number }
> {
  override showAnimType: number = ShowAnimType.None;
  teamIndex = 0;
  private pages!: TabLayers;

  get formationType(): FormationType {
    return this.inData.formationType;
  }
  /** Two teams are edited here, and saved by their board. */
  get teamNum(): number {
    return tab.bzxz[this.formationType]!.team;
  }
  override oninit(): void {
    const { ui } = this;
    this.teamIndex = this.inData.formationIndex;
    ui.left.onTap(() => this.turn(-1));
    ui.right.onTap(() => this.turn(1));
    this.pages = new TabLayers(this, ui.tabs, ui.place, pages, () => ({ parentView: this }));
    this.showTeam();
    this.pages.choose(1);
  }
  private turn(by: 1 | -1): void {
    this.teamIndex += by;
    this.showTeam();
    this.pages.refresh();
  }
  private showTeam(): void {
    const { left, right, team } = this.ui;
    const { des } = tab.bzxz[this.formationType]!;
    team.text = `${I18N(des)} · ${format(I18N("队伍{0}"), this.teamIndex + 1)}`;
    left.visible = this.teamIndex > 0;
    right.visible = this.teamIndex < this.teamNum - 1;
  }
}
