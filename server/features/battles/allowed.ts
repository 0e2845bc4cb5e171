// What a player's own game had to ask, asked again of what they report.
import type { BattleLayout } from "../../../GamePlay/battle/layouts/common/BattleLayout";
import { checkPlayerSkill, PlayerSkillStatus } from "../../../GamePlay/battle/sim/skill/player/requests";
import { OWN_SLOTS } from "../../../GamePlay/battle/sim/skill/player/slots";

/** Whether the battle that is replayed can go on as it was reported: asked before each tick, as a tap comes between two. */
export function isAllowed(logic: BattleLayout): boolean {
  // Where the player only looks on there is nothing to report.
  if (logic.battleInfo.mrzd) return !logic.skillOperateCast.size && !logic.cannonOperate.size;
  const cast = logic.skillOperateCast.get(logic.tick + logic.TickFrame);
  if (!cast) return true;
  const skill = cast.skillIndex < OWN_SLOTS && logic.playerSkills[cast.camp as 1][cast.skillIndex];
  return !!skill && checkPlayerSkill(logic, skill) === PlayerSkillStatus.Ready;
}
