import { Piece } from "#engine/build";
import { Node } from "#engine/Node";
import type { Names } from "#engine/prefab";
import { Sprite } from "#engine/Sprite";
import { tween } from "#engine/tween";
import { I18N } from "#main/text";
import type { Red } from "#uikit/pieces/small";
import { redDotOf } from "../redDots/notices";
import type { EdgePlace } from "./EdgePlace";
import { arrange } from "./edgeRules";
import { type Entry, entriesNow } from "./entries";
import type { edgeKids } from "./parts";

const keysOf = (entries: readonly Entry[]): string[] => entries.map(({ row }) => row.key);

/** Four places in a corner of the street. When more want to stand there, the last one is a steamer with the others. */
export class Edge extends Piece<Names<typeof edgeKids>> {
  private readonly reds = new Map<string, Red>();
  /** Who stands here, and who is in the steamer: places don't change under a finger. */
  private standing: string[] = [];
  private inside: string[] = [];
  private entries: Entry[] = [];
  private _isOpen = false;

  get places(): readonly EdgePlace[] {
    const { place1, place2, place3, place4 } = this.ui;
    return [place1, place2, place3, place4];
  }
  /** In the steamer, those first who matter most. */
  get kept(): Entry[] {
    return this.inside.flatMap((key) => this.find(key) ?? []);
  }
  /** Everybody here who has something to say. */
  get calls(): { entry: Entry; text: string }[] {
    return this.entries.flatMap((entry) => {
      const text = entry.closed ? undefined : entry.row.says?.();
      return text ? [{ entry, text }] : [];
    });
  }
  redOf = (key: string): Red => this.reds.get(key) ?? false;
  private find(key: string | undefined): Entry | undefined {
    return this.entries.find(({ row }) => row.key === key);
  }

  /** As all of them are now. */
  refresh(mayMove: boolean): void {
    this.entries = entriesNow(this.node.place!.side);
    if (mayMove) this.assign();
    for (const [i, place] of this.places.entries()) {
      const entry = this.find(this.standing[i]);
      place.show(entry, this.redOf(entry?.row.key ?? ""));
    }
    this.showSteamer();
  }
  private assign(): void {
    const { places, kept } = arrange(this.entries, ({ row, closed }) => !closed && !!redDotOf(row.key));
    const inside = keysOf(kept);
    for (const place of this.places) if (this.node.shown && inside.includes(place.key)) this.putInside(place);
    this.standing = keysOf(places);
    this.inside = inside;
  }
  /** It hops in from where it stood. */
  private putInside({ node, ui }: EdgePlace): void {
    const flying = new Node("flying");
    new Sprite(flying, { t: "sprite", pic: ui.entry.ui.icon.pic, w: 64, h: 64 });
    this.node.add(flying);
    const { x, y } = this.ui.steamer.node;
    flying.setPositionXY(node.x, node.y);
    tween(flying)
      .to(0.3, { x, y, scale: 0.5 }, "quadIn")
      .call(() => flying.destroy())
      .start();
  }

  showRed(key: string, red: Red): void {
    this.reds.set(key, red);
    const place = this.places.find((place) => place.key === key);
    if (place && !place.ui.lock.visible) place.ui.entry.ui.red.show(red);
    this.showSteamer();
  }
  /** What is in it stands beside the corner. */
  set isOpen(on: boolean) {
    this._isOpen = on;
    this.showSteamer();
  }
  private showSteamer(): void {
    const { steamer, first, second, name, count, many, waits } = this.ui;
    const { kept } = this;
    const [front, behind] = kept;
    steamer.visible = !!front;
    if (!front) return;
    const isClosed = !this._isOpen;
    const red = isClosed && kept.some(({ row, closed }) => !closed && this.reds.get(row.key));
    waits.show(red && kept.length);
    count.visible = isClosed && !red;
    first.visible = isClosed;
    second.visible = isClosed && !!behind;
    first.pic = front.row.icon();
    if (behind) second.pic = behind.row.icon();
    name.text = isClosed ? nameOf(front) : I18N("合上");
    many.text = `+${kept.length}`;
  }
}
const nameOf = ({ name, row, closed }: Entry): string => (closed ? I18N(name) : row.name());
