// The bunker's rollers crush the pawns in front of it: one zone at all times, the other now and then.
import { BattleSetting } from "#content/tab";
import { BattleConst } from "../../sim/BattleConst";
import { BattleDamageEffType, BattleDieKind } from "../../sim/enums";
import type { CastleLayout } from "./CastleLayout";

/**
 * Names no agent as the killer, only the kind of death.
 */
const crushed = { DieKind: BattleDieKind.DieCrush };

/** The smallest bunker has no rollers. */
export function initCrush(logic: CastleLayout): void {
  logic.crush = false;
  logic.crushEnable = logic.bunkerArtIndex1 > 1;
  const [interval, duration] = BattleSetting.KILL2_GAP;
  // The first periodic run waits a whole interval: with 10 and 3 seconds it lasts from 10000 to
  // 13000 ms.
  logic.crushInv = logic.crushTickBegin = 1000 * interval;
  logic.crushTickEnd = logic.crushInv + 1000 * duration;
}

/**
 * Begin and end both move on by one interval, so each run keeps its length: after 10000 to 13000
 * comes 20000 to 23000. The tick that reaches the end no longer crushes in the second zone.
 */
export function updateCrush(logic: CastleLayout, tick: number): void {
  if (!logic.crushEnable) return;
  crush(logic, BattleConst.Deaths1);
  if (tick >= logic.crushTickBegin) {
    logic.crush = true;
    logic.crushTickBegin += logic.crushInv;
  }
  if (!logic.crush) return;
  if (tick >= logic.crushTickEnd) {
    logic.crushTickEnd += logic.crushInv;
    logic.crush = false;
  } else crush(logic, BattleConst.Deaths2);
}

function crush(logic: CastleLayout, zone: typeof BattleConst.Deaths1): void {
  const [dx, dy] = logic.herosOffset;
  for (let i = 0; i < zone.length; i++) {
    // Zones are given for the castle's usual place, hence the offset.
    const cell = logic.agentsAt(zone[i]![0] + dx, zone[i]![1] + dy);
    if (!cell) continue;
    // A death may take the agent out of this cell during the loop, which JavaScript's maps and
    // sets allow.
    for (const agent of cell.values())
      if (
        BattleConst.EnemyType[agent.type] &&
        !agent.boss &&
        logic.EnemyBeRolling(agent, BattleDamageEffType.TotemDamage)
      )
        logic.OnRoleDie(agent, crushed);
  }
}
