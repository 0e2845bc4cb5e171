/*
 * Turns hero and gun records into power numbers and attribute panels. Level, stage and star are
 * settled first, from the arguments, the record, the seat or the lord, and then go with the
 * player's systems to the functions that calculate. Systems are gathered afresh for each panel and
 * server time goes into each power, so a result holds for the moment of the call.
 */
import { tab } from "#content/tab";
import { getModel } from "#main/ModelManager";
import { playerData } from "#main/playerData";
import type { ClientMode } from "#shared/FormationStore";
import type { ServerFighterInfo } from "../../battle/fighters/server";
import { battleHero, battleSystems } from "../power/battleRecord";
import { type PowerDetail, powerDetail } from "../power/powerDetail";
import { gunPower, heroPower } from "../power/powers";
import { gunPanel, heroPanel, type Panel } from "../rules/heroPanel";
import type { Grown } from "../rules/heroPower";
import { MAIN_GUN } from "../rules/mainGun";
import { HeroLooks } from "./HeroLooks";
import type { HeroRecord } from "./records";

const now = () => getModel("UserModel").getServerTime();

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
    const { id, equips } = hero;
    const power = heroPower(playerData, hero, { level, stage, star, equips }, now());
    if (!detail) return power;
    const who = { row: tab.heroBase[id]!, hero, equips };
    return { power, ...powerDetail(playerData, who, { id, level, stage, star }, now()) };
  }
  /** With the growth that a team gives. */
  getHeroPowerById(heroId: number, type = 0, teamIndex = 0, clientMode?: ClientMode): number {
    const hero = this.getDataById(heroId, type, teamIndex, clientMode);
    return hero ? this.getHeroPower(hero) : 0;
  }
  getGunPower(gun: Grown, level = gun.level, stage = gun.stage, star = gun.star, lordStage = stage): number {
    return gunPower(playerData, { id: gun.id, level, stage, star }, lordStage, now());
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
    // Guns branch off before the seat lookup. A level or stage left undefined falls back to the
    // gun's own, while lordStage is by now the lord's current stage unless the caller chose one.
    if (tab.heroBase[hero.id]!.type === MAIN_GUN) return this.getGunBaseAttr(hero, level, stage, star, lordStage);
    const seat = getModel("FormationModel").getPVEGridIdByHeroId(hero.id, type);
    // A level of 0 counts as left out because of ||, while ?? keeps a stage of 0. With a seat its
    // growth fills the gaps; without one the level is the record's and the stage 0.
    const grown = {
      level: level || (seat ? this.getGridLevelByGridId(seat) : hero.level),
      stage: stage ?? (seat ? this.getGridStageByGridId(seat) : 0),
    };
    const { id, equips } = hero;
    // laird must come after the spread to replace the owner's entry; that is how lordStage reaches
    // the panel.
    return heroPanel(
      { id, equips, ...grown, star, skills: Object.values(hero.skills), ...battleHero(playerData, hero) },
      { ...this.owner, laird: { level: 1, stage: lordStage } },
    );
  }
  getGunBaseAttr(gun: Grown, level = gun.level, stage = gun.stage, star = gun.star, lordStage = stage): Panel {
    // The panel takes lordStage as its stage, so the stage argument counts only where lordStage is
    // left out and defaults to it.
    return gunPanel({ id: gun.id, level, stage: lordStage, star }, this.owner);
  }
  /** The player's systems as the server tells them to a battle. */
  private get owner(): ServerFighterInfo {
    return { hero: {}, ...battleSystems(playerData, now()) };
  }

  /** The main gun in use as it fights: with the lord's level and stage. */
  get lordGun(): Grown {
    const { level, stage } = this.getData().laird;
    return { id: this.mainGunId, level, stage, star: this.getGunDataById(this.mainGunId).star };
  }
  /** What the last levels added. */
  getLevelAddAttr(heroId: number | null, isLaird: boolean, levels: number): { atk: number; hp: number } {
    // Meant for after the levels are gained: at level 30 with levels = 10 the result is the panel
    // at 30 minus the panel at 20, with stage and star equal on both sides. heroId may be null
    // only for the lord.
    const gain = (after: Panel, before: Panel) => ({ atk: after.atk - before.atk, hp: after.hp - before.hp });
    if (isLaird) {
      const gun = this.lordGun;
      return gain(this.getGunBaseAttr(gun), this.getGunBaseAttr(gun, gun.level - levels));
    }
    const hero = this.getDataById(heroId!)!;
    return gain(this.getHeroBaseAttr(hero), this.getHeroBaseAttr(hero, hero.level - levels));
  }
}
