import { tab } from "#content/tab";
import { hasAsset } from "#engine/assets";
import { getModel } from "#main/ModelManager";
import { FormationType } from "#shared/FormationUtils";
import { heroesOf } from "#shared/teams";
import { groundOf } from "../../battle/render/scene/Background";
import { BattleMode } from "../../battle/sim/enums";

/** Pictures that a player should find in place after the login: the street and who holds it. */
export function firstSight(): string[] {
  const ground = groundOf(BattleMode.Mainline, tab.stage[getModel("BattleModel").getStageId()]!).index;
  const heroes = getModel("HeroesModel");
  const bunker = tab.heroStage[heroes.getLairdData().stage]?.bunker ?? 1;
  const [team] = getModel("FormationModel").getDataByType(FormationType.PVE) ?? [];
  const arts = heroesOf(team).map((id) => `tex/role/${heroes.getHeroArtByHeroId(id, 1)?.art}`);
  // What stands along the street shares two pages: one with signs, one without.
  const along = ["tex/sf/shopTea", "tex/sf/lamp"];
  return [`tex/bg/${ground}/bg`, `tex/bg/${ground}/line`, `tex/sf/bunker${bunker}`, ...arts, ...along].filter(hasAsset);
}
