import { Piece } from "#engine/build";
import type { Names } from "#engine/prefab";
import type { AnyView } from "#main/BaseView";
import { format, I18N } from "#main/text";
import type { doorStreetKids } from "./parts";
import type { Rooms, ShownRoom } from "./rooms";
import type { ShopWindow } from "./ShopWindow";

/** Two halves share a shelf. An empty place: something is still being built there. */
type Shelf = (ShownRoom | undefined)[];
function shelvesOf({ rooms, more }: Rooms): Shelf[] {
  const shelves: Shelf[] = [];
  for (const room of rooms) {
    const last = shelves.at(-1);
    if (room.half && last?.length === 1 && last[0]!.half) last.push(room);
    else shelves.push([room]);
  }
  return more ? [...shelves, [undefined]] : shelves;
}
/** From the top of one shelf to the next. */
const PITCH = 274;

/** The doors behind one of the main screen's tabs, as they stand. */
export class DoorStreet extends Piece<Names<typeof doorStreetKids>> {
  private rooms: () => Rooms = () => ({ rooms: [], more: false });
  private layer!: AnyView;
  private shelves: Shelf[] = [];
  private windows: ShopWindow[] = [];

  /** Keeps them as they are, from now until the layer ends. */
  begin(layer: AnyView, rooms: () => Rooms): void {
    Object.assign(this, { layer, rooms });
    this.ui.doors.onScroll(() => this.pointDown());
    layer.delayCall(1000, () => this.tick());
    this.draw();
  }
  private get seen(): boolean {
    return this.layer.rootNode.visible;
  }
  /** The player comes, or comes back. */
  draw(): void {
    if (!this.seen) return;
    const { rooms, more } = this.rooms();
    for (const room of rooms) if (room.lock === undefined) room.ask?.();
    this.shelves = shelvesOf({ rooms, more });
    this.windows = [];
    this.ui.shelves.show(this.shelves, ({ wide, left, right }, [first, second]) => {
      const half = !!first?.half;
      wide.visible = !half;
      left.visible = half;
      right.visible = !!second;
      if (half) this.put(left, first, "half");
      else this.put(wide, first, "wide");
      if (second) this.put(right, second, "half");
    });
    this.pointDown();
  }
  private put(window: ShopWindow, ...shown: Parameters<ShopWindow["show"]>): void {
    window.show(...shown);
    this.windows.push(window);
  }
  private tick(): void {
    if (!this.seen) return;
    for (const window of this.windows) window.refresh();
    this.pointDown();
  }

  /** What is on just now should not be missed for lying too low. */
  private pointDown(): void {
    const { doors, down } = this.ui;
    const hot = (room?: ShownRoom) => room && room.lock === undefined && !!room.now?.();
    const i = this.shelves.findIndex((shelf) => shelf.some(hot));
    const top = i * PITCH;
    down.visible = i > 0 && doors.offset + doors.node.h < top + PITCH / 2;
    if (!down.visible) return;
    down.text = format(I18N("正在进行：{0}"), this.shelves[i]!.find(hot)!.name);
    down.onTap(() => doors.scrollTo(top, 0.1));
  }
  /** From the first one. */
  toTop(): void {
    this.ui.doors.scrollTo(0);
  }
}
