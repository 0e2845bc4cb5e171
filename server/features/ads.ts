// Videos that pay with a draw: for each as often a day as the table says, and only where the server has switched it on.
import { tab } from "#content/tab";
import { RET } from "#proto/RET";
import { type Call, type Feature, Refusal } from "../Feature";
import { appraiseByVideo } from "./appraisal";
import { hireByVideo } from "./draw";
import { spinByVideo } from "./spins";

const draws: { [ad: number]: (call: Call) => void } = {
  1: spinByVideo,
  2: (call) => hireByVideo(call, false),
  3: (call) => hireByVideo(call, true),
  4: appraiseByVideo,
};

export default {
  services: {
    Player: {
      WatchAdvWithRewards(call, { id }) {
        const { adRI, switch: on } = call.player;
        const row = tab.advertiseAdd[id];
        const watched = adRI.adInfos[id] ?? 0;
        if (!row || !draws[id] || !on.ids.includes(row.systemSwitch) || watched >= row.time)
          throw new Refusal(RET.Refused);
        adRI.adInfos[id] = watched + 1;
        adRI.times.todayTimes++;
        adRI.times.totalTiems++;
        draws[id](call);
      },
    },
  },
} satisfies Feature;
