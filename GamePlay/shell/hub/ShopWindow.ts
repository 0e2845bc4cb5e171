import type { Names } from "#engine/prefab";
import { I18N } from "#main/text";
import { Pressable } from "#uikit/pieces/Pressable";
import { type shopWindowKids, wordsRoom } from "./parts";
import type { Line, ShownRoom } from "./rooms";
import { shut } from "./shutter";

/** Windows fill a row, or half of it. */
export type Width = "wide" | "half";
const units = { wide: 688, half: 336 };
/** The small lock has to make room for what is known already; there is a large one on the shutter. */
function whileClosed({ known }: ShownRoom, lock: string): readonly Line[] {
  const lines = known?.();
  return lines ? [{ text: lock }, ...lines] : [{ icon: "tex/ui/mark/lock", text: lock }];
}

/** Behind it is a feature, or will be. */
export class ShopWindow extends Pressable<Names<typeof shopWindowKids>> {
  private room: ShownRoom | undefined;

  /** Without a room: one that is still being built. */
  show(room: ShownRoom | undefined, width: Width): void {
    const { frame, scene, shutter, sill, name, rewards, paw } = this.ui;
    this.room = room;
    if (this.node.w !== units[width]) this.node.replace({ w: units[width] });
    const closed = !room || room.lock !== undefined;
    frame.pic = closed ? "tex/hub/gray" : `tex/hub/${room.frame ?? "blue"}`;
    sill.pic = closed ? "tex/hub/sillClosed" : "tex/hub/sill";
    scene.pic = room?.scene ?? "";
    scene.visible = !closed;
    shutter.pic = `tex/hub/shutter/${width}`;
    shut(this.ui.closed.node, closed, room?.key);
    paw.visible = closed && width !== "half";
    name.text = room?.name ?? I18N("更多铺面，正在装修");
    const items = width === "half" ? [] : (room?.rewards ?? []);
    rewards.show(
      items.map((id) => [id, 0] as const),
      { notShowCount: true },
    );
    this.onTap(room && (() => room.enter()));
    this.refresh();
  }
  /** What changes by the second. */
  refresh(): void {
    const { room } = this;
    const { lines, note, title, time, badge, now, ring, red } = this.ui;
    const open = !!room && room.lock === undefined;
    const said = open ? (room.lines?.() ?? []) : room?.lock ? whileClosed(room, room.lock) : [];
    lines.show(said, (cell, line, i) => {
      cell.icon.visible = !!line.icon;
      if (line.icon) cell.icon.pic = line.icon;
      cell.text.text = i && !line.icon ? `· ${line.text}` : line.text;
      cell.text.style = line.hot ? "warning" : "side";
    });
    this.squeeze(said.filter(({ icon }) => icon).length);
    const noted = open ? undefined : room?.note?.();
    note.visible = !!noted;
    [title.text, time.text] = noted ?? ["", ""];
    const word = open ? room.now?.() : undefined;
    badge.visible = ring.visible = !!word;
    now.text = word ?? "";
    red.show(open && room.red());
  }
  /** In half a window all lines shrink alike when they are too long together. */
  private squeeze(signs: number): void {
    const texts = this.ui.lines.cells.map(({ text }) => text);
    const widths = texts.map((text) => text.size(Number.POSITIVE_INFINITY)[0]);
    const room = wordsRoom(texts.length, signs);
    const all = widths.reduce((sum, w) => sum + w, 0);
    const isTight = this.node.w === units.half && all > room;
    for (const [i, { node }] of texts.entries()) {
      const w = isTight ? Math.floor((widths[i]! * room) / all) : undefined;
      if (node.place!.w !== w) node.replace({ w });
    }
  }
}
