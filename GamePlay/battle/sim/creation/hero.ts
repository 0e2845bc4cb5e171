/*
 * Builds heroes and main guns from their table rows and adds them to the battle. `makeHero` does
 * the shared work and lists the agent by id and camp, but leaves it out of the cells. `createHero`
 * then enters the cell and counts enemy hit points, and `createMainGun` turns such a hero into a
 * gun. Inside `makeHero` the order matters: the row gives art and speeds, skills feed the
 * attributes, and hit points and attack times are read from the result.
 */
import { BattleSetting, tab } from "#content/tab";
import type { HeroBase } from "#content/tables/heroes/heroBase";
import { getBaseAttr } from "../../fighters/getBaseAttr";
import { getAttrSkill, getSkillList } from "../../fighters/skillLists";
import { BattleAgent } from "../BattleAgent";
import type { BattleLogic_Creater } from "../BattleLogic_Creater";
import { AttrLength, BattleAgentType, BattleAttr, BattleDirection, BattleMode } from "../enums";
import type { FighterCannonInfo, FighterHeroInfo } from "../types";
import { enter, file } from "./agents";
import { deriveHero, setArt, setAttackTimes } from "./attributes";

/** 0 heroBase, 1 heroNpc. */
export type HeroTable = 0 | 1;

export function createHero(
  logic: BattleLogic_Creater,
  camp: number,
  heroId: number,
  level: number,
  x: number,
  y: number,
  isAssist: boolean,
  info: FighterHeroInfo | FighterCannonInfo | undefined,
  table: HeroTable,
): BattleAgent {
  const hero = makeHero(logic, camp, heroId, level, x, y, info, table);
  hero.isAssist = isAssist;
  enter(logic, hero);
  // Counts current hit points, so an enemy that starts wounded adds only what it has left.
  if (camp === 2) logic.enemyTotalHp += hero.hp;
  return hero;
}

export function createMainGun(
  logic: BattleLogic_Creater,
  camp: number,
  heroId: number,
  level: number,
  x: number,
  y: number,
  info: FighterCannonInfo,
  table: HeroTable,
): BattleAgent {
  const gun = createHero(logic, camp, heroId, level, x, y, false, info, table);
  gun.cannon = true;
  gun.gridId = 0;
  gun.dir = BattleDirection.Up;
  gun.mainGunId = info.mainGunId;
  for (let category = 1; category <= 6; category++) gun.immuneBuff.set(category, 1);
  if (camp === 1) logic.cannon = gun;
  else {
    logic.enemyCannon = gun;
    // The gun counts twice in what a replay reports.
    logic.enemyTotalHp += gun.hp;
  }
  const usual = BattleSetting[`POS_ZHUTA_${camp === 1 ? logic.bunkerArtIndex1 : logic.bunkerArtIndex2}`]!;
  // How far the gun stands from the usual place for its bunker art, cut toward zero: half a cell
  // either way counts as 0.
  logic.shieldOffset[camp as 1 | 2] = [(x - usual[0]) | 0, (y - usual[1]) | 0];
  return gun;
}

/**
 * For an agent from `heroNpc` that stands in no cell. It is still listed by id and camp, has full
 * hit points, and does not raise the enemy total.
 */
export function createOffGrid(
  logic: BattleLogic_Creater,
  camp: number,
  npcId: number,
  level: number,
  x: number,
  y: number,
): BattleAgent {
  return makeHero(logic, camp, npcId, level, x, y, undefined, 1);
}

/** A hero that is in no cell yet. */
function makeHero(
  logic: BattleLogic_Creater,
  camp: number,
  heroId: number,
  level: number,
  x: number,
  y: number,
  info: FighterHeroInfo | FighterCannonInfo | undefined,
  table: HeroTable,
): BattleAgent {
  const D = (table === 0 ? tab.heroBase : tab.heroNpc)[heroId];
  if (!D) throw new Error(`${table === 0 ? "heroBase" : "heroNpc"} has no row ${heroId}`);
  const hero = new BattleAgent();
  hero.id = logic.GenID();
  hero.type = BattleAgentType.Hero;
  hero.camp = camp;
  hero.dir = camp === 1 ? BattleDirection.Up : BattleDirection.Down;
  hero.x = x;
  hero.y = y;
  // Rows are 6 cells wide from x = 10: 15 is in row 1, 16 in row 2 and 22 in row 3.
  hero.row = ((x - 10) / 6 + 1) | 0;
  hero.lv = level;
  setHeroRow(hero, D, info?.skinId);
  // Only hero info has a `gridId`; the check tells it apart from a gun's info.
  if (info && "gridId" in info) hero.gridId = Number(info.gridId);

  const attrSkills = getAttrSkill(info?.addSkill, logic.battleInfo.addSkills?.[camp - 1], camp, logic, D);
  // With info, the skills come from its `addSkill` and the row is not consulted; without it, they
  // come from the row.
  const entries = info
    ? getSkillList(undefined, undefined, attrSkills, info.addSkill)[0]
    : getSkillList(D, undefined, attrSkills)[0];
  Object.assign(hero, logic.initSkill(entries, hero));

  setHeroAttributes(logic, hero, getBaseAttr(heroId, table, level, info, attrSkills));
  // Only a missing value means full: an `hp` of 0 stays 0. Info without the field, as for a gun,
  // gives 100 percent.
  const percent = info && "hp" in info ? (info.hp ?? 100) : 100;
  hero.maxhp = hero.attr[BattleAttr._hp_]!;
  hero.hp = Math.floor(hero.maxhp * percent * 0.01);
  setAttackTimes(hero);
  file(logic, hero);
  return hero;
}

function setHeroRow(hero: BattleAgent, D: HeroBase, skinId: number | undefined): void {
  // A skin replaces the art and, through `setArt`, also the blow frames, radius and bullets.
  const art = tab.heroArt[skinId ? tab.skin[skinId]!.heroArt : D.art]!;
  setArt(hero, art);
  hero.D = D;
  hero.jobs = D.lb1;
  hero.race = D.lb2;
  hero.atkRange = D.aa;
  hero.atkPro = art.da === undefined ? 1 : 0.01 * art.da;
}

function setHeroAttributes(logic: BattleLogic_Creater, hero: BattleAgent, base: ArrayLike<number | undefined>): void {
  const { attr, camp } = hero;
  const D = hero.D as HeroBase;
  attr[BattleAttr._atkSpeed_base_] = D.as;
  attr[BattleAttr._speed_base_] = D.sM;
  // Adds to what is there, since the two base speeds were just set from the row; gaps in `base`
  // count as 0.
  for (let i = 1; i < AttrLength; i++) attr[i]! += base[i] || 0;
  // Camp 1 has no morale, and a missing or zero one counts as 1.
  let morale = camp === 1 ? 1 : logic.battleInfo.morale || 1;
  if (logic.mode === BattleMode.Rogue) {
    // The expedition's enemies are stronger in everything.
    for (let i = 1; i < AttrLength; i++) attr[i]! *= morale;
    // Already multiplied in above, so the formulas below must not apply it to attack and hit
    // points again.
    morale = 1;
  }
  // The flat value is added after the percentage and not scaled: 100 attack, morale 1.5, 200
  // thousandths and 5 flat make 185.
  attr[BattleAttr._atk_] =
    (attr[BattleAttr._atk_]! * morale * (1 + 0.001 * attr[BattleAttr._atk_pro_]!) + attr[BattleAttr._atk_value_]!) | 0;
  // Here the last two factors also scale the flat value. `Math.floor` keeps totals beyond 32 bits,
  // which `| 0` would wrap.
  attr[BattleAttr._hp_] = Math.floor(
    (attr[BattleAttr._hp_]! * morale * (1 + 0.001 * attr[BattleAttr._hp_pro_]!) + attr[BattleAttr._hp_value_]!) *
      (1 + 0.001 * attr[BattleAttr._hp_apro_]!) *
      (1 + 0.001 * attr[BattleAttr._HpInc_]!),
  );
  // Comes last because the final attack is worked out from the attack settled above.
  deriveHero(attr, logic);
}
