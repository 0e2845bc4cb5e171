import { TaskCond } from "#content/tables/pve/taskContent";
import { getModel } from "#main/ModelManager";
import { SystemUtils } from "#shared/SystemUtils";
import { getLoaclDataWithUId } from "#uikit/playerStorage";
import type { BattleInstance } from "../../battle/flow/BattleInstance";
import { checkPlayerSkill, PlayerSkillStatus } from "../../battle/sim/skill/player/requests";
import { redDotOf } from "../redDots/notices";

/** Kept on this device: the player has found the button for automatic battles. */
export const AUTO_KNOWN = "BattleDouble";

/** What a finger can point out, and when: the street is where the task of the moment wants taps. */
const reasons = {
  taskLine: () => getModel("TaskModel").getMainRed(),
  street: () => getModel("TaskModel").getMainCfg()?.cd[0]?.[0] === TaskCond.Tap,
  double: () => !getLoaclDataWithUId(AUTO_KNOWN),
};
export type Pointed = keyof typeof reasons;
const featureOf = (key: Pointed) => (key === "street" ? "taskLine" : key);
const orderOf = (key: Pointed): number => SystemUtils.getSystemCfg(featureOf(key))?.finger ?? 0;

/** Where the finger points now, the first by the features' order; the guide has a finger of its own. */
export function pointed(): Pointed | undefined {
  if (getModel("GuideModel").isGuiding()) return undefined;
  return (Object.keys(reasons) as Pointed[])
    .sort((a, b) => orderOf(a) - orderOf(b))
    .find((key) => SystemUtils.isOpen(featureOf(key)) && reasons[key]());
}

/** Where strength waits for its player, by the features' keys: heroes to grow, and what pays for it. */
const reserves = ["player", "taskDaily", "afk"] as const;
/** What would have helped in a lost battle: a skill that was ready and never cast, or what waits elsewhere. */
export type Missed = "skill" | (typeof reserves)[number];
export const missedIn = (battle: BattleInstance): Missed | undefined =>
  battle.getPlayerSkills()[readySkill(battle)]?.castT === 0 ? "skill" : waiting();
export const waiting = (): Missed | undefined => reserves.find((key) => SystemUtils.isOpen(key) && redDotOf(key));

/** Its place among the player's skills, from 0; -1 when none is ready. */
export const readySkill = (battle: BattleInstance): number =>
  battle
    .getPlayerSkills()
    .findIndex((skill) => skill && checkPlayerSkill(battle.logic, skill) === PlayerSkillStatus.Ready);
