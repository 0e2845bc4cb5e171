import type { BattleAgent, BattleKiller } from "../../sim/BattleAgent";
import { BattleAgentType, BattleAttackPriority } from "../../sim/enums";
import { CastleLayout } from "../castle/CastleLayout";
import { walk } from "../castle/pawns";
import { firstLiving } from "../common/attacks";
import { heroDies, pawnDies } from "../common/deaths";

/** Agent ids in the order in which pawns of each side attack them: 1 is the main gun, then the heroes by seat. */
const leftFirst = [4, 5, 1, 6, 7, 2, 3];
const rightFirst = [5, 4, 1, 7, 6, 3, 2];

/** By where the pawn comes onto the field. */
function setPriority(pawn: BattleAgent): BattleAgent {
  const x = pawn.x | 0;
  const y = pawn.y | 0;
  const fromLeft = x >= 15 && x <= 30 && y >= 49 && y <= 54;
  pawn.atkPriority = fromLeft ? BattleAttackPriority.LeftFirst : BattleAttackPriority.RightFirst;
  return pawn;
}

/** The castle at the lower left, with pawns that come from above and from the right. */
export abstract class Scrolling_LeftBottom extends CastleLayout {
  /** What the pawns still to come and those on the field have left. */
  override GetPawnsHP(): number {
    let living = 0;
    for (const pawn of this.pawns.values()) living += pawn.hp;
    return this.pawnMaxHp - this.bornPawnHp + living;
  }

  override CreatePawnAlpha(pawnId: number, level: number, addDef: number, x: number, y: number): BattleAgent {
    return setPriority(super.CreatePawnAlpha(pawnId, level, addDef, x, y));
  }

  override CreatePawn(x: number, y: number, template: BattleAgent): BattleAgent {
    return setPriority(super.CreatePawn(x, y, template));
  }

  override PawnFindTarget(pawn: BattleAgent): BattleAgent | undefined {
    return firstLiving(this.heros, pawn.atkPriority === BattleAttackPriority.LeftFirst ? leftFirst : rightFirst);
  }

  HeroFindTarget(hero: BattleAgent): BattleAgent | undefined {
    return hero.nearPawn ?? this.nearestPawn ?? this.pawns.values().next().value;
  }

  MovePawn(pawn: BattleAgent): void {
    const target = pawn.target ?? pawn;
    walk(this, pawn, target.x, target.y);
  }

  OnRoleDie(agent: BattleAgent, killer?: BattleKiller): void {
    if (agent.type === BattleAgentType.Hero) {
      heroDies(this, agent, killer);
      return;
    }
    pawnDies(this, agent, killer);
    this.summonAgents[agent.camp]!.delete(agent.id);
  }
}
