import { Component } from "./Component";
import type { NodeData } from "./data";
import { onUpdate } from "./frames";
import { guarded, warning } from "./log";
import type { Node } from "./Node";
import type { Material } from "./Sprite";

/** A loaded skeleton in motion, as the drawing backend makes it. */
export interface SkeletonFigure {
  readonly animations: readonly string[];
  readonly skins: readonly string[];
  /** Starts an animation from its beginning; false when it has none of that name. */
  play(name: string, loop: boolean): boolean;
  setSkin(name: string): void;
  setColors(tint: number, material: Material): void;
  /** Moves it on; what happens on the way is told to `listener`. */
  update(dt: number): void;
  listener: { end(): void; event(name: string): void } | undefined;
}

interface Turn {
  name: string;
  loop: boolean;
  onEnd: (() => void) | undefined;
}

/** Without a figure (not loaded yet, missing, nothing draws) an animation lasts this long, so that whoever waits goes on. */
const UNSEEN = 1;

/**
 * A skeleton with named animations. On a node with a size it stands on the lower edge, as large as fits; on one without,
 * its origin is the node's place and its units are ours.
 */
export class SkeletonView extends Component {
  override readonly draws = "skeleton";
  /** 1 is as drawn; 0 stands still. */
  speed = 1;
  onEvent: ((name: string) => void) | undefined;

  private _path: string;
  private _skin = "";
  private colors: { tint: number; material: Material } | undefined;
  private _figure: SkeletonFigure | undefined;
  private turn: Turn | undefined;
  private next: Turn[] = [];
  private elapsed = 0;

  constructor(node: Node, d: NodeData = { t: "skeleton" }) {
    super(node, d);
    this._path = d.path ?? "";
    if (d.play) this.play(d.play, true);
    onUpdate((dt) => this.update(dt * this.speed), node);
  }

  get path(): string {
    return this._path;
  }
  /** Another skeleton goes on with the animation of the same name. */
  set path(v: string) {
    if (v === this._path) return;
    this._path = v;
    this.redraw();
  }
  get skin(): string {
    return this._skin;
  }
  set skin(v: string) {
    this._skin = v;
    if (v) this._figure?.setSkin(v);
  }
  /** As a picture's. */
  setColors(tint: number, material: Material = ""): void {
    this.colors = { tint, material };
    this._figure?.setColors(tint, material);
  }
  /** The animation that plays, "" at rest. */
  get playing(): string {
    return this.turn?.name ?? "";
  }
  /** Known once it is loaded. */
  get animations(): readonly string[] {
    return this._figure?.animations ?? [];
  }

  /** Plays at once and forgets what waited. `onEnd` runs at the end, of a loop after each round. */
  play(name: string, loop = false, onEnd?: () => void): void {
    this.next.length = 0;
    this.begin({ name, loop, onEnd });
  }
  /** Plays when what runs now and what already waits has ended; a loop ends after its round. */
  queue(name: string, loop = false, onEnd?: () => void): void {
    if (this.turn) this.next.push({ name, loop, onEnd });
    else this.begin({ name, loop, onEnd });
  }
  /** Holds the picture as it is. */
  stop(): void {
    this.next.length = 0;
    this.turn = undefined;
  }

  /** The backend gives the figure it has loaded, or none when that skeleton is gone. */
  attach(figure: SkeletonFigure | undefined): void {
    if (this._figure) this._figure.listener = undefined;
    this._figure = figure;
    if (!figure) return;
    figure.listener = {
      end: () => this.ended(),
      event: (name) => guarded(`event ${name}`, () => this.onEvent?.(name)),
    };
    if (this._skin) figure.setSkin(this._skin);
    if (this.colors) figure.setColors(this.colors.tint, this.colors.material);
    if (this.turn) this.start(this.turn);
    figure.update(0);
  }

  private begin(turn: Turn): void {
    this.turn = turn;
    this.elapsed = 0;
    this.start(turn);
  }
  private start(turn: Turn): void {
    if (this._figure && !this._figure.play(turn.name, turn.loop))
      warning(`skeleton ${this._path} has no animation "${turn.name}"`);
  }

  private update(dt: number): void {
    if (!this.turn) return;
    if (this._figure?.animations.includes(this.turn.name)) {
      this._figure.update(dt);
      return;
    }
    this.elapsed += dt;
    if (this.elapsed < UNSEEN) return;
    this.elapsed = 0;
    this.ended();
  }

  private ended(): void {
    const { turn } = this;
    if (!turn) return;
    const next = this.next.shift();
    if (next) this.begin(next);
    else if (!turn.loop) this.turn = undefined;
    if (turn.onEnd) guarded(`end of ${turn.name}`, turn.onEnd);
  }
}
