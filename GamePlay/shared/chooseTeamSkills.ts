import { tab } from "#content/tab";
import { ShowDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { ask } from "#net/ask";
import type { FormationType } from "./FormationType";
import { FormationUtils, usableSkills } from "./FormationUtils";
import { SystemUtils } from "./SystemUtils";

interface EditedTeam {
  type: FormationType;
  formationIndex: number;
  extendParam?: object;
}
export const mayChooseSkills = (): boolean => SystemUtils.isOpen("treasure");

/**
 * Opens the choice of the team's skills, once those that can't be used any more have left it. `saved`: the formation that
 * the board shows, which is the main line's as long as the edited one has none of its own.
 */
export function chooseTeamSkills(edited: EditedTeam, saved: FormationType, closed: () => void): void {
  const choose = () => ShowDialog("treasure", "TreasureSkillChangeDialog", edited, undefined, closed);
  const forms = getModel("FormationModel");
  const { type } = edited;
  const { team: count, customfm } = tab.bzxz[type]!;
  // A trial keeps its team itself.
  if (customfm) return choose();
  // Two teams are saved together, by their board.
  const teams = count > 1 && forms.getSaveClientFormationDataByType(type);
  if (teams) {
    const team = teams.map((one) => ({ ...one, skills: usableSkills(one.skills) }));
    forms.setSaveClientFormationData({ type, team });
    return choose();
  }
  FormationUtils.checkSkillFormation({
    type: saved,
    callback({ needCallserver, treasureGrids: skills }) {
      if (!needCallserver) return choose();
      const team = { ...forms.getDataByType(saved)![0]!, skills };
      ask("FormationServer", "Save", { form: { type: saved, team: [team] } }, choose);
    },
  });
}
