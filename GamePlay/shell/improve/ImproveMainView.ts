import { BaseLayer } from "#main/BaseView";
import { type Rooms, roomsOf } from "../hub/rooms";
import type prefab from "./ImproveMainView.prefab";

/** Where the shop grows stronger beside its heroes: doors on both sides of the lane. */
export class ImproveMainView extends BaseLayer<typeof prefab, Rooms | undefined> {
  override oninit(): void {
    this.ui.street.begin(this, () => this.inData ?? roomsOf("improve"), true);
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
