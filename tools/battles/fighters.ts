/*
 * Makes the server's records of players for battles, in two ways. One follows the table of pace
 * and depends on nothing but the stage and the tables. The other draws from the Random passed in,
 * so the order of draws is part of the result: a draw added or moved changes whatever is drawn
 * after it for the same seed.
 */
import { attr } from "#content/attr";
import { tab } from "#content/tab";
import { getNpcSkills } from "../../GamePlay/battle/fighters/npcSide";
import type { ServerFighterInfo, ServerHero } from "../../GamePlay/battle/fighters/server";
import { equipsAt } from "../../GamePlay/gear/equipment/equipRules";
import type { Random } from "./random";

/** In the order in which players get them. */
const firstSkills = [4001, 4003, 4002, 4004];
const playerSkills = [4001, 4002, 4003, 4004, 4005, 4006, 4007, 4008];

const hero = (id: number, level: number, stage: number, star: number): ServerHero => ({
  id,
  level,
  stage,
  star,
  skills: getNpcSkills(id, stage),
});

/** A player as the table of pace has them at a stage of the main line. */
export function playerAt(stageId: number): ServerFighterInfo {
  // Throws for a stage that has no row in pace.
  const { lord, heroes, level, stage, star, gear } = tab.pace[stageId]!;
  // One list of equipment, held by the hero on each seat. Below, stage also counts skills: at 2
  // the player has 4001 and 4003, at 0 none, from 4 on all four.
  const equips = equipsAt(gear);
  return {
    id: 1,
    name: "老板",
    hero: Object.fromEntries(heroes.map((id, i) => [i + 1, { ...hero(id, level, stage, star), equips }])),
    laird: { level: lord, stage },
    mainGunId: 1000,
    guns: { 1000: { star } },
    skill: firstSkills.slice(0, stage).map((id) => ({ id, level: 1 })),
    skills: [],
  };
}

/** Anybody: some heroes on some seats, with some of everything that strengthens them. */
export function anybody(random: Random): ServerFighterInfo {
  const heroes = Object.values(tab.heroBase).filter((row) => row!.is && row!.type === 1) as { id: number }[];
  // Sorted so that heroes are paired with seats in rising order; as text, which is enough for
  // single digits. The team is drawn to the same length, which team[i]! relies on.
  const seats = random.some([1, 2, 3, 4, 5, 6], random.int(1, 6)).sort();
  const team = random.some(heroes, seats.length);
  // Beginners, and people who have played for years.
  const level = random.pick([5, 20, 80]);
  // Levels 5, 20 and 80 give stages 0, 3 and 13.
  const stage = Math.floor(level / 6);
  const gun = random.pick([1000, 1001, 1002, 1003]);
  const treasures = random.some(Object.keys(tab.treasure), random.int(0, 7));
  return {
    id: random.int(1, 999999),
    name: "隔壁老板",
    ftPower: random.int(1, 99999),
    hero: Object.fromEntries(seats.map((seat, i) => [seat, grown(random, team[i]!.id, level)])),
    laird: { level, stage },
    mainGunId: gun,
    guns: { [gun]: { star: random.int(0, 15) } },
    skill: random
      .some(playerSkills, random.int(0, 4))
      .map((id) => ({ id, level: random.int(1, 10), lock: random.chance(0.1) })),
    skills: random.chance(0.5) ? [{ Id: random.pick([2001, 2002, 2003, 2004, 2005, 2006, 2007]), level: 2 }] : [],
    treasure: Object.fromEntries(treasures.map((id) => [id, { star: random.int(1, 4) }])),
    guidBook: random.chance(0.5) ? { level: 5, exp: 30, takenId: 2 } : undefined,
    guildTech: random.chance(0.5)
      ? { researchId: 2, researchTimes: 4, careerInfo: { 3: { attrUp: { 1: 31005, 2: 32007 }, skillUpId: 30001 } } }
      : undefined,
    mineScience: random.chance(0.5) ? { 103: { level: 3 }, 106: { level: 2 } } : undefined,
    vtubers: random.chance(0.5) ? { 1: { level: 12, breakPoint: 102 } } : undefined,
    skinIds: random.chance(0.5) ? Object.keys(tab.skin).map(Number) : undefined,
    arms: { 1: { grids: { 11: { heroId: 101, star: 2 }, 12: { heroId: 106, star: 1 } } } },
    army: { level: 1 },
    attrs: {
      global: { attr: [{ id: attr.atkPro, value: 15 }] },
      career: { 3: { attr: [{ id: attr.crit, value: 20 }] } },
    },
    clashDispTimes: 3,
  };
}

function grown(random: Random, id: number, level: number): ServerHero {
  // The argument is evaluated before chance is asked, so a thing's own draws happen even when it
  // is dropped, and the draw that decides comes after them.
  const has = <T>(thing: T): T | undefined => (random.chance(0.4) ? thing : undefined);
  // The level passed in is a bound, not the hero's own: at 20 the bounds are 1 and 20 for level, 0
  // and 3 for stage, 0 and 5 for star, each drawn separately.
  return {
    ...hero(id, random.int(1, level), random.int(0, Math.floor(level / 6)), random.int(0, Math.floor(level / 4))),
    equips: has([1, 2, 3, 4].map((piece) => ({ id: piece, level: random.int(1, 40), quality: random.int(1, 5) }))),
    bookItem: has({
      id: Number(random.pick(Object.keys(tab.weaponY))),
      star: random.int(1, 6),
      level: random.int(1, 60),
    }),
    isActiveExclusiveWeapon: id < 110 && random.chance(0.5),
    exclusiveWeaponLevel: random.int(0, 10),
    HeroAwakenId: has(random.int(1, 5)),
    HeroAwakenProgress: random.int(0, 10),
  };
}
