import type { Samples } from "#main/BaseView";
import type { SamplePlayers } from "../sampleGame";
import { FormationType } from "./FormationUtils";

const spot = { heroId: 105, formationType: FormationType.PVE };

/** Two seats are free, one of them closed. */
const twoFree: SamplePlayers["Formation_Main"] = ({ player }) => {
  const { grid } = player.forms.forms[0]!.team[0]!;
  delete grid[1];
  delete grid[6];
};
export const players: SamplePlayers = { "Formation_Main:free": twoFree };

export default {
  Formation_Main: {},
  "Formation_Main:free": {},
  FormationListDialog: { ...spot, switchCall: () => {} },
  FormationCommonDialog: { ...spot, type: 3, switchId: 107 },
  "FormationCommonDialog:card": spot,
  "FormationCommonDialog:refund": { ...spot, type: 2 },
} satisfies Samples;
