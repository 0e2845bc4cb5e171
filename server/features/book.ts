// Vehicles: each is a record of its own, and a hero rides at most one.
import { CHILI_OIL } from "#content/items";
import { TaskCond } from "#content/tables/pve/taskContent";
import type { BookItem } from "#proto/gen/messages";
import { RET } from "#proto/RET";
import {
  asPrices,
  breakReturns,
  copiesNeeded,
  kindOf,
  levelCap,
  levelRow,
  rebirthReturns,
} from "../../GamePlay/gear/vehicles/vehicleRules";
import { S_itemShowType } from "../../GamePlay/shared/ConstUtils";
import { type Price, summed } from "../../GamePlay/shared/itemRules";
import { type Call, type Feature, type Keeps, Refusal } from "../Feature";
import { isOpen, mustBeOpen } from "../unlocks";
import { grant, pay } from "./items";
import { sendMail } from "./mail";
import { did } from "./tasks";

/** With a row of the table "mail" comes the first vehicle, and something to drink for it. */
const FIRST_RIDE = 3;
/**
 * Pairs of an item and how many of it.
 */
const first: Price[] = [
  [107004, 1],
  [CHILI_OIL, 60],
];

export const data = (): Keeps<"book"> => ({ book: { items: [] } });
/**
 * The highest number given so far, and whether the mail with the first vehicle has gone out.
 */
export const own = () => ({ lastVehicle: 0, firstVehicle: false });

/** New ones; a number that was given once is never given again. */
export function park({ player: { book }, own }: Call, id: number, count: number): void {
  // The counter is raised to the highest number in the garage before it is used: with a counter of
  // 4 and the vehicles "2" and "7" the next one is "8". Without vehicles the counter alone
  // decides.
  own.lastVehicle = Math.max(own.lastVehicle, ...book.items.map(({ uuid }) => Number(uuid)));
  for (let n = 0; n < count; n++) book.items.push({ uuid: String(++own.lastVehicle), id, count: 1, star: 1, level: 1 });
}

/**
 * Looks among the caller's own vehicles only, so a number that belongs to somebody else is refused
 * like one that does not exist.
 */
function vehicleOf(call: Call, uuid: string): BookItem {
  mustBeOpen(call, "weaponY");
  const vehicle = call.player.book.items.find((item) => item.uuid === uuid);
  if (!vehicle) throw new Refusal(RET.Refused);
  return vehicle;
}
const heroOf = (call: Call, id = 0) => {
  mustBeOpen(call, "weaponY");
  const hero = call.player.heroes.hero[id];
  if (!hero) throw new Refusal(RET.Refused);
  return hero;
};
/**
 * Who rides what is written down at the hero alone, in bookId, so all heroes have to be searched.
 */
const isRidden = ({ player }: Call, { uuid }: BookItem): boolean =>
  Object.values(player.heroes.hero).some(({ bookId }) => bookId === uuid);

/** They are gone, and the player hears of it once. */
function scrap(call: Call, vehicles: readonly BookItem[]): void {
  const { book } = call.player;
  book.items = book.items.filter((item) => !vehicles.some(({ uuid }) => uuid === item.uuid));
  // The count of 0 goes into copies. The records passed in stay as they were, and Decompose still
  // works out its returns from them afterwards.
  call.tell({ book: { items: vehicles.map((vehicle) => ({ ...vehicle, count: 0 })) } });
}
/** All of them, each once, and nobody's. */
function free(call: Call, uuids: readonly string[]): BookItem[] {
  const vehicles = uuids.map((uuid) => vehicleOf(call, uuid));
  // The same number finds the same object, so a Set shows what was named twice: "3" and "3" make
  // one vehicle out of two numbers. Otherwise one copy could pass for two.
  if (new Set(vehicles).size < vehicles.length || vehicles.some((vehicle) => isRidden(call, vehicle)))
    throw new Refusal(RET.Refused);
  return vehicles;
}

export default {
  entries: { book: "uuid" },
  // The flag in `own` lets the mail out once, at the first change that finds "weaponY" open.
  changed(call) {
    if (call.own.firstVehicle || !isOpen(call, "weaponY")) return;
    call.own.firstVehicle = true;
    sendMail(call, FIRST_RIDE, {}, first);
  },

  services: {
    Book: {
      UpStar(call, { uuid, delUuids = [] }) {
        const vehicle = vehicleOf(call, uuid);
        const copies = free(call, delUuids);
        const isCopy = ({ uuid, id, star, level }: BookItem) =>
          uuid !== vehicle.uuid && id === vehicle.id && star === 1 && level === 1;
        // Exactly as many as needed, of the same kind and never built up. The vehicle itself does
        // not count as its own copy, or it would be scrapped here.
        if (copies.length !== copiesNeeded(vehicle) || !copies.every(isCopy)) throw new Refusal(RET.Refused);
        scrap(call, copies);
        // Looked up again because scrap has put a new list in the place of the old one.
        vehicleOf(call, uuid).star++;
        did(call, TaskCond.RideUp);
      },
      UpLevel(call, { id }) {
        // In this request `id` is the number of the one vehicle, its uuid; in a BookItem `id` is
        // the kind.
        const vehicle = vehicleOf(call, id);
        const cost = levelRow(vehicle)?.cost;
        // Refused where the table has no cost for a further level, and at the cap that the stars
        // set: more stars have to come first.
        if (!cost || vehicle.level >= levelCap(vehicle.star)) throw new Refusal(RET.Refused);
        pay(call, ...cost);
        vehicle.level++;
        did(call, TaskCond.RideUp);
      },
      /** As it was built; what went into it comes back. */
      Rebirth(call, { uuid }) {
        const vehicle = vehicleOf(call, uuid);
        if (vehicle.star === 1 && vehicle.level === 1) throw new Refusal(RET.Refused);
        // Worked out before star and level are set back, for the vehicle is what it is worked out
        // from. The first entry is left out: the vehicle stays in the garage and is merely shown.
        const [, ...returned] = rebirthReturns(vehicle);
        Object.assign(vehicle, { star: 1, level: 1 });
        call.show.push({ id: vehicle.id, count: 1, showType: S_itemShowType.ShowBook });
        grant(call, summed(asPrices(returned)));
      },
      Decompose(call, { ids = [] }) {
        const vehicles = free(call, ids);
        // All are checked before any is scrapped, so one that can't be broken, or that a hero
        // rides, stops the whole request. So does an empty list.
        if (!vehicles.length || vehicles.some(({ id }) => !kindOf(id).bre)) throw new Refusal(RET.Refused);
        scrap(call, vehicles);
        grant(call, summed(asPrices(vehicles.flatMap(breakReturns))));
      },
    },

    Heroes: {
      BindBook(call, { heroId, bUuid }) {
        const hero = heroOf(call, heroId);
        // Refuses what any hero rides, this one included, which keeps each vehicle with one hero
        // at most. What the hero rode before becomes free as soon as bookId is overwritten.
        const [vehicle] = free(call, [bUuid]);
        hero.bookId = vehicle!.uuid;
      },
      UnbindBook(call, { heroId, bUuid }) {
        const hero = heroOf(call, heroId);
        // An empty number is caught first, since it would equal the empty bookId of a hero without
        // a vehicle.
        if (!bUuid || hero.bookId !== bUuid) throw new Refusal(RET.Refused);
        hero.bookId = "";
      },
      /** Between two heroes; one of them may have none. */
      ExchangeBiHeroBook(call, { newId, oldId }) {
        const [one, other] = [heroOf(call, newId), heroOf(call, oldId)];
        // No free() here: the two numbers only change places, so neither ends up with two heroes.
        if (one === other || !(one.bookId || other.bookId)) throw new Refusal(RET.Refused);
        [one.bookId, other.bookId] = [other.bookId, one.bookId];
      },
    },
  },
} satisfies Feature;
