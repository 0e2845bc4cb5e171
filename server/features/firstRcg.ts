// The Starter: one small purchase, and gifts on three days.
import { tab } from "#content/tab";
import { RET } from "#proto/RET";
import { isEmpty, waiting } from "../../GamePlay/shop/starter/starterRules";
import { type Feature, Refusal } from "../Feature";
import { isDue } from "../welcome";
import { runningWith } from "./activities";
import { grant } from "./items";

/** The type of its activity. */
const STARTER = 2;

/** Its hero, when bought before the chests bring them to everybody: then their pieces lie there. 0: nobody is awaited. */
export const own = () => ({ boughtEarly: 0 });

export default {
  activities: {
    [STARTER]: { part: "first", first: ({ openId }) => ({ openId, activeTime: 0, ids: [] }), isFinished: isEmpty },
  },

  sells(product) {
    const row = Object.values(tab.firstRecharge).find((one) => one!.rechargeId === product);
    return (
      row && {
        refusal({ player }) {
          const record = player.act.first.find(({ openId }) => openId === row.id);
          return !record || record.activeTime ? RET.Refused : undefined;
        },
        /** Whoever has paid sees at once what for. */
        give(call) {
          const record = call.player.act.first.find(({ openId }) => openId === row.id)!;
          record.activeTime = call.now;
          record.ids = [1];
          const hero = row.gift[0]!.map(([item]) => item).find((item) => tab.heroBase[item]);
          if (hero && !call.player.heroes.hero[hero] && !isDue(call, hero)) call.own.boughtEarly = hero;
          grant(call, row.gift[0]!);
        },
      }
    );
  },

  services: {
    FirstRcg: {
      TakeReward(call, { openId, ids = [] }) {
        const { record } = runningWith(call, "first", openId);
        if (!record.activeTime) throw new Refusal(RET.ActFirstRcgNotActive);
        for (const day of ids) {
          if (record.ids.includes(day)) throw new Refusal(RET.ActFirstRcgRewardAlreadyTaken);
          if (!waiting(record, call.now).includes(day)) throw new Refusal(RET.Refused);
          record.ids.push(day);
          grant(call, tab.firstRecharge[openId]!.gift[day - 1]!);
        }
      },
    },
  },
} satisfies Feature;
