// What happens in the streets of the city each day.
import { tab } from "#content/tab";
import { TaskCond } from "#content/tables/pve/taskContent";
import { RET } from "#proto/RET";
import { isOpen, missing } from "../../GamePlay/city/rules/streetRules";
import { type Feature, Refusal } from "../Feature";
import { chefOf, cityOf } from "./city";
import { grant } from "./items";
import { did } from "./tasks";

/**
 * Lets a player do each street event once a day for a reward. DoEvent moves an event through these
 * states: quick ones go straight from Waits to Done, while work needs one call to begin and
 * another to collect. A new day makes finished events wait again.
 */
enum Happening {
  Waits,
  Runs,
  Done,
}
/** Kinds of events: this one takes a while. */
const WORK = 2;

export default {
  newDay({ player }) {
    // Work that is still running keeps its starting time across the change of day.
    for (const event of Object.values(player.street.event))
      if (event.status === Happening.Done) Object.assign(event, { status: Happening.Waits, beginTime: 0 });
  },

  services: {
    Street: {
      DoEvent(call, { id }) {
        const { event, regions } = cityOf(call);
        const row = tab.streetEvent[id];
        if (!row || !isOpen(regions[row.streetid]) || missing(chefOf(call), row.unlockType, row.unlock) !== undefined)
          throw new Refusal(RET.StreetEventLocked);
        event[id] ??= { status: Happening.Waits, beginTime: 0 };
        const state = event[id];
        if (state.status === Happening.Done) throw new Refusal(RET.StreetEventAlreadyDo);
        // The first call only starts the clock and grants nothing. Begun at 1000 with a time of
        // 600, the work is refused until 1600.
        if (row.type === WORK && state.status === Happening.Waits)
          return void Object.assign(state, { status: Happening.Runs, beginTime: call.now });
        if (state.status === Happening.Runs && call.now < state.beginTime + (row.time ?? 0))
          throw new Refusal(RET.StreetEventUnReachTime);
        state.status = Happening.Done;
        grant(call, row.reward);
        did(call, TaskCond.StreetEvent);
      },
    },
  },
} satisfies Feature;
