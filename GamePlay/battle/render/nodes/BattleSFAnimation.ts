import { tab } from "#content/tab";
import type { RepeatWindow } from "#content/tables/skills/skillHero";
import { Motion, RoleSFAnimation } from "#engine/animation";
import { Art } from "#engine/animation/Art";
import { Node } from "#engine/Node";
import { GlobalPool } from "#engine/ObjectPool";
import { Sprite } from "#engine/Sprite";
import { stopTweens, tween } from "#engine/tween";
import type { BattleAgent } from "../../sim/BattleAgent";
import { BattleConst } from "../../sim/BattleConst";
import type { BattleDieKind, BattleMotion } from "../../sim/enums";
import type { BattleSortingNode } from "./BattleSortingNode";
import { BuffLooks } from "./BuffLooks";
import { type DeathPlace, deaths, FALLEN_DEPTH, leave } from "./deaths";
import { type BarKind, HpBar } from "./HpBar";
import { DEAD, HitReaction, NORMAL } from "./hitReaction";
import { Leaps } from "./Leaps";

/** 1 ordinary, 2 hero, 3 boss. */
export type RoleKind = 1 | 2 | 3;
const bars: Record<RoleKind, BarKind> = { 1: "ordinary", 2: "hero", 3: "boss" };
/** How high it jumps for joy, and how often. */
const [JOY, HOPS] = [28, 3];
/** Of the battle's time, for a picture of an attack at its own speed. */
const MS_A_PICTURE = 68;
/** Of its size, how far below the head the body's middle lies. */
const BODY = 0.6;
/** Somebody of this size has a bar of its own size. */
const BAR_SIZE = 120;

const priority = (motion: number) => BattleConst.MotionPriority[motion as BattleMotion] ?? 0;

/** A fighter on screen. Its feet stand where the node is, in cells; its own parts are in units. */
export class BattleSFAnimation extends RoleSFAnimation {
  static override readonly poolKey: string = "BattleSFAnimation";
  /** Drawn frames to a picture; set by the battle's speed. */
  static override frameInterval = 4;
  /** While nobody sees the battle, pictures stay as they are. */
  static doUpdateSpriteFrame = true;
  static readonly animations = new Set<BattleSFAnimation>();

  readonly shadow = this.root.add(new Node("s"));
  /** These come when they are first needed: a crowd has few effects, and draws the faster. */
  footBuff: Node | undefined;
  buff: Node | undefined;
  hud: HpBar | undefined;
  readonly buffLooks = new BuffLooks(this);
  private readonly leaps = new Leaps(this);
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

  /** How far it flies when it is beaten, as a share of the usual way; left to chance when it is not set. */
  disK: number | undefined;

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
  /** How often the motion's window plays again, and from which picture. */
  private repeats = 0;
  private repeatsFrom = 1;
  private leaving = false;
  /** The bar that it has is its own, not that of who was here before. */
  private hasBar = false;
  private onLoot: (() => void) | undefined;

  constructor(name?: string) {
    super(name);
    new Sprite(this.shadow).pic = "tex/ui/battle/shadow_1";
  }

  static override Create(art: string, id: string | number, kind: RoleKind = 1, isAssist = false): BattleSFAnimation {
    const role = GlobalPool.SpawnAs(BattleSFAnimation.poolKey, BattleSFAnimation);
    role.usePool = true;
    role.InitBattleSF(art, id, kind, isAssist);
    return role;
  }

  private InitBattleSF(art: string, id: string | number, kind: RoleKind, isAssist: boolean): void {
    this.Init(art, id);
    this.buffLooks.clear();
    this.roleKind = kind;
    this.isAssist = isAssist;
    this.motion = Motion.Idle;
    this._buffSpeed = this.motionSpeed = 1;
    this.depth = this.repeats = this.collision = 0;
    this.positionDirty = this.leaving = false;
    this.leaps.stop();
    this.onLoot = this.disK = undefined;
    this.color = NORMAL;
    this.reaction.stop();
    this.sp.material = "hdr";
    this.sp.tint = NORMAL;
    this.shadow.visible = this.effectsVisible = true;
    this.atkMotionDur = MS_A_PICTURE * (this.frameCounts[Motion.Attack] ?? 1);
    BattleSFAnimation.animations.add(this);
  }

  SetRoleScale(model: number, shadow = 1): void {
    this.root.setScaleXY(model, model);
    // The shadow lies in the root, whose size it has already.
    if (this.roleKind !== 3) this.shadow.scale = shadow / model;
    this.h1 = this.H * BattleConst.ObjScale * model;
    this.h2 = (this.H - BODY * this.sizeH) * BattleConst.ObjScale * model;
    this.placeBar();
  }
  /** Where effects on the figure go, and those at its feet, under all figures. */
  onBody(): Node {
    return (this.buff ??= this.effects("b"));
  }
  atFeet(): Node {
    return (this.footBuff ??= this.effects("fb"));
  }
  private effects(name: string): Node {
    (this.parent as BattleSortingNode | undefined)?.Sort();
    return this.root.add(new Node(name));
  }
  set effectsVisible(on: boolean) {
    if (this.buff) this.buff.visible = on;
    if (this.footBuff) this.footBuff.visible = on;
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
  /** With a window it begins and ends there. Without `force` a motion of higher rank goes on. */
  override SetMotion(motion: number, window?: RepeatWindow, force = true): void {
    if (!force && priority(this.curMotion) > priority(motion)) return;
    this.repeats = 0;
    super.SetMotion(motion);
    if (!window || this.curMotion !== motion) return;
    const [first, last, times] = window;
    this.repeats = times;
    this.repeatsFrom = first;
    this.frameCount = Math.min(this.frameCount, last);
    this.SetFrame(first);
  }
  override SetMotionAndDirction(motion: number, direction: number, window?: RepeatWindow): void {
    if (priority(this.curMotion) > priority(motion)) return;
    this.SetDirection(direction);
    this.SetMotion(motion, window);
  }
  protected override ended(): void {
    if (this.repeats > 0) {
      this.repeats--;
      this.SetFrame(this.repeatsFrom);
    } else if (this.curMotion === Motion.Die || this.curMotion === Motion.Fallen) {
      // It lies there for a while; what still flies goes on flying.
      if (!this.leaving) leave(this);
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
    this.hud?.UpdateHp(dt);
    this.reaction.update(dt, this.color);
    this.leaps.Update();
  }

  // ---- what happens to it ----
  ShowHP(camp: number, hp: number, armor: number, shield: number): void {
    this.bar(camp).show(hp, armor, shield);
  }
  UpdateHp(dt: number): void {
    this.hud?.UpdateHp(dt);
  }
  UpdateSpBuff(count: number, max: number): void {
    this.bar(this.agent.camp).UpdateSpBuff(count, max);
  }
  hideBar(): void {
    if (this.hud) this.hud.visible = false;
  }
  private bar(camp: number): HpBar {
    this.hud ??= this.add(new HpBar("hud")) as HpBar;
    if (!this.hasBar) {
      this.hasBar = true;
      this.hud.take(bars[this.roleKind], camp, this.agent.D.name);
      this.placeBar();
    }
    return this.hud;
  }
  /** Over the head, but not above `highest`, in units over the feet. An ordinary fighter's is as wide as he is. */
  placeBar(highest = Number.POSITIVE_INFINITY): void {
    const { hud, root } = this;
    if (!hud) return;
    hud.y = Math.min(this.H * root.scaleX, highest);
    hud.scale = this.roleKind === 1 ? (this.sizeH * root.scaleX) / BAR_SIZE : 1;
  }
  /** A flash and a shiver; art with pictures for it shows its pain instead of shivering. */
  Hit(flash = true, shake = true): void {
    const hurts = !!this.frameCounts[Motion.Hurt];
    this.reaction.start(flash, shake && !hurts);
    if (hurts && shake) this.SetMotion(Motion.Hurt);
  }
  BeatBack(tickFrame: number): void {
    this.leaps.BeatBack(tickFrame);
  }
  /** Each a little later or earlier than the others. */
  cheer(): void {
    tween(this.role)
      .delay(0.15 * Math.random())
      .repeat(HOPS, (hop) => hop.to(0.12, { y: JOY }, "quadOut").to(0.12, { y: 0 }, "quadIn"))
      .start();
  }

  /** `onLoot` runs when it drops what it carried. */
  Die(onLoot: () => void, kind: BattleDieKind, place: DeathPlace): void {
    if (this.hud) this.hud.autoHide = true;
    this.leaps.stop();
    this.reaction.stop();
    this.sp.tint = this.color = NORMAL;
    this.onLoot = onLoot;
    deaths[kind](this, place);
    if (!this.leaps.flies) this.drop();
  }
  /** It lies on the ground. */
  lieDown(): void {
    this.sp.tint = this.color = DEAD;
    this.depth = FALLEN_DEPTH;
  }
  flyAway(angle: number, share: number): void {
    this.leaps.flyAway(angle, share);
  }
  /** Where it ends its flight. */
  land(): void {
    this.lieDown();
    this.drop();
  }
  private drop(): void {
    const { onLoot } = this;
    this.onLoot = undefined;
    onLoot?.();
  }

  // ---- back to the pool ----
  override ReleaseRef(): void {
    BattleSFAnimation.animations.delete(this);
    this.buff?.deleteAllChildren();
    this.footBuff?.deleteAllChildren();
    stopTweens(this.root);
    stopTweens(this.role);
    this.hasBar = false;
    this.hideBar();
    super.ReleaseRef();
  }
}
