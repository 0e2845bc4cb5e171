/*
 * Prepares sample players for two states of the dialog: not bought yet, and bought a day ago.
 */
import type { Samples } from "#main/BaseView";
import type { Call } from "../../../server/Feature";
import { grantProduct } from "../../../server/features/recharge";
import type { SamplePlayers } from "../../sampleGame";

const STARTER = 11;
const DAY = 86_400;
const anew = ({ player }: Call) => void Object.assign(player.act.first[0]!, { activeTime: 0, ids: [] });

export default { FirstRcgView: undefined, "FirstRcgView:bought": undefined } satisfies Samples;
export const players: SamplePlayers = {
  FirstRcgView: anew,
  "FirstRcgView:bought"(call) {
    anew(call);
    grantProduct(call, STARTER);
    // A day and a minute back: 86,460 / 86,400 rounds up to day 2, so the second tier waits.
    call.player.act.first[0]!.activeTime -= DAY + 60;
  },
};
