import { Component } from "./Component";
import type { NodeData } from "./data";
import type { Node } from "./Node";
import { pictureInfo } from "./pictures";

export type Fill = "bar" | "column" | "radial";
/**
 * How the tint acts. Plain: multiplied. "grey": multiplied with shades of grey. "hdr": multiplied, 0x202020 changes
 * nothing and more is brighter. "hsb": its parts turn the hue, stretch the saturation and the brightness; 0x804080
 * changes nothing.
 */
export type Material = "" | "grey" | "hdr" | "hsb";

/** A picture: plain, or nine-sliced when it has margins, tiled, or filled in part. */
export class Sprite extends Component {
  override readonly draws: string = "sprite";
  private _pic: string;
  private _tint = 0xffffff;
  private _material: Material = "";
  private _tiled: boolean;
  private _fill: Fill | undefined;
  private _start = 0;
  private _range = 1;
  private _flipX: boolean;
  private _url = "";

  constructor(node: Node, d: NodeData = { t: "sprite" }) {
    super(node, d);
    this._pic = d.pic ?? "";
    this._tiled = d.tiled ?? false;
    this._fill = d.fill;
    this._flipX = d.flipX ?? false;
    if (d.tint !== undefined) this._tint = d.tint;
  }

  /** The picture's path; "" shows nothing. */
  get pic(): string {
    return this._pic;
  }
  set pic(path: string) {
    if (path === this._pic && !this._url) return;
    this._pic = path;
    this._url = "";
    this.redraw(true);
  }
  /** A picture from elsewhere; until it is there, `pic` shows. */
  get url(): string {
    return this._url;
  }
  set url(v: string) {
    if (v === this._url) return;
    this._url = v;
    this.redraw();
  }
  /** 0xRRGGBB */
  get tint(): number {
    return this._tint;
  }
  set tint(v: number) {
    if (v === this._tint) return;
    this._tint = v;
    this.redraw();
  }
  get material(): Material {
    return this._material;
  }
  set material(v: Material) {
    if (v === this._material) return;
    this._material = v;
    this.redraw();
  }
  get grey(): boolean {
    return this._material === "grey";
  }
  set grey(on: boolean) {
    this.material = on ? "grey" : "";
  }
  get tiled(): boolean {
    return this._tiled;
  }
  get flipX(): boolean {
    return this._flipX;
  }
  set flipX(v: boolean) {
    if (v === this._flipX) return;
    this._flipX = v;
    this.redraw();
  }
  get fill(): Fill | undefined {
    return this._fill;
  }
  get fillStart(): number {
    return this._start;
  }
  get fillRange(): number {
    return this._range;
  }
  /** Shows a part, from `start`, `range` long (fractions; a negative range runs the other way). */
  setFill(fill: Fill | undefined, start = 0, range = 1): void {
    if (fill === this._fill && start === this._start && range === this._range) return;
    this._fill = fill;
    this._start = start;
    this._range = range;
    this.redraw();
  }

  override size(): readonly [number, number] {
    if (!this._pic) return [0, 0];
    const { w, h } = pictureInfo(this._pic);
    return [w, h];
  }
}

/** A place for other nodes, with a background if it has a picture. Its content, not the picture, gives its size. */
export class Box extends Sprite {
  override size(): readonly [number, number] {
    return [0, 0];
  }
}
