// What the next stage brings: numbers before and after, its price, and what it opens.
import { tab } from "#content/tab";
import { getModel } from "#main/ModelManager";
import { format, I18N, Lang } from "#main/text";
import type { Price } from "#shared/itemRules";
import { itemName } from "#uikit/itemName";
import { setPowerNumberShow, written } from "#uikit/numbers";
import { attributeText } from "../attributeText";
import { lordItems, nextStageCost, stageLevel, topLevel } from "../rules/growthRules";
import type { Panel } from "../rules/heroPanel";
import type { Slot } from "../rules/heroSkills";

export interface Change {
  name: string;
  before: string;
  after: string;
}
/** A skill or a few words. */
export interface StageGift {
  text: string;
  /** What the stage adds to an attribute, and what it comes to with all stages before it. */
  attribute?: { id: number; value: number; total: number };
  skillId?: number;
  /** The slot that it opens. */
  slot?: Slot;
  /** Stars have turned it into another one. */
  awake?: boolean;
  /** The skill's level, and what happens to it. */
  level?: number;
  words?: string;
  items?: readonly Price[];
  /** The picture of the lord's new stall. */
  stall?: string;
}
export interface StageChange {
  /** "+6" and "+7". */
  from: string;
  to: string;
  cost: number;
  /** Before and now, for things that have stars; none before for what is new. */
  stars?: [before: number, now: number];
  changes: Change[];
  gift?: StageGift;
}

export const change = (name: string, before: number | string, after: number | string): Change => ({
  name: I18N(name),
  before: String(before),
  after: String(after),
});
export const powers = (name: string, before: number, after: number): Change =>
  change(name, setPowerNumberShow(before), setPowerNumberShow(after));
const panels = (before: Panel, after: Panel): Change[] => [
  powers("攻击", before.atk, after.atk),
  powers("生命", before.hp, after.hp),
  change("防御", before.def, after.def),
];

const steps = (stage: number) => ({ from: `+${stage}`, to: `+${stage + 1}` });

const ATTRIBUTE = 3;
/** Every stage adds to those before it. */
function attributeOf(column: "c1" | "c6", id: number, value: number, stage: number) {
  let total = 0;
  for (let s = 1; s <= stage; s++) {
    const gift = tab.heroStage[s]?.[column];
    if (gift?.[0] === ATTRIBUTE && gift[1] === id) total += gift[2] ?? 0;
  }
  return { id, value, total };
}

/** What a stage gives a hero's job. */
export function heroGift(heroId: number, stage: number): StageGift | undefined {
  const column = `c${tab.heroBase[heroId]!.lb1}` as "c1";
  const gift = tab.heroStage[stage]?.[column];
  if (!gift) return undefined;
  if (gift[0] === ATTRIBUTE) {
    return { text: attributeText(gift[1], gift[2]), attribute: attributeOf(column, gift[1], gift[2], stage) };
  }
  const slot = gift[1] as Slot;
  const { skillId, level } = getModel("HeroesModel").getDataById(heroId)!.skills[slot] ?? {};
  if (!skillId) return { text: Lang("HERO_9") };
  return { text: Lang(tab.skillBase[skillId]!.name), skillId, slot, level, words: I18N("解锁新技能") };
}
export function heroStageChange(heroId: number): StageChange {
  const heroes = getModel("HeroesModel");
  const hero = heroes.getDataById(heroId)!;
  const { stage, level, star, power } = hero;
  const [now, next] = [heroes.getHeroBaseAttr(hero), heroes.getHeroBaseAttr(hero, level, stage + 1)];
  const speed = ({ as }: Panel) => `${written(as)} ${Lang("HERO_20")}`;
  return {
    ...steps(stage),
    cost: nextStageCost("hero", stage) ?? 0,
    changes: [
      change("等级上限", stageLevel("hero", stage) ?? topLevel(), stageLevel("hero", stage + 1) ?? topLevel()),
      powers("战力", power, heroes.getHeroPower(hero, level, stage + 1, star)),
      ...panels(now, next),
      change("攻速", speed(now), speed(next)),
    ],
    gift: heroGift(heroId, stage + 1),
  };
}

/** The float on which the main gun stands. */
export const stallOf = (stage: number): string => `tex/scene/stall${tab.heroStage[stage]?.bunker ?? 1}`;
/** What the lord's stage gives: an attribute of the main gun, a better stall, items or a skill for everybody. */
export function lordGift(stage: number): StageGift | undefined {
  const gift = tab.heroStage[stage]?.c6;
  switch (gift?.[0]) {
    case ATTRIBUTE: {
      const text = format(I18N("主炮{0}"), attributeText(gift[1], gift[2]));
      return { text, attribute: attributeOf("c6", gift[1], gift[2], stage) };
    }
    case 4:
      return { text: I18N("店面翻新"), stall: stallOf(stage) };
    case 5: {
      const items = lordItems(stage);
      return { text: items.map(([id, count]) => `${itemName(id)} ×${count}`).join(" · "), items };
    }
    case 8: {
      const { name, text } = tab.skillBase[gift[1]]!;
      return { text: Lang(name), skillId: gift[1], level: 1, words: Lang(text) };
    }
    default:
      return undefined;
  }
}
export function lordStageChange(): StageChange {
  const heroes = getModel("HeroesModel");
  const gun = heroes.lordGun;
  const next = gun.stage + 1;
  const all = (column: "aE" | "hE", stage: number) => `${Math.trunc((tab.heroStage[stage]?.[column] ?? 0) / 10)}%`;
  return {
    ...steps(gun.stage),
    cost: nextStageCost("lord", gun.stage) ?? 0,
    changes: [
      powers("战力", heroes.getGunDataById(gun.id).power, heroes.getGunPower(gun, gun.level, next)),
      ...panels(heroes.getGunBaseAttr(gun), heroes.getGunBaseAttr(gun, gun.level, next)),
      change("全队攻击", all("aE", gun.stage), all("aE", next)),
      change("全队生命", all("hE", gun.stage), all("hE", next)),
    ],
    gift: lordGift(next),
  };
}
