/*
 * Supplies the data with which the attribute pages and their dialogs are opened as samples, and
 * the changes to the sample player that some of them need first. The openers that are functions
 * put both teams into the edited state before they return their data.
 */
import type { Samples } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { FormationType } from "#shared/FormationType";
import { garage } from "../../gear/vehicles/samples";
import type { SamplePlayers } from "../../sampleGame";

const { DuelAttack } = FormationType;
/** Both teams are being edited. */
function edited(): void {
  const forms = getModel("FormationModel");
  forms.setSaveClientFormationData({ type: DuelAttack, team: forms.getClientFormationData(DuelAttack, 2) });
}
/**
 * A function, so that the teams are put into editing when a sample is opened and not when the
 * module loads.
 */
const page = () => {
  edited();
  return { parentView: { formationType: DuelAttack, teamIndex: 0, teamNum: 2 } };
};
/** Somebody wears everything, somebody half of it. */
const dressed: SamplePlayers["FormationAttributeLayer2"] = ({ player }) => {
  // The id sets everything: piece 3 has level 39 and quality 3, so the pieces can be told apart at
  // a glance.
  const piece = (id: number) => ({ id, level: 10 * id + 9, quality: id });
  player.heroes.grids[1]!.equips = [1, 2, 3, 4].map(piece);
  player.heroes.grids[5]!.equips = [1, 2].map(piece);
};
export const players: SamplePlayers = {
  FormationAttributeLayer2: dressed,
  FormationAttributeLayer3: garage,
  FormationAttributeBookChangeDialog: garage,
};

export default {
  FormationAttributeDialog() {
    edited();
    return { formationType: DuelAttack, formationIndex: 0 };
  },
  FormationAttributeLayer1: page,
  FormationAttributeLayer2: page,
  FormationAttributeLayer3: page,
  FormationAttributeBookChangeDialog: { heroId: 102, bookId: "1", bindCallBack: () => {} },
  "FormationAttributeBookChangeDialog:none": { heroId: 102, bookId: "", bindCallBack: () => {} },
} satisfies Samples;
