/*
 * Finds the points at which a player's skill acts for one side. The first entry of the row's
 * `auto` picks a finder by number and the rest are that finder's parameters, so their meaning
 * differs between finders. A finder answers with agents, which serve as points themselves, or with
 * bare coordinates. An empty answer becomes one fixed spot on the field, while an unknown number
 * stays undefined, so a caller can tell the two apart.
 */
import type { SkillPlayer } from "#content/tables/skills/skillPlayer";
import { BattleConst } from "../../BattleConst";
import type { BattleAgent } from "../../types";
import type { BattleLogic_Skill } from "../BattleLogic_Skill";
import { gunSpot } from "../targets/gunSpot";
import { targetInBattleGround } from "../targets/lock";
import { lockable, rank } from "../targets/points";
import { chooseFirst, chooseOf } from "../targets/random";
import type { Point, SkillPoint } from "../types";

interface Query {
  logic: BattleLogic_Skill;
  row: SkillPlayer;
  /** The row's way of choosing and its parameters. */
  auto: readonly any[];
  camp: number;
  count: number;
}

/** Where the player's skill acts; nothing when the row names no known way of choosing. */
export function getPlayerSkillPoints(
  logic: BattleLogic_Skill,
  row: SkillPlayer,
  camp: number,
): SkillPoint[] | undefined {
  const auto = typeof row.auto === "object" ? row.auto : [row.auto];
  const points = finders[auto[0]]?.({ logic, row, auto, camp, count: row.pc ?? 1 });
  // An empty array is truthy, so only an unknown number passes through as undefined.
  return points && (points.length ? points : [middle(logic)]);
}

/** Where a skill goes that finds nobody. */
function middle(logic: BattleLogic_Skill): Point {
  const [dx, dy] = logic.GetBoundOffSet();
  return { x: 18.5 + dx, y: 37 + dy };
}

type Agents = ReadonlyMap<number, BattleAgent>;

const isNative = ({ summonType }: BattleAgent) => !summonType;
/** Camp 2's heroes, or its pawns when it has none. */
const enemies = ({ enemyHeros, pawns }: BattleLogic_Skill): Agents => (enemyHeros.size ? enemyHeros : pawns);
const own = ({ logic, camp }: Query): Agents => (camp === 1 ? logic.heros : enemies(logic));
const others = ({ logic, camp }: Query): Agents => (camp === 1 ? enemies(logic) : logic.heros);

function some({ logic, row, count }: Query, from: Agents, fits?: (agent: BattleAgent) => boolean): SkillPoint[] {
  const all = lockable(from.values(), row, true);
  // The filter comes before the choice, so that agents that don't fit use up none of the count.
  return chooseOf(logic, fits ? all.filter(fits) : all, count);
}

/** Pawns are taken as they are; of heroes only those of the line-up. */
const natives = (query: Query, from: Agents) => some(query, from, from === query.logic.pawns ? undefined : isNative);

/** The parts of the field by number. */
const regions: { [region: number]: ((agent: BattleAgent) => boolean) | undefined } = {
  // An agent at exactly half the height is in neither 1 nor 2, and so in none of 4 to 7 either.
  1: ({ y }) => y > BattleConst.SceneHeight / 2,
  2: ({ y }) => y < BattleConst.SceneHeight / 2,
  3: () => true,
  4: (agent) => regions[1]!(agent) && agent.x < 19,
  5: (agent) => regions[1]!(agent) && agent.x >= 19,
  6: (agent) => regions[2]!(agent) && agent.x < 19,
  7: (agent) => regions[2]!(agent) && agent.x >= 19,
};

/** The middle of those in the first region that has any. */
function crowd(query: Query): Point[] {
  // Only the position is checked here, neither hit points nor the row's lock kinds.
  const all = [...others(query).values()].filter(targetInBattleGround);
  // Regions are tried in the order the row lists them; without a list the whole field counts.
  for (const region of query.auto.length > 1 ? query.auto.slice(1) : [3]) {
    const there = all.filter(regions[region] ?? (() => false));
    if (!there.length) continue;
    let x = 0;
    let y = 0;
    for (const agent of there) {
      x += agent.x;
      y += agent.y;
    }
    // Cut to whole numbers: agents at x 10, 11 and 13 add up to 34, and 34 / 3 gives 11.
    return [{ x: (x / there.length) | 0, y: (y / there.length) | 0 }];
  }
  return [{ x: 0, y: 0 }];
}

const finders: { [code: number]: ((query: Query) => SkillPoint[]) | undefined } = {
  1: (query) => {
    const { logic, row, camp, count, auto } = query;
    // Heroes and pawns together, unlike `enemies`, which turns to the pawns only when there are no
    // heroes.
    const from = camp === 1 ? [...logic.enemyHeros.values(), ...logic.pawns.values()] : logic.heros.values();
    const all = lockable(from, row, true);
    if (!auto[1]) return chooseOf(logic, all, count);
    // The test passes agents that were not summoned and are no pawns, and of the pawns only
    // bosses.
    return chooseFirst(logic, all, count, (agent) => isNative(agent) && (!logic.pawns.has(agent.id) || agent.boss));
  },
  2: (query) => natives(query, others(query)),
  3: (query) => (query.camp === 1 ? some(query, query.logic.pawns) : []),
  4: (query) => some(query, own(query)),
  5: (query) => natives(query, own(query)),
  // Known numbers that find nobody: the skill still goes to the middle instead of having no
  // points.
  6: () => [],
  7: () => [],
  8: crowd,

  9: ({ logic, auto, camp }) => {
    const [dx, dy] = logic.GetBoundOffSet();
    const [x, y] = auto[1];
    // Camp 2 has its height measured from the opposite edge, while x is the same for both.
    return [{ x: x + dx, y: camp === 1 ? y + dy : BattleConst.SceneHeight - (y + dy) }];
  },

  /** Ranked by an attribute, the first pawn standing for all of them. */
  10: ({ logic, auto, camp, count }) => {
    const pawn: BattleAgent | undefined = logic.pawns.values().next().value;
    // Both ways build a new array, which matters because `rank` may sort it in place.
    const all = camp === 1 ? [...logic.heros.values()] : [...(pawn ? [pawn] : []), ...logic.enemyHeros.values()];
    return rank(all, count, ({ attr }) => attr[auto[1]]!, auto[2]);
  },

  11: ({ logic, auto, camp }) => {
    const { x, y } = gunSpot(logic, camp);
    const [dx, dy] = auto[1];
    // Camp 2's offset is turned round on both axes: with [2, 5] and a gun at (20, 10), camp 1 gets
    // (22, 15) and camp 2 gets (18, 5).
    return [camp === 1 ? { x: x + dx, y: y + dy } : { x: x - dx, y: y - dy }];
  },
};
