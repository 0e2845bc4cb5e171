/*
 * Plays from picture 1 to a movable end, then jumps back to a movable beginning. frameCount serves
 * as that end, so the base class calls ended at the window's edge.
 */
import { Sprite } from "../Sprite";
import { effectArt } from "./EffectSFAnimation";
import { SFAnimation } from "./SFAnimation";

/** An effect that begins with its first picture and then loops through some of the others. */
export class LooperSFAnimation extends SFAnimation {
  readonly sp = new Sprite(this);
  private readonly all: number;

  constructor(
    name: string,
    private first: number,
    last: number,
  ) {
    super(name);
    this.reset();
    const { art, count } = effectArt(name);
    this.all = count;
    this.SetLoopEndFrame(last);
    this.Register(art);
  }

  SetLoopBeginFrame(n: number): void {
    this.first = n;
  }
  SetLoopEndFrame(n: number): void {
    // Never past the last picture there is: 99 of 6 gives 6.
    this.frameCount = Math.min(n, this.all);
  }

  protected override ended(): void {
    this.SetFrame(this.first);
  }
  protected override updateSpriteFrame(): void {
    if (this.art) this.sp.pic = this.art.picture(this.frame);
  }
}
