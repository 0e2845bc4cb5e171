// What streamers learn at their breakthroughs. Rows of vtuberBreak, and the talents that some of them lend.
import { attr } from "#content/attr";
import { BEAR, GOLD_DRILL, GUILD_COINS, HOUSE, PLANE, PRAISE } from "#content/items";
import { BEA, FLOSSIE, FOX, GRAN, LILLY, MAX, NATE, PETE, pieceOf, SID, stepOf } from "#content/streamers";
import type { Price } from "#content/tables/items/itemBuy";
import type { Talent } from "#content/tables/offers/Talent";
import { TalentType } from "#content/talents";

export interface Breakthrough {
  id: number;
  level: number;
  name: string;
  des: string;
  /**
   * Pieces of the streamer come first, then the extra item if the step asks for one.
   */
  cost: Price[];
  /** What it lends to everybody; without it all that the streamer gives grows. */
  talent?: Talent;
}

/**
 * The part that differs from streamer to streamer. Level and cost come from `steps` by position.
 */
type Lesson = Pick<Breakthrough, "des" | "talent">;
/**
 * `more` is spread last, so whatever it holds replaces the defaults, such as the empty `para1`.
 */
const talent = (type: number, des: string, more: Partial<Talent>): Lesson => ({
  des,
  talent: { type, method: 1, para1: [], ...more },
});
/** Once a day, where the player goes anyway. */
const daily = (gift: Price, des: string): Lesson => talent(TalentType.DailyGift, des, { para1: gift });
/**
 * Two streamers teach this, and both rows share the one `talent` object. The 10% stands in the
 * text only; `para1` stays empty.
 */
const sooner = talent(TalentType.LiveCards, "开播卡恢复快10%", {});
/**
 * The number is given once, for the text and for the row, so they can't drift apart: 20 reads as
 * 2% and goes into `para1` as 20.
 */
const heroes = (param: number, name: string, perMille: number): Lesson =>
  talent(TalentType.Heroes, `所有英雄${name} +${perMille / 10}%`, { param, para1: [perMille] });
/**
 * Without a `talent`, so its steps get no row in `learned`.
 */
const grows: Lesson = { des: "这位主播的加成再涨10%" };

/** By streamer, in the order of their breakthroughs. */
const lessons: { [streamer: number]: [name: string, lesson: Lesson][] } = {
  [MAX]: [
    ["第二个胃", daily([GOLD_DRILL, 1], "矿洞每天送1个金钻头")],
    ["边吃边夸", heroes(attr.heal, "治疗", 10)],
    ["自助专场", grows],
    ["冰箱回家", heroes(attr.guard, "伤害减免", 10)],
  ],
  [NATE]: [
    ["越晚越精神", daily([GUILD_COINS, 50], "商会每天送50商会币")],
    ["催眠嗓音", heroes(attr.dodge, "闪避", 10)],
    ["通宵专场", grows],
    ["天亮说晚安", heroes(attr.skillGuard, "技能减伤", 20)],
  ],
  [BEA]: [
    ["最后一次降价", sooner],
    ["买一送一", heroes(attr.critDamage, "暴击伤害", 20)],
    ["全场清仓", grows],
    ["砍到摊主哭", heroes(attr.damage, "伤害加成", 10)],
  ],
  [FLOSSIE]: [
    ["抽屉里有糖", daily([PRAISE, 20], "金库每天送20业绩")],
    ["云朵发型", heroes(attr.dodge, "闪避", 10)],
    ["甜度加倍", grows],
    ["粉色天空", heroes(attr.beHeal, "受到治疗", 10)],
  ],
  [SID]: [
    ["早起五分钟", heroes(attr.hit, "命中", 10)],
    ["单面煎蛋", heroes(attr.attackDamage, "普攻增伤", 20)],
    ["哑铃合唱团", grows],
    ["太阳也来练", heroes(attr.attackGuard, "普攻减伤", 20)],
  ],
  [LILLY]: [
    ["微微辣", heroes(attr.crit, "暴击", 10)],
    ["眼泪是甜的", heroes(attr.skillDamage, "技能增伤", 20)],
    ["爆辣专场", grows],
    ["灭火器代言", heroes(attr.crit, "暴击", 20)],
  ],
  [PETE]: [
    ["小点声", heroes(attr.dodge, "闪避", 10)],
    ["隔墙有耳朵", heroes(attr.antiCrit, "抗暴击", 20)],
    ["大声说悄悄话", grows],
    ["全街都知道", heroes(attr.hit, "命中", 20)],
  ],
  [GRAN]: [
    ["再来一局", sooner],
    ["织着毛衣赢", heroes(attr.attackGuard, "普攻减伤", 20)],
    ["孙子求带飞", grows],
    ["网吧留座", heroes(attr.skillDamage, "技能增伤", 20)],
  ],
  [FOX]: [
    ["这不是箱子", heroes(attr.guard, "伤害减免", 10)],
    ["那也不是狐狸", heroes(attr.crit, "暴击", 10)],
    ["箱中箱专场", grows],
    ["胶带自由", heroes(attr.damage, "伤害加成", 10)],
  ],
};

/** At these levels, for so many pieces, and then something more. */
const steps: [level: number, pieces: number, more?: Price][] = [
  [5, 3],
  [10, 8, [BEAR, 5]],
  [20, 15, [PLANE, 3]],
  [30, 25, [HOUSE, 1]],
];

/**
 * Object.entries turns the streamers' numbers into strings, hence the Number() before they go into
 * an id or a piece.
 */
export const breakthroughs: Breakthrough[] = Object.entries(lessons).flatMap(([streamer, all]) =>
  all.map(([name, lesson], i) => {
    // Lesson and step are matched by position: the third of any streamer comes at level 20 for 15
    // pieces and 3 of `PLANE`. A fifth lesson would find no step and throw here, so `steps` has to
    // grow along with the lessons.
    const [level, pieces, more] = steps[i]!;
    const price: Price = [pieceOf(Number(streamer)), pieces];
    return { id: stepOf(Number(streamer), i + 1), level, name, cost: more ? [price, more] : [price], ...lesson };
  }),
);

const FIRST_TALENT = 1000;
/**
 * Keeps each talent's number tied to its breakthrough, 1000 above the id. Whoever looks something
 * up in `learned` has to go through this.
 */
export const talentOf = ({ id }: { id: number }): number => FIRST_TALENT + id;
/**
 * Steps that lend nothing return an empty list, which flatMap drops. With one `grows` for each of
 * the nine streamers, 27 of the 36 steps remain.
 */
export const learned: { [id: number]: Talent } = Object.fromEntries(
  breakthroughs.flatMap((step) => (step.talent ? [[talentOf(step), step.talent]] : [])),
);
