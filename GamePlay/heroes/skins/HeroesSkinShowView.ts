import { tab } from "#content/tab";
import { AudioManager } from "#main/AudioManager";
import { BaseView, ShowAnimType } from "#main/BaseView";
import { HeroesUtils } from "../HeroesUtils";
import type prefab from "./HeroesSkinShowView.prefab";
import { gainsOf, skinLook } from "./looks";

/** A new skin, on the one whom it fits. */
export class HeroesSkinShowView extends BaseView<typeof prefab, { skinId: number }> {
  override showAnimType: number = ShowAnimType.None;

  override setEnterData(): void {
    this.preloadResList = [this.figure()];
  }
  private figure(): string {
    return HeroesUtils.getHeroLihui(tab.heroArt[tab.skin[this.inData.skinId]!.heroArt]!.art);
  }
  override oninit(): void {
    const { ui } = this;
    const look = skinLook(this.inData.skinId);
    AudioManager.playSound("sound/Common_herostar_up");
    ui.wall.tint = HeroesUtils.qualityLight(look.quality);
    ui.figure.show(this.figure());
    ui.quality.text = HeroesUtils.qualityName(look.quality);
    ui.name.text = look.name;
    ui.who.text = HeroesUtils.nameOf(tab.skin[look.skinId]!.heroID);
    ui.gains.show(gainsOf(look), ({ gain }, stat) => gain.show(stat));
  }
}
