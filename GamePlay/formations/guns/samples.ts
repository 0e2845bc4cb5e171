/*
 * Supplies sample input for the two views in which a gun is chosen, and one prepared player for
 * both.
 */
import type { Samples } from "#main/BaseView";
import { FormationType } from "#shared/FormationType";
import type { Call } from "../../../server/Feature";
import { join } from "../../../server/features/heroes";
import type { SamplePlayers } from "../../sampleGame";

const [SODA, TOAST] = [1001, 1002];

export default {
  "Formation_Main:guns": {},
  FormationChangeDialog: { formationType: FormationType.PVE },
} satisfies Samples;

/** Two guns to choose from, and a third one halfway. */
function collector(call: Call): void {
  join(call, SODA);
  // Item 113000 + 1002 = 114002 is the third gun's part; 18 leave its row with unfinished
  // progress.
  call.player.bag.items.push({ id: 113_000 + TOAST, count: 18 });
}
export const players: SamplePlayers = { "Formation_Main:guns": collector, FormationChangeDialog: collector };
