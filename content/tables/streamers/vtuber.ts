import { breakthroughs } from "#content/breakthroughs";
import { withId } from "#content/rows";
import { BEA, FLOSSIE, FOX, GRAN, LILLY, MAX, NATE, PETE, pieceOf, SID, stepOf } from "#content/streamers";
import type { Table } from "#content/tab";
import { table } from "#content/table";
import { TaskCond } from "#content/tables/pve/taskContent";
import { topic } from "#content/tables/streamers/vtuberTags";

/** Somebody who goes on air for the shop. */
export interface Vtuber {
  id: number;
  name: string;
  /** Quality, 2 to 5: also the color of the television set. */
  qu: number;
  /** The picture's name: tex/streamers/face/<icon>, and more of its kind. */
  icon: string;
  levelMax: number;
  /** What they like to get, rows of vtuberGift. */
  gift: number[];
  /** Their breakthroughs in order, rows of vtuberBreak. */
  bre: number[];
  /** The first and the last of their gifts and letters, rows of vtuberAward. */
  award: [first: number, last: number];
  /** What they are, rows of vtuberTags. */
  tag: number[];
  /** Streamers join when tasks are done (1), each a kind and how much of it; or for pieces (2). */
  type: 1 | 2;
  condition: [kind: number, target: number, count?: number][];
  /** What the tasks are, with the progress of each. */
  text?: string;
  /** Only for players from this VIP level on; only from one time to another (1), or from one day of the server to another (2). */
  showVip?: number;
  showTime?: [kind: 1, from: string, to: string] | [kind: 2, from: number, to: number];
  /** Who they are. */
  tips: string;
  /** What they say on their page, after a gift, and after a breakthrough. */
  bubble1: string;
  bubble2: string;
  bubble3: string;
}

declare module "#content/tab" {
  interface Tables {
    vtuber: Table<Vtuber>;
  }
}

/** The stage with which the first of them may come, as the row "vtuber" of systemOpen says. */
export const STREAMERS_FROM = 76;
/** A level 5, and the gifts and letters beside each. */
const AWARDS = 8;
const TOP = 30;
const PIECE = 100;

type Person = Omit<Vtuber, "id" | "levelMax" | "gift" | "bre" | "award">;
const joinsFor = (streamer: number, pieces: number): Pick<Vtuber, "type" | "condition"> => ({
  type: 2,
  condition: [[PIECE, pieceOf(streamer), pieces]],
});

const people: { [id: number]: Person } = {
  [MAX]: {
    name: "吃播小满",
    qu: 3,
    icon: "max",
    tag: [topic.hungry, topic.loud, topic.kind],
    type: 1,
    condition: [[TaskCond.Stage, STREAMERS_FROM]],
    text: "VTUBER_JOIN_1",
    tips: "VTUBER_ABOUT_1",
    bubble1: "VTUBER_HI_1",
    bubble2: "VTUBER_THANKS_1",
    bubble3: "VTUBER_PROUD_1",
  },
  [NATE]: {
    name: "深夜电台老周",
    qu: 4,
    icon: "nate",
    tag: [topic.sleepy, topic.kind, topic.quiet],
    ...joinsFor(NATE, 20),
    tips: "VTUBER_ABOUT_2",
    bubble1: "VTUBER_HI_2",
    bubble2: "VTUBER_THANKS_2",
    bubble3: "VTUBER_PROUD_2",
  },
  [BEA]: {
    name: "砍价女王",
    qu: 5,
    icon: "bea",
    tag: [topic.thrifty, topic.loud, topic.clever],
    ...joinsFor(BEA, 20),
    tips: "VTUBER_ABOUT_3",
    bubble1: "VTUBER_HI_3",
    bubble2: "VTUBER_THANKS_3",
    bubble3: "VTUBER_PROUD_3",
  },
  [FLOSSIE]: {
    name: "棉花糖阿绵",
    qu: 2,
    icon: "flossie",
    tag: [topic.sweet, topic.sleepy],
    ...joinsFor(FLOSSIE, 10),
    tips: "VTUBER_ABOUT_4",
    bubble1: "VTUBER_HI_4",
    bubble2: "VTUBER_THANKS_4",
    bubble3: "VTUBER_PROUD_4",
  },
  [SID]: {
    name: "早操蛋哥",
    qu: 3,
    icon: "sid",
    tag: [topic.sporty, topic.loud, topic.hungry],
    ...joinsFor(SID, 20),
    tips: "VTUBER_ABOUT_5",
    bubble1: "VTUBER_HI_5",
    bubble2: "VTUBER_THANKS_5",
    bubble3: "VTUBER_PROUD_5",
  },
  [LILLY]: {
    name: "小辣椒莉莉",
    qu: 4,
    icon: "lilly",
    tag: [topic.hot, topic.hungry, topic.sporty],
    ...joinsFor(LILLY, 20),
    tips: "VTUBER_ABOUT_6",
    bubble1: "VTUBER_HI_6",
    bubble2: "VTUBER_THANKS_6",
    bubble3: "VTUBER_PROUD_6",
  },
  [PETE]: {
    name: "悄悄话老皮",
    qu: 2,
    icon: "pete",
    tag: [topic.quiet, topic.clever],
    ...joinsFor(PETE, 20),
    tips: "VTUBER_ABOUT_7",
    bubble1: "VTUBER_HI_7",
    bubble2: "VTUBER_THANKS_7",
    bubble3: "VTUBER_PROUD_7",
  },
  [GRAN]: {
    name: "电竞奶奶",
    qu: 3,
    icon: "gran",
    tag: [topic.clever, topic.kind, topic.hot],
    type: 1,
    condition: [
      [TaskCond.Dig, 800],
      [TaskCond.WinStage, 100],
    ],
    text: "VTUBER_JOIN_8",
    tips: "VTUBER_ABOUT_8",
    bubble1: "VTUBER_HI_8",
    bubble2: "VTUBER_THANKS_8",
    bubble3: "VTUBER_PROUD_8",
  },
  [FOX]: {
    name: "纸箱狐",
    qu: 4,
    icon: "fox",
    tag: [topic.quiet, topic.thrifty, topic.sweet],
    ...joinsFor(FOX, 20),
    tips: "VTUBER_ABOUT_9",
    bubble1: "VTUBER_HI_9",
    bubble2: "VTUBER_THANKS_9",
    bubble3: "VTUBER_PROUD_9",
  },
};

const breaksOf = (streamer: number): number[] =>
  breakthroughs.flatMap(({ id }) => (Math.floor(id / 100) === streamer ? [id] : []));

export default table<Vtuber>(
  withId<Vtuber>(
    Object.fromEntries(
      Object.entries(people).map(([key, person]) => {
        const id = Number(key);
        const more = { levelMax: TOP, gift: [1, 2, 3, 4], bre: breaksOf(id) };
        return [id, { ...person, ...more, award: [stepOf(id, 1), stepOf(id, AWARDS)] }];
      }),
    ),
  ),
);
