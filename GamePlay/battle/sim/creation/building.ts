/*
 * Creates a building from a pawn row and registers it with the battle. Row, attributes, hit points
 * and attack times are settled first, then it joins the battle's maps and its cell.
 */
import { BattleAgent } from "../BattleAgent";
import type { BattleLogic_Creater } from "../BattleLogic_Creater";
import { BattleAgentType, BattleAttr } from "../enums";
import { enter } from "./agents";
import { moveSpeed, setAttackTimes } from "./attributes";
import { pawnRow, setPawnAttributes, setPawnHp, setPawnRow } from "./pawn";

/** Buildings have no skills and are in no camp's list, so that nobody who walks one sees them. */
export function createBuilding(
  logic: BattleLogic_Creater,
  camp: number,
  level: number,
  addDef: number,
  pawnId: number,
  x: number,
  y: number,
): BattleAgent {
  const D = pawnRow(pawnId);
  const building = new BattleAgent();
  building.id = logic.GenID();
  building.type = BattleAgentType.Building;
  building.camp = camp;
  building.x = x;
  building.y = y;
  building.moving = true;
  setPawnRow(building, D, level);
  building.atkRange = D.aa as number;
  building.speed = moveSpeed(D.sM);
  if (D.antiAim) building.cantBeLock.fill(1);

  const { attr } = building;
  // The morale comes back from this call and is applied to the hit points separately.
  const morale = setPawnAttributes(logic, building, pawnId, addDef);
  setPawnHp(building, attr[BattleAttr._hp_]! * morale);
  // Attack is taken over as it stands, without the multipliers of `finalAttack`.
  attr[BattleAttr._final_atk_] = attr[BattleAttr._atk_]!;
  setAttackTimes(building);

  logic.buildings.set(building.id, building);
  logic.agents.set(building.id, building);
  if (building.area) logic.collisions?.set(building.id, building);
  enter(logic, building);
  // Must follow `setPawnHp`, or the total would miss this building's hit points.
  if (camp === 2) logic.enemyTotalHp += building.hp;
  return building;
}
