/*
 * Two samples of MidasDialog; the used one starts with 1 free touch and 2 for diamonds counted.
 */
import type { Samples } from "#main/BaseView";
import type { SamplePlayers } from "../../sampleGame";

export default { MidasDialog: undefined, "MidasDialog:used": undefined } satisfies Samples;
export const players: SamplePlayers = {
  "MidasDialog:used": ({ player }) => void Object.assign(player.midas, { freeTimes: 1, diamondTimes: 2 }),
};
