import { bearable } from "#content/bearable";
import { powerBy } from "#content/enough";
import { DIAMONDS, MEDALS } from "#content/items";
import { withId } from "#content/rows";
import type { Table } from "#content/tab";
import { table } from "#content/table";
import heroBase, { type HeroBase } from "#content/tables/heroes/heroBase";
import type { Price } from "#content/tables/items/itemBuy";
import { firstStage, type StageRow } from "#content/tables/stages/stage";

/** Rivals: a line-up that the computer plays. Ids are chapter x 1000 + the place in it, from 1. */
export interface MainBossStage extends StageRow {
  id: number;
  chapter: number;
  name: string;
  /** Stage of the main line that must have been won. */
  condition: number;
  /** Color of its banner, and rules of the battle: 1 by hand, 2 and 3 others (fbjm 601 and 602). */
  type: 1 | 2 | 3;
  award: Price[];
  /** Power that is enough for it. */
  zhanli: number;
  /** The main gun's heroBase id, then the heroNpc ids of the team. */
  wave: [gun: number, ...heroes: number[]];
  /** What their attributes grow by. */
  lv: number;
  /** Level and star that are shown, one each for the gun and everybody of the team. */
  level: number[];
  star: number[];
  /** Face of the one who leads them, below tex/ui/heroIcon. */
  icon: string;
}

declare module "#content/tab" {
  interface Tables {
    mainBossStage: Table<MainBossStage>;
  }
}

interface Gang {
  face: string;
  /** How it is introduced, a row of prompt. */
  prompt: number;
  gun: number;
  /** Who may fight for it, the first ones always. */
  crew: number[];
  /** The last one is the boss in person. */
  names: [string, string, string, string, string, string, string, string, string, string];
}
/** By chapter. */
const gangs: Gang[] = [
  {
    face: "pigeon",
    prompt: 301,
    gun: 1000,
    crew: [111, 101, 106, 113, 110, 102],
    names: [
      "占座的马扎",
      "小喇叭阿七",
      "插队冠军",
      "早到五分钟",
      "折叠桌兄弟",
      "挪摊位专家",
      "嗓门二重唱",
      "抢头香的",
      "胖鸽总的秘书",
      "胖鸽总",
    ],
  },
  {
    face: "clock",
    prompt: 302,
    gun: 1000,
    crew: [105, 109, 103, 120, 116, 111],
    names: [
      "悔棋老李",
      "马走直线",
      "炮打隔山",
      "观棋不语",
      "一步三思",
      "茶凉了再走",
      "象过了河",
      "双车错",
      "秒针杀手",
      "午夜巨铃",
    ],
  },
  {
    face: "durian",
    prompt: 303,
    gun: 1001,
    crew: [118, 114, 102, 108, 112, 106],
    names: [
      "只尝一口",
      "再来一口",
      "空勺子帮",
      "自带饭盒",
      "免费续杯",
      "打包高手",
      "三进三出",
      "尝遍全场",
      "皮厚的二弟",
      "榴莲大哥",
    ],
  },
  {
    face: "digger",
    prompt: 304,
    gun: 1001,
    crew: [105, 101, 123, 110, 103, 117],
    names: [
      "挤门小分队",
      "公文包飞人",
      "煎饼不能掉",
      "最后一级台阶",
      "逆行小王",
      "靠左站的人",
      "刷卡三连响",
      "末班车之影",
      "安全帽老赵",
      "拆拆龙",
    ],
  },
  {
    face: "claw",
    prompt: 305,
    gun: 1002,
    crew: [104, 107, 115, 119, 124, 121],
    names: [
      "灯泡换人",
      "跳闸阿强",
      "彩灯缠身",
      "蛾子合唱团",
      "频闪双胞胎",
      "追光少年",
      "停电惊喜",
      "霓虹错别字",
      "抓娃娃学徒",
      "夹夹大王",
    ],
  },
  {
    face: "catlord",
    prompt: 306,
    gun: 1003,
    crew: [113, 119, 112, 109, 122, 116, 124],
    names: [
      "三表哥",
      "二姨夫",
      "电梯堂弟",
      "试衣间表姐",
      "停车场舅舅",
      "会员卡姑妈",
      "促销双胞胎",
      "保安大伯",
      "管钥匙的奶奶",
      "包租喵",
    ],
  },
];

export const CHAPTERS = gangs.length;
export const STAGES = 10;
/** The first rivals come at this stage of the main line; those of a chapter within so many. */
const [FIRST, SPREAD] = [11, 8];
/** Stage of the main line that opens a place, by its number. */
const opensAt = (chapter: number, n: number): number =>
  FIRST + SPREAD * (chapter - 1) + Math.floor(((n - 1) * SPREAD) / STAGES);
/** The stage that must be won for it. */
export const gateOf = (chapter: number, n = 1): number => firstStage + opensAt(chapter, n) - 2;

const jobOf = (id: number): number => (heroBase.rows[id] as HeroBase).lb1;
const SEATS = 6;
/** Three fight at first, all six for the last places; a few take turns. */
function teamOf({ crew }: Gang, chapter: number, n: number): number[] {
  const size = Math.min(3 + Math.floor((chapter + n) / 4), SEATS, crew.length);
  const rest = crew.slice(2);
  const others = rest.map((_, i) => rest[(i + n) % rest.length]!);
  // Who fights by hand stands in front.
  return [...crew.slice(0, 2), ...others].slice(0, size).sort((a, b) => jobOf(a) - jobOf(b));
}

function stage(chapter: number, n: number): Omit<MainBossStage, "id"> {
  const gang = gangs[chapter - 1]!;
  const at = opensAt(chapter, n);
  const team = teamOf(gang, chapter, n);
  const inPerson = n === STAGES;
  const everybody = (value: number) => Array(team.length + 1).fill(value);
  return {
    chapter,
    name: gang.names[n - 1]!,
    condition: gateOf(chapter, n),
    type: n % 5 ? 1 : 2,
    award: [
      [MEDALS, 4 + Math.floor(at / 3)],
      [DIAMONDS, inPerson ? 50 : 10],
    ],
    zhanli: powerBy(at),
    wave: [gang.gun, ...team],
    lv: at,
    level: everybody(at),
    star: everybody(1 + Math.floor(at / 8)),
    icon: gang.face,
    morale: (inPerson ? 0.95 : 0.8) * (bearable.rivals[STAGES * (chapter - 1) + n - 1] ?? 1),
    duc: [[gang.prompt, 2]],
  };
}

export default table<MainBossStage>(
  withId<MainBossStage>(
    Object.fromEntries(
      gangs.flatMap((_, i) =>
        Array.from({ length: STAGES }, (_, n) => [1000 * (i + 1) + n + 1, stage(i + 1, n + 1)] as const),
      ),
    ),
  ),
);
