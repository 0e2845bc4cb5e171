import { placed } from "../build";
import type { NodeData } from "../data";
import type { Touch } from "../input";
import { arrangeKids, arrangeSoon } from "../layout";
import type { Node } from "../Node";
import { Sprite } from "../Sprite";
import { Bar } from "./Bar";
import { skin } from "./skin";

const KNOB = 58;

/** A bar with a knob to drag, or to tap beside. */
export class Slider extends Bar {
  /** Off: it shows its place and answers no finger. */
  enabled = true;
  private readonly knob: Sprite;
  private slid: ((progress: number) => void) | undefined;

  constructor(node: Node, d: NodeData = { t: "slider" }) {
    super(node, { t: "bar", pic: d.pic ?? skin.fill, back: d.back ?? skin.trough });
    this.knob = placed(node, Sprite, { pic: skin.grip });
    const follow = (t: Touch) => this.follow(t);
    node.touch = {
      start: (t) => {
        if (!this.enabled) return false;
        follow(t);
        return true;
      },
      move: follow,
      drag: () => true,
    };
  }

  override get progress(): number {
    return super.progress;
  }
  override set progress(v: number) {
    super.progress = v;
    arrangeSoon(this.node);
  }
  /** Runs while the player drags. */
  onSlide(f: (progress: number) => void): void {
    this.slid = f;
  }

  private get travel(): number {
    return Math.max(this.node.w - KNOB, 1);
  }
  override arrange(): void {
    this.knob.node.place!.x = (this.progress - 0.5) * this.travel;
    arrangeKids(this.node);
  }
  private follow(t: Touch): void {
    const { node } = this;
    const x = node.toLocal(t.x, t.y).x - (0.5 - node.anchorX) * node.w;
    const before = this.progress;
    this.progress = x / this.travel + 0.5;
    if (this.progress !== before) this.slid?.(this.progress);
  }
}
