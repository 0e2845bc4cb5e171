import { tab } from "#content/tab";
import { getModel } from "#main/ModelManager";
import type { FormationType } from "#shared/FormationUtils";
import type { CampCount } from "#shared/teams";

type Counts = { [camp: number]: CampCount };

/** Of two teams that fight one after the other both count, and whoever helps is with each. */
export function addCamps(teams: readonly Counts[]): Counts {
  const sum: Counts = {};
  for (const counts of teams)
    for (const [camp, { heroIdArr, campNum }] of Object.entries(counts)) {
      const before = sum[Number(camp)];
      sum[Number(camp)] = {
        heroIdArr: [...(before?.heroIdArr ?? []), ...heroIdArr],
        campNum: (before?.campNum ?? 0) + campNum,
      };
    }
  return sum;
}
/** The camps of a formation as it stands, with the hired helper. */
export function campsOfTeams(type: FormationType, teamIndex = 0): Counts {
  const forms = getModel("FormationModel");
  const help = getModel("BattleModel").getBattleHelpUseHero();
  if (tab.bzxz[type]?.team !== 2) return forms.getFormationCampNum(type, teamIndex, help);
  return addCamps([0, 1].map((team) => forms.getFormationCampNum(type, team, help, 1)));
}
