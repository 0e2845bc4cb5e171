/*
 * Shows the board of a running adventure inside a dialog. The board is made as a layer of its own,
 * hung into `place`, and told by `onlyTeam` to leave out its list; its callback closes the dialog.
 */
import { BaseDialog } from "#main/BaseView";
import { ViewManager } from "#main/ViewManager";
import type { FormationType } from "#shared/FormationType";
import type prefab from "./ExplorationFormationDialog.prefab";
import type { Formation_Explore2 } from "./Formation_Explore2";

/** The team of an adventure as a card: who stands, who waits, and nobody else. */
export class ExplorationFormationDialog extends BaseDialog<typeof prefab, { fmType: FormationType }> {
  /**
   * Undefined until the layer has been made. The listeners are there earlier, so they have to ask
   * for it.
   */
  private board: Formation_Explore2 | undefined;

  override oninit(): void {
    const data = { fmType: this.inData.fmType, callback: () => this.close(), extendParam: { onlyTeam: true } };
    const made = (board: Formation_Explore2) => {
      this.board = board;
      this.mountLayer(board);
    };
    for (const model of ["FormationModel", "HeroesModel"] as const)
      this.registerListenerInView(model, this, () => this.board?.refreshData());
    ViewManager.Instance().CreatePanelLayer("formationView", "Formation_Explore2", made, data, (root) => {
      // Gets its full size before it is hung into `place`.
      root.place = { t: "box", w: "fill", h: "fill" };
      this.ui.place.node.add(root);
    });
  }
}
