/*
 * Creates a skill's summoned units one by one, each at its own spot, and enters them in the side's
 * collections. The first unit is built from the row's ratios and the later ones from that first
 * unit. Units off the grid go to separate collections and are left out of the source's list of
 * summons.
 */
import type { SkillEffects } from "#content/tables/skills/skillHero";
import { BattleAgentType, BattleSummonType } from "../../enums";
import type { BattleAgent } from "../../types";
import { announce, living, setSummon, summonRatios } from "../actions/summon";
import { summonSpot } from "../actions/summonSpots";
import type { BattleLogic_Skill } from "../BattleLogic_Skill";
import { BattlePlayerSkill, type BattleTotem, type Strike } from "../types";

/** Summons units for a side, by a player skill or by a totem of one. The skill is credited with what they do. */
export function summonForPlayer(
  logic: BattleLogic_Skill,
  source: BattlePlayerSkill | BattleTotem,
  camp: number,
  on: Strike,
): void {
  const D: SkillEffects = source.D;
  // Checked once before the loop, so with a limit of 3 and 2 living, a count of 2 still brings
  // both.
  if (D.um && D.um <= living(source.summoners)) return;
  const slot = source instanceof BattlePlayerSkill ? source.index : logic.countPlayerDamage.get(source.sourceId!)?.id;
  const summoner = logic.initPlayerSkillCaster(camp, source);
  const [unit, count, , offGrid] = D.p1!;
  const ratios = summonRatios(D, source.lv);
  let first: BattleAgent | undefined;
  for (let i = 0; i < count; i++) {
    const at = summonSpot(logic, D.pp1, on.targets[0], on, source, i, camp);
    if (!at) continue;
    const summon = first
      ? logic.createSummon(at.x, at.y, first)
      : logic.createSummonAlpha(camp, unit, ratios, at.x, at.y, summoner, offGrid ? 3 : 1);
    // Set by the first unit that finds a spot, which need not be the one with index 0.
    first ??= summon;
    summon.summonType = BattleSummonType.PlayerSkill;
    summon.summonerId = slot;
    if (logic.replayShow) (offGrid ? logic.addOtherRoles : logic.addHeros).push(summon);
    if (summon.type === BattleAgentType.Hero)
      (offGrid ? logic.otherRoles : camp === 1 ? logic.heros : logic.enemyHeros).set(summon.id, summon);
    setSummon(logic, summon, D, D.p1!);
    // Units off the grid don't count towards the limit above, as they never enter `summoners`.
    if (offGrid) continue;
    source.summoners.push(summon);
    announce(logic, summon);
  }
}
