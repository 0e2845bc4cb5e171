/*
 * Enters the arena, fights the free fights in the street and then those in the city, and claims
 * last, so that prizes earned by these fights are included. Replies are written into ArenaModel by
 * the callbacks, and the next lines read them from there, so the order of entering, fighting and
 * claiming matters.
 */
import { tab } from "#content/tab";
import { getModel } from "#main/ModelManager";
import { ask } from "#net/ask";
import { ArenaRState } from "../../GamePlay/pvp/arena/ArenaModel";
import type { Habit } from "./playing/Habit";
import { watched } from "./playing/sideFight";

const arena = () => getModel("ArenaModel");
/**
 * Object keys are strings, so they become numbers before the state is asked.
 */
const due = (table: object, state: (id: number) => ArenaRState): number[] =>
  Object.keys(table)
    .map(Number)
    .filter((id) => state(id) === ArenaRState.Available);

/** Against the weakest of those whom the list offers, as often as it costs nothing. */
function inStreet(): void {
  if (!arena().freeFights) return;
  ask("ArenaServer", "Chap", {}, ({ chaps }) => arena().setChapsData(chaps));
  // The number of fights is fixed here, so the loop ends whatever the model says later.
  for (let left = arena().freeFights; left; left--) {
    // The list is copied because sort would reorder the model's own. The reply to End replaces it,
    // so each round picks from fresh rivals.
    const [weakest] = [...arena().getEnterData().chaps!].sort((a, b) => a.power! - b.power!);
    ask("ArenaServer", "Begin", { id: weakest!.uid!, jump: true }, ({ info }) =>
      ask("ArenaServer", "End", watched(info!), ({ chaps }) => arena().setChapsData(chaps)),
    );
  }
}
/** For the next place above that is offered. */
function inCity(): void {
  if (!arena().isPeakArenaOpen() || !arena().getPeakCanChallengeTimes()) return;
  ask("ArenaServer", "EnterPeak", {}, (entered) => arena().setPeakEnterData(entered));
  for (let left = arena().getPeakCanChallengeTimes(); left; left--) {
    // A smaller rank is better. From place 10, with 3, 7 and 12 offered, 3 and 7 remain and the
    // larger, 7, is challenged.
    const above = arena()
      .getPeakEnterData()
      .chaps!.flatMap(({ rank = 0 }) => (rank < arena().getPeakRank() ? rank : []));
    if (!above.length) return;
    ask("ArenaServer", "PeakBegin", { rank: Math.max(...above) }, ({ info }) =>
      ask("ArenaServer", "PeakEnd", watched(info!), (reply) => arena().setPeakEnterData(reply)),
    );
  }
}

/** Fights for points, from Thursday on also for a place in the city. */
export default {
  door: "arena",
  visit() {
    ask("ArenaServer", "Enter", {}, (entered) => arena().setEnterData(entered));
    inStreet();
    inCity();
    const leagues = due(tab.arenaStage, (id) => arena().getStageRewardState(id));
    if (leagues.length) ask("ArenaServer", "TakeStageReward", { ids: leagues });
    const fights = due(tab.arenaDayReward, (id) => arena().getWinRewardState(id));
    if (fights.length) ask("ArenaServer", "TakeDayReward", { ids: fights });
  },
  news() {
    const { maxStage = 0, seasonId = 0 } = arena().getData();
    return [
      `arena: season ${seasonId}`,
      ...(tab.arenaStage[maxStage] ? [`arena: ${tab.arenaStage[maxStage].name}`] : []),
      ...(arena().isPeakArenaOpen() ? ["arena: the city"] : []),
    ];
  },
} satisfies Habit;
