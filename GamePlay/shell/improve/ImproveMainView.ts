/*
 * Fills the three shops of the lane from the list of rooms and lets them light their signs.
 * Opening the layer, choosing its tab again and coming back on top all end in the same `draw`,
 * while a timer only refreshes the red dots. Both do nothing while the layer is hidden.
 */
import { BaseLayer } from "#main/BaseView";
import { I18N } from "#main/text";
import { type Rooms, roomsOf } from "../hub/rooms";
import type prefab from "./ImproveMainView.prefab";

/** Where the shop grows stronger beside its heroes: three shops along a lane that climbs. */
export class ImproveMainView extends BaseLayer<typeof prefab, Rooms | undefined> {
  override oninit(): void {
    const { camp, treasure, vtuber } = this.ui;
    this.draw();
    this.delayCall(1000, () => {
      if (this.rootNode.visible) for (const shop of [camp, treasure, vtuber]) shop.refresh();
    });
  }
  /** Its tab was chosen again. */
  updateView(): void {
    this.ui.lane.scrollTo(0);
    this.draw();
  }
  override onTop(): void {
    this.draw();
  }
  private draw(): void {
    if (!this.rootNode.visible) return;
    const { rooms } = this.inData ?? roomsOf("improve");
    const names = { camp: I18N("学校"), treasure: I18N("宝物陈列室"), vtuber: I18N("开播啦") };
    // A key without a room gives undefined, and its shop then stands closed under its name instead
    // of vanishing.
    for (const key of ["camp", "treasure", "vtuber"] as const)
      this.ui[key].show(
        names[key],
        rooms.find((room) => room.key === key),
      );
  }
}
