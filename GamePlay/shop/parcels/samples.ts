/*
 * Sets up players for two samples of the parcel dialog: one holds parcels 2 and 1, the other
 * parcel 3, from which the player chooses one thing.
 */
import type { Samples } from "#main/BaseView";
import type { Call } from "../../../server/Feature";
import { offer } from "../../../server/features/dynamic";
import type { SamplePlayers } from "../../sampleGame";

export default { ActTiggerGiftDialog: undefined, "ActTiggerGiftDialog:choice": undefined } satisfies Samples;
const having =
  (...parcels: number[]) =>
  (call: Call) => {
    for (const id of parcels) offer(call, id);
  };
export const players: SamplePlayers = {
  ActTiggerGiftDialog: having(2, 1),
  "ActTiggerGiftDialog:choice": having(3),
};
