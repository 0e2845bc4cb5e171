import { Piece } from "#engine/build";
import type { Component } from "#engine/Component";
import { Node } from "#engine/Node";
import type { Names } from "#engine/prefab";
import { Sprite } from "#engine/Sprite";
import { tween } from "#engine/tween";
import type { Red } from "#uikit/pieces/small";
import type { EdgePlace } from "./EdgePlace";
import { arrange } from "./edgeRules";
import { type Entry, entriesNow } from "./entries";
import type { edgeKids } from "./parts";

const keysOf = (entries: readonly Entry[]): string[] => entries.map(({ row }) => row.key);

/** Four places at an edge of the street. When more want to stand there, the last one is a steamer with the others. */
export class Edge extends Piece<Names<ReturnType<typeof edgeKids>>> {
  private readonly reds = new Map<string, Red>();
  /** Who stands here, and who is in the steamer: places don't change under a finger. */
  private standing: string[] = [];
  private inside: string[] = [];
  private entries: Entry[] = [];

  private get rows(): readonly EdgePlace[] {
    const { place1, place2, place3, place4 } = this.ui;
    return [place1, place2, place3, place4];
  }
  get places(): readonly EdgePlace[] {
    return [...this.rows, this.ui.beside];
  }
  /** In the steamer, those first who matter most. */
  get kept(): Entry[] {
    return this.inside.flatMap((key) => this.find(key) ?? []);
  }
  /** All that stand here. */
  get column(): readonly Component[] {
    const { steamer } = this.ui;
    return this.visible ? [...this.rows, steamer].filter(({ visible }) => visible) : [];
  }
  redOf = (key: string): Red => this.reds.get(key) ?? false;
  private find(key: string | undefined): Entry | undefined {
    return this.entries.find(({ row }) => row.key === key);
  }

  /** As all of them are now. */
  refresh(mayMove: boolean): void {
    this.entries = entriesNow(this.node.place!.side);
    if (mayMove) this.assign();
    for (const [i, place] of this.rows.entries()) this.put(place, this.find(this.standing[i]));
    this.put(
      this.ui.beside,
      this.entries.find(({ beside }) => beside),
    );
    this.showSteamer();
  }
  private put(place: EdgePlace, entry: Entry | undefined): void {
    place.show(entry, this.reds.get(entry?.row.key ?? ""));
  }
  private assign(): void {
    const { places, kept } = arrange(this.entries.filter(({ beside }) => !beside));
    const inside = keysOf(kept);
    for (const place of this.rows) if (this.node.shown && inside.includes(place.key)) this.putInside(place);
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
  private showSteamer(): void {
    const { steamer, steam, many, waits } = this.ui;
    const red = this.kept.some(({ row, closed }) => !closed && this.reds.get(row.key));
    steamer.visible = this.kept.length > 0;
    steam.visible = red;
    waits.show(red);
    many.text = `+${this.kept.length}`;
  }
}
