// The player in a union. The unions themselves stand in unions.ts.
import type { Feature, Keeps } from "../../Feature";
import { leave, ownUnion, tellUnion, unionOf } from "./unions";

/** The day's share of it. */
const freshDay = () => ({
  donateReward: 0,
  freeDonate: 0,
  coinDonate: 0,
  diamondDonate: 0,
  hasHelp: {},
  sendThanks: [],
  task: { jobs: [] },
});
export const data = (): Keeps<"guildP"> => ({
  guildP: {
    ...freshDay(),
    base: { guildId: 0, transCD: 0, cd: 0 },
    today: { donateFund: 0 },
    recruitCD: 0,
    recruitNum: 0,
    leaveNum: 0,
    redEnvelope: { grabRedEnvelope: 0, redEnvCount: 0 },
    req: { num: 0 },
    // The help board travels with the union itself.
    needHelpInfo: { needHelpInfo: {} },
    hasBeHelpedNum: { hasBeHelpedNum: {} },
  },
});

export default {
  newDay({ player: { guildP } }) {
    Object.assign(guildP, freshDay());
    guildP.redEnvelope.grabRedEnvelope = 0;
  },
  deleted(call) {
    if (unionOf(call)) leave(call);
  },
  changed(call) {
    const own = unionOf(call)?.members[call.id];
    if (own) own.power = call.player.user.power;
  },

  services: {
    Guild: {
      /** Also asked at each login: of what happened meanwhile the player has heard nothing. */
      GetInfo(call) {
        const union = ownUnion(call);
        tellUnion(call, union, [call.id]);
        return { title: union.members[call.id]?.title };
      },
    },
  },
} satisfies Feature;
