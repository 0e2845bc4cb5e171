import { ConstUtils } from "#uikit/ConstUtils";
import type { SubTabData } from "../heroes/subTabs";
import type { TopNodeData } from "../shell/topBar/record";
import { type BoardData, FormationView } from "./board/FormationView";

const { coin, diamond } = ConstUtils.itemID;
const topBar: TopNodeData = {
  showNode: [
    { type: 1, id: "power" },
    { type: 2, id: coin },
    { type: 1, id: diamond },
  ],
  showStage: true,
};

/** The main line's team, among the tabs of the heroes. */
export class Formation_Main extends FormationView<SubTabData & BoardData> {
  override oninit(): void {
    super.oninit();
    this.setTopBar();
  }
  override onShow(): void {
    super.onShow();
    this.setTopBar();
  }
  private setTopBar(): void {
    this.inData.parentView?.refreshTopNode(undefined, topBar);
  }
}
