import type { Ui } from "#engine/prefab";
import { FormationView } from "../board/FormationView";
import type { modeBoard } from "./parts";

/** The board of a mode with one team. What it differs in are a few settings, and what its own class adds. */
export abstract class ModeBoard extends FormationView {
  declare ui: Ui<ReturnType<typeof modeBoard<{}>>>;
  /** It leads to a battle: whoever opened it says so, or it always does. */
  protected get starts(): boolean {
    return !!this.inData.extendParam?.showChangeBtn;
  }

  override oninit(): void {
    this.ui.start.visible = this.starts;
    this.ui.start.onTap(() => this.inData.okCallback?.());
    super.oninit();
  }
}
