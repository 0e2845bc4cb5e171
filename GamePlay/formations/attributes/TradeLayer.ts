import { getModel } from "#main/ModelManager";
import { traded } from "#shared/teamChanges";
import { CrewLayer } from "./CrewLayer";

/** What the heroes of a team fight with. Two of them can trade it; their board saves it with the teams. */
export abstract class TradeLayer extends CrewLayer {
  protected abstract readonly what: "heroGridId" | "heroEquipId";

  protected tap(heroId: number): void {
    const { chosen } = this;
    if (!chosen || chosen === heroId) return this.choose(chosen ? 0 : heroId);
    const { formationType: type, teamIndex } = this.inData.parentView;
    const forms = getModel("FormationModel");
    const team = forms.getSaveClientFormationDataByType(type)!;
    team[teamIndex] = traded(team[teamIndex]!, chosen, heroId, this.what);
    forms.setSaveClientFormationData({ type, team });
    this.choose(0);
    this.hop(chosen, heroId);
  }
}
