import type { Share } from "#content/rows";
import type { SkillHero } from "#content/tables/skills/skillHero";
import { BattleAttr, DAMAGE_FNT_GREEN } from "../../enums";
import { getSkillsEx, ModifierKind } from "../modifiers";
import { BattleBuff, type BattleCaster, BattleHit, type BattlePlayerSkill, type BattleSkillCast } from "../types";
import { ofAgent, ownerOf, perLevel, type SkillAction } from "./action";

/** The healing side of a heal, with the healer's bonus. */
function healHit(caster: BattleCaster, amount: number): BattleHit {
  const hit = new BattleHit();
  hit.calculateType = 2;
  hit.caster = caster;
  const attr = hit.ownAttr();
  attr[BattleAttr._final_atk_] = amount;
  attr[BattleAttr._heal_] = caster.attr[BattleAttr._heal_]!;
  return hit;
}

/** Heals by the healer's attack, or by a share of somebody's hit points. */
export const heal: SkillAction = {
  act(logic, on, skill, camp) {
    const D = skill.D as Partial<SkillHero>;
    const owner = ownerOf(skill);
    const healer = owner ?? logic.initPlayerSkillCaster(camp!, skill as BattlePlayerSkill);
    const { lv } = skill;
    const percent = (value: number, base: number, step: number | undefined) => value * perLevel(base, step, lv) * 0.01;
    const ex = (key: "nh1" | "sh1") => getSkillsEx(owner, ModifierKind.Hero, D.type, D.id!, key, D[key]);
    const { vp1, mh1, dkEx1 } = D;
    const nh1 = ex("nh1");
    const sh1 = ex("sh1");
    const flat = dkEx1 ? percent((on as Partial<BattleSkillCast>).param2 ?? 0, dkEx1[0], dkEx1[1]) | 0 : 0;

    const hit = healHit(healer, vp1 ? percent(healer.attr[BattleAttr._final_atk_]!, vp1[0], vp1[1]) | 0 : flat);
    const set = (value: number, share: Share, more: number) => {
      hit.attr[BattleAttr._final_atk_] = Math.floor(percent(value, share[1], share[2]) + more);
    };
    for (const target of on.targets) {
      if (mh1) set(mh1[0] === 1 ? healer.maxhp : target.maxhp, mh1, flat);
      // By the healer's full hit points too: only a target's present ones are asked for.
      if (nh1) set(nh1[0] === 1 ? healer.maxhp : target.hp, nh1, flat);
      if (sh1) {
        const hurt = sh1[0] === 1 ? owner : target;
        set(hurt ? hurt.maxhp - hurt.hp : 0, sh1, 0);
      }
      logic.roleBeHealed(hit, target, DAMAGE_FNT_GREEN, skill.D);
    }
  },
};

/** Gives the owner back a part of what it was hurt while a buff lasted. */
export const healHurt = ofAgent((logic, { param }, { owner, D, lv }) => {
  const buff = param instanceof BattleBuff ? param : undefined;
  const hurt = owner.hurtCount - (buff?.recordHurt ?? 0);
  const amount = Math.floor(hurt * perLevel(D.dkEx1![0], D.dkEx1![1], lv) * 0.01);
  if (amount > 0) logic.roleBeHealHp(buff?.caster ?? owner, owner, amount);
});

/** A buff as strong as what set the skill off. */
export const buffByAmount = ofAgent((logic, { targets, param2 = 0 }, { owner, D, lv }) => {
  const [buff, base, step] = D.dkEx1!;
  const amount = param2 * perLevel(base, step, lv) * 0.01;
  for (const target of targets) logic.CreateBuff(owner, target, buff, 1, amount, lv);
});

/** Shares what set the skill off among the targets, as healing or as buffs. */
export const shareAmount = ofAgent((logic, { targets, param2 = 0 }, { owner, D, lv }) => {
  const [mode, base, step, buff] = D.dkEx1!;
  const amount = Math.floor(param2 / targets.length) * perLevel(base, step, lv) * 0.01;
  const hit = healHit(owner, amount);
  for (const target of targets)
    if (mode === 1) logic.roleBeHealed(hit, target, DAMAGE_FNT_GREEN);
    else if (mode === 2) logic.CreateBuff(owner, target, buff, 1, amount, lv);
});
