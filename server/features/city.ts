// The city: streets open, houses grow floor by floor, and all of it makes something.
import { tab } from "#content/tab";
import { TaskCond } from "#content/tables/pve/taskContent";
import { RET } from "#proto/RET";
import { bringsFloor, mostFloors, priceOfTap } from "../../GamePlay/city/rules/houseRules";
import { fansOf, output, rounds, STORE } from "../../GamePlay/city/rules/outputRules";
import { Region_Up_Lose_Reason, Street_status } from "../../GamePlay/city/rules/states";
import { allStreets, isOpen, levelUp, missing, rowOf } from "../../GamePlay/city/rules/streetRules";
import { type Price, summed } from "../../GamePlay/shared/itemRules";
import { type Call, type Feature, type Keeps, Refusal, type Whole } from "../Feature";
import type { Player } from "../player";
import { mustBeOpen } from "../unlocks";
import { countOf, grant, pay } from "./items";
import { did, reached } from "./tasks";

/**
 * Keeps the player's streets from opening through building to harvest. A street goes from can
 * through unlocking to unlock, and each service asks streetOf for the status it needs. Taps on
 * houses all pass through build, while raising a street takes two calls with a wait between them.
 * Whenever streets, heroes or battle change, follow works out again what may open, what each
 * street makes and how many fans there are, so the services change only the state itself.
 */
type City = Player["street"];
type Street = Whole<City["regions"][number]>;

/**
 * Only an open street gets a starting time for its production. The amounts stay 0 here, as follow
 * fills them in from output.
 */
const newStreet = (status: Street_status, now: number): Street => ({
  level: 1,
  status,
  unlockTime: 0,
  levelUpTime: 0,
  waitLevelUp: false,
  progress: 0,
  prodBeginTime: status === Street_status.unlock ? now : 0,
  prodPerTime: 0,
  prodPerNum: 0,
  totalTime: 0,
  fac: {},
  hero: [],
  heroAdd: 0,
});
/** The first street was there before anybody came to look: its store is full, so the first visit can build. */
export const data = ({ now }: { now: number }): Keeps<"street"> => ({
  street: { pop: { value: 0, level: 1 }, regions: { 1: newStreet(Street_status.unlock, now - STORE) }, event: {} },
});

/** Two seconds of a countdown. */
const TAP = 2;
/**
 * Sent to TakeReward in place of a street's id to empty all stores at once.
 */
const EVERY = -1;

/** The player's city, which must be open. */
export function cityOf(call: Call): City {
  mustBeOpen(call, "street1");
  return call.player.street;
}
export const chefOf = ({ player: { street, battle } }: Call) => ({ city: street, stageId: battle.stageId });
/**
 * Expects an open street unless the caller names another status. A street the player doesn't have
 * yet fails the same comparison and is refused.
 */
export function streetOf(call: Call, id: number, status = Street_status.unlock): Street {
  const street = cityOf(call).regions[id];
  if (street?.status !== status) throw new Refusal(RET.StreetNotUnlock);
  return street;
}
/** Pays a tap on a house that may still grow. */
function build(call: Call, id: number, house: number, floor: boolean) {
  const street = streetOf(call, id);
  const row = rowOf(id, street)!;
  if (!row.facility.includes(house)) throw new Refusal(RET.StreetFacilityNotExist);
  street.fac[house] ??= { level: 0, progress: 0 };
  const built = street.fac[house];
  // The caller says which tap it means, and bringsFloor says which one is due. A plain tap can't
  // run past the end of a floor, and a floor can't be claimed early.
  if (bringsFloor(house, built) !== floor)
    throw new Refusal(floor ? RET.StreetFacCannotLevelUp : RET.StreetFacilityMaxProgress);
  const price = priceOfTap(house, built);
  if (!row.facilityLv || !price || built.level >= mostFloors(row, house)) throw new Refusal(RET.StreetFacilityMaxLevel);
  pay(call, ...price);
  // Counts taps on all houses of the street and starts from 0 at its next level. The progress of
  // the house itself is left to the caller, because the two kinds of tap change it differently.
  street.progress++;
  did(call, TaskCond.Build);
  return built;
}
const refusals: { [reason: number]: number } = {
  [Region_Up_Lose_Reason.lock]: RET.StreetNotUnlock,
  [Region_Up_Lose_Reason.waitUp]: RET.StreetRegionLevelUpUnlock,
  [Region_Up_Lose_Reason.facLv]: RET.StreetFacilityLevelTooLow,
  [Region_Up_Lose_Reason.cost]: RET.ItemNotEnough,
};

/** What a store holds in whole rounds; the one that has begun goes on. */
function empty(street: Street, id: number, now: number): Price[] {
  // With rounds of 60 seconds and 150 gone by, whole is 2 and begun is 30, so the new start lies
  // 30 seconds back and no time is lost. The yield is rounded down per round: 2 rounds of 3.7 give
  // 6, not 7.
  const { whole, begun } = rounds(street, now);
  if (!isOpen(street) || !whole) return [];
  street.prodBeginTime = now - begun;
  return [[rowOf(id, street)!.produceBase[0], whole * Math.floor(street.prodPerNum)]];
}

/** Whatever has changed for a player: new streets, events that can happen, what is made, and who likes it. */
function follow(call: Call): void {
  // New streets come first, then the output of open ones, then events. An existing street or event
  // is never replaced here, so its state survives however often this runs. An undefined from
  // missing means that no condition is left to meet.
  const { street: city, heroes } = call.player;
  const chef = chefOf(call);
  for (const id of allStreets()) {
    const { unlockType, unlock } = tab.streetMain[id]!;
    if (!city.regions[id] && missing(chef, unlockType, unlock) === undefined)
      city.regions[id] = newStreet(Street_status.can, call.now);
    const street = city.regions[id];
    if (street && isOpen(street))
      Object.assign(
        street,
        output(id, street, (hero) => heroes.hero[hero]?.star),
      );
  }
  for (const { id, streetid, unlockType, unlock } of Object.values(tab.streetEvent).map((row) => row!))
    if (!city.event[id] && isOpen(city.regions[streetid]) && missing(chef, unlockType, unlock) === undefined)
      city.event[id] = { status: 0, beginTime: 0 };
  // Counted last, because fansOf reads the whole city and has to see the streets as the loop left
  // them.
  city.pop.value = fansOf(city);
}

const FOLLOWED = ["street", "heroes", "battle"] as const;

export default {
  changed(call, keys) {
    // Changes to other parts of the player are passed over, as nothing in follow reads them.
    if (FOLLOWED.some((key) => keys.has(key))) follow(call);
  },

  services: {
    Street: {
      RegionBeginUnlock(call, { regionId: id }) {
        const street = streetOf(call, id, Street_status.can);
        street.status = Street_status.unlocking;
        street.unlockTime = call.now + tab.streetMain[id]!.time;
      },
      /** One tap, whatever number was sent. */
      ReduceUnlockTime(call, { regionId: id }) {
        streetOf(call, id, Street_status.unlocking).unlockTime -= TAP;
      },
      RegionUnlock(call, { regionId: id }) {
        const street = streetOf(call, id, Street_status.unlocking);
        // The time must have passed, not just been reached: at exactly unlockTime this still
        // refuses.
        if (call.now <= street.unlockTime) throw new Refusal(RET.StreetNotUnlock);
        // A fresh record replaces the old one, which clears the countdown and lets production
        // begin at this moment.
        call.player.street.regions[id] = newStreet(Street_status.unlock, call.now);
      },

      FacProgUp(call, { regionId: id, facId }) {
        build(call, id, facId, false).progress++;
      },
      FacLevelUp(call, { regionId: id, facId }) {
        // build has paid and counted the tap by now. The house starts its new floor at 0, where a
        // plain tap would add one.
        const built = build(call, id, facId, true);
        built.progress = 0;
        built.level++;
        did(call, TaskCond.CityFloor);
        reached(call, TaskCond.HighHouse, built.level);
      },

      RegionLevelUp(call, { regionId: id }) {
        const street = streetOf(call, id);
        const row = rowOf(id, street)!;
        if (!row.facilityLv) throw new Refusal(RET.StreetMaxLevel);
        // Level rows are numbered by street and level: street 3 at level 2 asks for row 302.
        const [can, reason] = levelUp(chefOf(call), 100 * id + street.level, (item) => countOf(call, item));
        if (!can) throw new Refusal(refusals[reason!] ?? RET.StreetNotReachCond);
        for (const price of row.cost) pay(call, ...price);
        street.waitLevelUp = true;
        // The list begins at 0, so a street at level 1 waits timeup[0]. The level itself rises
        // only in RegionLevelUpEnd; until then the row and its prices stay those of the old level.
        street.levelUpTime = call.now + tab.streetMain[id]!.timeup[street.level - 1]!;
      },
      RegionLevelUpEnd(call, { regionId: id }) {
        const street = streetOf(call, id);
        if (!street.waitLevelUp || call.now < street.levelUpTime)
          throw new Refusal(RET.StreetRegionLevelUpNotReachTime);
        Object.assign(street, { level: street.level + 1, waitLevelUp: false, progress: 0 });
        did(call, TaskCond.StreetUp);
      },

      /** Of one street, or of every one. */
      TakeReward(call, { regionId: asked }) {
        const { regions } = cityOf(call);
        const streets = Object.keys(regions).map(Number);
        // Only streets the player has are looked at, so an unknown id yields nothing instead of
        // failing. Without a single whole round the task doesn't count either.
        const all = streets
          .filter((id) => asked === EVERY || id === asked)
          .flatMap((id) => empty(regions[id]!, id, call.now));
        if (all.length) did(call, TaskCond.EmptyStores);
        grant(call, summed(all));
      },

      PopLevelUp(call) {
        const { pop } = cityOf(call);
        const row = tab.popLv[pop.level]!;
        if (!row.pop) throw new Refusal(RET.StreetPopMaxLevel);
        // Fans are compared, not spent. The reward comes from the row of the level being left, as
        // row was read before the step up.
        if (pop.value < row.pop) throw new Refusal(RET.StreetPopNotEnough);
        pop.level++;
        grant(call, row.reward ?? []);
        reached(call, TaskCond.Fans, pop.level);
      },
    },
  },
} satisfies Feature;
