import { tab } from "#content/tab";
import { Motion, RoleSFAnimation } from "#engine/animation";
import { Art } from "#engine/animation/Art";
import { pace } from "#engine/frames";
import { Node } from "#engine/Node";
import { GlobalPool } from "#engine/ObjectPool";
import { Sprite } from "#engine/Sprite";
import { stopTweens, tween } from "#engine/tween";
import type { BattleAgent } from "../../sim/BattleAgent";
import { BattleConst } from "../../sim/BattleConst";
import type { BattleDieKind, BattleMotion } from "../../sim/enums";
import { BuffLooks } from "./BuffLooks";
import { type DeathPlace, deaths, FALLEN_DEPTH, vanish } from "./deaths";
import { deathFlight, knockBack, landing } from "./flights";
import { type BarKind, HpBar } from "./HpBar";
import { DEAD, HitReaction, NORMAL } from "./hitReaction";

/** 1 ordinary, 2 hero, 3 boss. */
export type RoleKind = 1 | 2 | 3;
const bars: Record<RoleKind, BarKind> = { 1: "ordinary", 2: "hero", 3: "boss" };
const kept = new Set(["baoxiang1", "baoxiang2"]);

const shadows = ["shadow_1", "icon_BossCircle", "icon_FriendCircle", "icon_HeroCircle", "icon_EnemyCircle"];
/** Of the battle's time, for a picture of an attack at its own speed. */
const MS_A_PICTURE = 68;
/** Of its size, how far below the head the body's middle lies. */
const BODY = 0.6;

const priority = (motion: number) => BattleConst.MotionPriority[motion as BattleMotion] ?? 0;
const units = (node: Node, scale: number) => node.setScaleXY(scale, scale);

/** A fighter on screen. Its feet stand where the node is, in cells; its own parts are in units. */
export class BattleSFAnimation extends RoleSFAnimation {
  static override readonly poolKey: string = "BattleSFAnimation";
  /** Drawn frames to a picture; set by the battle's speed. */
  static override frameInterval = 4;
  /** While nobody sees the battle, pictures stay as they are. */
  static doUpdateSpriteFrame = true;
  static readonly animations = new Set<BattleSFAnimation>();

  readonly shadow = this.root.add(new Node("s"));
  readonly footBuff = this.root.add(new Node("fb"));
  readonly buff = this.root.add(new Node("b"));
  readonly hud = new HpBar("hud");
  readonly buffLooks = new BuffLooks(this);
  private readonly shadowPicture = new Sprite(this.shadow);
  private readonly reaction = new HitReaction(this.role, this.sp);

  /** Whom it shows; the record of the rules. */
  agent!: BattleAgent;
  /** The motion last taken from the agent; what plays may be another one. */
  motion: number = Motion.Idle;
  roleKind: RoleKind = 1;
  isAssist = false;
  depth = 0;
  /** Between two steps of the rules: where it was, and how far it goes. */
  ox = 0;
  oy = 0;
  dx = 0;
  dy = 0;
  positionDirty = false;
  /** The side on which it passes large units, once chosen. */
  collision = 0;

  /** Sizes of figure and shadow without buffs. */
  modelBaseScale = 1;
  shadowBaseScale = 1;
  /** Heights of head and body in cells. */
  h1 = 0;
  h2 = 0;
  /** Of the battle's time, for a whole attack at its own speed. */
  atkMotionDur = 0;
  /** The colour without hits. */
  color = NORMAL;

  /** Speed of the motion now playing, and what buffs make of it. */
  private motionSpeed = 1;
  private _buffSpeed = 1;
  private repeats = 0;
  private leaving = false;
  private beatBack = -1;
  private beatBackStep = 1;
  /** Its flight in death: frames so far, frames a step, and direction. */
  private flown = -1;
  private framesAStep = 1;
  private flightX = 0;
  private flightY = 0;
  private onLoot: (() => void) | undefined;

  constructor(name?: string) {
    super(name);
    this.add(this.hud);
  }

  static override Create(
    art: string,
    id: string | number,
    kind: RoleKind = 1,
    shadowKind = 0,
    isAssist = false,
  ): BattleSFAnimation {
    const role = GlobalPool.SpawnAs(BattleSFAnimation.poolKey, BattleSFAnimation);
    role.usePool = true;
    role.InitBattleSF(art, id, kind, shadowKind, isAssist);
    return role;
  }

  InitBattleSF(art: string, id: string | number, kind: RoleKind, shadowKind: number, isAssist: boolean): void {
    this.Init(art, id, kept.has(art));
    this.buffLooks.clear();
    this.roleKind = kind;
    this.isAssist = isAssist;
    this.motion = Motion.Idle;
    this._buffSpeed = this.motionSpeed = 1;
    this.depth = this.repeats = this.collision = 0;
    this.positionDirty = this.leaving = false;
    this.beatBack = this.flown = -1;
    this.onLoot = undefined;
    this.color = NORMAL;
    this.reaction.stop();
    this.sp.material = "hdr";
    this.sp.tint = NORMAL;
    for (const part of [this.shadow, this.footBuff, this.buff]) part.visible = true;
    this.showShadow(shadowKind);
    this.hud.y = this.H;
    this.hud.visible = false;
    this.atkMotionDur = MS_A_PICTURE * (this.frameCounts[Motion.Attack] ?? 1);
    BattleSFAnimation.animations.add(this);
  }

  private showShadow(kind: number): void {
    this.shadowPicture.pic = `tex/ui/battle/${shadows[kind] ?? shadows[0]}`;
    stopTweens(this.shadow);
    units(this.shadow, 1);
    if (!kind) return;
    tween(this.shadow)
      .repeat(Number.POSITIVE_INFINITY, (t) => t.to(1, { scale: 0.9 }).to(1, { scale: 1 }))
      .start();
  }

  SetRoleScale(model: number, shadow = 1): void {
    units(this.root, model);
    if (this.roleKind !== 3) units(this.shadow, shadow / model || 1);
    this.h1 = this.H * BattleConst.ObjScale * model;
    this.h2 = (this.H - BODY * this.sizeH) * BattleConst.ObjScale * model;
    this.hud.y = this.H * model;
  }
  /** Height in cells by the number that tables use: 1 head, 2 body, else the feet. */
  heightOf(place: number | undefined): number {
    return place === 1 ? this.h1 : place === 2 ? this.h2 : 0;
  }

  /** The same fighter in the pictures of another one. */
  ChangeArt(art: string): void {
    const row = tab.role_fc[art];
    if (!row) return;
    this.frameCounts = row.fc;
    this.frameCount = row.fc[this.curMotion] ?? 1;
    this.frame = 1;
    this.Register(Art.of(`tex/role/${art}`));
  }

  // ---- motions ----
  set buffSpeed(speed: number) {
    if (speed === this._buffSpeed) return;
    this._buffSpeed = speed;
    this.SetPlaySpeed(this.motionSpeed);
  }
  override SetPlaySpeed(speed: number): void {
    this.motionSpeed = speed;
    super.SetPlaySpeed(speed * this._buffSpeed);
  }
  /** `repeats`: how often a cast's motion plays again. Without `force` a motion of higher rank goes on. */
  override SetMotion(motion: number, repeats = 0, force = true): void {
    if (!force && priority(this.curMotion) > priority(motion)) return;
    this.repeats = repeats;
    super.SetMotion(motion);
  }
  override SetMotionAndDirction(motion: number, direction: number, repeats = 0): void {
    if (priority(this.curMotion) > priority(motion)) return;
    this.SetDirection(direction);
    this.SetMotion(motion, repeats);
  }
  protected override ended(): void {
    if (this.repeats > 0) {
      this.repeats--;
      this.SetFrame(1);
    } else if (this.curMotion === Motion.Die || this.curMotion === Motion.Fallen) {
      // It lies there for a while; what still flies goes on flying.
      if (!this.leaving) vanish(this, this.dieDisappearTime);
      this.leaving = true;
    } else if (this.curMotion === Motion.Hurt) this.SetMotion(this.motion === Motion.Move ? Motion.Move : Motion.Idle);
    else super.ended();
  }
  protected override updateSpriteFrame(): void {
    if (BattleSFAnimation.doUpdateSpriteFrame) super.updateSpriteFrame();
  }

  // ---- every drawn frame ----
  override Update(dt: number): void {
    super.Update(dt);
    this.hud.UpdateHp(dt);
    this.reaction.update(dt, this.color);
    if (this.beatBack >= 0) {
      const { size, height } = knockBack[this.beatBack]!;
      units(this.role, size);
      this.root.y = height;
      this.beatBack -= this.beatBackStep;
    }
    if (this.flown >= 0) this.fly();
  }

  // ---- what happens to it ----
  ShowHP(camp: number, hp: number, armor: number, shield: number): void {
    if (!this.hud.visible && !this.hud.taken) this.hud.take(bars[this.roleKind], camp);
    this.hud.show(hp, armor, shield);
  }
  UpdateHp(dt: number): void {
    this.hud.UpdateHp(dt);
  }
  UpdateSpBuff(count: number, max: number): void {
    this.hud.UpdateSpBuff(count, max);
  }
  /** A flash and a shiver; art with pictures for it shows its pain instead of shivering. */
  Hit(flash = true, shake = true): void {
    const hurts = !!this.frameCounts[Motion.Hurt];
    this.reaction.start(flash, shake && !hurts);
    if (hurts && shake) this.SetMotion(Motion.Hurt, 0, false);
  }
  BeatBack(tickFrame: number): void {
    this.beatBack = knockBack.length - 1;
    this.beatBackStep = tickFrame === 68 ? 2 : 1;
  }

  /** `onLoot` runs when it drops what it carried. */
  Die(onLoot: () => void, kind: BattleDieKind, place: DeathPlace): void {
    this.hud.autoHide = true;
    this.beatBack = -1;
    units(this.role, 1);
    this.root.y = 0;
    this.reaction.stop();
    this.sp.tint = this.color = NORMAL;
    this.onLoot = onLoot;
    deaths[kind](this, place);
    if (this.flown < 0) this.drop();
  }
  /** It lies on the ground. */
  lieDown(): void {
    this.sp.tint = this.color = DEAD;
    this.depth = FALLEN_DEPTH;
  }
  /** Thrown towards a direction, a share of the usual way. */
  flyAway(angle: number, share: number): void {
    this.flown = 0;
    this.framesAStep = pace.rate < 45 ? 1 : 2;
    this.flightX = Math.cos(angle) * share;
    this.flightY = Math.sin(angle) * share;
  }
  private fly(): void {
    const step = Math.floor(this.flown / this.framesAStep);
    const row = deathFlight[step];
    if (!row) {
      this.flown = -1;
      return;
    }
    units(this.role, row.size);
    this.role.y = row.height;
    this.root.setPositionXY(this.flightX * row.way, this.flightY * row.way);
    if (step === landing && this.onLoot) {
      this.lieDown();
      this.drop();
    }
    this.flown++;
  }
  private drop(): void {
    const { onLoot } = this;
    this.onLoot = undefined;
    onLoot?.();
  }

  // ---- back to the pool ----
  override ReleaseRef(): void {
    BattleSFAnimation.animations.delete(this);
    this.buff.deleteAllChildren();
    this.footBuff.deleteAllChildren();
    stopTweens(this.root);
    stopTweens(this.shadow);
    this.hud.taken = false;
    super.ReleaseRef();
  }
}
