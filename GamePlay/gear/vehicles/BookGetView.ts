import { Node } from "#engine/Node";
import { Sprite } from "#engine/Sprite";
import { tween } from "#engine/tween";
import { BaseView, ShowAnimType } from "#main/BaseView";
import { I18N, Lang } from "#main/text";
import { HeroesUtils } from "#shared/HeroesUtils";
import type prefab from "./BookGetView.prefab";
import { driveIn } from "./driveIn";
import { levelAndStar, showBonuses } from "./showBonuses";
import { rideName, ridePicture, skillName, skillWords } from "./vehicleLook";
import { kindOf } from "./vehicleRules";

/** Clouds of dust where it brakes: how far they fly, and how large they get. */
const dust = [
  [-150, 26, 1.5],
  [-96, 64, 1.1],
  [120, 30, 1.4],
  [176, 8, 1],
] as const;

/** The first vehicle of a kind drives up, brakes too late and shows what it can. */
export class BookGetView extends BaseView<typeof prefab, { id: number }> {
  override readonly sound = "sound/starUp";
  override showAnimType: number = ShowAnimType.None;

  /** It should not come after its dust. */
  override setEnterData(): void {
    this.preloadResList = [ridePicture(this.inData.id)];
  }
  override oninit(): void {
    const { ui } = this;
    const { id } = this.inData;
    const { color, des } = kindOf(id);
    ui.wall.tint = HeroesUtils.qualityLight(color);
    ui.quality.show(color);
    ui.name.text = rideName(id);
    ui.about.text = I18N(des);
    ui.figure.show(ridePicture(id));
    driveIn(ui.figure.node, () => this.brake());
    showBonuses(ui.bonuses, levelAndStar({ id, star: 1, level: 1 }));
    ui.skill.text = skillName(id, 1);
    ui.words.text = skillWords(id, 1) || Lang("HANDBOOK_UI_17");
    ui.close.onTap(() => this.close());
  }
  private brake(): void {
    const { node } = this.ui.scene;
    for (const [x, rise, scale] of dust) {
      const cloud = new Node();
      cloud.place = { t: "sprite" };
      new Sprite(cloud).pic = "tex/ride/dust";
      node.add(cloud);
      cloud.setPositionXY(0.4 * x, -node.h / 2 + 66);
      cloud.scale = 0.3;
      tween(cloud)
        .by(0.5, { x: 0.6 * x, y: rise }, "quadOut")
        .start();
      tween(cloud)
        .to(0.5, { scale, opacity: 0 }, "quadOut")
        .call(() => cloud.destroy())
        .start();
    }
  }
}
