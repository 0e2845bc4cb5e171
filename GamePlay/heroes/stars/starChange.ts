// What the next star brings a hero.
import { tab } from "#content/tab";
import { getModel } from "#main/ModelManager";
import { format, I18N, Lang } from "#main/text";
import { heroSkills, type Slot, slotStage, slots } from "../rules/heroSkills";
import { change, powers, type StageChange, type StageGift } from "../stages/stageChange";

/** A skill that stars raise or turn into another one. */
interface RaisedSkill {
  slot: Slot;
  skillId: number;
  level: number;
  /** Its level before. */
  from: number;
  /** It has become another skill. */
  changed: boolean;
  /** It is the second of its slot. */
  awake: boolean;
}
export function raisedSkills(heroId: number, star: number, next: number): RaisedSkill[] {
  const [now, then] = [heroSkills(heroId, star, 0), heroSkills(heroId, next, 0)];
  return slots.flatMap((slot) => {
    const [before, after] = [now[slot], then[slot]];
    if (!before || !after || (before.level === after.level && before.index === after.index)) return [];
    const { skillId, level, index } = after;
    return { slot, skillId, level, from: before.level, changed: skillId !== before.skillId, awake: index === 1 };
  });
}

/** Stars also raise what only a later rank opens: then it says from when on the skill works. */
export function levelsText(hero: { id: number; stage: number }, { slot, from, level }: RaisedSkill): string {
  const opens = slotStage(tab.heroBase[hero.id]!.lb1, slot);
  const levels = `Lv.${from} → Lv.${level}`;
  return hero.stage < opens ? `${levels} · ${format(I18N("+{0}阶起生效"), opens)}` : levels;
}

function starGift(hero: { id: number; star: number; stage: number }): StageGift | undefined {
  const { id: heroId, star } = hero;
  const [raised] = raisedSkills(heroId, star, star + 1);
  if (!raised) return undefined;
  const { skillId, slot, level, changed } = raised;
  const text = Lang(tab.skillBase[skillId]!.name);
  return {
    text,
    skillId,
    slot,
    level,
    awake: changed,
    words: changed ? `${I18N("技能觉醒：")}${text}` : levelsText(hero, raised),
  };
}

/** What a star adds to attack, hit points and equipment. */
export const starShare = (star: number): string => `+${Math.trunc((tab.heroStar[star]?.ac ?? 0) / 10)}%`;

/** None at the last star. */
export function starChange(heroId: number): StageChange | undefined {
  const heroes = getModel("HeroesModel");
  const hero = heroes.getDataById(heroId)!;
  const { level, stage, star } = hero;
  const cost = tab.heroStar[star]?.cost;
  if (!cost) return undefined;
  const [now, next] = [heroes.getHeroBaseAttr(hero), heroes.getHeroBaseAttr(hero, undefined, undefined, star + 1)];
  return {
    from: format(I18N("{0}星"), star),
    to: format(I18N("{0}星"), star + 1),
    cost,
    changes: [
      powers("战力", heroes.getHeroPower(hero), heroes.getHeroPower(hero, level, stage, star + 1)),
      powers("攻击", now.atk, next.atk),
      powers("生命", now.hp, next.hp),
      change("星级加成", starShare(star), starShare(star + 1)),
    ],
    gift: starGift({ id: heroId, star, stage }),
  };
}
