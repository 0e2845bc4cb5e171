import { pace } from "../frames";
import { alive, Node } from "../Node";
import { GlobalPool } from "../ObjectPool";
import type { Sprite } from "../Sprite";
import { stopTweens } from "../tween";
import type { Art } from "./Art";
import { SpriteFrameResManager } from "./SpriteFrameResManager";

/** A node that shows picture after picture; they count from 1. One from a pool returns there instead of dying. */
export abstract class SFAnimation extends Node {
  static readonly poolKey: string = "";
  /** Drawn frames to a picture; as fast at 30 frames a second as at 60. */
  static get frameInterval(): number {
    return pace.rate / 15;
  }

  abstract readonly sp: Sprite;
  art: Art | undefined;
  frame = 1;
  frameCount = 1;
  pause = false;
  /** 0 holds the picture. */
  playSpeed = 1;
  usePool = false;
  /** Drawn frames until the next picture. */
  private wait = 0;
  /** Its nodes while it rests in the pool. */
  private resting = 0;

  /** The class that made it, with its own interval and pool. */
  private get kind(): typeof SFAnimation {
    return this.constructor as typeof SFAnimation;
  }
  /** Drawn frames to a picture, at its own speed. */
  get frameInterval(): number {
    return this.kind.frameInterval / this.playSpeed;
  }

  /** What all start with, new or used before. */
  protected reset(): void {
    alive.nodes += this.resting;
    this.resting = 0;
    restore(this);
    this.pause = false;
    this.frame = 1;
    this.playSpeed = 1;
    this.holdFrame();
  }

  protected Register(art: Art, keepLoaded = false): void {
    SpriteFrameResManager.Register(this, art, keepLoaded);
  }
  /** Its pictures are known; those that are not loaded yet show as they come. */
  OnResLoaded(_art: Art): void {
    this.updateSpriteFrame();
  }
  protected abstract updateSpriteFrame(): void;
  /** Past the last picture. */
  protected abstract ended(): void;

  /** A drawn frame has passed. */
  Update(_dt: number): void {
    if (!this.playSpeed || --this.wait > 0) return;
    this.wait = Math.max(this.wait + this.frameInterval, 0);
    if (this.frame >= this.frameCount) this.ended();
    else {
      this.frame++;
      this.updateSpriteFrame();
    }
  }
  /** A picture just shown stays its full time. */
  protected holdFrame(): void {
    this.wait = this.frameInterval;
  }
  /** The next picture comes at once. */
  SetPlaySpeed(speed: number): void {
    this.playSpeed = speed;
    this.wait = 1;
  }
  SetFrame(n: number): void {
    this.frame = Math.max(Math.min(Math.floor(n), this.frameCount), 1);
    this.updateSpriteFrame();
  }

  /** Lets go of everything that it holds. */
  ReleaseRef(): void {
    SpriteFrameResManager.Unregister(this);
    stopTweens(this);
    this.sp.pic = "";
    this.pause = true;
  }
  static Recycle(animation: SFAnimation): void {
    animation.ReleaseRef();
  }

  protected override die(): void {
    if (!this.usePool) {
      this.ReleaseRef();
      super.die();
      return;
    }
    this.removeFromParent();
    GlobalPool.Unspawn(this.kind.poolKey, this, this.kind.Recycle);
    if (this.resting) return;
    this.resting = countNodes(this);
    alive.nodes -= this.resting;
  }
}

const countNodes = (n: Node): number => n.kids.reduce((sum, kid) => sum + countNodes(kid), 1);

/** A node that is used again stands as a new one would. */
export function restore(n: Node): void {
  n.visible = true;
  n.setPositionXY(0, 0);
  n.setScaleXY(1, 1);
  n.angle = 0;
  n.opacity = 255;
}
