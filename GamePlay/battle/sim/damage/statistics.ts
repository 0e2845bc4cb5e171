/*
 * Turns the counters gathered during a battle into result rows, changing nothing in the battle
 * itself. `sideStat` pairs the heroes of one camp with their setup records and adds the gun and
 * the player skills. The row builders below it share one mapping of counters, so heroes, guns and
 * skills report the same four figures.
 */
import type { BattleAgent } from "../BattleAgent";
import type { BattleLogic_Calculation } from "../BattleLogic_Calculation";
import { BattleAgentType } from "../enums";
import type { BattlePlayerSkill } from "../skill/types";
import type { BattleSideStat, FighterCannonInfo, FighterHeroInfo, GunStat, HeroStat, SkillStat } from "../types";

/** What every hero, the main gun and every player skill of a side did. The dead are listed too. */
export function sideStat(logic: BattleLogic_Calculation, camp: number): Pick<BattleSideStat, "hero" | "gun" | "skill"> {
  // Camps count from 1, the list of fighters from 0.
  const fighter = logic.battleInfo.fighters[camp - 1];
  // Keys are turned into numbers because a Map does not match "3" with 3. Without a fighter or
  // heroes the map is empty.
  const seats = new Map(fighter?.hero?.map((hero) => [Number(hero.gridId), hero]));
  const hero: HeroStat[] = [];
  for (const agent of logic.agents.values()) {
    // Heroes whose cell is not in the setup get no row.
    const info = agent.type === BattleAgentType.Hero && agent.camp === camp && seats.get(agent.gridId!);
    if (info) hero.push(logic.countHeroDamage(info, agent));
  }
  const gun = camp === 1 ? logic.cannon : logic.enemyCannon;
  return {
    hero,
    gun: gun ? [logic.countCannonDamage(fighter!.cannon!, gun)] : [],
    skill: logic.playerSkills[camp as 1 | 2]
      .filter((skill) => !!skill)
      .map(skillStat)
      .filter(didAnything),
  };
}

/**
 * Works for agents and player skills alike, since both carry these four counters.
 */
const done = ({ damageCount, healCount, hurtCount, shieldCount }: BattleAgent | BattlePlayerSkill) => ({
  damage: damageCount,
  heal: healCount,
  hurt: hurtCount,
  shield: shieldCount,
});

/** In percent, rounded up: whoever lives has at least 1. */
const hpLeft = ({ hp, maxhp }: BattleAgent): number => Math.ceil((hp / maxhp) * 100);

/**
 * Fighting figures come from the agent, while level, star, stage and skin come from the setup
 * record.
 */
export const heroStat = (info: FighterHeroInfo, hero: BattleAgent): HeroStat => ({
  id: (hero.D as { id: number }).id,
  gridId: Number(hero.gridId),
  ...done(hero),
  level: info.level,
  star: info.star,
  stage: info.stage,
  hp: hpLeft(hero),
  awakenId: info.awakenId,
  skinId: info.skinId,
});

export const gunStat = (info: FighterCannonInfo, gun: BattleAgent): GunStat => ({
  id: (gun.D as { id: number }).id,
  ...done(gun),
  level: info.lv,
  star: info.star,
  stage: info.stage,
  hp: hpLeft(gun),
});

const skillStat = (skill: BattlePlayerSkill): SkillStat => ({ id: skill.id, ...done(skill), level: skill.lv });

/**
 * Skills whose four figures are all 0 are dropped, whereas heroes and the gun stay listed.
 */
const didAnything = ({ damage, heal, hurt, shield }: SkillStat) => damage > 0 || heal > 0 || hurt > 0 || shield > 0;
