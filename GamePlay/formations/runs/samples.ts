/*
 * Gives the adventure and trial screens the data they are opened with and, under the same key in
 * `players`, a change to the player for those that need one. Keys missing from `players` go
 * without such a change.
 */
import type { Samples } from "#main/BaseView";
import { FormationType } from "#shared/FormationType";
import type { SamplePlayers } from "../../sampleGame";

/** Two wait on the bench. */
const benched: NonNullable<SamplePlayers["Formation_Main"]> = ({ player: { rogue } }) => {
  // Places 2 and 4 stay empty.
  rogue.battleInfo.candidate = { 1: 106, 3: 107 };
};
/** Some way on: hardly anybody is unhurt, and one can't go on. */
const wounded: typeof benched = (call) => {
  benched(call);
  const { rogue, forms } = call.player;
  // Cloned, so that the adventure's team and the main line's share no seats.
  forms.forms.push({ type: FormationType.Rogue, team: structuredClone(forms.forms[0]!.team) });
  rogue.prepare = true;
  // Hero 102 is the one at 0; 107 is hurt on the bench, and 106 beside him has no entry.
  rogue.battleInfo.heroes = { 101: 22, 102: 0, 103: 46, 104: 88, 105: 71, 107: 35 };
};
export const players: SamplePlayers = {
  "Formation_Explore:bench": benched,
  Formation_Explore2: wounded,
  ExplorationFormationDialog: wounded,
  "FormationDialog:run": wounded,
};

const run = { fmType: FormationType.Rogue };
const trial = (ysgId: number) => ({
  fmType: FormationType.Draw,
  extendParam: { showChangeBtn: true, openId: 1, themeId: 1, ysgId },
});
const callback = () => {};

export default {
  "FormationDialog:explore": { ...run, callback },
  "FormationDialog:run": { ...run, callback, extendParam: { customFmLayer: "Formation_Explore2" } },
  "FormationDialog:trial": { ...trial(101), callback },
  Formation_Explore: run,
  "Formation_Explore:bench": run,
  Formation_Explore2: run,
  ExplorationFormationDialog: run,
  Formation_Draw: trial(101),
} satisfies Samples;
