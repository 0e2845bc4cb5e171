import { getSkillList } from "../../fighters/skillLists";
import { BattleAgent } from "../BattleAgent";
import type { BattleLogic_Creater } from "../BattleLogic_Creater";
import { AttrLength, BattleAgentType, BattleAttr, BattleSummonType } from "../enums";
import { SkillModifiers } from "../skill/modifiers";
import type { BattleCaster, BattleTotem } from "../skill/types";
import { enter, file } from "./agents";
import { deriveHero } from "./attributes";

/** Percent of the summoner's attack and hit points; `other` where one is not given. */
export interface AttrRatios {
  other: number;
  atk?: number;
  hp?: number;
}
export type Summoner = BattleCaster | BattleTotem;
/** 1 a hero, 2 a pawn, 3 a role beside the field. */
export type SummonKind = 1 | 2 | 3;

export function createSummon(
  logic: BattleLogic_Creater,
  camp: number,
  id: number,
  ratios: AttrRatios,
  x: number,
  y: number,
  summoner: Summoner,
  kind: SummonKind,
): BattleAgent {
  const summon =
    kind === 1
      ? logic.CreateHero(camp, id, 1, x, y)
      : kind === 2
        ? logic.CreatePawnAlpha(id, 1, 0, x, y)
        : logic.CreateOther(camp, id, 1, x, y);
  summon.summonType = kind === 3 ? BattleSummonType.OffGrid : BattleSummonType.Skill;
  link(summon, summoner);
  summon.gridId = 7;
  summon.attr = scaledAttributes(logic, summoner.attr, ratios);
  summon.hp = summon.maxhp = summon.attr[BattleAttr._hp_] || 1;
  if (kind !== 3) {
    logic.summonAgents[camp]!.set(summon.id, summon);
    if (camp === 2) logic.enemyTotalHp += summon.hp;
  }
  return summon;
}

/** Who is credited with what the summon does. */
function link(summon: BattleAgent, summoner: Summoner): void {
  if (summoner instanceof BattleAgent) {
    if (summoner.summonType) {
      summon.summonerId = summoner.summonerId;
      summon.summonType = summoner.summonType;
    } else summon.summonerId = summoner.id;
  } else if ("isPlayer" in summoner) summon.summonerId = summoner.skillInfo && slotOf(summoner.skillInfo);
}

const slotOf = (skill: object): number | undefined => ("index" in skill ? (skill.index as number) : undefined);

/** One more unit, with attributes that were scaled once for the first. */
export function copySummon(logic: BattleLogic_Creater, x: number, y: number, template: BattleAgent): BattleAgent {
  const summon: BattleAgent = Object.assign(new BattleAgent(), template);
  summon.id = logic.GenID();
  summon.attr = template.attr.slice();
  if (summon.summonerId !== undefined && logic.agents.get(summon.summonerId)?.summonType) summon.summonerId = undefined;
  scatter(logic, summon, x, y);
  Object.assign(summon, logic.initSkill(getSkillList(template.D)[0], summon));
  summon.skillsEx = new SkillModifiers();
  file(logic, summon);
  if (template.summonType === BattleSummonType.OffGrid) return summon;
  enter(logic, summon);
  if (summon.type === BattleAgentType.Pawn) logic.AddPawn(summon);
  else (summon.camp === 1 ? logic.heros : logic.enemyHeros).set(summon.id, summon);
  logic.summonAgents[summon.camp]!.set(summon.id, summon);
  if (summon.camp === 2) logic.enemyTotalHp += summon.hp;
  return summon;
}

export function cloneAgent(
  logic: BattleLogic_Creater,
  x: number,
  y: number,
  source: BattleAgent,
  ratios: AttrRatios,
  excludedSkills: readonly number[],
  showBunker: boolean,
): BattleAgent {
  const fresh = new BattleAgent();
  const clone: BattleAgent = Object.assign(new BattleAgent(), source);
  clone.id = logic.GenID();
  for (const key of notCloned) (clone as any)[key] = fresh[key];
  clone.attr = scaledAttributes(logic, source.attr, ratios);
  clone.attr[BattleAttr._def_] = clone.attr[BattleAttr._def_]! | 0;
  clone.hp = clone.attr[BattleAttr._hp_] || 1;
  clone.summonerId = source.summonType ? source.summonerId : source.id;
  clone.summonType = BattleSummonType.Clone;
  scatter(logic, clone, x, y);
  Object.assign(clone, logic.cloneSkill(source.skills, clone, new Set(excludedSkills)));
  if (showBunker) clone.showBunker = "bossBunker";

  file(logic, clone);
  enter(logic, clone);
  if (clone.type === BattleAgentType.Pawn) logic.AddPawn(clone);
  logic.summonAgents[clone.camp]!.set(clone.id, clone);
  if (clone.camp === 2) logic.enemyTotalHp += clone.hp;
  return clone;
}

/** A clone starts without its source's seat, buffs and what they count. */
const notCloned = [
  "gridId",
  "boss",
  "frozen",
  "cantMove",
  "cantAtk",
  "cantSkill",
  "cantDie",
  "forcePos",
  "buffBullet",
  "buffs",
  "armors",
  "shields",
  "shareShields",
  "buffTag1",
  "buffTag2",
  "buffTag3",
  "immuneBuff",
  "dispelBuff",
  "effectBuff",
  "skillsEx",
] as const satisfies readonly (keyof BattleAgent)[];

/** Up to 0.2 cells aside, so that units of one summon do not hide each other. */
function scatter(logic: BattleLogic_Creater, agent: BattleAgent, x: number, y: number): void {
  agent.x = x - 0.2 + 0.4 * logic.crandom();
  agent.y = y - 0.2 + 0.4 * logic.crandom();
}

function scaledAttributes(logic: BattleLogic_Creater, source: Float64Array, ratios: AttrRatios): Float64Array {
  const attr = source.slice(0, AttrLength);
  attr[BattleAttr._atk_] = Math.floor(source[BattleAttr._atk_]! * (ratios.atk ?? ratios.other) * 0.01) | 0;
  attr[BattleAttr._hp_] = Math.floor(source[BattleAttr._hp_]! * (ratios.hp ?? ratios.other) * 0.01);
  deriveHero(attr, logic);
  return attr;
}
