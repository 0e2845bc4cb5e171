import type { CastEffects } from "#content/tables/skills/skillHero";
import type { BattleAgent } from "../../types";
import type { BattleLogic_Skill } from "../BattleLogic_Skill";
import { tagById } from "../buffs/tags";
import { onEach } from "./action";

const STRONGEST = 999;

/** What every cast removes from its targets, whatever its action. */
export function skillDispelBuff(logic: BattleLogic_Skill, row: CastEffects, targets: readonly BattleAgent[]): void {
  if (row.dp1) for (const target of targets) dispel(logic, row.dp1, row.dsl ?? STRONGEST, target);
}

/** Once an entry has removed as many as it may, the entries after it are left out. */
function dispel(
  logic: BattleLogic_Skill,
  entries: NonNullable<CastEffects["dp1"]>,
  strongest: number,
  target: BattleAgent,
): void {
  if (!target.buffs) return;
  for (const [field, value, most = Infinity] of entries) {
    let left = most;
    for (const buff of target.buffs.values()) {
      if (tagById(buff.D, field) === value && buff.D.str <= strongest) {
        logic.RemoveBuff(buff);
        left--;
      }
      if (left === 0) return;
    }
  }
}

/** Takes stacks off every buff of the targets that has one of the tags, or removes it. */
export const removeBuffs = onEach((logic, target, { D }) => {
  const [field, values, , strongest, stacks] = D.dkEx1!;
  for (const buff of target.buffs?.values() ?? [])
    if (values.includes(tagById(buff.D, field)) && buff.D.str <= (strongest || STRONGEST))
      logic.RemoveBuff(buff, stacks);
});

/** Prolongs buffs of the targets, once for each listed tag that they have. */
export const prolongBuffs = onEach((_logic, target, { D }) => {
  const [mode, list, ms] = D.dkEx1!;
  const field = mode === 1 ? 1 : mode === 2 ? 2 : 3;
  for (const value of list)
    for (const buff of target.buffs?.values() ?? []) if (buff.et && tagById(buff.D, field) === value) buff.et += ms;
});
