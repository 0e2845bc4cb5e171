import { getModel } from "#main/ModelManager";
import { Lang, LangWithParam } from "#main/text";
import type { FormationType } from "#shared/FormationUtils";
import { HeroesUtils } from "#shared/HeroesUtils";
import { faceLook } from "#uikit/icons/faceLook";
import { HintPanel } from "#uikit/popups/tips/HintPanel";
import { attributeText } from "../../heroes/attributeText";
import { type CampHero, campCrew } from "./campCrew";
import type prefab from "./FormationEffectHint2.prefab";
import { showCamp } from "./showCamp";
import { ALL_TIERS, campTotals } from "./tiers";

export interface CampInBattle {
  campId?: number;
  /** The player's formation that fights; none for heroes of somebody else, who are all in `addHeroes`. */
  formationType?: FormationType;
  teamIndex?: number;
  addHeroes?: readonly CampHero[];
  /** Tiers that count in this battle. */
  campAddCount?: number;
  isHideArrow?: boolean;
}
const COLUMNS = 3;
const LINE = 136;
const MOST_LINES = 2;

/** In a battle: what a camp brings, who of it fights, and who else could. */
export class FormationEffectHint2 extends HintPanel<typeof prefab, CampInBattle> {
  override oninit(): void {
    const { ui } = this;
    const { campId = 1, formationType, teamIndex, addHeroes = [], campAddCount = ALL_TIERS } = this.inData.data;
    const counts = getModel("FormationModel").getFormationCampNum(formationType ?? null, teamIndex, addHeroes);
    showCamp(ui, campId, counts[campId]?.campNum, campAddCount);
    ui.tips.text = Lang("CAMP_ADD_DES_2");
    const totals = campTotals(counts, campAddCount).map(([attribute, sum]) => attributeText(attribute, sum));
    ui.all.text = LangWithParam("CAMP_ADD_DES_3", totals);
    const crew = campCrew(campId, addHeroes, formationType);
    ui.heroes.node.replace({ h: LINE * Math.min(Math.ceil(crew.length / COLUMNS), MOST_LINES) });
    ui.heroes.show(crew, (cell, { hero, seated }) => {
      const { id, level, star, skinId, stage } = hero;
      // All heroes here are of this camp.
      cell.face.show({ ...faceLook({ itemId: id, level, star, skinId }), camp: undefined, job: undefined });
      cell.tick.visible = seated;
      cell.who.text = HeroesUtils.nameOf(id, stage);
    });
  }
  override placed(): void {
    if (!this.inData.data.isHideArrow) super.placed();
  }
}
