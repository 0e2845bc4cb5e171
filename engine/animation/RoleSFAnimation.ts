import { warning } from "../log";
import { Node } from "../Node";
import { GlobalPool } from "../ObjectPool";
import { Sprite } from "../Sprite";
import { tween } from "../tween";
import { Art } from "./Art";
import { counts } from "./counts";
import { restore, SFAnimation } from "./SFAnimation";

export const Motion = {
  Idle: 1,
  Move: 2,
  Attack: 3,
  Skill: 4,
  Die: 5,
  Fallen: 6,
  Hurt: 7,
  Skill2: 8,
  Skill3: 9,
} as const;

/** Directions count clockwise from 1, down, to 8, down right. */
const DOWN = 1;
const drawnOnes = [1, 5, 6, 7, 8];
/** The direction that shows the other side of each. */
const mirrored = [0, 1, 8, 7, 6, 5, 4, 3, 2];

const again = (r: RoleSFAnimation) => r.SetFrame(1);
const stand = (r: RoleSFAnimation) => r.SetMotion(Motion.Idle);
/** What follows the last picture of a motion. */
const ends: Record<number, (r: RoleSFAnimation) => void> = {
  [Motion.Idle]: again,
  [Motion.Move]: again,
  [Motion.Attack]: stand,
  [Motion.Skill]: stand,
  [Motion.Skill2]: stand,
  [Motion.Skill3]: stand,
  [Motion.Hurt]: stand,
  [Motion.Fallen]: () => {},
  [Motion.Die]: (r) => {
    r.pause = true;
    tween(r)
      .delay(r.dieDisappearTime)
      .call(() => {
        r.visible = false;
      })
      .start();
  },
};

/** A character: motions in eight directions. Its feet stand where the node is. */
export class RoleSFAnimation extends SFAnimation {
  static override readonly poolKey: string = "RoleSFAnimation";

  readonly root = this.add(new Node("r"));
  /** Shows the picture; named by the role's id. */
  readonly role = this.root.add(new Node());
  readonly sp = new Sprite(this.role);
  /** Pictures of each motion. */
  frameCounts: readonly number[] = [];
  /** From its feet to the top of its head, and its size; in units. */
  H = 0;
  sizeH = 0;
  curMotion: number = Motion.Idle;
  dir = DOWN;
  /** Seconds from its death to its disappearing. */
  dieDisappearTime = 0.65;
  private drawn: readonly number[] = drawnOnes;
  private facing = DOWN;

  static Create(art: string, id: string | number): RoleSFAnimation {
    const role = GlobalPool.SpawnAs(RoleSFAnimation.poolKey, RoleSFAnimation);
    role.usePool = true;
    role.Init(art, id);
    return role;
  }

  Init(art: string, id: string | number, keepLoaded = false): void {
    this.reset();
    restore(this.root);
    restore(this.role);
    this.role.name = String(id);
    let row = counts.role(art);
    if (!row) {
      warning(`tex/role/${art} role_fc missing`);
      art = "missing";
      row = counts.role(art) ?? { fc: [] };
    }
    this.frameCounts = row.fc;
    this.H = row.h ?? 0;
    this.sizeH = row.sh ?? 0;
    this.drawn = row.dir ?? drawnOnes;
    this.curMotion = Motion.Idle;
    this.frameCount = row.fc[Motion.Idle] ?? 0;
    this.dieDisappearTime = 0.65;
    this.dir = DOWN;
    this.face();
    this.Register(Art.of(`tex/role/${art}`), keepLoaded);
  }

  SetMotion(motion: number): void {
    if (motion === this.curMotion) return;
    this.curMotion = motion;
    this.frameCount = this.frameCounts[motion] ?? 0;
    this.frame = 1;
    this.holdFrame();
    if (this.frameCount) this.updateSpriteFrame();
    else this.ended();
  }
  SetDirection(direction: number): void {
    if (direction === this.dir) return;
    this.dir = direction;
    this.face();
    this.updateSpriteFrame();
  }
  SetMotionAndDirction(motion: number, direction: number): void {
    this.SetDirection(direction);
    this.SetMotion(motion);
  }

  protected override ended(): void {
    ends[this.curMotion]?.(this);
  }
  protected override updateSpriteFrame(): void {
    if (this.art) this.sp.pic = this.art.motion(this.curMotion, this.facing, this.frame);
  }

  /** Picks the drawn direction that shows this one, mirrored where the art shows the other side. */
  private face(): void {
    const { dir, drawn } = this;
    const other = mirrored[dir] ?? DOWN;
    this.sp.flipX = !drawn.includes(dir) && drawn.includes(other);
    this.facing = drawn.includes(dir) ? dir : this.sp.flipX ? other : DOWN;
  }
}
