// Live shows: what the street talks about today, who is on air, and what nobody had planned.
import { LIVE_CARD } from "#content/items";
import { tab } from "#content/tab";
import { TaskCond } from "#content/tables/pve/taskContent";
import { RET } from "#proto/RET";
import { effectOf, openSeats, showLevel } from "../../GamePlay/streamers/live/liveRules";
import { shuffled } from "../company/steady";
import { type Feature, Refusal } from "../Feature";
import { eachOnce, wholeCount } from "../limits";
import { mustBeOpen } from "../unlocks";
import { grant, pay } from "./items";
import { did } from "./tasks";

/**
 * Runs live shows and settles their surprises. Live checks the whole request before it takes the
 * cards, then puts the streamers on air, adds up their effect under today's topics into a show
 * level, and grants that level's award once per show. Surprises drawn on the way wait in
 * speTrigger until RandomEventAward takes them out and grants theirs.
 */
const MOST_SHOWS = 10;
/** One show in so many has a surprise. */
const SURPRISING = 5;
const TOPICS = 3;
const idsOf = (rows: object): number[] => Object.keys(rows).map(Number);
const anyOf = (ids: readonly number[]): number => ids[Math.floor(Math.random() * ids.length)]!;

/** The same for everybody. */
export const topicsOf = (day: number): number[] => shuffled(idsOf(tab.vtuberTags), day).slice(0, TOPICS);

export default {
  services: {
    Vtuber: {
      Live(call, { ids = [], time }) {
        mustBeOpen(call, "vtuberLive");
        const { live } = call.player;
        // An id that is none of the player's streamers adds nothing here, so onAir comes out
        // shorter than ids and the check below refuses.
        const onAir = eachOnce(ids).flatMap((id) => live.vtubers[id] ?? []);
        const seats = openSeats(Object.keys(live.vtubers).length);
        if (!ids.length || onAir.length < ids.length || ids.length > seats || wholeCount(time) > MOST_SHOWS)
          throw new Refusal(RET.Refused);
        pay(call, LIVE_CARD, time);
        live.onlineStreamers = { onlineStreamers: [...ids] };
        const total = onAir.reduce((sum, streamer) => sum + effectOf(streamer, live.tags.tags), 0);
        const { award = [] } = tab.vtuberLiveAward[showLevel(total).currentLevel] ?? {};
        grant(
          call,
          award.map(([item, count]) => [item, count * time]),
        );
        // Each show draws for itself with a chance of 1 in 5, so 10 shows bring 2 surprises on
        // average, and the same one may come twice.
        for (let show = 0; show < time; show++)
          if (Math.random() * SURPRISING < 1) live.speTrigger.speTrigger.push(anyOf(idsOf(tab.vtuberLiveSpe)));
        did(call, TaskCond.Show, time);
      },

      RandomEventAward(call, { id }) {
        mustBeOpen(call, "vtuberLive");
        const { speTrigger } = call.player.live;
        const place = speTrigger.speTrigger.indexOf(id);
        if (place < 0) throw new Refusal(RET.Refused);
        // Only one entry goes: a surprise that was drawn twice can be collected twice.
        speTrigger.speTrigger.splice(place, 1);
        grant(call, tab.vtuberLiveSpe[id]!.award);
      },
    },
  },
} satisfies Feature;
