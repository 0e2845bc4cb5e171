import type { SkillEffects } from "#content/tables/skills/skillHero";
import { BattleAgentType, type BattleMoveType } from "../../enums";
import { BattleAgent } from "../../types";
import type { BattleLogic_Skill } from "../BattleLogic_Skill";
import type { SkillPoint } from "../types";
import { RangeMode, ranges, type Seeker } from "./ranges";

/** Which sides and kinds a target filter lets through, by its number; others let all through. */
const filters: { [tg1: number]: ((agent: BattleAgent, camp: number, alive: boolean) => boolean) | undefined } = {
  1: (agent, camp, alive) => agent.camp === camp && isHero(agent, alive),
  2: (agent, camp, alive) => agent.camp !== camp && isHero(agent, alive),
  3: () => false,
  4: () => false,
  5: (agent, camp) => agent.camp === camp,
  6: (agent, camp) => agent.camp !== camp,
};

const isHero = (agent: BattleAgent, alive: boolean) =>
  !agent.summonType && agent.type === BattleAgentType.Hero && (!alive || agent.hp > 0);

/** Whom a skill, a totem or a player skill acts on around one of its points. */
export function getSkillTargets(
  logic: BattleLogic_Skill,
  point: SkillPoint,
  row: SkillEffects,
  seeker: Seeker,
  mode = RangeMode.Front,
): BattleAgent[] {
  const alive = !row.chd;
  if (row.tg1 === 0) {
    const target = point instanceof BattleAgent ? point : firstIn(logic, point);
    // Whoever comes first in a cell is taken even dead.
    return target && (target !== point || target.hp > 0 || !alive) ? [target] : [];
  }
  const found = ranges[row.rt1!]?.(logic, row.r1, point, seeker, mode) ?? [];
  const filter = filters[row.tg1!];
  const moveType: BattleMoveType | undefined = row.tgt1 === 1 || row.tgt1 === 2 ? row.tgt1 : undefined;
  const most = row.c1 || Infinity;
  let count = 0;
  for (let i = 0; i < found.length && count < most; i++) {
    const agent = found[i]!;
    if (filter && !filter(agent, seeker.camp, alive)) continue;
    if (moveType === undefined || agent.moveType === moveType) found[count++] = agent;
  }
  found.length = count;
  return found;
}

function firstIn(logic: BattleLogic_Skill, { x, y }: SkillPoint): BattleAgent | undefined {
  const cell = logic.agentsAt(x | 0, y | 0);
  if (cell) for (const agent of cell.values()) return agent;
  return undefined;
}
