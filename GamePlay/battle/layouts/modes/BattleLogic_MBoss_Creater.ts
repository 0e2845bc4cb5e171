/*
 * Leaves the battle as inherited and changes only its statistics: the parent counts each hero and
 * gun, then one helper lays the display values over the record.
 */
import type {
  BattleAgent,
  FighterCannonInfo,
  FighterHeroInfo,
  FighterUnitInfo,
  GunStat,
  HeroStat,
} from "../../sim/types";
import { BattleLogic_Exploration_Creater } from "./BattleLogic_Exploration_Creater";

/** The chapters' bosses, whose result shows their heroes as the player is to see them. */
export class BattleLogic_MBoss_Creater extends BattleLogic_Exploration_Creater {
  override countHeroDamage(info: FighterHeroInfo, hero: BattleAgent): HeroStat {
    return shown(super.countHeroDamage(info, hero), info);
  }

  override countCannonDamage(info: FighterCannonInfo, gun: BattleAgent): GunStat {
    return shown(super.countCannonDamage(info, gun), info);
  }
}

function shown<Stat extends GunStat>(stat: Stat, { showLevel, showStar, showStage }: FighterUnitInfo): Stat {
  // Only null and undefined fall back to the real value, so a `showLevel` of 0 counts. The spread
  // leaves the parent's record unchanged.
  return { ...stat, level: showLevel ?? stat.level, star: showStar ?? stat.star, stage: showStage ?? stat.stage };
}
