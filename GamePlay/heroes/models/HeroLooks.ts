import { tab } from "#content/tab";
import type { HeroArt } from "#content/tables/battle/heroArt";
import type { Skin } from "#content/tables/heroes/skin";
import type { Skins } from "#proto/gen/messages";
import { HeroesUtils } from "#shared/HeroesUtils";
import type { Attrs } from "../../battle/fighters/attrs";
import { getSkinAttr } from "../../battle/fighters/collections";
import { activeSkins, skinPower } from "../strength";
import { HeroRecords } from "./HeroRecords";

/** What heroes wear. Every activated skin strengthens all heroes and main guns. */
export class HeroLooks extends HeroRecords {
  /** Owned skins; true where one is activated. */
  private skins: { [skin: number]: boolean } = {};

  setSkinData({ items }: Skins): void {
    this.skins = { ...items };
    this.reflashData();
  }
  updateSkin({ items }: Skins): void {
    Object.assign(this.skins, items);
    this.reflashData();
  }
  override getDataByKey(key: string): unknown {
    return key === "skin" ? { items: this.skins } : this._baseData;
  }
  getHeroSkinAttr({ items }: Skins): Attrs {
    return getSkinAttr(activeSkins(items));
  }
  getHeroSkinPower({ items }: Skins): number {
    return skinPower(items);
  }
  /** 1 not owned, 2 owned, 3 activated; the default look always is. */
  getHeroSkinState(skinId: number): 1 | 2 | 3 {
    if (!skinId) return 3;
    return skinId in this.skins ? (this.skins[skinId] ? 3 : 2) : 1;
  }
  /** The hero has a skin that waits to be activated. */
  getHeroSkinRedByHeroId(heroId: number): boolean {
    return Object.keys(this.skins).some((id) => !this.skins[Number(id)] && tab.skin[id]?.heroID === heroId);
  }
  /** How a hero looks: by nature (0), as worn now (1), or in a given skin (2). */
  getHeroArtByHeroId(heroId: number, mode: 0 | 1 | 2 = 0, skinId = 0): HeroArt | undefined {
    const skin = [0, this.getHeroDataByHeroId(heroId)?.skinId ?? 0, skinId][mode]!;
    return tab.heroArt[tab.skin[skin]?.heroArt ?? tab.heroBase[heroId]?.art ?? 0];
  }
  /** The picture of a hero at full size. */
  fullSizeOf(heroId: number, mode: 0 | 1 | 2 = 0): string {
    return HeroesUtils.getHeroLihui(this.getHeroArtByHeroId(heroId, mode)!.art);
  }
  getHeroArtAndSkinById(heroId: number): [art: HeroArt | undefined, skin: Skin | null] {
    const skin = this.getHeroDataByHeroId(heroId)?.skinId ?? 0;
    return [this.getHeroArtByHeroId(heroId, 1), tab.skin[skin] ?? null];
  }
}
