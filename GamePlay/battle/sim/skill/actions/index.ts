/*
 * Turns the number in a row's `dk1` into the action that carries the skill out, by one table over
 * the handlers of the neighbouring modules and three small ones written here. A number with no
 * entry gives undefined, so a caller must allow for that.
 */
import { directionTo } from "../../directions";
import { getSkillsEx, ModifierKind } from "../modifiers";
import { ofAgent, ownerOf, perLevel, type SkillAction } from "./action";
import { damage } from "./damage";
import { dash, place } from "./dash";
import { prolongBuffs, removeBuffs } from "./dispel";
import { buffByAmount, heal, healHurt, shareAmount } from "./heal";
import { playerCooldowns } from "./playerCooldowns";
import { revive } from "./revive";
import {
  cutCooldowns,
  cutNextCooldown,
  grantSkills,
  setRowValues,
  setSkillValues,
  setTypeValues,
  shortenCooldowns,
} from "./skillChanges";
import { clone, summon } from "./summon";

/** Casts another of the owner's skills, whatever its cooldown, chance and condition. */
const castOther = ofAgent((logic, _cast, { owner, D }) => {
  const id = D.dkEx1![0];
  // A row that names its own skill does nothing; casting it from here would lead straight back to
  // this action.
  if (id === D.id) return;
  for (const skill of owner.skills.values())
    if (skill.D.id === id) {
      logic.castSkill(skill);
      return;
    }
});

const jumpToTarget = ofAgent((logic, { targets }, { owner }) => {
  const { x, y } = targets[0]!;
  place(logic, owner, x, y);
  owner.dir = directionTo(x, y, x, y);
  owner.forceMoveTick = logic.tick + logic.TickFrame;
});

/** Lets totems live longer, up to what their row allows. */
const prolongTotems: SkillAction = {
  act(logic, _on, skill) {
    const [ids, base, step] = skill.D.dkEx1!;
    for (const totem of logic.totems.values()) {
      const { D, lv, bt } = totem;
      if (!ids.includes(D.id)) continue;
      totem.et += perLevel(base, step, skill.lv);
      // Without `mtime` the added time has no upper limit.
      if (!D.mtime) continue;
      const more = getSkillsEx(ownerOf(skill), ModifierKind.Totem, 0, D.id, "mtime", D.mtime);
      // The limit counts from the totem's start and uses its own level, while the added time uses
      // the skill's. Started at 1000 with 5000 of time and 2000 more, a totem due at 7500 that
      // gains 3000 ends at 8000, not 10500.
      totem.et = Math.min(totem.et, bt + perLevel(D.time[0], D.time[1], lv) + perLevel(more[0], more[1], lv));
    }
  },
};

/** By the number that a row calls them by. Without one, a skill only gives its buff and removes others. */
export const actions: { readonly [dk1: number]: SkillAction | undefined } = {
  1: damage,
  2: heal,
  3: summon,
  4: removeBuffs,
  7: prolongBuffs,
  8: clone,
  9: setSkillValues,
  11: setTypeValues,
  12: shortenCooldowns,
  13: dash,
  14: buffByAmount,
  15: castOther,
  16: cutNextCooldown,
  17: grantSkills,
  18: revive,
  19: setRowValues,
  20: healHurt,
  21: cutCooldowns,
  22: jumpToTarget,
  23: shareAmount,
  24: prolongTotems,
  25: playerCooldowns,
};
