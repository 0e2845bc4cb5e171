import { tab } from "#content/tab";
import { type AnyView, BaseView } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { ViewManager } from "#main/ViewManager";
import { send } from "#net/ServerManager";
import { RET } from "#proto/RET";
import { FormationType, FormationUtils } from "#shared/FormationUtils";
import { showPowerChange } from "#uikit/rewards";
import type { BoardData, Extend } from "./board/FormationView";
import type prefab from "./FormationDialog.prefab";

const OPENS = "board opens";
/** In ms. */
const SETTLED = 300;

/** To a mode's board, whoever asks for it: the board knows its formation and two ways out. */
export class FormationDialog extends BaseView<
  typeof prefab,
  { fmType: FormationType; extendParam?: (Extend & { customFmLayer?: string }) | null; callback: () => void }
> {
  private board: (AnyView & { refreshData(): void }) | undefined;

  override oninit(): void {
    const { fmType } = this.inData;
    this.registerListenerInView("FormationModel", this, () => this.board?.refreshData());
    if (tab.bzxz[fmType]?.customfm) return this.showBoard();
    send("FormationServer", "Get", { fType: fmType }, ({ code }) => {
      if (code !== RET.Success) return this.close();
      this.showBoard();
      if (fmType === FormationType.PVE) showPowerChange();
    });
  }
  private showBoard(): void {
    const { fmType, extendParam, callback } = this.inData;
    const close = () => this.close();
    const data: BoardData = {
      fmType,
      extendParam: extendParam ?? {},
      callback: close,
      okCallback: () => {
        callback();
        close();
      },
    };
    // Teams that somebody has begun to edit and never saved are forgotten.
    getModel("FormationModel").clearAllSaveClientFormationData();
    const made = (board: AnyView & { refreshData(): void }) => {
      this.board = board;
      this.mountLayer(board);
      // The second of two quick taps on "Fight" would move a hero.
      this.lock(OPENS);
      this.delayCall(SETTLED, () => this.unlock(OPENS), 1, OPENS);
    };
    const name = extendParam?.customFmLayer ?? FormationUtils.FM_TO_VIEW[fmType];
    ViewManager.Instance().CreatePanelLayer("formationView", name, made, data, (root) => {
      root.place = { t: "box", w: "fill", h: "fill" };
      this.ui.place.node.add(root);
    });
  }
}
