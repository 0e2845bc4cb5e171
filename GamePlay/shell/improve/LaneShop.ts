import type { Names } from "#engine/prefab";
import { ShowTips } from "#main/BaseView";
import { I18N } from "#main/text";
import { Pressable } from "#uikit/pieces/Pressable";
import type { ShownRoom } from "../hub/rooms";
import { shut } from "../hub/shutter";
import type { laneShopKids } from "./parts";

/** One of the lane's three shops. It stands there from the start, whether its feature does or not. */
export class LaneShop extends Pressable<Names<ReturnType<typeof laneShopKids>>> {
  private room: ShownRoom | undefined;

  show(name: string, room: ShownRoom | undefined): void {
    const { ui } = this;
    this.room = room;
    const closed = !room || room.lock !== undefined;
    ui.name.text = name;
    ui.front.visible = !closed;
    if (room) ui.front.pic = room.scene;
    ui.why.text = room?.lock ?? I18N("筹备中");
    shut(ui.closed.node, closed, room?.key);
    this.onTap(() => (room ? room.enter() : ShowTips(I18N("这里还在装修，开张了告诉您"))));
    this.refresh();
  }
  /** Where something waits, the sign is lit. */
  refresh(): void {
    const { room, ui } = this;
    const red = !!room && room.lock === undefined && room.red();
    ui.red.show(red);
    ui.bulbs.visible = ui.beams.visible = !!red;
  }
}
