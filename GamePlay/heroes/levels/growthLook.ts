// What a growth row says about a hero, or about the lord.
import { tab } from "#content/tab";
import { getModel } from "#main/ModelManager";
import { I18N } from "#main/text";
import { HeroesUtils } from "#shared/HeroesUtils";
import { heroFacePath } from "#uikit/icons/faceLook";
import type { GrowthLook } from "../pieces/GrowthRow";
import { growthOffer } from "./growthButton";

/** Letters of a name that fit beside its stage. */
const MOST = 7;

/** The lord stands for the main gun: it fights with the lord's level and stage. */
export function lordLook(): GrowthLook {
  const heroes = getModel("HeroesModel");
  const laird = heroes.getLairdData();
  const gun = heroes.mainGunId;
  const step = heroes.getGrowthStep(null);
  return {
    id: null,
    name: HeroesUtils.lordName(laird),
    nameStyle: HeroesUtils.getLairdQuality(laird),
    face: heroFacePath(gun),
    quality: tab.heroBase[gun]?.qu ?? 1,
    red: heroes.getWearGunRed_Gun(),
    power: laird.power,
    level: laird.level,
    stageLevel: step.stageLevel,
    offer: growthOffer(step, "second"),
  };
}

export function heroLook(id: number): GrowthLook {
  const heroes = getModel("HeroesModel");
  const { stage, star, skinId, level, power } = heroes.getDataById(id)!;
  const step = heroes.getGrowthStep(id);
  const canStar = heroes.checkUpStar(id, star).code === 1;
  const canAwaken = heroes.checkUpHang(id) === 1;
  return {
    id,
    name: HeroesUtils.nameOf(id, stage, MOST),
    nameStyle: HeroesUtils.nameStyle(id),
    face: heroFacePath(id, skinId),
    quality: tab.heroBase[id]!.qu,
    stars: star,
    tag: canAwaken ? I18N("可开挂") : canStar ? I18N("能升星") : undefined,
    red: (canAwaken || canStar) && !getModel("GuideModel").isGuiding(),
    power,
    level,
    stageLevel: step.stageLevel,
    offer: growthOffer(step, "second"),
  };
}
