import type { Ui } from "#engine/prefab";
import { tween } from "#engine/tween";
import { BaseLayer } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, I18N } from "#main/text";
import { HeroesUtils } from "#shared/HeroesUtils";
import { faceLook } from "#uikit/icons/faceLook";
import type { HeroRecord } from "../../heroes/models/records";
import type { FormationAttributeDialog } from "./FormationAttributeDialog";
import type { tradePage } from "./parts";

type Page = ReturnType<typeof tradePage>;
export type CrewCell = Ui<Page>["crew"]["cells"][number]["ui"];
type Host = Pick<FormationAttributeDialog, "formationType" | "teamIndex" | "teamNum">;
const HOP = 0.12;

/** The heroes of a team, what they bring along, and a button to change it. */
export abstract class CrewLayer extends BaseLayer<Page, { parentView: Host }> {
  /** What there is to do, while nobody is chosen. */
  protected abstract readonly hint: string;
  /** Wants to trade. */
  protected chosen = 0;
  private crew: readonly number[] = [];

  protected abstract fill(cell: CrewCell, hero: HeroRecord): void;
  protected abstract tap(heroId: number): void;

  override oninit(): void {
    this.draw();
  }
  override onShow(): void {
    this.choose(0);
  }
  refreshData(): void {
    this.choose(0);
  }
  protected choose(heroId: number): void {
    this.chosen = heroId;
    this.draw();
  }

  private draw(): void {
    const { ui, chosen } = this;
    const { formationType: type, teamIndex, teamNum } = this.inData.parentView;
    const mode = teamNum > 1 ? 1 : undefined;
    const crew = getModel("FormationModel").getHeroArrayByFormationType(type, teamIndex, mode);
    this.crew = crew;
    ui.none.visible = !crew.length;
    if (!crew.length) ui.none.show(I18N("这队还没人上班"));
    ui.hint.text = chosen ? format(I18N("谁和{0}换？"), HeroesUtils.nameOf(chosen)) : I18N(this.hint);
    ui.hint.visible = crew.length > 1 && teamNum > 1;
    ui.crew.show(
      crew,
      (cell, heroId) => {
        const hero = getModel("HeroesModel").getDataById(heroId, type, teamIndex, mode)!;
        const { level, star, skinId, stage } = hero;
        cell.face.show({ ...faceLook({ itemId: heroId, level, star, skinId }), camp: undefined, job: undefined });
        cell.name.text = HeroesUtils.nameOf(heroId, stage);
        cell.card.pic = heroId === chosen ? "tex/ui/panel/lord" : "tex/ui/panel/card";
        cell.trade.visible = ui.hint.visible;
        cell.trade.text = I18N(!chosen ? "更换" : heroId === chosen ? "取消" : "跟我换");
        cell.trade.color = !chosen || heroId === chosen ? "second" : "main";
        this.fill(cell, hero);
      },
      { trade: (heroId) => this.tap(heroId) },
    );
  }
  /** What has changed hops. */
  protected hop(...heroes: number[]): void {
    for (const [i, { ui }] of this.ui.crew.cells.entries())
      if (heroes.includes(this.crew[i]!))
        tween(ui.card.node).to(HOP, { scale: 1.05 }, "quadOut").to(HOP, { scale: 1 }, "quadIn").start();
  }
}
