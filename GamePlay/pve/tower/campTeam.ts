// The towers of the camps let only their own heroes in.
import { tab } from "#content/tab";
import { getModel } from "#main/ModelManager";
import { Lang, LangWithParam } from "#main/text";
import { dialogWd1_1 } from "#uikit/openPopups";
import { formationOf } from "./towerRules";

/** Of the team that would go, those who may, or with `others` those who may not. */
export function climbers(towerId: number, others = false): number[] {
  const { zy } = tab.towerZ[towerId]!;
  const team = getModel("FormationModel").getHeroArrayByFormationType(formationOf(towerId), 0, undefined, true);
  return team.filter((id) => (!zy || tab.heroBase[id]?.lb2 === zy) !== others);
}

/** Goes on when the team may go as it is, or the player agrees that some wait outside. */
export function checkTeam(towerId: number, arrange: () => void, goOn: () => void): void {
  const camps = getModel("TowerCampModel");
  const { mc } = tab.towerZ[towerId]!;
  const title = Lang("ZYPT_25");
  const team = Lang("ZYPT_17");
  if (!climbers(towerId).length)
    dialogWd1_1({
      title,
      rxdesc: LangWithParam("ZYPT_24", [Lang(mc)]),
      lab1: team,
      callback1: arrange,
      lab2: Lang("CURRENCY_TEXT_4"),
    });
  else if (climbers(towerId, true).length && !camps.fmTipFlag)
    dialogWd1_1({
      title,
      rxdesc: Lang("ZYPT_18"),
      lab2: team,
      callback2: arrange,
      lab1: Lang("CURRENCY_TEXT_5"),
      callback1: goOn,
      tipType: 1,
      getTipFlag: () => camps.fmTipFlag,
      setTipFlag: () => camps.setFmTipFlag(),
    });
  else goOn();
}
