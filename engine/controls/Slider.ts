/*
 * Turns a finger's place on the node into a progress from 0 to 1 and shows it with a bar and a
 * knob. The bar keeps the number: touches and code both write it through the progress setter,
 * which asks for a new arrangement, and arrange then shifts the knob to match.
 */
import { placed } from "../build";
import { Component } from "../Component";
import type { NodeData } from "../data";
import type { Touch } from "../input";
import { arrangeKids, arrangeSoon } from "../layout";
import type { Node } from "../Node";
import { Sprite } from "../Sprite";
import { Bar } from "./Bar";
import { skin } from "./skin";

const KNOB = 58;
const BAR = 28;
/** As large as a finger needs. */
const HEIGHT = 88;
const WIDTH = 300;

/** A bar with a knob to drag, or to tap beside. */
export class Slider extends Component {
  /** Off: it shows its place and answers no finger. */
  enabled = true;
  private readonly bar: Bar;
  private readonly knob: Sprite;
  private slid: ((progress: number) => void) | undefined;

  constructor(node: Node, d: NodeData = { t: "slider" }) {
    super(node, d);
    this.bar = placed(node, Bar, { pic: skin.fill, back: skin.trough, left: 0, right: 0, h: BAR });
    this.knob = placed(node, Sprite, { pic: skin.grip });
    const follow = (t: Touch) => this.follow(t);
    node.touch = {
      start: (t) => {
        if (this.enabled) follow(t);
        return this.enabled;
      },
      move: follow,
      // Asked before the parents, so a scrolling window around the slider does not get the drag.
      drag: () => true,
    };
  }

  /** 0 to 1. */
  get progress(): number {
    return this.bar.progress;
  }
  set progress(v: number) {
    this.bar.progress = v;
    arrangeSoon(this.node);
  }
  /** Runs while the player drags. */
  onSlide(f: (progress: number) => void): void {
    this.slid = f;
  }

  override size(): readonly [number, number] {
    return [WIDTH, HEIGHT];
  }
  override arrange(): void {
    this.knob.node.place!.x = (this.progress - 0.5) * this.travel;
    arrangeKids(this.node);
  }

  private get travel(): number {
    // 242 at a width of 300; at least 1, since follow divides by it.
    return Math.max(this.node.w - KNOB, 1);
  }
  private follow(t: Touch): void {
    const { node } = this;
    // Measured from the node's middle, wherever its anchor is: with anchorX 0 and w 300, a local x
    // of 200 gives 50.
    const x = node.toLocal(t.x, t.y).x - (0.5 - node.anchorX) * node.w;
    const before = this.progress;
    this.progress = x / this.travel + 0.5;
    // Read back from the bar, which holds it within 0 and 1, so a finger beyond an end reports
    // nothing more.
    if (this.progress !== before) this.slid?.(this.progress);
  }
}
