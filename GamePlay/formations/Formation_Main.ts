import type { Ui } from "#engine/prefab";
import { ShowDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { I18N } from "#main/text";
import type { Team } from "#proto/gen/messages";
import type { SubTabData } from "../heroes/subTabs";
import { diamonds, goldAndGain, power } from "../shell/topBar/entries";
import type { TopNodeData } from "../shell/topBar/record";
import { type BoardData, FormationView } from "./board/FormationView";
import type prefab from "./Formation_Main.prefab";

const topBar: TopNodeData = {
  showNode: [power, goldAndGain, diamonds],
  showStage: true,
};

/** The main line's team, among the tabs of the heroes. */
export class Formation_Main extends FormationView<SubTabData & BoardData> {
  declare ui: Ui<typeof prefab>;

  override oninit(): void {
    super.oninit();
    this.setTopBar();
    this.ui.previewBtn.onTap(() =>
      ShowDialog("battleRecom", "BattleRecomDialog", undefined, undefined, () => this.refreshData()),
    );
  }
  override onShow(): void {
    super.onShow();
    this.setTopBar();
  }
  protected override draw(team?: Team): void {
    super.draw(team);
    const red = getModel("HeroesModel").getFormationRed();
    this.ui.previewBtn.show({ name: I18N("阵容推荐"), icon: "tex/ui/icon/book", red });
  }
  override getTopNodeData(): TopNodeData {
    return topBar;
  }
  private setTopBar(): void {
    this.inData.parentView?.refreshTopNode(undefined, this.getTopNodeData());
  }
}
