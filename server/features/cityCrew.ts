// Who works in the streets of the city.
import { TaskCond } from "#content/tables/pve/taskContent";
import { RET } from "#proto/RET";
import { canWork, crewOf, placesOf, wanted, weakest, workIn } from "../../GamePlay/city/rules/crewRules";
import { rowOf } from "../../GamePlay/city/rules/streetRules";
import { type Call, type Feature, Refusal } from "../Feature";
import { mustBeOpen } from "../unlocks";
import { cityOf, streetOf } from "./city";
import { reached } from "./tasks";

/** A row of systemOpen. */
const ONE_TAP = "streetCrew";

/** Takes somebody away from wherever they work; a list ends with its last taken place. */
function free(call: Call, hero: number): void {
  // A place in the middle becomes 0 so that the others keep theirs. Taking 5 out of [5, 0, 7]
  // leaves [0, 0, 7]; taking 7 out leaves [5], since the empty end is cut off.
  for (const street of Object.values(call.player.street.regions)) {
    if (!street.hero.includes(hero)) continue;
    street.hero = street.hero.map((id) => (id === hero ? 0 : id));
    while (street.hero.length && !street.hero.at(-1)) street.hero.pop();
  }
}
function put(call: Call, id: number, place: number, hero: number): void {
  free(call, hero);
  // Read only after free, which may put a new list in the street. A list fetched earlier would
  // take the hero without the street ever showing it.
  const { hero: crew } = call.player.street.regions[id]!;
  // Place 2 in an empty list first needs [0, 0] before it.
  while (crew.length < place) crew.push(0);
  crew[place] = hero;
}
function count(call: Call): void {
  const working = Object.values(call.player.street.regions).flatMap(crewOf);
  reached(call, TaskCond.Crew, working.length);
}

/** Each street takes whoever does it good, until none wants anybody: what they bring together grows with every step. */
function fill(call: Call): void {
  const { regions } = cityOf(call);
  const heroes = Object.entries(call.player.heroes.hero).map(([id, { star }]) => ({ id: Number(id), star }));
  // Kept in step by hand below, so that wanted sees each move without the whole city being gone
  // through again.
  const work = new Map(workIn(regions));
  // Finds one move, for the first street that wants somebody. The search starts over after each
  // move, because a hero taken from one street can change what that street wants.
  const next = () => {
    for (const id of Object.keys(regions).map(Number)) {
      const hero = wanted(rowOf(id, regions[id]), regions[id], heroes, work);
      if (hero) return { id, hero: hero.id };
    }
    return undefined;
  };
  for (let step = next(); step; step = next()) {
    const { id, hero } = step;
    const street = regions[id]!;
    const row = rowOf(id, street)!;
    const places = Array.from({ length: placesOf(row, street) }, (_, place) => street.hero[place] ?? 0);
    // A free place is used first: in [4, 0, 9] out is 0 and indexOf gives place 1. Only a full
    // street gives up its weakest, whose place the new hero takes.
    const out = places.includes(0) ? 0 : weakest(row, crewOf(street), heroes).id;
    put(call, id, places.indexOf(out), hero);
    // When a free place was used, this removes nothing. Otherwise the one replaced counts as idle
    // and can be wanted elsewhere.
    work.delete(out);
    work.set(hero, id);
  }
}

export default {
  services: {
    Street: {
      Dispatch(call, { regionId: id, heroId, pos }) {
        const street = streetOf(call, id);
        const row = rowOf(id, street)!;
        const isPlace = Number.isInteger(pos) && pos >= 0 && pos < placesOf(row, street);
        if (!isPlace) throw new Refusal(RET.StreetNoEmptyPos);
        if (!call.player.heroes.hero[heroId] || !canWork(row, heroId)) throw new Refusal(RET.Refused);
        // Whoever held the place is simply overwritten and is out of work; the hero leaves any
        // former street.
        put(call, id, pos, heroId);
        count(call);
      },
      UnDispatch(call, { regionId: id, heroId, pos }) {
        // Empty places hold 0, so a heroId of 0 would match one; it is refused first.
        if (!heroId || streetOf(call, id).hero[pos] !== heroId) throw new Refusal(RET.Refused);
        free(call, heroId);
      },
      AutoDispatch(call) {
        mustBeOpen(call, ONE_TAP);
        fill(call);
        count(call);
      },
    },
  },
} satisfies Feature;
