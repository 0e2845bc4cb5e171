import { tab } from "#content/tab";
import { BaseDialog } from "#main/BaseView";
import { Lang } from "#main/text";
import type { FormationType } from "#shared/FormationUtils";
import type { CampCount } from "#shared/teams";
import { campsOfTeams } from "./campsOfTeams";
import type prefab from "./FormationEffectHint1.prefab";
import { showCamp } from "./showCamp";

/** What every camp brings the team that is put together, and how far it is. */
export class FormationEffectHint1 extends BaseDialog<
  typeof prefab,
  { formationType: FormationType; teamIndex?: number; counts?: { [camp: number]: CampCount } }
> {
  override oninit(): void {
    const { formationType, teamIndex, counts = campsOfTeams(formationType, teamIndex) } = this.inData;
    this.ui.tips.text = Lang("CAMP_ADD_DES_2");
    this.ui.camps.show(Object.keys(tab.camp).map(Number), (cell, camp) =>
      showCamp(cell, camp, counts[camp]?.campNum, tab.bzxz[formationType]?.ca),
    );
  }
}
