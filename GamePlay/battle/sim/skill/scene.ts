import type { CastEffects } from "#content/tables/skills/skillHero";
import type { BattleLogic_Skill } from "./BattleLogic_Skill";

/** What a skill does to the whole scene: the side's shield, or faster scrolling for a time. */
export function sceneEffect(logic: BattleLogic_Skill, sp: CastEffects["sp"], camp: number): void {
  if (!sp) return;
  if (sp[0] === 1) logic.ShieldEnable(camp, sp[1]);
  else {
    logic.sceneSpeedLevelAdd = sp[1];
    logic.sceneSpeedEndTime = logic.tick + sp[2];
  }
}

export function checkSceneSpeedTime(logic: BattleLogic_Skill, tick: number): void {
  if (logic.sceneSpeedEndTime === undefined || tick < logic.sceneSpeedEndTime) return;
  logic.sceneSpeedLevelAdd = 0;
  logic.sceneSpeedEndTime = undefined;
}
