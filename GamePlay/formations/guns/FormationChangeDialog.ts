import { stopTweens, tween } from "#engine/tween";
import { BaseDialog, ShowTips } from "#main/BaseView";
import { I18N } from "#main/text";
import type { FormationType } from "#shared/FormationType";
import { standing } from "../board/looks";
import type prefab from "./FormationChangeDialog.prefab";
import { type GunRack, gunsInRack, ownGuns, shotOf } from "./guns";

export interface GunChoice {
  formationType: FormationType;
  formationIndex?: number;
  /** In place of the guns that the player has for that formation. */
  rack?: GunRack;
}

/** Of the list: a gun with the gap below, and its height at most. */
const [LINE, MOST] = [144, 600];

/** Which gun does the team take along? Whichever is tapped shows what it shoots. */
export class FormationChangeDialog extends BaseDialog<typeof prefab, GunChoice> {
  private rack!: GunRack;
  private chosen = 0;

  override oninit(): void {
    const { ui } = this;
    const { formationType, formationIndex, rack = ownGuns(formationType, formationIndex) } = this.inData;
    this.rack = rack;
    ui.guns.node.replace({ h: Math.min(LINE * gunsInRack(rack).length + 12, MOST) });
    ui.cart.landed = () => this.swallow();
    ui.guns.picked = (id) => this.choose(id);
    ui.take.onTap(() => this.take());
    this.choose(rack.gunId || (gunsInRack(rack).find(({ star }) => star)?.id ?? 0));
  }
  private choose(gunId: number): void {
    const { ui, rack } = this;
    this.chosen = gunId;
    ui.guns.show(rack, gunId);
    const gun = gunsInRack(rack).find(({ id }) => id === gunId);
    ui.take.visible = !!gun;
    if (gun) ui.cart.show(standing(gunId), shotOf(gunId, gun.star));
  }
  private take(): void {
    const { chosen, rack } = this;
    if (chosen === rack.gunId) ShowTips(I18N("所选主炮正在被使用"));
    else rack.take(chosen, () => this.close());
  }
  /** Somebody likes to be shot at with food. */
  private swallow(): void {
    const { node } = this.ui.guest;
    stopTweens(node);
    node.setScaleXY(1.15, 0.85);
    tween(node).to(0.25, { scaleX: 1, scaleY: 1 }, "backOut").start();
  }
}
