/*
 * Switches one holder between the treasure layer and the skill layer, and keeps the red mark of
 * the skill tab up to date. Choosing the skill tab first passes isTidy(), which may refuse, save a
 * cleaned team and choose the tab again.
 */
import { BaseView } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { I18N } from "#main/text";
import { ask } from "#net/ask";
import { FormationType } from "#shared/FormationType";
import { FormationUtils } from "#shared/FormationUtils";
import { type LayerTab, TabLayers } from "#uikit/TabLayers";
import { diamonds, gold, power } from "../../shell/topBar/entries";
import type { TopNodeData } from "../../shell/topBar/record";
import { BarTabs } from "./BarTabs";
import type prefab from "./TreasureMainView.prefab";

const tabs: readonly LayerTab[] = [
  { group: "treasure", layer: "TreasureOptLayer" },
  { group: "treasure", layer: "TreasureSkillLayer" },
];
/**
 * Tabs are chosen counting from 1, while the marks of the bar count from 0, hence SKILLS - 1 in
 * showReds().
 */
const [TREASURES, SKILLS] = [1, 2];

/** The cabinet of treasures, and the skills that whole suits give. */
export class TreasureMainView extends BaseView<typeof prefab> {
  override readonly music = "music/counter";
  private bar!: BarTabs;
  private parts!: TabLayers;

  override getTopNodeData(): TopNodeData {
    return {
      showNode: [power, gold, diamonds],
    };
  }
  override oninit(): void {
    const { place, treasures, skills } = this.ui;
    const looks = [
      { name: I18N("宝物"), icon: "tex/ui/item/pan" },
      { name: I18N("店长技能"), icon: "tex/ui/iconSkill/4201" },
    ];
    this.bar = new BarTabs([treasures, skills], looks);
    // The layers get seen() with their data, so that they can have the marks drawn again.
    const data = () => ({ seen: () => this.showReds() });
    this.parts = new TabLayers(this, this.bar, place, tabs, data, (index) => index !== SKILLS || this.isTidy());
    this.parts.choose(TREASURES);
    this.keepDrawn(() => this.showReds(), "TreasureModel", "FormationModel");
  }
  private showReds(): void {
    const model = getModel("TreasureModel");
    // The "new" mark goes before the ordinary one.
    this.bar.red(SKILLS - 1, model.treasrueBSkillRed() ? "new" : model.getSkillRed());
  }

  /** Skills that can't be used any more leave the team first; then the tab opens by itself. */
  private isTidy(): boolean {
    // This counts on the callback running before checkSkillFormation() returns; a later one could
    // no longer hold the tab back.
    let tidy = true;
    FormationUtils.checkSkillFormation({
      type: FormationType.PVE,
      callback: ({ needCallserver, treasureGrids: skills }) => {
        if (!needCallserver) return;
        tidy = false;
        // Copies the first team and changes just its skills, so the rest of it is saved as it was.
        const team = { ...getModel("FormationModel").getDataByType(FormationType.PVE)![0]!, skills };
        ask("FormationServer", "Save", { form: { type: FormationType.PVE, team: [team] } }, () =>
          this.parts.choose(SKILLS),
        );
      },
    });
    return tidy;
  }
}
