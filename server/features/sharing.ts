// What players get for telling others of the game, and for taking part in its club in the messaging app.
import { TEA } from "#content/items";
import { tab } from "#content/tab";
import { RET } from "#proto/RET";
import { shareReward } from "../../GamePlay/social/sharing/shareRules";
import { type Feature, type Keeps, Refusal } from "../Feature";
import { grant } from "./items";

const ONCE = 1;

export const data = (): Keeps<"share" | "weChat"> => ({
  share: { counts: {}, totalReward: 0 },
  weChat: { taskReward: {} },
});

export default {
  whole: ["share"],
  newDay({ player }) {
    player.share = { counts: {}, totalReward: 0 };
  },
  services: {
    Player: {
      DailyShareReward(call, { type }) {
        const { share } = call.player;
        if (!tab.shareLink[type]) throw new Refusal(RET.Refused);
        const count = shareReward(share, type);
        share.counts[type] = (share.counts[type] ?? 0) + 1;
        share.totalReward += count;
        if (count) grant(call, [[TEA, count]]);
      },
      /** What somebody did in the club only the platform knows: so these are small, and there is one of each a day. */
      WeChatTakeTaskReward(call, { ids = [] }) {
        const { taskReward } = call.player.weChat;
        const today = call.clock.dayStart(call.clock.day());
        for (const id of ids) {
          const task = tab.gameHubTask[id];
          const taken = taskReward[id];
          if (!task || (taken && (task.rewardType === ONCE || taken >= today))) throw new Refusal(RET.Refused);
          taskReward[id] = call.now;
          grant(call, task.reward);
        }
      },
    },
  },
} satisfies Feature;
