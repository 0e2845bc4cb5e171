import { tab } from "#content/tab";
import { getModel } from "#main/ModelManager";
import type { ClientMode } from "#shared/FormationStore";
import { isClaimable } from "#shared/lineUps";
import { SystemUtils } from "#shared/SystemUtils";
import { cardRed } from "../../gear/equipment/cardList";
import { LevelCode } from "../levels/levelOffer";
import { topStar } from "../rules/growthRules";
import { MAIN_GUN } from "../rules/mainGun";
import { subTabs } from "../subTabs";
import { StageCode } from "./HeroChecks";
import { HeroGear } from "./HeroGear";
import type { HeroRecord } from "./records";

/** Who sits nowhere stands behind everybody else. */
const NO_SEAT = 9999;

/** The player's heroes, as every feature knows them: here, what lists show and what waits to be done. */
export class HeroesModel extends HeroGear {
  /** One line for each owned hero. */
  getSortHeroData(type = 0, clientMode?: ClientMode) {
    return Object.values(this.getData().hero).map((hero) => {
      const { id, power, stage, star, level } = hero;
      const { code: canLevelStar, count: chipsCount, costCount: chipsCostCount } = this.checkUpStar(id, star);
      const { qu: quality, lb1, lb2 } = tab.heroBase[id]!;
      const formationCode = getModel("FormationModel").checInFormation(id, type, clientMode).code ?? NO_SEAT;
      return {
        id,
        power,
        stage,
        star,
        level,
        quality,
        lb1,
        lb2,
        formationCode,
        inFormation: formationCode,
        canLevelStar,
        chipsCount,
        chipsCostCount,
        canHangUp: this.checkUpHang(id),
        showHandbook: this.checkHeroBookExp(hero) ? 1 : 0,
      };
    });
  }

  // ---- red dots; none while the guide shows the way ----
  /** The hero can take a step now. */
  getHeroRed({ id }: { id: number }): boolean {
    const hero = this.getHeroDataByHeroId(id);
    if (!hero || getModel("GuideModel").isGuiding()) return false;
    this.getDataById(id);
    return this.canGrow(false, hero) || this.checkUpStar(id, hero.star).code === 1 || this.checkUpHang(id) === 1;
  }
  /** A star, or the hero itself, can be made of the fragments. */
  getStarRed(id: number): boolean {
    const hero = this.getHeroDataByHeroId(id);
    if (hero) return this.checkUpStar(id, hero.star).code === 1;
    return this.getHeroesChips().chipIds.some(([ready]) => ready === id);
  }
  private canGrow(isLaird: boolean, { level, stage }: Pick<HeroRecord, "level" | "stage">): boolean {
    return (
      this.checkEnoughLevelUp(isLaird, level, stage, true).code === LevelCode.Possible ||
      this.checkUpStage(isLaird, stage, level).code === StageCode.Possible
    );
  }
  private seatedRed(): number {
    return getModel("FormationModel")
      .getHeroArrayByFormationType()
      .filter((id) => this.getHeroRed({ id })).length;
  }
  getLevelRedPoint(): boolean {
    return !getModel("GuideModel").isGuiding() && (this.getLevelRedPointCount() > 0 || this.getWearGunRed_Gun());
  }
  getLevelRedPointCount(): number {
    return Number(this.canGrow(true, this.getData().laird)) + this.seatedRed();
  }
  getListRedPoint(): boolean {
    if (getModel("GuideModel").isGuiding()) return false;
    const heroes = Object.values(this.getData().hero);
    return (
      this.getHeroesChips().chipIds.length > 0 ||
      heroes.some(
        (hero) =>
          this.checkUpStar(hero.id, hero.star).code === 1 ||
          this.checkUpHang(hero.id) === 1 ||
          this.getHeroSkinRedByHeroId(hero.id) ||
          this.checkHeroBookExp(hero),
      ) ||
      getModel("GuidBookModel").getCanReward() ||
      this.getGunRed_GunExp() ||
      getModel("GuidBookModel").checkOneUpStarShow()
    );
  }
  /** The number on the main screen's button. */
  getRedCount(): number {
    if (getModel("GuideModel").isGuiding()) return 0;
    const [, ...others] = subTabs;
    return this.getLevelRedPointCount() + others.filter((tab) => tab?.red?.()).length;
  }
  /** Seated heroes who can have better equipment, or a ride or an own item with something to do. */
  bottomEquipBtnRed(): number {
    if (getModel("GuideModel").isGuiding() || !SystemUtils.isOpen("weapon")) return 0;
    return getModel("FormationModel")
      .getHeroArrayByFormationType()
      .filter((id) => this.canRaiseGear(id) || cardRed(id)).length;
  }

  // ---- main guns ----
  /** A gun, the one in use when none is named, can be made or take a star. */
  getWearGunRed_Gun(gunId = this.mainGunId): boolean {
    const row = tab.heroBase[gunId];
    const { star } = this.getGunDataById(gunId);
    if (!row?.fr || star >= topStar()) return false;
    return this.checkItemEnough(row.fr, tab.heroStar[star]?.cost ?? row.cn!);
  }
  getGunRed_Gun(): boolean {
    return Object.values(tab.heroBase).some(
      (row) => row!.type === MAIN_GUN && row!.is && this.getWearGunRed_Gun(row!.id),
    );
  }
  getGunRed_GunExp(): boolean {
    return this.getGunRed_Gun() || this.getOwnerGun().some((gun) => this.checkHeroBookExp(gun));
  }
  /** A recommended line-up is complete and its reward waits. */
  getFormationRed(): boolean {
    return Object.keys(tab.zrtj).some((id) => isClaimable(Number(id)));
  }
}
