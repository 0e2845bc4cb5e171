// The wheels where vehicles are won.
import type { DrawBook } from "#proto/gen/messages";
import { RET } from "#proto/RET";
import {
  afterGift,
  GOLDEN,
  gifts,
  PLAIN,
  piecesOf,
  presentsDue,
  spinsToday,
  wheel,
} from "../../GamePlay/draws/vehicles/spinRules";
import { batchOf, draw, type Kind, payDraws } from "../draws";
import { type Call, type Feature, type Keeps, Refusal, type Whole } from "../Feature";
import { mustBeOpen } from "../unlocks";
import { grant } from "./items";

/**
 * Runs the vehicle wheels and keeps one record of counts per wheel in drawBooks. A request gets
 * its record from counters, which also checks the unlock; Book then checks the day's limit and
 * pays before spin draws and counts. The day's counts start anew in newDay, while times, exgTimes
 * and exgIds go on. BookExg gives out presents or gifts for what was counted.
 */
export const data = (): Keeps<"drawBooks"> => ({ drawBooks: { books: [], mainBooks: {} } });

const vehicles: Kind = { isNew: ({ player }, id) => !player.book.items.some((item) => item.id === id), piecesOf };

/** What is counted of one wheel; they share nothing. */
function counters(call: Call, drawId: number): Whole<DrawBook> {
  mustBeOpen(call, "weaponYCard");
  const { books } = call.player.drawBooks;
  const known = books.find((pool) => pool.drawId === drawId);
  if (known) return known;
  // An unknown wheel is refused before a record of it can be stored.
  if (!wheel(drawId)) throw new Refusal(RET.Refused);
  books.push({ drawId, free: 0, one: 0, ten: 0, times: 0, exgTimes: 0, exgIds: [] });
  // Hands out the stored object itself, since callers change the counts in place.
  return books.at(-1)!;
}
function spin(call: Call, id: number, count: number): void {
  const counts = counters(call, id);
  for (let n = 0; n < count; n++) draw(call, wheel(id), vehicles);
  counts.times += count;
  counts.exgTimes += count;
}

/** What videos pay with. */
export const spinByVideo = (call: Call): void => spin(call, PLAIN, 1);

export default {
  whole: ["drawBooks"],
  // Leaves times, exgTimes and exgIds alone: progress towards presents and gifts outlives the day.
  newDay({ player: { drawBooks } }) {
    for (const pool of drawBooks.books) Object.assign(pool, { free: 0, one: 0, ten: 0 });
  },

  services: {
    Draw: {
      BookFree(call, { id }) {
        const counts = counters(call, id);
        if (id !== PLAIN || counts.free) throw new Refusal(RET.Refused);
        counts.free = 1;
        spin(call, id, 1);
      },
      Book(call, { id, count: asked }) {
        const count = batchOf(asked);
        const counts = counters(call, id);
        // The whole batch has to fit: with a limit of 100 and 95 spins today, ten would make 105
        // and are refused, while one passes.
        if (spinsToday(counts) + count > wheel(id).limit) throw new Refusal(RET.Refused);
        payDraws(call, wheel(id), count);
        // Counts batches, not spins: a batch of ten raises ten by 1, and spin adds the 10 to
        // times.
        counts[count === 1 ? "one" : "ten"]++;
        spin(call, id, count);
      },

      /** All presents that are due; or gifts of the track, by their numbers. */
      BookExg(call, { id, takenIds = [] }) {
        const counts = counters(call, id);
        if (id === PLAIN) {
          const due = presentsDue(counts);
          if (!due) throw new Refusal(RET.Refused);
          const [every, item, each] = wheel(PLAIN).timesR!;
          // Takes off what was paid for and keeps the rest. If a present is due every 50 spins and
          // 120 are counted, two due presents cost 100 and leave 20.
          counts.exgTimes -= due * every;
          return void grant(call, [[item, due * each]]);
        }
        for (const taken of takenIds) {
          // Worked out anew for each number, because afterGift has changed the counts since the
          // last one. Wheels other than the golden one refuse any number.
          const gift = gifts(counts).find((one) => one.id === taken);
          if (id !== GOLDEN || gift?.state !== "ready") throw new Refusal(RET.Refused);
          grant(call, [[gift.item, gift.count]]);
          Object.assign(counts, afterGift(counts, taken));
        }
      },
    },
  },
} satisfies Feature;
