/*
 * Draws one main gun from its roster entry, together with the table row and the model. The entry
 * decides between three looks: a dark shape for a gun that is out of reach, a tag when it can be
 * made or raised, and a cap when its stars can go into the handbook. Taps are set by the list, not
 * here.
 */
import { tab } from "#content/tab";
import type { Names } from "#engine/prefab";
import { getModel } from "#main/ModelManager";
import { I18N, Lang } from "#main/text";
import { HeroesUtils } from "#shared/HeroesUtils";
import { written } from "#uikit/numbers";
import { Pressable } from "#uikit/pieces/Pressable";
import type { gunCardKids } from "./parts";
import type { GunEntry } from "./roster";

/** Nobody has seen it yet. */
const UNKNOWN = 0x4a3a55;
/**
 * Star 1 reads index 0. An entry of 25 becomes 2.5 percent, while no star or a missing table gives
 * 0.
 */
const percent = (perMille: number[] | undefined, star: number): string =>
  `+${written((perMille?.[star - 1] ?? 0) / 10)}%`;

/** A main gun, what its stars give all of them, and how far the next one is. */
export class GunCard extends Pressable<Names<typeof gunCardKids>> {
  show({ id, star, have, cost, canMerge, canUp }: GunEntry): void {
    const { ui } = this;
    const row = tab.heroBase[id]!;
    const heroes = getModel("HeroesModel");
    const owned = star > 0;
    // A possible star goes before the cap, just as a tap on the card decides.
    const news = owned && !canUp && heroes.checkHeroBookExp(heroes.getGunDataById(id));
    ui.frame.pic = `tex/ui/card/${row.qu}`;
    ui.figure.show(heroes.fullSizeOf(id), owned || canMerge ? undefined : UNKNOWN);
    ui.tag.visible = canMerge || canUp;
    ui.tagText.text = canMerge ? I18N("可合成") : I18N("可升星");
    ui.gunCap.visible = news;
    ui.gunCap.pic = news ? `tex/ui/heroes/cap${row.bookexp}` : "";
    ui.name.text = Lang(row.name);
    ui.name.style = HeroesUtils.nameStyle(id);
    ui.manners.text = Lang(row.pos ?? "");
    ui.gains.visible = ui.stars.visible = owned;
    ui.atk.text = percent(row.mgAtk, star);
    ui.hp.text = percent(row.mgHp, star);
    if (owned) ui.stars.show(star);
    ui.bar.show(have, cost);
    ui.red.show(canMerge || canUp);
  }
}
