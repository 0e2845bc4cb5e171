/*
 * Lays coins, damage numbers, banners and bunker effects over the layers below. Each stage of a
 * battle runs the parent's part first, then its own helpers, which share this renderer or its
 * icons. The screen supplies the icon nodes through the setters at the end.
 */
import type { Node } from "#engine/Node";
import type { BattleLayout } from "../layouts/common/BattleLayout";
import { BattleRender_Bullet } from "./BattleRender_Bullet";
import { BoxAppear } from "./gizmos/boxes";
import { Coins } from "./gizmos/Coins";
import { DamageNumbers } from "./gizmos/DamageNumbers";
import { UpdateDamages } from "./gizmos/hits";
import { Rollers } from "./gizmos/Rollers";
import { ScreenIcons } from "./gizmos/ScreenIcons";
import { SkillBanners } from "./gizmos/SkillBanners";
import type { BattleEffectSFAnimation } from "./nodes/BattleEffectSFAnimation";
import type { BattleSFAnimation } from "./nodes/BattleSFAnimation";
import { raiseDust } from "./scene/SpeedLines";
import { ShowTowerDoorAnim } from "./scene/towerDoor";

/** From this speed of the battle on the bunker shows that it hurries. */
const FAST = 2;

/** Adds what floats over the fight: numbers, coins and boxes, banners, and the drums at the bunkers. */
export abstract class BattleRender_Gizmos extends BattleRender_Bullet {
  readonly icons = new ScreenIcons();
  readonly numbers = new DamageNumbers(this.scene.damage_node);
  /**
   * Takes the icons, so it must stay declared after them: fields are filled in order.
   */
  readonly banners = new SkillBanners(this.icons);
  private readonly coins = new Coins(this);
  protected readonly rollers = new Rollers(this);
  private hurry: BattleEffectSFAnimation | undefined;

  override Init(logic: BattleLayout): void {
    super.Init(logic);
    this.coins.Init();
    this.numbers.Init(logic);
    this.rollers.Init(logic);
    this.hurry = undefined;
  }

  override Update(renderTick: number, ticksPerBatch: number, lerp: number): void {
    super.Update(renderTick, ticksPerBatch, lerp);
    // While hidden, neither coins nor hits are worked through; the bunker's dust and the rollers
    // go on regardless.
    if (this.visible) {
      this.coins.UpdateDrop(renderTick);
      this.coins.drift(this.sceneSpeedX, this.sceneSpeedY);
      UpdateDamages(this);
    }
    this.UpdateBurstAnim();
    this.rollers.UpdateCrushAnim();
  }

  override UpdatePosition(renderTick: number, ticksPerBatch: number, lerp: number, lerpStep?: number): void {
    super.UpdatePosition(renderTick, ticksPerBatch, lerp, lerpStep);
    // Without lerpStep the coins drift by the whole movement of the last update. With it they get
    // a share: 4 ticks per batch at a lerpStep of 0.25 make part 1, one tick's worth of ground.
    if (lerpStep === undefined) this.coins.drift(this.sceneSpeedX, this.sceneSpeedY);
    else {
      const part = ticksPerBatch * lerpStep;
      this.coins.drift(this.logic.groundX * part, this.logic.groundY * part);
    }
  }

  private UpdateBurstAnim(): void {
    // Logics that have no speed count as running at 1, so they raise no dust.
    const { speed = 1 } = this.logic as { speed?: number };
    const bunker = this.bunkers.all[1];
    // Compares wanted with present: at speed 2 without dust the two differ and it is raised; on
    // the next update they agree and nothing happens, so it is not raised twice.
    if (!bunker || speed >= FAST === !!this.hurry) return;
    this.hurry?.destroy();
    this.hurry = undefined;
    if (speed >= FAST) this.hurry = raiseDust(bunker);
  }

  CoinAppear(role: BattleSFAnimation, total: number, count: number, spread = 0): void {
    this.coins.CoinAppear(role, total, count, spread);
  }
  BoxAppear(role: BattleSFAnimation, loot: readonly [item: number, amount: number]): void {
    // Calls the imported function of the same name, not this method.
    BoxAppear(this, role, loot);
  }

  override Clear(): void {
    super.Clear();
    this.coins.Clear();
    this.numbers.Clear();
    this.banners.Clear();
    this.rollers.Clear();
    // Once forgotten, the dust is raised anew by the next update if the battle is still fast.
    this.hurry = undefined;
  }

  // ---- for the screen ----
  SetUINode(node: Node): void {
    // Both need the same node: the icons and the fade to black.
    this.icons.ui_node = node;
    this.fade.SetUINode(node);
  }
  SetGoldIcon(node: Node): void {
    this.icons.set("coin", node);
  }
  ClearGoldIcon(): void {
    this.icons.clear("coin");
  }
  SetDiamondIcon(node: Node): void {
    this.icons.set("diamond", node);
  }
  SetBoxIcon(node: Node): void {
    this.icons.set("box", node);
  }
  SetSkillPosNode(node: Node): void {
    this.icons.skillPosNode = node;
  }
  ShowTowerDoorAnim(done?: () => void): void {
    ShowTowerDoorAnim(this.scene.bg_node, done);
  }
}
