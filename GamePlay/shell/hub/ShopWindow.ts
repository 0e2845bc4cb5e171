import type { Names } from "#engine/prefab";
import { stopTweens, tween } from "#engine/tween";
import { I18N } from "#main/text";
import { Pressable } from "#uikit/pieces/Pressable";
import { getLoaclDataWithUId, setLoaclDataWithUId } from "#uikit/playerStorage";
import type { shopWindowKids } from "./parts";
import type { ShownRoom } from "./rooms";

/** Kept on this device: the player has seen this one open. */
const SEEN = "roomSeen_";
/** Seconds in which a shutter goes up. */
const OPENS_IN = 0.6;
/** Windows fill a row, half of it, or stand at one side of it: so wide is what is drawn for them. */
export type Width = "wide" | "half" | "side";
const units = { wide: 688, half: 336, side: 620 };

/** Behind it is a feature, or will be. */
export class ShopWindow extends Pressable<Names<typeof shopWindowKids>> {
  private room: ShownRoom | undefined;

  /** Without a room: one that is still being built. */
  show(room: ShownRoom | undefined, width: Width): void {
    const { frame, scene, shutter, sill, name, rewards, paw } = this.ui;
    this.room = room;
    if (this.node.w !== units[width]) this.node.replace({ w: units[width] });
    const shut = !room || room.lock !== undefined;
    frame.pic = shut ? "tex/hub/gray" : `tex/hub/${room.frame}`;
    sill.pic = shut ? "tex/hub/sillClosed" : "tex/hub/sill";
    scene.pic = room?.scene ?? "";
    scene.visible = !shut;
    shutter.pic = `tex/hub/shutter/${width}`;
    this.shut(shut, room?.key);
    paw.visible = shut && width !== "half";
    name.text = room?.name ?? I18N("更多铺面，正在装修");
    const items = width === "half" ? [] : (room?.rewards ?? []);
    rewards.show(
      items.map((id) => [id, 0] as const),
      { notShowCount: true },
    );
    this.onTap(room && (() => room.enter()));
    this.refresh();
  }
  /** The first time that the player finds it open, it opens before their eyes. */
  private shut(shut: boolean, key: string | undefined): void {
    const { node } = this.ui.closed;
    stopTweens(node);
    const fresh = !shut && !getLoaclDataWithUId(SEEN + key);
    node.visible = shut || fresh;
    node.opacity = 255;
    if (!fresh) return;
    setLoaclDataWithUId(SEEN + key, true);
    this.ui.scene.visible = true;
    tween(node)
      .delay(OPENS_IN)
      .to(OPENS_IN, { opacity: 0 })
      .call(() => {
        node.visible = false;
      })
      .start();
  }

  /** What changes by the second. */
  refresh(): void {
    const { room } = this;
    const { lines, note, title, time, badge, now, ring, red } = this.ui;
    const open = !!room && room.lock === undefined;
    const said = open
      ? (room.lines?.() ?? [])
      : room?.lock
        ? [{ icon: "tex/ui/mark/lock" as const, text: room.lock }]
        : [];
    lines.show(said, (cell, line) => {
      cell.icon.visible = !!line.icon;
      if (line.icon) cell.icon.pic = line.icon;
      cell.text.text = line.text;
      cell.text.style = line.hot ? "warning" : "side";
    });
    const noted = open ? undefined : room?.note?.();
    note.visible = !!noted;
    [title.text, time.text] = noted ?? ["", ""];
    const word = open ? room.now?.() : undefined;
    badge.visible = ring.visible = !!word;
    now.text = word ?? "";
    red.show(open && room.red());
  }
}
