/*
 * Presents a new skin on its hero, from the skin's id alone. The skin's row leads to the art for
 * the figure and to the hero's name, while looks.ts supplies name, quality and gains, as it does
 * for the skin page.
 */
import { tab } from "#content/tab";
import { HeroesUtils } from "#shared/HeroesUtils";
import { Entrance } from "../show/Entrance";
import type prefab from "./HeroesSkinShowView.prefab";
import { gainsOf, skinLook } from "./looks";

/** A new skin, on the one whom it fits. */
export class HeroesSkinShowView extends Entrance<typeof prefab, { skinId: number }> {
  protected figure(): string {
    return HeroesUtils.getHeroLihui(tab.heroArt[tab.skin[this.inData.skinId]!.heroArt]!.art);
  }
  override oninit(): void {
    const { ui } = this;
    const look = skinLook(this.inData.skinId);
    this.enter(ui, look.quality);
    ui.quality.show(look.quality);
    ui.name.text = look.name;
    ui.who.text = HeroesUtils.nameOf(tab.skin[look.skinId]!.heroID);
    ui.gains.show(gainsOf(look), ({ gain }, stat) => gain.show(stat));
  }
}
