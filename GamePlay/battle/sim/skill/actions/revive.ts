import type { BattleAgent } from "../../types";
import type { BattleLogic_Skill } from "../BattleLogic_Skill";
import { ofAgent } from "./action";

/** Heroes that came with the line-up; neither summons nor the main gun. */
const canReturn = ({ summonType, gridId, cannon }: BattleAgent) =>
  !summonType && gridId !== undefined && gridId >= 1 && gridId <= 6 && !cannon;

/** Brings a dead hero of the owner's side back. */
export const revive = ofAgent((logic, _cast, { owner, D }) => {
  const dead = owner.camp === 1 ? logic.deadHeros : logic.deadEnemyHeros;
  const mode = D.dkEx1![0];
  const hero = mode === 1 ? firstOf(dead) : mode === 2 ? anyOf(logic, dead) : mode === 3 ? find(dead) : undefined;
  if (!hero) return;
  dead.delete(hero.id);
  reviveHero(logic, hero);
});

type Dead = Map<number, BattleAgent>;

function find(dead: Dead): BattleAgent | undefined {
  for (const hero of dead.values()) if (canReturn(hero)) return hero;
  return undefined;
}

/** Those who cannot return and died before the first who can leave the list. */
function firstOf(dead: Dead): BattleAgent | undefined {
  for (const hero of dead.values()) {
    if (canReturn(hero)) return hero;
    dead.delete(hero.id);
  }
  return undefined;
}

/** The draw is made also when nobody can return. */
function anyOf(logic: BattleLogic_Skill, dead: Dead): BattleAgent | undefined {
  if (!dead.size) return undefined;
  const able = [...dead.values()].filter(canReturn);
  return able[Math.floor(logic.random() * able.length)];
}

function reviveHero(logic: BattleLogic_Skill, hero: BattleAgent): void {
  hero.hp = hero.maxhp;
  (hero.camp === 1 ? logic.heros : logic.enemyHeros).set(hero.id, hero);
  logic.agents.set(hero.id, hero);
  logic.agentsCamp[hero.camp]!.set(hero.id, hero);
  logic.enterCell(hero, hero.x | 0, hero.y | 0);
  logic.agentsDirty = true;
  if (hero.camp === 2) logic.enemyTotalHp += hero.hp;
  if (logic.replayShow) logic.addHeros.push(hero);
}
