import { tab } from "#content/tab";
import type { Pawn } from "#content/tables/stages/pawn";
import { getSkillList } from "../../fighters/skillLists";
import { BattleAgent } from "../BattleAgent";
import type { BattleLogic_Creater } from "../BattleLogic_Creater";
import { AttrLength, BattleAgentType, BattleAttr } from "../enums";
import { enter, file } from "./agents";
import { deriveFactors, finalAttack, moveSpeed, setArt, setAttackTimes } from "./attributes";

export function createPawn(
  logic: BattleLogic_Creater,
  pawnId: number,
  level: number,
  addDef: number,
  x: number,
  y: number,
): BattleAgent {
  const D = pawnRow(pawnId);
  const pawn = new BattleAgent();
  pawn.id = logic.GenID();
  pawn.groupID = logic.GenGroupID();
  pawn.type = BattleAgentType.Pawn;
  pawn.camp = 2;
  pawn.pawnType = D.type;
  pawn.boss = D.type === 3;
  pawn.antiEnv = D.antiEnv === 1;
  pawn.x = x;
  pawn.y = y;
  setPawnRow(pawn, D, level);
  Object.assign(pawn, logic.initSkill(getSkillList(D)[0], pawn));

  const { attr } = pawn;
  const morale = setPawnAttributes(logic, pawn, pawnId, addDef);
  const hp =
    attr[BattleAttr._hp_]! *
    morale *
    (1 + 0.001 * attr[BattleAttr._hp_apro_]!) *
    (1 + 0.001 * attr[BattleAttr._HpInc_]!);
  setPawnHp(pawn, hp);
  attr[BattleAttr._final_atk_] = finalAttack(attr);
  setAttackTimes(pawn);
  pawn.speed = moveSpeed(attr[BattleAttr._speed_base_]!) * (1 + 0.001 * attr[BattleAttr._speed_pro_]!);
  pawn.atkRange = rollRange(logic, D);

  filePawn(logic, pawn);
  if (pawn.area) logic.collisions?.set(pawn.id, pawn);
  return pawn;
}

/** Shares with the template all that buffs count on it, but not what it is immune to. */
export function copyPawn(logic: BattleLogic_Creater, x: number, y: number, template: BattleAgent): BattleAgent {
  const pawn: BattleAgent = Object.assign(new BattleAgent(), template);
  pawn.id = logic.GenID();
  pawn.attr = template.attr.slice();
  pawn.immuneBuff = new Map(template.immuneBuff);
  pawn.x = x;
  pawn.y = y;
  const D = template.D as Pawn;
  pawn.atkRange = rollRange(logic, D);
  Object.assign(pawn, logic.initSkill(getSkillList(D)[0], pawn));
  filePawn(logic, pawn);
  return pawn;
}

function filePawn(logic: BattleLogic_Creater, pawn: BattleAgent): void {
  logic.AddPawn(pawn);
  file(logic, pawn);
  enter(logic, pawn);
  logic.enemyTotalHp += pawn.hp;
}

export function pawnRow(id: number): Pawn {
  const D = tab.pawn[id];
  if (!D) throw new Error(`pawn has no row ${id}`);
  return D;
}

export function setPawnRow(agent: BattleAgent, D: Pawn, level: number): void {
  const art = tab.heroArt[D.heroA]!;
  setArt(agent, art);
  agent.D = D;
  agent.lv = level;
  agent.atkType = art.aT - 1;
  agent.moveType = art.fx ?? 0;
  agent.area = art.avoid;
  agent.atkPriority = D.fT;
  for (const category of D.ws ?? []) agent.immuneBuff.set(category, 1);
}

/** Sets the attributes from the row, the level and the stage; returns the factor that morale gives. */
export function setPawnAttributes(
  logic: BattleLogic_Creater,
  agent: BattleAgent,
  pawnId: number,
  addDef: number,
): number {
  const { attr, lv } = agent;
  const D = agent.D as Pawn;
  attr[BattleAttr._atk_] = D.atk + lv * D.cza;
  attr[BattleAttr._hp_] = D.hp + lv * D.cah;
  attr[BattleAttr._def_] = (D.def + addDef) | 0;
  attr[BattleAttr._atkSpeed_base_] = D.as;
  attr[BattleAttr._speed_base_] = D.sM;
  attr[BattleAttr._final_critDamage_] = 2;
  attr[BattleAttr._Kill_base_] = (D.zf ?? 0) * lv;
  attr[BattleAttr._Survival_base_] = (D.dk ?? 0) * lv;
  for (const patch of [logic.patches.byPawn.get(pawnId), logic.patches.all])
    if (patch) for (let i = 1; i < AttrLength; i++) attr[i]! += patch[i]!;
  const morale = logic.battleInfo.morale || 1;
  attr[BattleAttr._atk_] = (attr[BattleAttr._atk_] * morale) | 0;
  deriveFactors(attr, logic);
  return morale;
}

/** The attribute keeps its fraction. */
export function setPawnHp(agent: BattleAgent, hp: number): void {
  agent.attr[BattleAttr._hp_] = hp;
  agent.hp = agent.maxhp = hp > 0 ? Math.floor(hp) : 1;
}

function rollRange(logic: BattleLogic_Creater, { aa }: Pawn): number {
  return typeof aa === "number" ? aa : aa[0] + aa[1] * logic.crandomN(aa[2]);
}
