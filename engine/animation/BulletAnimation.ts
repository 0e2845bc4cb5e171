/*
 * Shows a bullet's numbered pictures in turn. Create takes a node from the pool and Play sets its
 * frame count and registers it; from then on the frame loop steps it and calls ended past the last
 * picture. On its way back to the pool ReleaseRef undoes clip, grey and tint, so that the next
 * user doesn't inherit them.
 */
import { warning } from "../log";
import { GlobalPool } from "../ObjectPool";
import { Sprite } from "../Sprite";
import { Art } from "./Art";
import { counts } from "./counts";
import { SFAnimation } from "./SFAnimation";

const ATLAS = "tex/bullet/bullet";

/** A bullet in flight; all share one atlas. */
export class BulletAnimation extends SFAnimation {
  static override readonly poolKey: string = "BulletAnimation";
  /**
   * A fixed number of drawn frames, unlike the base's pace.rate / 15, which gives 4 at 60 frames a
   * second and 2 at 30.
   */
  static override frameInterval = 2;
  /** Those in use. */
  static readonly animations = new Set<BulletAnimation>();

  readonly sp = new Sprite(this);
  /** Where a beam's visible part begins, and how much of it shows; fractions of its length. */
  fillStart = 0;
  fillRange = 1;
  private loop = true;
  private endRemove = false;

  static Create(res: string): BulletAnimation {
    const bullet = GlobalPool.SpawnAs(BulletAnimation.poolKey, BulletAnimation);
    bullet.usePool = true;
    bullet.Play(res, true, false);
    return bullet;
  }

  Play(res: string, loop = true, endRemove = false): void {
    this.reset();
    this.loop = loop;
    this.endRemove = endRemove;
    let count = counts.bullet(res);
    if (!count) {
      warning(`${ATLAS} has no "${res}"`);
      res = "missing";
      count = counts.bullet(res) ?? 1;
    }
    this.frameCount = count;
    // Being a set, it holds a bullet once even if Play runs again in flight; Register likewise
    // lets go of the former pictures first.
    BulletAnimation.animations.add(this);
    this.Register(Art.of(ATLAS, `${ATLAS}/${res}_`));
  }
  /** Shows a part of its length only, or all of it again. */
  SetClip(on: boolean): void {
    if (on) this.sp.setFill("bar", this.fillStart, this.fillRange);
    else this.sp.setFill(undefined);
  }
  setNormalMaterial(): void {
    this.sp.grey = false;
    this.sp.tint = 0xffffff;
  }
  Pause(): void {
    this.pause = true;
  }
  Reset(): void {
    this.SetFrame(1);
    this.pause = true;
  }
  override ReleaseRef(): void {
    super.ReleaseRef();
    this.SetClip(false);
    this.setNormalMaterial();
    BulletAnimation.animations.delete(this);
  }

  protected override ended(): void {
    if (this.loop) this.SetFrame(1);
    else if (this.endRemove) this.destroy();
    else this.pause = true;
  }
  protected override updateSpriteFrame(): void {
    if (this.art) this.sp.pic = this.art.picture(this.frame);
  }
}
