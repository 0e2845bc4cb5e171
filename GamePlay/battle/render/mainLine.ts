/*
 * Builds a battle record with a single fighter from the stage's row in the pace table. The stage
 * id is also the seed, so a stage gives the same record each time. A stage without a row throws.
 */
import { tab } from "#content/tab";
import { equipsAt } from "../../gear/equipment/equipRules";
import { getNpcSkills } from "../fighters/npcSide";
import type { ServerBattleInfo } from "../fighters/server";
import { BattleMode } from "../sim/enums";

/** The record of a main-line stage, with what players have by then: for the picture alone. */
export function mainLine(stageId: number): ServerBattleInfo {
  const { heroes, level, stage, star, gear, lord } = tab.pace[stageId]!;
  const equips = equipsAt(gear);
  // Heroes are keyed by position, counted from 1.
  const hero = heroes.map((id, i) => [i + 1, { id, level, stage, star, equips, skills: getNpcSkills(id, stage) }]);
  // Stage 2 gives 4001 and 4003; from 4 on, all four.
  const skill = [4001, 4003, 4002, 4004].slice(0, stage).map((id) => ({ id, level: 1 }));
  const fighter = {
    id: 1,
    hero: Object.fromEntries(hero),
    laird: { level: lord, stage },
    mainGunId: 1000,
    guns: { 1000: { star } },
    skill,
    skills: [],
  };
  return { id: stageId, seed: stageId, typeId: BattleMode.Mainline, stageId, fighters: [fighter] };
}
