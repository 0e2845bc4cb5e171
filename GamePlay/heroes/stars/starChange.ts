// What the next star brings a hero.
import { tab } from "#content/tab";
import { getModel } from "#main/ModelManager";
import { format, I18N, Lang } from "#main/text";
import { heroSkills, slots } from "../rules/heroSkills";
import { change, powers, type StageChange, type StageGift } from "../stages/stageChange";

/** The skill that a star raises or turns into another one. */
function starGift(heroId: number, star: number): StageGift | undefined {
  const [now, next] = [heroSkills(heroId, star, 0), heroSkills(heroId, star + 1, 0)];
  for (const slot of slots) {
    const [before, after] = [now[slot], next[slot]];
    if (!before || !after || (before.level === after.level && before.skillId === after.skillId)) continue;
    const { skillId, level } = after;
    const text = Lang(tab.skillBase[skillId]!.name);
    const words = skillId === before.skillId ? `Lv.${before.level} → Lv.${level}` : `${I18N("技能觉醒：")}${text}`;
    return { text, skillId, slot, level, words };
  }
  return undefined;
}

/** None at the last star. */
export function starChange(heroId: number): StageChange | undefined {
  const heroes = getModel("HeroesModel");
  const hero = heroes.getDataById(heroId)!;
  const { level, stage, star } = hero;
  const cost = tab.heroStar[star]?.cost;
  if (!cost) return undefined;
  const [now, next] = [heroes.getHeroBaseAttr(hero), heroes.getHeroBaseAttr(hero, undefined, undefined, star + 1)];
  const share = (s: number) => `+${Math.trunc((tab.heroStar[s]?.ac ?? 0) / 10)}%`;
  return {
    from: format(I18N("{0}星"), star),
    to: format(I18N("{0}星"), star + 1),
    cost,
    changes: [
      powers("战力", heroes.getHeroPower(hero), heroes.getHeroPower(hero, level, stage, star + 1)),
      powers("攻击", now.atk, next.atk),
      powers("生命", now.hp, next.hp),
      change("星级加成", share(star), share(star + 1)),
    ],
    gift: starGift(heroId, star),
  };
}
