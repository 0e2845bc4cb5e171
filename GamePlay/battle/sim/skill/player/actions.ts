/*
 * Holds the actions that player skills carry out in their own way, since no agent stands behind
 * them. takeEffect in the player's casts.ts looks here by `dk1` first and falls back to the shared
 * actions.
 */
import type { Share } from "#content/rows";
import { BattleAttr, BattleDamageEffType } from "../../enums";
import { perLevel } from "../actions/action";
import type { BattleLogic_Skill } from "../BattleLogic_Skill";
import { spread } from "../spread";
import type { BattlePlayerSkill, Strike } from "../types";
import { summonForPlayer } from "./summon";

type PlayerAction = (logic: BattleLogic_Skill, on: Strike, skill: BattlePlayerSkill, camp: number) => void;

/** Damage by the side's averaged attributes, or by a share of hit points, which then also holds for those without. */
const damage: PlayerAction = (logic, { targets }, skill, camp) => {
  const { D, lv } = skill;
  const { vp1, mh1, nh1, rt1, tn } = D;
  const count = targets.length;
  const side = logic.totalAttr[camp]!;
  // Spreads the amount when more targets were found than `tn` allows for.
  const shared = (amount: number) => (rt1 && tn && tn < count ? spread(amount, tn, count) : amount);
  const of = (hp: number, [, base, step]: Share) => Math.floor(hp * perLevel(base, step, lv) * 0.01);

  let amount = shared(vp1 ? (side[BattleAttr._final_atk_]! * perLevel(vp1[0], vp1[1], lv) * 0.01) | 0 : 0);
  for (const target of targets) {
    // Shares of hit points replace the amount by attack, and nh1 wins over mh1. The amount is
    // worked out anew for each target: 5 percent of 1000 is 50.
    if (mh1) amount = of(mh1[0] === 1 ? side[BattleAttr._hp_]! : target.maxhp, mh1);
    if (nh1) amount = of(nh1[0] === 1 ? side[BattleAttr._hp_]! : target.hp, nh1);
    if (mh1 || nh1) amount = shared(amount);
    logic.playerAttackTarget(amount, target, BattleDamageEffType.SkillDamage, skill);
  }
};

/** What player skills do otherwise than agents' skills, by `dk1`. */
export const playerActions: { readonly [dk1: number]: PlayerAction | undefined } = {
  1: damage,
  3: (logic, on, skill, camp) => summonForPlayer(logic, skill, camp, on),
};
