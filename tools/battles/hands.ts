// Somebody who watches the street, as the automatic battle cannot: they choose whom to aim at, and wait for the right moment.
import { tab } from "#content/tab";
import type { BattleLayout } from "../../GamePlay/battle/layouts/common/BattleLayout";
import { inBattleArea } from "../../GamePlay/battle/layouts/common/moves";
import { checkPlayerSkill, PlayerSkillStatus } from "../../GamePlay/battle/sim/skill/player/requests";
import type { BattleAgent } from "../../GamePlay/battle/sim/types";
import type { Player } from "./live";

/** When a skill of the player is worth casting; any other as soon as it can be. */
export type Moments = { [skill: number]: (battle: BattleLayout) => boolean };

const [SHUTTERS, RAIN, ENEMIES] = [4003, 4001, 2];
/** A circle of the other side strikes within a second and a half. */
const circleFills: Moments[number] = ({ totems, tick }) =>
  [...totems.values()].some(({ camp, D, tick: strikes }) => camp === ENEMIES && D.fills && strikes - tick < 1500);
const CROWD = 25;
const inSight = ({ pawns }: BattleLayout): number => [...pawns.values()].filter(inBattleArea).length;
export const savesShutters: Moments = { [SHUTTERS]: circleFills };
export const savesRain: Moments = { [RAIN]: (battle) => inSight(battle) > CROWD };

/** Whom to aim at; asked again when he has fallen, and every so many ms. */
export type Aim = (battle: BattleLayout) => BattleAgent | undefined;
const GLANCE = 500;
/** What a gun that aims by itself does. */
export const nearest: Aim = (battle) => battle.CannonFindAutoTarget();

const seen = ({ pawns, buildings }: BattleLayout): BattleAgent[] =>
  [...buildings.values(), ...pawns.values()].filter((agent) => agent.hp > 0 && inBattleArea(agent));
const hungry = ({ heros }: BattleLayout): boolean => [...heros.values()].some(({ hp, maxhp }) => hp < 0.5 * maxhp);
/** Who carries the rule of a place, or is seen by the player alone: rows of pawn. One of them has lunch for everybody. */
const carriers = [232, 331, 332, 334, 335, 336];
const PICNIC = 337;
/** How many ordinary enemies somebody is worth. */
function worths(battle: BattleLayout): (agent: BattleAgent) => number {
  const special = new Map<object, number>(carriers.map((id) => [tab.pawn[id]!, 6]));
  special.set(tab.pawn[PICNIC]!, hungry(battle) ? 30 : -10);
  return ({ D }) => special.get(D) ?? 1;
}

/** How far from the line of fire somebody is still hit, in cells. */
const WIDE = 1;
/** Along the longest row, and best through whoever matters. */
export const alongTheRow: Aim = (battle) => {
  const { x, y } = battle.cannon!;
  const worth = worths(battle);
  const all = seen(battle).map((agent) => ({ agent, dx: agent.x - x, dy: agent.y - y, worth: worth(agent) }));
  let [best, most] = [undefined as BattleAgent | undefined, 0];
  for (const { agent, dx, dy } of all) {
    const far = Math.hypot(dx, dy) || 1;
    const struck = all.filter((other) => {
      const ahead = other.dx * dx + other.dy * dy > 0;
      return ahead && Math.abs(other.dx * dy - other.dy * dx) / far < WIDE;
    });
    const hit = struck.reduce((sum, other) => sum + other.worth, 0);
    if (hit > most) [best, most] = [agent, hit];
  }
  return best;
};

export function hands(aim: Aim, moments: Moments): Player {
  let [at, until] = [undefined as BattleAgent | undefined, 0];
  return (battle) => {
    if (battle.tick === 0) [at, until] = [undefined, 0];
    if (!at || at.hp <= 0 || battle.tick >= until) [at, until] = [aim(battle), battle.tick + GLANCE];
    if (at) battle.OnTouchStart(at.x, at.y);
    else battle.OnTouchEnd();
    for (const [slot, skill] of battle.getPlayerSkills().entries())
      if (skill && slot < 4 && checkPlayerSkill(battle, skill) === PlayerSkillStatus.Ready)
        if (moments[skill.id]?.(battle) ?? true) return battle.addCastPlayerSkill(slot, 1);
  };
}
