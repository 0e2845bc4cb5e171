/*
 * Fills the introduction from the enemy's row in the prompt table and starts a countdown. A tap on
 * either button or the end of the countdown leads to closeView, which flies the dialog into its
 * icon where there is one. The end of the battle closes it directly, without the flight.
 */
import { tab } from "#content/tab";
import type { Node } from "#engine/Node";
import { tween } from "#engine/tween";
import { BaseDialog } from "#main/BaseView";
import { format, I18N, Lang } from "#main/text";
import { IconUtils } from "#uikit/IconUtils";
import { BattleInstance } from "../../flow/BattleInstance";
import type prefab from "./HeroDesDia.prefab";
import { meet } from "./met";

const lines = ["sp1", "sp2", "sp3"] as const;
const slots = ["skill1", "skill2", "skill3"] as const;
/** Seconds in which it flies back. */
const FLY = 0.15;

/** An enemy introduces itself, then goes by itself: into the icon that it came from, if there is one; or with its battle. */
export class HeroDesDia extends BaseDialog<typeof prefab, { bossDucId: number; endNode?: Node }> {
  /**
   * Kept from the start, and only if that battle is still running: a dialog opened after a fight
   * must not close at once because of it.
   */
  private readonly battle = BattleInstance.latest?.over === false ? BattleInstance.latest : undefined;

  override update(): void {
    if (this.battle?.over) this.close();
  }
  override oninit(): void {
    const { ui } = this;
    const { bossDucId } = this.inData;
    const row = tab.prompt[bossDucId]!;
    meet(bossDucId);
    ui.ground.pic = `tex/ui/card/${row.bj}`;
    ui.picture.pic = `tex/hero/${row.art}`;
    ui.name.text = Lang(row.name);
    ui.des.text = Lang(row.des);
    for (const name of lines) {
      // The parent is the whole row, so no lone mark stays beside an empty text.
      ui[name].node.parent!.visible = !!row[name];
      ui[name].text = Lang(row[name] ?? "");
    }
    ui.tips.visible = lines.some((name) => row[name]);
    const skills = row.jn ?? [];
    ui.skills.visible = skills.length > 0;
    for (const [i, slot] of slots.entries()) {
      const skillId = skills[i];
      ui[slot].visible = !!skillId;
      if (skillId) IconUtils.updateSkillIcon(ui[slot], { skillId, level: 0, eventType: 1 });
    }
    ui.close.onTap(() => this.closeView());
    ui.ok.onTap(() => this.closeView());
    // The table has milliseconds: 4600 become 5 seconds.
    this.countDown(Math.round(row.time / 1000));
  }

  private countDown(seconds: number): void {
    this.ui.closing.text = format(I18N("{0}秒后自动关闭"), seconds);
    // From 2 it shows 2, 1 and 0, and closes as soon as 0 is set.
    if (seconds > 0) this.delayCall(1000, () => this.countDown(seconds - 1), 1, "countdown");
    else this.closeView();
  }

  closeView(): void {
    const { endNode } = this.inData;
    // The icon may have gone while the dialog was open; then there is nowhere to fly to.
    if (!endNode || endNode.isDestroying()) return this.close();
    this.lock("HeroDesDia:closeAni");
    const to = this.rootNode.toLocal(endNode.toWorld().x, endNode.toWorld().y);
    tween(this.node)
      .to(FLY, { scale: 0, x: to.x, y: to.y })
      .call(() => this.close())
      .start();
  }
}
