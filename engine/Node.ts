// The scene graph. Units: y up, angles in degrees against the clock, positions from the parent's anchor.
import { Change, changed, type View } from "./backend";
import type { Component } from "./Component";
import type { NodeData, Place } from "./data";
import type { TouchHandler } from "./input";
import { arrangeSoon, layoutChanged } from "./layout";
import { guarded } from "./log";

/** For the test that looks for what a closed screen left behind. */
export const alive = { nodes: 0 };

export class Node {
  parent: Node | undefined = undefined;
  readonly kids: Node[] = [];
  comp: Component | undefined = undefined;
  /** Where the layout puts it; a node without one stands where code puts it. */
  place: NodeData | undefined = undefined;
  tap: (() => void) | undefined = undefined;
  touch: TouchHandler | undefined = undefined;
  /** No click sound for touches that end here. */
  ignoreSound = false;

  view: View | undefined = undefined;
  changes = 0;
  /** Where the layout last put it, so that what code moved since stays moved. */
  laidX = 0;
  laidY = 0;

  private _x = 0;
  private _y = 0;
  private _w = 0;
  private _h = 0;
  private _anchorX = 0.5;
  private _anchorY = 0.5;
  private _scaleX = 1;
  private _scaleY = 1;
  private _angle = 0;
  private _opacity = 255;
  private _z = 0;
  private _visible = true;
  private _active = true;
  private _dead = false;
  private _ends: Set<() => void> | undefined = undefined;
  private _named: Map<string, Node> | undefined = undefined;

  constructor(public name = "") {
    alive.nodes++;
  }

  // ---- place ----
  get x(): number {
    return this._x;
  }
  set x(v: number) {
    this.setPositionXY(v, this._y);
  }
  get y(): number {
    return this._y;
  }
  set y(v: number) {
    this.setPositionXY(this._x, v);
  }
  setPositionXY(x: number, y: number): void {
    if (x === this._x && y === this._y) return;
    this._x = x;
    this._y = y;
    changed(this, Change.place);
  }

  get scale(): number {
    return this._scaleX;
  }
  set scale(v: number) {
    this.setScaleXY(v, v);
  }
  get scaleX(): number {
    return this._scaleX;
  }
  set scaleX(v: number) {
    this.setScaleXY(v, this._scaleY);
  }
  get scaleY(): number {
    return this._scaleY;
  }
  set scaleY(v: number) {
    this.setScaleXY(this._scaleX, v);
  }
  setScaleXY(x: number, y: number): void {
    if (x === this._scaleX && y === this._scaleY) return;
    this._scaleX = x;
    this._scaleY = y;
    changed(this, Change.place);
  }

  get angle(): number {
    return this._angle;
  }
  set angle(v: number) {
    if (v === this._angle) return;
    this._angle = v;
    changed(this, Change.place);
  }

  get anchorX(): number {
    return this._anchorX;
  }
  get anchorY(): number {
    return this._anchorY;
  }
  setAnchor(x: number, y: number): void {
    if (x === this._anchorX && y === this._anchorY) return;
    this._anchorX = x;
    this._anchorY = y;
    changed(this, Change.place | Change.look);
    this.resized();
    arrangeSoon(this);
  }

  get w(): number {
    return this._w;
  }
  get h(): number {
    return this._h;
  }
  setSize(w: number, h: number): void {
    if (w === this._w && h === this._h) return;
    this._w = w;
    this._h = h;
    changed(this, Change.place | Change.look);
    arrangeSoon(this);
  }

  /** 0 to 255; acts on everything below. */
  get opacity(): number {
    return this._opacity;
  }
  set opacity(v: number) {
    if (v === this._opacity) return;
    this._opacity = v;
    changed(this, Change.place);
  }

  /** Order among siblings: higher is drawn later; equal ones as they were added. */
  get z(): number {
    return this._z;
  }
  set z(v: number) {
    if (v === this._z) return;
    this._z = v;
    if (this.parent) changed(this.parent, Change.kids);
  }

  setLocalZorder(z: number): void {
    this.z = z;
  }

  /** A hidden node keeps its tweens and loses its touches. Showing also activates it. */
  get visible(): boolean {
    return this._visible;
  }
  set visible(on: boolean) {
    if (on) this.active = true;
    if (on === this._visible) return;
    this._visible = on;
    changed(this, Change.place);
    this.resized();
  }

  /** An inactive node stands still: no drawing, no touches, no frames. */
  get active(): boolean {
    return this._active;
  }
  set active(on: boolean) {
    if (on === this._active) return;
    this._active = on;
    changed(this, Change.place);
    this.resized();
  }
  /** Shown itself; what lies above may still hide it. */
  get shown(): boolean {
    return this._visible && this._active;
  }
  /** Active with everything above it. */
  get activeInTree(): boolean {
    for (let n: Node | undefined = this; n; n = n.parent) if (!n._active) return false;
    return true;
  }

  /** Changes where the layout puts it or how large it makes it. */
  replace(place: Partial<Place>): void {
    this.place = { t: "", ...this.place, ...place };
    this.resized();
  }
  /** Its wanted size may have changed: whatever arranges it does so before the next frame. */
  resized(): void {
    layoutChanged(this);
  }

  // ---- family ----
  /** Adds it above its siblings. What comes to a dead node, for a reply was late, dies too. */
  add(kid: Node, z?: number): Node {
    kid.removeFromParent();
    if (this._dead) {
      kid.destroy();
      return kid;
    }
    kid.parent = this;
    if (z !== undefined) kid.z = z;
    this.kids.push(kid);
    changed(this, Change.kids);
    kid.resized();
    return kid;
  }

  /** Takes it out of the tree without destroying it. */
  removeFromParent(): void {
    const p = this.parent;
    if (!p) return;
    this.resized();
    p.kids.splice(p.kids.indexOf(this), 1);
    p._named?.delete(this.name);
    this.parent = undefined;
    changed(p, Change.kids);
  }

  /** Children as they are drawn, the lowest first. */
  get drawOrder(): readonly Node[] {
    const { kids } = this;
    for (const k of kids) if (k._z !== kids[0]!._z) return [...kids].sort((a, b) => a._z - b._z);
    return kids;
  }

  /** A direct child by its name; remembered, so asking every frame is cheap. */
  getChildByName(name: string): Node | undefined {
    let kid = this._named?.get(name);
    if (kid?.name !== name || kid.parent !== this) {
      kid = this.kids.find((k) => k.name === name);
      if (kid) (this._named ??= new Map()).set(name, kid);
    }
    return kid;
  }
  /** Names joined by "/". */
  getChildByPath(path: string): Node | undefined {
    let n: Node | undefined = this;
    for (const name of path.split("/")) n = n?.getChildByName(name);
    return n;
  }

  /** Detaches the children that `test` picks, for pools. */
  customRemoveChildren(test: (kid: Node) => boolean): void {
    for (const kid of [...this.kids]) if (test(kid)) kid.removeFromParent();
  }
  deleteAllChildren(): void {
    for (const kid of [...this.kids]) kid.destroy();
  }

  destroy(): void {
    if (this._dead) return;
    this.removeFromParent();
    this.die();
  }
  protected die(): void {
    this._dead = true;
    alive.nodes--;
    if (this._ends) for (const f of this._ends) guarded(`end of ${this.name}`, f);
    this._ends = undefined;
    this.comp?.destroy();
    this.tap = this.touch = undefined;
    for (const kid of [...this.kids]) if (!kid._dead) kid.die();
    this.view?.destroy();
    this.view = undefined;
  }
  isDestroying(): boolean {
    return this._dead;
  }
  /** Runs f when the node dies; at once when it is dead already. Gives the function that forgets f. */
  atEnd(f: () => void): () => void {
    if (this._dead) {
      f();
      return () => {};
    }
    (this._ends ??= new Set()).add(f);
    return () => void this._ends?.delete(f);
  }

  // ---- places in the world ----
  /** A point of this node (from its anchor) in world units. */
  toWorld(x = 0, y = 0): { x: number; y: number } {
    for (let n: Node | undefined = this; n; n = n.parent) {
      x *= n._scaleX;
      y *= n._scaleY;
      if (n._angle) {
        const a = (n._angle * Math.PI) / 180;
        const c = Math.cos(a);
        const s = Math.sin(a);
        [x, y] = [x * c - y * s, x * s + y * c];
      }
      x += n._x;
      y += n._y;
    }
    return { x, y };
  }
  /** The point of this node that lies at a place of the world. */
  toLocal(x: number, y: number): { x: number; y: number } {
    const p = this.parent ? this.parent.toLocal(x, y) : { x, y };
    p.x -= this._x;
    p.y -= this._y;
    if (this._angle) {
      const a = (-this._angle * Math.PI) / 180;
      const c = Math.cos(a);
      const s = Math.sin(a);
      [p.x, p.y] = [p.x * c - p.y * s, p.x * s + p.y * c];
    }
    p.x /= this._scaleX || 1e-9;
    p.y /= this._scaleY || 1e-9;
    return p;
  }
  /** Whether a place of the world lies inside its rectangle. */
  hits(x: number, y: number): boolean {
    const p = this.toLocal(x, y);
    const left = -this._w * this._anchorX;
    const bottom = -this._h * this._anchorY;
    return p.x >= left && p.x < left + this._w && p.y >= bottom && p.y < bottom + this._h;
  }
}
