// Errands that heroes run for those who live in the mine.
import { DIAMONDS } from "#content/items";
import { TaskCond } from "#content/tables/pve/taskContent";
import { RET } from "#proto/RET";
import {
  canGo,
  doubleRate,
  ErrandState,
  errandRow,
  errandState,
  luckOf,
  placesOf,
  timeLeft,
} from "../../GamePlay/mining/errands/errandRules";
import { priceOfTime, VIDEO_SECONDS } from "../../GamePlay/mining/science/scienceRules";
import { type Call, type Feature, Refusal } from "../Feature";
import { countVideo } from "./ads";
import { grant, pay } from "./items";
import { mineOf } from "./mining";
import { did } from "./tasks";

/**
 * Errands are accepted, sped up and finished here, and each request first fetches its errand in
 * the one state that it needs. That state is not stored but worked out from the errand and the
 * present time. So accepting sets the start, speeding up moves the start back, and finishing
 * deletes the errand, which also frees its heroes. Those that have lapsed are cleared away by
 * newDay.
 */
const ERRAND_VIDEO = 22;

/** One in such a state, by its own number. */
function errandOf(call: Call, id: number, state: ErrandState) {
  const errand = mineOf(call).tasks[id];
  if (!errand || errandState(errand, call.now) !== state) throw new Refusal(RET.Refused);
  return errand;
}

export default {
  newDay({ player: { miningAdventure }, now }) {
    const { tasks } = miningAdventure;
    for (const { Id } of Object.values(tasks))
      if (errandState(tasks[Id]!, now) === ErrandState.Lapsed) delete tasks[Id];
  },

  services: {
    MiningAdventure: {
      AcceptTask(call, { taskId, heroIds = [] }) {
        const errand = errandOf(call, taskId, ErrandState.Waiting);
        const row = errandRow(errand);
        // Heroes of errands that are done but not yet collected still count as out, since their
        // errand is still in the list.
        const out = Object.values(mineOf(call).tasks).flatMap(({ heroes }) => heroes);
        const ids = new Set(heroIds);
        const isFree = (id: number) => call.player.heroes.hero[id] && canGo(row, id) && !out.includes(id);
        // The set shows up duplicates: heroes 5 and 5 make a set of one against a list of two, and
        // the party is refused.
        const isParty = ids.size === heroIds.length && ids.size >= row.people[0] && ids.size <= placesOf(row);
        if (!isParty || !heroIds.every(isFree)) throw new Refusal(RET.Refused);
        errand.heroes = [...heroIds];
        errand.startTime = call.now;
      },

      FinishTask(call, { taskId }) {
        const { heroes, Id, ...errand } = errandOf(call, taskId, ErrandState.Done);
        const row = errandRow(errand);
        // A hero whom the player no longer has is left out and adds no luck.
        const party = heroes.flatMap((id) => call.player.heroes.hero[id] ?? []);
        const isDouble = Math.random() < doubleRate(row, party.map(luckOf));
        delete mineOf(call).tasks[Id];
        grant(
          call,
          row.award.map(([id, count]) => [id, isDouble ? 2 * count : count]),
        );
        did(call, TaskCond.Errand);
        return { isDouble };
      },

      /** By a video, or for diamonds at today's price. */
      SpeedUpTask(call, { taskId, ad }) {
        const errand = errandOf(call, taskId, ErrandState.Running);
        const left = timeLeft(errand, call.now);
        if (ad) countVideo(call, ERRAND_VIDEO);
        else pay(call, DIAMONDS, priceOfTime(left));
        // An earlier start means less time left. A video takes off at most what remains, while
        // diamonds take off all of it, so the errand can be finished at once.
        errand.startTime -= ad ? Math.min(VIDEO_SECONDS, left) : left;
      },
    },
  },
} satisfies Feature;
