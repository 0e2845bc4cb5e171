import { BaseLayer } from "#main/BaseView";
import type prefab from "./EntranceView.prefab";
import { type Rooms, roomsOf } from "./rooms";

/** The games beside the street: a door for each. */
export class EntranceView extends BaseLayer<typeof prefab, Rooms | undefined> {
  override oninit(): void {
    this.ui.street.begin(this, () => this.inData ?? roomsOf("game"));
  }
  /** Its tab was chosen again. */
  updateView(): void {
    this.ui.street.toTop();
    this.ui.street.draw();
  }
  override onTop(): void {
    this.ui.street.draw();
  }
}
