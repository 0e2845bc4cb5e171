/*
 * Brings new agents into the battle for a skill or a totem: units built from a row, or copies of
 * the owner. Both ways first check how many earlier ones still live, then for each newcomer find a
 * place, create it, file it with its side, remember it in the source's `summoners` and announce
 * it. That list is what the next cast's limit counts, and the source also keeps the turn of the
 * offsets between casts.
 */
import type { SkillEffects } from "#content/tables/skills/skillHero";
import type { AttrRatios } from "../../creation/summon";
import { BattleAgentType } from "../../enums";
import type { BattleAgent } from "../../types";
import type { BattleLogic_Skill } from "../BattleLogic_Skill";
import { getSkillsEx, ModifierKind } from "../modifiers";
import type { BattleSkill, BattleTotem, Strike } from "../types";
import { ofAgent, perLevel, type SkillAction } from "./action";
import { summonSpot } from "./summonSpots";

type SummonUnits = NonNullable<SkillEffects["p1"]>;

/** How many of them live. */
export function living(agents: readonly BattleAgent[]): number {
  // The dead are skipped here because the lists that are passed in keep them.
  let count = 0;
  for (const agent of agents) if (agent.hp > 0) count++;
  return count;
}

export function summonRatios({ pa1 }: SkillEffects, lv: number): AttrRatios {
  // A row without `pa1` gives the full 100 percent. Attack and hit points stay undefined unless
  // the row names them, which sets them apart from a ratio of 0.
  const [base, step, atk, atkStep, hp, hpStep] = pa1 ?? [100, 0];
  return {
    other: perLevel(base, step, lv),
    atk: atk === undefined ? undefined : perLevel(atk, atkStep, lv),
    hp: hp === undefined ? undefined : perLevel(hp, hpStep, lv),
  };
}

/** What a new summon gets from the row that brought it. */
export function setSummon(
  logic: BattleLogic_Skill,
  summon: BattleAgent,
  { life1 }: SkillEffects,
  p1: SummonUnits,
): void {
  if (life1) summon.summonLife = logic.tick + life1;
  // These are counters, so this adds to other reasons for not being chosen instead of replacing
  // them.
  if (p1[2] === 1) for (let kind = 1; kind <= 7; kind++) summon.cantBeLock[kind]!++;
}

/** Lets the skills that wait for newcomers know. */
export function announce(logic: BattleLogic_Skill, agent: BattleAgent): void {
  logic.invokeSkill(22, undefined, agent, 1);
  logic.invokeSkill(26, undefined, agent, 1);
}

/** Summons units for an agent, by its skill or by a totem of it. */
export function summonFor(
  logic: BattleLogic_Skill,
  owner: BattleAgent,
  source: BattleSkill | BattleTotem,
  on: Strike,
): void {
  const D: SkillEffects = source.D;
  // Asked once before the loop, so a cast may go past the limit: with `um` 3, two alive and a
  // count of 2, four live afterwards.
  if (D.um && D.um <= living(source.summoners)) return;
  // The owner's modifiers may replace the whole entry, so unit, count and flags are all read from
  // the result.
  const p1 = getSkillsEx(owner, ModifierKind.Hero, D.type, D.id, "p1", D.p1)!;
  const [unit, count, , offGrid] = p1;
  const { camp } = owner;
  const isHero = owner.type === BattleAgentType.Hero;
  const ratios = summonRatios(D, source.lv);
  let first: BattleAgent | undefined;
  for (let i = 0; i < count; i++) {
    const at = summonSpot(logic, D.pp1, owner, on, source, i, camp);
    // A missing place costs this unit only; the loop goes on with the next index.
    if (!at) continue;
    // The first unit that finds a place is built from the owner and the ratios, and later ones are
    // made from it.
    const summon = first
      ? logic.createSummon(at.x, at.y, first)
      : logic.createSummonAlpha(camp, unit, ratios, at.x, at.y, owner, offGrid ? 3 : isHero ? 1 : 2);
    first ??= summon;
    fileSummon(logic, summon, owner, !!offGrid);
    setSummon(logic, summon, D, p1);
    if (p1[2] === 1) summon.ignoreCount = true;
    // Those beside the field neither count towards the limit nor set off skills.
    if (offGrid) continue;
    // Listed before it is announced, so a cast of this source that the announcement sets off
    // already counts it.
    source.summoners.push(summon);
    announce(logic, summon);
  }
}

/** Shows a newcomer and puts heroes among their side's. */
function fileSummon(logic: BattleLogic_Skill, agent: BattleAgent, owner: BattleAgent, offGrid: boolean): void {
  const pawns = owner.type === BattleAgentType.Pawn;
  if (logic.replayShow)
    (offGrid ? logic.addOtherRoles : owner.camp === 2 && pawns ? logic.addPawns : logic.addHeros).push(agent);
  // Others need no entry here; the maps below take only agents of the hero type.
  if (agent.type !== BattleAgentType.Hero) return;
  if (offGrid) logic.otherRoles.set(agent.id, agent);
  else (owner.camp === 1 ? logic.heros : pawns ? logic.pawns : logic.enemyHeros).set(agent.id, agent);
}

export const summon = ofAgent((logic, cast, skill) => summonFor(logic, skill.owner, skill, cast));

/** Copies of the owner. */
export const clone: SkillAction = ofAgent((logic, cast, skill) => {
  const { owner, D, lv, summoners } = skill;
  const [most, life, base, count = 1, withoutSkills, step, bossBunker, atk, atkStep, hp, hpStep] = D.dkEx1!;
  // A limit of 0 or none at all means any number.
  if (most && most <= living(summoners)) return;
  const ratios = summonRatios({ id: D.id, pa1: [base, step ?? 0, atk, atkStep, hp, hpStep] }, lv);
  for (let i = 0; i < count; i++) {
    // Without `pp1` every copy stands on the first point of the cast, and its fraction is kept;
    // `summonSpot` would cut it to a whole cell.
    const at = D.pp1 ? summonSpot(logic, D.pp1, owner, cast, skill, i, owner.camp) : cast.points[0];
    if (!at) continue;
    const copy = logic.createCloneAgent(at.x, at.y, owner, ratios, withoutSkills || [], !!bossBunker);
    fileSummon(logic, copy, owner, false);
    if (life) copy.summonLife = logic.tick + life;
    summoners.push(copy);
    announce(logic, copy);
  }
});
