/*
 * Sample inputs and players for the vehicle screens. The default export holds the inputs by sample
 * name, and `players` prepares the player's data under the same names. Many samples share the
 * garage made from `rides`, where a uuid is the place in the list, counted from 1: page("7") is
 * the first of the three 107003.
 */
import { CHILI_OIL } from "#content/items";
import type { Samples } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import type { Call } from "../../../server/Feature";
import type { SamplePlayers } from "../../sampleGame";

type Ride = [id: number, star: number, level: number, rider?: number];
/** Somebody rides the first ones; of the last kind there are enough for another star. */
const rides: Ride[] = [
  [107001, 3, 12, 102],
  [107010, 6, 60, 103],
  [107009, 2, 14, 105],
  [107005, 1, 10],
  [107002, 4, 31],
  [107008, 1, 3],
  ...[107003, 107003, 107003, 107004, 107004, 107006, 107007].map((id): Ride => [id, 1, 1]),
  ...[107001, 107001, 107001].map((id): Ride => [id, 1, 1]),
];
/**
 * Changes the player in place. The rider is not written to the vehicle but to the hero: the second
 * row gives hero 103 the bookId "2".
 */
export function garage({ player: { book, heroes, bag } }: Call): void {
  book.items = rides.map(([id, star, level], i) => ({ uuid: String(i + 1), id, count: 1, star, level }));
  for (const [i, [, , , rider]] of rides.entries()) if (rider) heroes.hero[rider]!.bookId = String(i + 1);
  bag.items.push({ id: CHILI_OIL, count: 480 });
}
/**
 * The record must exist, so a uuid has to fit the garage. The helpers below return functions,
 * which puts off this lookup until a sample is used.
 */
const record = (uuid: string) => getModel("BookModel").getBookItemByUuid(uuid)!;
const one = (uuid: string) => () => ({ itemData: record(uuid) });
/**
 * Hero 104 rides nothing in the garage. Uuid "7" is free, while "3" belongs to hero 105, which
 * makes the `:ridden` sample.
 */
const choice = (uuid: string) => () => ({ itemData: record(uuid), heroId: 104, bindCallBack: () => {} });
const page = (uuid: string) => () => ({ itemData: record(uuid), isMine: true });

/**
 * `:cap` takes uuid "4", whose level 10 is the cap of star 1. `:top` takes "2", at star 6 and
 * level 60, the last of both. `:short` takes "6", the garage's one 107008, so there is no copy to
 * spend.
 */
export default {
  BookViewDetailDialog: page("1"),
  "BookViewDetailDialog:free": page("7"),
  "BookViewDetailDialog:kind": { itemData: { itemId: 107008 }, isMine: false },
  BookUpLevelDialog: one("1"),
  "BookUpLevelDialog:cap": one("4"),
  "BookUpLevelDialog:top": one("2"),
  BookUpStarDialog: () => ({ itemData: record("1"), showReBtn: true }),
  "BookUpStarDialog:top": () => ({ itemData: record("2"), showReBtn: true }),
  "BookUpStarDialog:short": () => ({ itemData: record("6"), showReBtn: true }),
  BookUpStarSucessDialog: one("1"),
  BookRecycleDialog: one("1"),
  BookListView: { heroId: 102, bookUuid: "1" },
  "BookListView:none": { heroId: 102, bookUuid: "" },
  "BookListView:many": { heroId: 102, bookUuid: "" },
  BookChangeDialog: choice("7"),
  "BookChangeDialog:ridden": choice("3"),
  BookGetView: { id: 107001 },
  "BookGetView:simple": { id: 107004 },
  VehicleCardLayer: { view: { heroId: 102 } },
  "VehicleCardLayer:walks": { view: { heroId: 104 } },
} satisfies Samples;

const all: SamplePlayers = Object.fromEntries(
  [
    ...["BookViewDetailDialog", "BookViewDetailDialog:free", "BookUpLevelDialog", "BookUpLevelDialog:cap"],
    ...["BookUpLevelDialog:top", "BookUpStarDialog", "BookUpStarDialog:top", "BookUpStarDialog:short"],
    ...["BookUpStarSucessDialog", "BookRecycleDialog", "BookRecycleListDialog", "BookListView"],
    ...["BookChangeDialog", "BookChangeDialog:ridden"],
  ].map((name) => [name, garage]),
);
export const players: SamplePlayers = {
  ...all,
  "BookRecycleListDialog:none": () => {},
  "BookListView:many"({ player: { book } }) {
    // The three values run in cycles of different length: i = 13 gives 107004 at star 2 and level
    // 6. Levels go from 2 to 10, so none passes the cap of star 1 and none is a fresh copy that
    // would share an entry.
    const one = (i: number) => ({ id: 107001 + (i % 10), star: 1 + (i % 6), level: 2 + (i % 9) });
    book.items = Array.from({ length: 500 }, (_, i) => ({ uuid: String(i + 1), count: 1, ...one(i) }));
  },
  /** Nothing calls from its corner. */
  VehicleCardLayer({ player: { book, heroes } }) {
    book.items = [{ uuid: "1", id: 107001, count: 1, star: 3, level: 12 }];
    heroes.hero[102]!.bookId = "1";
  },
};
