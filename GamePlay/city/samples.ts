import { BRICKS, WOOD } from "#content/items";
import { TaskCond } from "#content/tables/pve/taskContent";
import { firstStage } from "#content/tables/stages/stage";
import type { Samples } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import type { Call } from "../../server/Feature";
import { grant } from "../../server/features/items";
import { did, reached } from "../../server/features/tasks";
import { employ } from "../../server/welcome";
import type { SamplePlayers } from "../sampleGame";
import { Street_status } from "./rules/states";
import { rowOf } from "./rules/streetRules";

const HOUR = 3600;
const crew = [101, 102, 105, 106, 109, 112, 115, 116, 117, 119, 122];
const newStreet = {
  status: Street_status.unlock,
  unlockTime: 0,
  levelUpTime: 0,
  waitLevelUp: false,
  progress: 0,
  prodPerTime: 0,
  prodPerNum: 0,
  totalTime: 0,
  heroAdd: 0,
};

/** Somebody who has been at it for a while: the third street is being opened. */
export function citizen(call: Call): void {
  const { player, now } = call;
  player.battle.stageId = firstStage + 59;
  for (const id of crew) employ(call, id);
  grant(call, [
    [BRICKS, 8240],
    [WOOD, 615],
  ]);
  player.street.pop.level = 4;
  const built = (...floors: [level: number, progress: number][]) =>
    floors.map(([level, progress]) => ({ level, progress }));
  const street = (id: number, level: number, houses: ReturnType<typeof built>, hero: number[], begun: number) => {
    const { facility } = rowOf(id, { level })!;
    const fac = Object.fromEntries(facility.map((house, i) => [house, houses[i]!]));
    const taps = houses.reduce((sum, { progress }) => sum + progress, 0);
    player.street.regions[id] = { ...newStreet, level, fac, hero, progress: taps + 30, prodBeginTime: now - begun };
  };
  street(1, 3, built([7, 1], [9, 5], [5, 3]), [109, 105, 102], 5 * HOUR);
  street(2, 2, built([3, 2], [4, 0], [2, 1]), [116], 7 * HOUR);
  player.street.regions[3] = {
    ...newStreet,
    level: 1,
    fac: {},
    hero: [],
    prodBeginTime: 0,
    status: Street_status.unlocking,
    unlockTime: now + 130,
  };
}
/** All streets, as high as they go. */
function mayor(call: Call): void {
  citizen(call);
  const { player, now } = call;
  for (const id of [1, 2, 3, 4, 5]) {
    const fac = Object.fromEntries(
      rowOf(id, { level: 5 })!.facility.map((house) => [house, { level: 50, progress: 0 }]),
    );
    player.street.regions[id] = { ...newStreet, level: 5, fac, hero: [], prodBeginTime: now - 4 * HOUR };
  }
}
/** Its houses are as high as they may be. */
function builder(call: Call): void {
  citizen(call);
  const street = call.player.street.regions[1]!;
  for (const house of Object.values(street.fac)) Object.assign(house, { level: 18, progress: 0 });
  street.progress = 999;
}
/** Everybody knows these streets. */
function famous(call: Call): void {
  mayor(call);
  call.player.street.pop.level = 7;
}
const cb = () => {};
const place = { streetId: 1, regionID: 103, cb };

export default {
  CityBuildView: {},
  "CityBuildView:new": {},
  "CityBuildView:grown": {},
  "CityBuildView:street": { street: 1 },
  "CityBuildView:complete": {},
  "CityBuildView:avenue": { street: 5 },
  RegionInfo: undefined,
  CityRegionUpDialog: place,
  "CityRegionUpDialog:poor": { streetId: 2, regionID: 202, cb },
  CityHeroSelectDialog: { ...place, pos: 0, heroId: 109 },
  CityHeroChangeDialog: () => {
    const heroData = getModel("HeroesModel").getDataById(116)!;
    return { heroUseInfo: getModel("CityBuildModel").getHeroUseInfo(116, 103), heroData, cb };
  },
  StreetInfoDialog: { streetId: 5 },
  UnlockStreetDialog: { streetId: 3 },
  CityStreetDialog: { cb },
  "CityStreetDialog:few": { cb },
  PeopleLvRewardLayer: undefined,
  PeopleLvSuccessDialog: {},
  EventGameDialog: { eventID: 3, cb },
  "EventGameDialog:practice": { eventID: 6, cb },
  CityAchieveRewardDialog: { cb },
} satisfies Samples;

export const players: SamplePlayers = {
  CityBuildView: citizen,
  "CityBuildView:new": ({ player }) => void (player.battle.stageId = firstStage + 43),
  "CityBuildView:grown": builder,
  "CityBuildView:street": citizen,
  "CityBuildView:complete": mayor,
  "CityBuildView:avenue": mayor,
  RegionInfo: citizen,
  CityRegionUpDialog: builder,
  "CityRegionUpDialog:poor": citizen,
  CityHeroSelectDialog: citizen,
  CityHeroChangeDialog: citizen,
  StreetInfoDialog: citizen,
  UnlockStreetDialog: citizen,
  CityStreetDialog: famous,
  "CityStreetDialog:few": citizen,
  PeopleLvRewardLayer: famous,
  PeopleLvSuccessDialog: famous,
  EventGameDialog: citizen,
  "EventGameDialog:practice": citizen,
  CityAchieveRewardDialog(call) {
    citizen(call);
    did(call, TaskCond.Build, 62);
    did(call, TaskCond.CityFloor, 7);
    did(call, TaskCond.EmptyStores, 2);
    reached(call, TaskCond.Fans, 4);
  },
};
