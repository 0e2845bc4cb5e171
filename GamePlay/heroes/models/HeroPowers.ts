import { tab } from "#content/tab";
import { getModel } from "#main/ModelManager";
import type { ServerFighterInfo } from "../../battle/fighters/server";
import type { ClientMode } from "../../formations/FormationStore";
import { camps } from "../../later/camps";
import { mining } from "../../later/mining";
import { streamers } from "../../later/streamers";
import { treasures } from "../../later/treasures";
import { union } from "../../later/union";
import { vehicles } from "../../later/vehicles";
import { gunPanel, heroPanel, type Panel } from "../rules/heroPanel";
import { type Grown, growthPower, gunStarBonus, ownBonuses, skinPower } from "../rules/heroPower";
import { type PowerDetail, powerDetail } from "../rules/powerDetail";
import { HeroLooks } from "./HeroLooks";
import type { HeroRecord } from "./records";

const MAIN_GUN = 2;

/** How strong heroes and main guns are, with all that the player's other systems give them. */
export class HeroPowers extends HeroLooks {
  // ---- power ----
  /** What is left out is the record's own; with `detail`, all that it is made of. */
  getHeroPower(hero: HeroRecord, level?: number, stage?: number, star?: number): number;
  getHeroPower(
    hero: HeroRecord,
    level: number | undefined,
    stage: number | undefined,
    star: number | undefined,
    detail: true,
  ): PowerDetail;
  getHeroPower(
    hero: HeroRecord,
    level = hero.level,
    stage = hero.stage,
    star = hero.star,
    detail?: true,
  ): number | PowerDetail {
    if (detail) return powerDetail(hero, level, stage, star);
    const { lb1, lb2 } = tab.heroBase[hero.id]!;
    const [rideFlat, rideShare] = vehicles.power(hero.bookId, hero.id);
    const [camp, mine, own] = [camps.power(lb2, lb1), mining.power(), ownBonuses(hero, hero.equips)];
    return growthPower({ id: hero.id, level, stage, star }, this.getData().laird.stage, {
      ...own,
      systems: own.systems + 1000 * rideShare + camp.share / 10 + mine.share + streamers.power(),
      flat: own.flat + rideFlat + camp.flat + mine.flat + union.power(lb1) + treasures.power(lb1) + this.common,
    });
  }
  /** With the growth that a team gives. */
  getHeroPowerById(heroId: number, type = 0, teamIndex = 0, clientMode?: ClientMode): number {
    const hero = this.getDataById(heroId, type, teamIndex, clientMode);
    return hero ? this.getHeroPower(hero) : 0;
  }
  getGunPower(gun: Grown, level = gun.level, stage = gun.stage, star = gun.star, lordStage = stage): number {
    return growthPower({ id: gun.id, level, stage, star }, lordStage, {
      systems: gunStarBonus(this.getOwnerGun()),
      flat: this.common,
    });
  }
  /** For everybody: treasures, titles and activated skins. */
  private get common(): number {
    return treasures.power() + getModel("UserModel").getTitleAttrAndPower().power + skinPower(this.activeSkins);
  }

  // ---- attributes ----
  getHeroBaseAttr(
    hero: HeroRecord,
    level?: number,
    stage?: number,
    star = hero.star,
    lordStage = this.getData().laird.stage,
    type = 0,
  ): Panel {
    if (tab.heroBase[hero.id]!.type === MAIN_GUN) return this.getGunBaseAttr(hero, level, stage, star, lordStage);
    const seat = getModel("FormationModel").getPVEGridIdByHeroId(hero.id, type);
    const grown = {
      level: level || (seat ? this.getGridLevelByGridId(seat) : hero.level),
      stage: stage ?? (seat ? this.getGridStageByGridId(seat) : 0),
    };
    const skills = Object.values(hero.skills);
    return heroPanel(
      { ...hero, ...grown, star, skills, bookItem: vehicles.of(hero.bookId) },
      { ...this.owner, laird: { level: 1, stage: lordStage } },
      getModel("UserModel").getTitleAttrAndPower().attrArray,
    );
  }
  getGunBaseAttr(gun: Grown, level = gun.level, stage = gun.stage, star = gun.star, lordStage = stage): Panel {
    return gunPanel({ id: gun.id, level, stage: lordStage, star }, this.owner);
  }
  /** The player's systems as the server tells them to a battle. */
  private get owner(): ServerFighterInfo {
    return {
      hero: {},
      guns: this.getData().gun,
      guidBook: getModel("GuidBookModel").getData(),
      skinIds: this.activeSkins,
      treasure: treasures.owned(),
      ...camps.staff(),
      guildTech: union.science(),
      mineScience: mining.science(),
      vtubers: streamers.owned(),
    };
  }

  /** The main gun in use as it fights: with the lord's level and stage. */
  get lordGun(): Grown {
    const { level, stage } = this.getData().laird;
    return { id: this.mainGunId, level, stage, star: this.getGunDataById(this.mainGunId).star };
  }
  /** What the last levels added. */
  getLevelAddAttr(heroId: number | null, isLaird: boolean, levels: number): { atk: number; hp: number } {
    const gain = (now: Panel, before: Panel) => ({ atk: now.atk - before.atk, hp: now.hp - before.hp });
    if (isLaird) {
      const gun = this.lordGun;
      return gain(this.getGunBaseAttr(gun), this.getGunBaseAttr(gun, gun.level - levels));
    }
    const hero = this.getDataById(heroId!)!;
    return gain(this.getHeroBaseAttr(hero), this.getHeroBaseAttr(hero, hero.level - levels));
  }
}
