/*
 * Runs the city in rounds: collect, tend the streets, build, then fill the workplaces. Nothing is
 * handed from step to step; each reads CityBuildModel again and so sees what the one before it
 * earned or opened. Most loops here end only because the requests change that model.
 */
import { tab } from "#content/tab";
import { getModel } from "#main/ModelManager";
import { ask } from "#net/ask";
import { Facility_Up_Status, Street_status } from "../../GamePlay/city/rules/states";
import { allStreets } from "../../GamePlay/city/rules/streetRules";
import { TaskStateType } from "../../GamePlay/pve/taskState";
import type { Habit } from "./playing/Habit";

const model = () => getModel("CityBuildModel");
/**
 * Sent in place of a street's id when the stores are emptied.
 */
const EVERY = -1;
/**
 * Upper limit of rounds in a visit, which ends it even if the red dot stays lit.
 */
const ROUNDS = 9;
/** The cheapest tap that can be paid. */
function cheapest(): { regionId: number; facId: number; cost: number; floor: boolean } | undefined {
  // Streets go by two numbers: requests take regionId, while the lookups of facilities and heroes
  // take the row found from it.
  const all = allStreets().flatMap((regionId) => {
    const row = model().getRegionIdByStreetId(regionId);
    if (!model().checkStreetUnlock(regionId)[0] || model().checkStreetMax(regionId)) return [];
    return model()
      .getRegionFacs(row)
      .filter((facId) => model().checkFaciltiyCanOpt(row, facId)[0])
      .map((facId) => ({
        regionId,
        facId,
        cost: model().getFacClickCost(row, facId)![1],
        floor: model().getFacilityUpStatus(row, facId) === Facility_Up_Status.up,
      }));
  });
  // With nothing to pay for the list is empty, and the undefined that comes back ends the loop in
  // build.
  return all.sort((a, b) => a.cost - b.cost)[0];
}
function streets(): void {
  const now = getModel("UserModel").getServerTime();
  for (const regionId of allStreets()) {
    const region = model().getRegionData(regionId);
    if (region?.status === Street_status.can) ask("StreetServer", "RegionBeginUnlock", { regionId });
    if (region?.status === Street_status.unlocking && now > region.unlockTime)
      ask("StreetServer", "RegionUnlock", { regionId });
    if (region?.waitLevelUp && now >= region.levelUpTime) ask("StreetServer", "RegionLevelUpEnd", { regionId });
    if (model().checkStreetCanUp(regionId)) ask("StreetServer", "RegionLevelUp", { regionId });
  }
}

function build(): void {
  // Every purchase changes what is left to spend and may change costs, so the cheapest is sought
  // anew each time.
  for (let next = cheapest(); next; next = cheapest())
    ask("StreetServer", next.floor ? "FacLevelUp" : "FacProgUp", { regionId: next.regionId, facId: next.facId });
}
/** Stores, events, fans and achievements. */
function collect(): void {
  ask("StreetServer", "TakeReward", { regionId: EVERY });
  for (const id of Object.keys(tab.streetEvent).map(Number))
    if (model().checkEventCanReward(id)) ask("StreetServer", "DoEvent", { id });
  while (model().isShowPeopleRed()) ask("StreetServer", "PopLevelUp", {});
  const tasks = getModel("TaskModel");
  while (tasks.getCityAchvRed()) {
    const done = tasks.getCityAchvCfg().filter((row) => tasks.getTaskState(row) === TaskStateType.Available);
    // The red dot may be lit with no task to claim; without this return the loop would never end.
    if (!done.length) return;
    ask("TaskServer", "TakeRwd", { ids: done.map(({ id }) => id) });
  }
}
/** Before one tap does it, places are filled one by one. */
function employ(): void {
  if (model().getOneProxyRed()) return ask("StreetServer", "AutoDispatch", {});
  for (const regionId of allStreets())
    while (model().checkStreetHasGezi(regionId)) {
      const row = model().getRegionIdByStreetId(regionId);
      const level = model().getRegionLv(regionId);
      const crew = model().getRegionUseHeros(regionId);
      // An empty place counts as -1, below a hero who adds nothing at 0, so empty places are
      // filled before anybody is replaced.
      const help = (hero = 0) => (hero ? (model().getHeroUseInfo(hero, row).addNum ?? 0) : -1);
      // The index is the position and the value the level that opens it: with 1, 5 and 10 at level
      // 6, positions 0 and 1 remain.
      const places = model()
        .getRegionHeroGezi(row)
        .flatMap((opensAt, pos) => (opensAt <= level ? [{ pos, help: help(crew[pos]) }] : []));
      // Helps of 3, -1 and 0 give the place with -1; on a tie the earlier one stays. At least one
      // place must be open, for reduce without a starting value throws on an empty list.
      const { pos } = places.reduce((least, place) => (place.help < least.help ? place : least));
      ask("StreetServer", "Dispatch", { regionId, pos, heroId: model().getRegionHeros(row)[0]!.id });
    }
}

/** Empties the stores, builds for what was in them, and looks after what happens in the streets. */
export default {
  door: "street1",
  visit() {
    // What one brings, the next needs.
    for (let round = 0; round < ROUNDS && (!round || model().isShowRed); round++) {
      collect();
      streets();
      build();
      employ();
    }
  },
  news: () =>
    allStreets()
      .filter((id) => model().checkStreetUnlock(id)[0])
      .map((id) => `city street ${id} level ${model().getRegionLv(id)}`),
} satisfies Habit;
