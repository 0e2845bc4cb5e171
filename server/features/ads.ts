// Videos that pay: each as often a day as the table says, and only where the server has switched it on.
import { tab } from "#content/tab";
import { RET } from "#proto/RET";
import { cardState, isInForce } from "../../GamePlay/shop/cards/cardRules";
import { type Call, type Feature, Refusal } from "../Feature";
import { appraiseByVideo } from "./appraisal";
import { hireByVideo } from "./draw";
import { grant } from "./items";
import { popByVideo } from "./midas";
import { spinByVideo } from "./spins";

const draws: { [ad: number]: (call: Call) => void } = {
  1: spinByVideo,
  2: (call) => hireByVideo(call, false),
  3: (call) => hireByVideo(call, true),
  4: appraiseByVideo,
  13: popByVideo,
  // Sweeps count them by themselves.
  14: () => {},
  15: () => {},
};
/** For whoever is spared videos this one pays as often as they like. */
const ENDLESS = 7;
const MILESTONE = 1;

const isSpared = ({ player, now }: Call): boolean =>
  player.sub.cards.some((card) => tab.monthCard[card.id]?.freeAd && isInForce(cardState(card, now)));

/** One was seen to its end; refuses what the server doesn't show, and what has paid often enough today. */
export function countVideo(call: Call, id: number): void {
  const { adRI, switch: on } = call.player;
  const row = tab.advertiseAdd[id];
  const watched = adRI.adInfos[id] ?? 0;
  if (!row || !on.ids.includes(row.systemSwitch)) throw new Refusal(RET.Refused);
  if (watched >= row.time && !(id === ENDLESS && isSpared(call))) throw new Refusal(RET.Refused);
  adRI.adInfos[id] = watched + 1;
  adRI.times.todayTimes++;
  adRI.times.totalTiems++;
}

export default {
  newDay({ player }) {
    if (tab.adCount[MILESTONE]!.cycle) player.adRI.timesReward = {};
  },

  services: {
    Player: {
      WatchAdvWithRewards(call, { id }) {
        const reward = tab.advertiseAdd[id]?.reward;
        const pay = draws[id] ?? (reward && (() => grant(call, reward)));
        if (!pay) throw new Refusal(RET.Refused);
        countVideo(call, id);
        pay(call);
      },
      /** For many in a day. */
      TakeAdvTimesReward(call) {
        const { times, timesReward } = call.player.adRI;
        const { count, cycle, reward } = tab.adCount[MILESTONE]!;
        if (timesReward[MILESTONE] || (cycle ? times.todayTimes : times.totalTiems) < count)
          throw new Refusal(RET.Refused);
        timesReward[MILESTONE] = true;
        grant(call, reward);
      },
    },
  },
} satisfies Feature;
