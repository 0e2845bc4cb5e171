import type { HeroBase } from "#content/tables/heroes/heroBase";
import type { SkillHero } from "#content/tables/skills/skillHero";
import { BattleConst } from "../../BattleConst";
import { BattleSummonType } from "../../enums";
import { log } from "../../log";
import { BattleAgent } from "../../types";
import type { BattleLogic_Skill } from "../BattleLogic_Skill";
import { getSkillsEx, ModifierKind } from "../modifiers";
import type { Point, SkillPoint, TriggerOther } from "../types";
import { circle, high, low } from "./cells";
import { bunkerSpot } from "./gunSpot";
import { type LockKinds, targetCanSkillLocked } from "./lock";
import { farthest, nearest } from "./nearest";
import { choose, chooseFirst, chooseOf } from "./random";

/** A search for points, as a skill's row words it. */
interface Query {
  logic: BattleLogic_Skill;
  /** The way of choosing and its parameters. */
  pk: readonly any[];
  caster: BattleAgent;
  /** Who set the skill off. */
  given: TriggerOther | undefined;
  /** The side that is looked at. */
  side: number;
  count: number | undefined;
  /** Radius in which further points are found around the first. */
  radius: number | undefined;
  /** Only the living. */
  alive: boolean;
  row: LockKinds & { pkc?: number };
}

/** The points that a skill acts at, in the order in which it does. */
export function getSkillPoints(
  logic: BattleLogic_Skill,
  row: SkillHero,
  caster: BattleAgent,
  given: TriggerOther | undefined,
): SkillPoint[] {
  const { pk, pkc } = row;
  if (!pk) return [];
  const find = finders[pk[0]];
  if (!find) {
    log("getSkillPoints error", pk[0], row.id);
    return [];
  }
  return find({
    logic,
    pk,
    caster,
    given,
    side: pkc === 1 ? caster.camp : 3 - caster.camp,
    count: getSkillsEx(caster, ModifierKind.Hero, row.type, row.id, "pc", row.pc),
    radius: row.pr,
    alive: !row.chd,
    row,
  });
}

/** Whom each blow of a normal attack strikes besides its target. */
export function extraTargets(logic: BattleLogic_Skill, agent: BattleAgent): BattleAgent[] {
  const all = lockable(logic.agentsCamp[3 - agent.camp]!.values(), { type: 5 }, true);
  return chooseOf(logic, all, agent.atkN);
}

export function lockable(agents: Iterable<BattleAgent>, row: LockKinds, alive: boolean): BattleAgent[] {
  const found: BattleAgent[] = [];
  for (const agent of agents) if (targetCanSkillLocked(agent, row, alive)) found.push(agent);
  return found;
}

const sideHeros = ({ logic, side, row, alive }: Query): BattleAgent[] =>
  lockable((side === 1 ? logic.heros : logic.enemyHeros).values(), row, alive);

/** The first `count` that fit, all when there is no count. */
const firstOf = ({ count }: Query, agents: BattleAgent[], fits: (agent: BattleAgent) => boolean): BattleAgent[] =>
  agents.filter(fits).slice(0, count);

/** An agent, and others of the side around it when more points are asked for. */
function withOthers(
  { logic, side, count = 1, radius, alive, row }: Query,
  first: BattleAgent | undefined,
): BattleAgent[] {
  if (!first || !targetCanSkillLocked(first, row, alive)) return [];
  if (count <= 1 || !radius) return [first];
  const around = circle(logic, first, radius).filter((agent) => agent.camp === side && agent !== first);
  return [first, ...choose(logic, around, count - 1)];
}

/** The side's heroes, and its first pawn for all pawns, ranked when there are too many. */
function ranked(query: Query, value: (agent: BattleAgent) => number, order: unknown): BattleAgent[] {
  const { logic, side, row, alive, count } = query;
  const all = sideHeros(query);
  if (side === 2)
    for (const pawn of logic.pawns.values()) {
      if (targetCanSkillLocked(pawn, row, alive)) all.push(pawn);
      break;
    }
  return rank(all, count, value, order);
}

/** The first `count` by value, 1 highest or 2 lowest first; equal ones keep their order. */
export function rank(
  agents: BattleAgent[],
  count: number | undefined,
  value: (agent: BattleAgent) => number,
  order: unknown,
): BattleAgent[] {
  if (count === undefined || agents.length <= count) return agents;
  if (order === 1) agents.sort((a, b) => value(b) - value(a));
  else if (order === 2) agents.sort((a, b) => value(a) - value(b));
  return agents.slice(0, count);
}

const summonsOf = (query: Query, type: BattleSummonType): BattleAgent[] => {
  const { logic, side, row, alive, pk, caster } = query;
  const own = (agent: BattleAgent) => agent.summonType === type && (pk[1] !== 3 || agent.summonerId === caster.id);
  return firstOf(query, lockable(logic.summonAgents[side]!.values(), row, alive), own);
};

/** Cells of a box around the caster in which nobody stands, by chance. */
function emptyCells({ logic, pk, caster: { x, y }, count = 0 }: Query): Point[] {
  const [, left, right, down, up] = pk;
  const x1 = high(x + right, BattleConst.SceneBattleAreaRight);
  const y1 = high(y + up, BattleConst.SceneBattleAreaUp);
  const x0 = low(x - left, BattleConst.SceneBattleAreaLeft);
  const empty: Point[] = [];
  for (let cy = low(y - down, BattleConst.SceneBattleAreaDown); cy <= y1; cy++)
    for (let cx = x0; cx <= x1; cx++) if (!logic.agentsAt(cx, cy)) empty.push({ x: cx, y: cy });
  return choose(logic, empty, count);
}

const isNative = (agent: BattleAgent) => !agent.summonType;

const finders: { [code: number]: ((query: Query) => SkillPoint[]) | undefined } = {
  1: ({ caster, alive }) => (alive && caster.hp <= 0 ? [] : [caster]),
  2: (query) => withOthers(query, query.caster.target),

  3: ({ logic, side, row, alive, count = 1, pk }) => {
    const all = lockable(logic.agentsCamp[side]!.values(), row, alive);
    return pk[1] ? chooseFirst(logic, all, count, isNative) : chooseOf(logic, all, count);
  },

  4: ({ logic, pk, caster, side: camp, count = 1, alive, row }) => {
    const search = { camp, count, alive, row };
    if (pk[1] === 1) return nearest(logic, caster, search);
    return pk[1] === 2 ? farthest(logic, caster, search) : [];
  },

  5: (query) => ranked(query, ({ hp, maxhp }) => hp / maxhp, query.pk[1]),
  6: (query) => ranked(query, ({ hp }) => hp, query.pk[1]),
  7: (query) => ranked(query, ({ attr }) => attr[query.pk[1]]!, query.pk[2]),
  8: (query) => firstOf(query, sideHeros(query), ({ jobs }) => query.pk[1][jobs]),
  9: () => [],
  10: (query) => firstOf(query, sideHeros(query), ({ race }) => query.pk[1][race]),
  11: () => [],
  12: (query) => withOthers(query, query.given instanceof BattleAgent ? query.given : undefined),
  14: emptyCells,

  15: ({ logic, caster, row, alive }) => {
    const summoner = logic.agents.get(caster.summonerId!);
    return summoner && targetCanSkillLocked(summoner, row, alive) ? [summoner] : [];
  },

  16: ({ caster, row, alive }) => {
    const target = caster.dTarget ?? caster.target;
    return target && targetCanSkillLocked(target, row, alive) ? [target] : [];
  },

  17: (query) => sideHeros(query).filter((hero) => isNative(hero) && query.pk[2].includes((hero.D as HeroBase).id)),

  /** Where the side's main gun shoots. */
  18: ({ logic, caster }) => {
    const at = (caster.camp === 1 ? logic.cannonBehaviors : logic.enemyCannonBehaviors)?.firePos;
    return at?.x && at.y ? [at] : [];
  },

  19: (query) => summonsOf(query, BattleSummonType.Skill),
  20: (query) => summonsOf(query, BattleSummonType.Clone),

  /** Everyone but who set the skill off. */
  21: (query) => {
    const { logic, side, row, alive, given } = query;
    if (!given) return [];
    const all = sideHeros(query);
    if (side === 2) all.push(...lockable(logic.pawns.values(), row, alive));
    return all.filter((agent) => agent !== given);
  },

  22: ({ logic, caster, pk, row }) => {
    const gun = caster.camp === 1 ? logic.cannon : logic.enemyCannon;
    const { x, y } = gun ?? bunkerSpot(logic, row.pkc!);
    return [{ x: x + (pk[1] ?? 0), y: y + (pk[2] ?? 0) }];
  },

  99: () => [{ x: BattleConst.SceneWidth / 2, y: BattleConst.SceneHeight / 2 }],
};
