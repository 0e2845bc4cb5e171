import type { BattleLogic_Skill } from "../BattleLogic_Skill";
import { RandomSelect } from "../targets/random";
import { BattlePlayerSkill } from "../types";
import { ofAgent, perLevel } from "./action";

/** Slots that the player casts. */
const OWN_SLOTS = 5;

/** A side's own skills of up to this rank that are cooling down. */
function coolingDown(logic: BattleLogic_Skill, side: number, rank: number): BattlePlayerSkill[] {
  return logic.playerSkills[side]!.slice(0, OWN_SLOTS).filter(
    (skill): skill is BattlePlayerSkill => !!skill && skill.D.pz <= rank && skill.castT > logic.tick,
  );
}

/** After a cast of the player: shortens the cooldowns of other player skills, and prolongs one of the other side. */
export const playerCooldowns = ofAgent((logic, { param: performed, param2: side }, { D, lv }) => {
  if (!(performed instanceof BattlePlayerSkill) || !side) return;
  const [mode, count, base, step, ready, enemyRank, delay, delayStep] = D.dkEx1!;
  const percent = perLevel(base, step, lv);
  const waiting = coolingDown(logic, side, performed.D.pz).filter((skill) => mode !== 2 || skill !== performed);
  for (const skill of chosen(logic, side, waiting, count))
    if (ready && skill.castT - logic.tick <= ready) skill.castT = logic.tick;
    else skill.castT -= (percent * skill.checkT * 0.01) | 0;

  if (!enemyRank) return;
  const enemies = coolingDown(logic, 3 - side, enemyRank);
  const enemy = enemies[Math.floor(logic.random() * enemies.length)];
  if (enemy) enemy.castT += perLevel(delay, delayStep, lv);
});

/** All of them; a single one gives way to a drawn slot when the count is below its own. */
function chosen(
  logic: BattleLogic_Skill,
  side: number,
  waiting: BattlePlayerSkill[],
  count: number | undefined,
): BattlePlayerSkill[] {
  const only = waiting[0];
  if (waiting.length !== 1 || count === undefined || !(count < only!.index)) return waiting;
  return RandomSelect(logic, count, 1)
    .map((slot) => logic.playerSkills[side]![slot])
    .filter((skill) => skill !== undefined);
}
