import {
  BEAR,
  DIAMONDS,
  FAIR_TICKET,
  FAN_MAIL,
  FLOWERS,
  HOUSE,
  PLANE,
  STAR_TICKET,
  TREASURE_TICKET,
} from "#content/items";
import { withId } from "#content/rows";
import { BEA, FLOSSIE, FOX, GRAN, LILLY, MAX, NATE, PETE, pieceOf, SID, stepOf } from "#content/streamers";
import type { Table } from "#content/tab";
import { table } from "#content/table";
import type { Price } from "#content/tables/items/itemBuy";

/** What a streamer has for the player; the key is streamer x 100 + its number. */
export interface VtuberAward {
  id: number;
  /** 1 a gift, 2 a letter that wants an answer. */
  type: 1 | 2;
  /** From this level on. */
  cond: number;
  /** The gift. */
  award?: Price[];
  /** What every end of the letter's talk brings, and the number of the talk: see vtuberRe. */
  reAward?: Price[];
  re?: number;
}

declare module "#content/tab" {
  interface Tables {
    vtuberAward: Table<VtuberAward>;
  }
}

/** Whom each of them brings along, piece by piece: by level 10 somebody new can join. */
const friends: { [streamer: number]: number } = {
  [MAX]: FLOSSIE,
  [FLOSSIE]: SID,
  [SID]: PETE,
  [PETE]: LILLY,
  [LILLY]: NATE,
  [NATE]: FOX,
  [FOX]: BEA,
  [BEA]: MAX,
  [GRAN]: BEA,
};

export const chatAwards: Price[][] = [
  [
    [FLOWERS, 5],
    [BEAR, 1],
  ],
  [
    [BEAR, 3],
    [PLANE, 1],
    [TREASURE_TICKET, 1],
  ],
];
const talkOf = (streamer: number, which: number): number => 2 * (streamer - 1) + which;

const awards = (streamer: number, friend: number): Omit<VtuberAward, "id">[] => {
  const [own, theirs] = [pieceOf(streamer), pieceOf(friend)];
  const gift = (cond: number, ...award: Price[]) => ({ type: 1 as const, cond, award });
  const letter = (cond: number, which: number) => ({
    type: 2 as const,
    cond,
    reAward: chatAwards[which - 1],
    re: talkOf(streamer, which),
  });
  return [
    gift(1, [FLOWERS, 10]),
    gift(3, [own, 3], [theirs, 4]),
    letter(4, 1),
    gift(5, [theirs, 6], [BEAR, 1]),
    gift(10, [theirs, 10], [own, 8], [FAIR_TICKET, 2]),
    letter(15, 2),
    gift(20, [FAN_MAIL, 5], [DIAMONDS, 30]),
    gift(30, [HOUSE, 1], [STAR_TICKET, 1], [DIAMONDS, 50]),
  ];
};

export default table<VtuberAward>(
  withId<VtuberAward>(
    Object.fromEntries(
      Object.entries(friends).flatMap(([streamer, friend]) =>
        awards(Number(streamer), friend).map((award, i) => [stepOf(Number(streamer), i + 1), award]),
      ),
    ),
  ),
);
