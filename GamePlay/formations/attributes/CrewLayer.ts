import type { CellOf } from "#engine/list/TableView";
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
export type CrewCell = CellOf<Ui<Page>["crew"]>;
export type Room = Ui<Page>;
type Host = Pick<FormationAttributeDialog, "formationType" | "teamIndex" | "teamNum"> & { close?(): void };
const HOP = 0.12;

/** The heroes of a team and what they bring along; a tap on one of them changes it. */
export abstract class CrewLayer extends BaseLayer<Page, { parentView: Host }> {
  /** What there is to do, while nobody is chosen. */
  protected abstract readonly hint: string;
  /** Wants to trade. */
  protected chosen = 0;
  protected crew: readonly number[] = [];

  protected abstract fill(cell: CrewCell, hero: HeroRecord): void;
  protected abstract tap(heroId: number): void;
  protected abstract showRoom(ui: Room): void;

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

  protected get mayChange(): boolean {
    return this.crew.length > 1 && this.inData.parentView.teamNum > 1;
  }
  /** Two teams are read as they are being edited. */
  private get mode(): 1 | undefined {
    return this.inData.parentView.teamNum > 1 ? 1 : undefined;
  }
  protected recordOf(heroId: number): HeroRecord {
    const { formationType: type, teamIndex } = this.inData.parentView;
    return getModel("HeroesModel").getDataById(heroId, type, teamIndex, this.mode)!;
  }

  private draw(): void {
    const { ui, chosen } = this;
    const { formationType: type, teamIndex } = this.inData.parentView;
    const crew = getModel("FormationModel").getHeroArrayByFormationType(type, teamIndex, this.mode);
    this.crew = crew;
    ui.none.visible = !crew.length;
    if (!crew.length)
      ui.none.show(I18N("这队还没人上班，帽子都闲着。"), I18N("布阵"), () => this.inData.parentView.close?.());
    const { mayChange } = this;
    ui.hint.text = chosen ? format(I18N("谁和{0}换？"), HeroesUtils.nameOf(chosen)) : I18N(this.hint);
    ui.hintPill.visible = mayChange;
    this.showRoom(ui);
    ui.crew.show(
      crew,
      (cell, heroId) => {
        const hero = this.recordOf(heroId);
        const { level, star, skinId } = hero;
        cell.face.show({ ...faceLook({ itemId: heroId, level, star, skinId }), camp: undefined, job: undefined });
        cell.name.text = HeroesUtils.nameOf(heroId);
        cell.card.pic = heroId === chosen ? "tex/ui/panel/lord" : "tex/ui/panel/card";
        this.fill(cell, hero);
        // The whole card is one button.
        for (const { node } of [cell.face, ...cell.gear.cells.map(({ piece }) => piece)]) node.touch = undefined;
      },
      { card: (heroId) => mayChange && this.tap(heroId) },
    );
  }
  /** What has changed hops. */
  protected hop(...heroes: number[]): void {
    for (const [i, { ui }] of this.ui.crew.cells.entries())
      if (heroes.includes(this.crew[i]!))
        tween(ui.card.node).to(HOP, { scale: 1.05 }, "quadOut").to(HOP, { scale: 1 }, "quadIn").start();
  }
}
