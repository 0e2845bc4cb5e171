import { getModel } from "#main/ModelManager";
import { traded } from "#shared/teamChanges";
import { heroPicture } from "#uikit/icons/heroPicture";
import { CrewLayer, type Room } from "./CrewLayer";

/** What the heroes of a team fight with. Two of them can trade it; their board saves it with the teams. */
export abstract class TradeLayer extends CrewLayer {
  protected abstract readonly what: "heroGridId" | "heroEquipId";

  /** Who has traded last stays until somebody else wants to. */
  private done: readonly number[] = [];

  override oninit(): void {
    super.oninit();
    this.ui.trade.onTap(() => {
      const [one, other] = this.pair;
      if (one && other) this.trade(one, other);
    });
  }
  /** Who stands in the room: whoever was chosen, else the last two, else the highest level and the lowest. */
  private get pair(): readonly number[] {
    const { chosen, crew, done } = this;
    if (chosen) return [chosen];
    if (done.length && done.every((hero) => crew.includes(hero))) return done;
    const byLevel = [...crew].sort((a, b) => this.recordOf(b).level - this.recordOf(a).level);
    return [byLevel[0]!, byLevel.at(-1)!];
  }

  protected showRoom({ garage, traders, trade, first, second, firstNumber, secondNumber }: Room): void {
    garage.visible = false;
    traders.visible = this.mayChange;
    if (!this.mayChange) return;
    const { pair } = this;
    trade.visible = pair.length > 1;
    for (const [i, [place, number]] of [[first, firstNumber] as const, [second, secondNumber] as const].entries()) {
      const hero = pair[i];
      place.visible = !!hero;
      number.visible = !hero;
      if (hero) place.show(heroPicture(hero));
    }
  }
  protected tap(heroId: number): void {
    const { chosen } = this;
    if (!chosen || chosen === heroId) this.choose(chosen ? 0 : heroId);
    else this.trade(heroId, chosen);
  }
  private trade(one: number, other: number): void {
    const { formationType: type, teamIndex } = this.inData.parentView;
    const forms = getModel("FormationModel");
    const team = forms.getSaveClientFormationDataByType(type)!;
    team[teamIndex] = traded(team[teamIndex]!, other, one, this.what);
    forms.setSaveClientFormationData({ type, team });
    this.done = [one, other];
    this.choose(0);
    this.hop(one, other);
  }
}
