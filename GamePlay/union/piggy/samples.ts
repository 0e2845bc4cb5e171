/*
 * Supplies the piggy bank's dialog with sample players and data, one with 480 in the fund and one
 * with 1040. Both take their log from a GetLog request; given() returns the function that prepares
 * the guild and the player for it.
 */
import { DIAMONDS, GOLD } from "#content/items";
import type { Samples } from "#main/BaseView";
import { ask } from "#net/ask";
import type { Donation } from "#proto/gen/messages";
import type { Call } from "../../../server/Feature";
import { addFund } from "../../../server/features/guild/unions";
import { credit } from "../../../server/features/items";
import type { SamplePlayers } from "../../sampleGame";
import { inGuild } from "../sampleMember";

const log = () =>
  new Promise<{ logs: Donation[] }>((done) => ask("GuildServer", "GetLog", {}, ({ logs }) => done({ logs })));

export default { UnionDonateDialog: log, "UnionDonateDialog:full": log } satisfies Samples;

const given = (fund: number, boxes: number) => (call: Call) => {
  const union = inGuild(call);
  credit(call, GOLD, 20_000);
  credit(call, DIAMONDS, 300);
  // Emptied before the fund is added, so no earlier donations remain in the sample.
  union.donated = {};
  addFund(call, union, fund);
  call.player.guildP.donateReward = boxes;
};
export const players: SamplePlayers = {
  UnionDonateDialog: given(480, 2),
  "UnionDonateDialog:full": (call) => {
    // The common setup runs first; the day's used-up turns are then laid over it.
    given(1040, 3)(call);
    Object.assign(call.player.guildP, { freeDonate: 2, coinDonate: 3, diamondDonate: 1 });
  },
};
