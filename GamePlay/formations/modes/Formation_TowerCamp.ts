/*
 * Limits a team to the one camp that the tower in the opening data asks for. A single test of a
 * hero's camp orders and darkens the picker, greys seats, filters bonds and refuses replacements.
 * Heroes of other camps stay visible, since the main line's team may stand in and hold some; the
 * automatic button swaps them out and saves the result.
 */
import { tab } from "#content/tab";
import type { Ui } from "#engine/prefab";
import { ShowTips } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, I18N, Lang } from "#main/text";
import { FormationType } from "#shared/FormationType";
import { HeroesUtils } from "#shared/HeroesUtils";
import { inPlaceOfOthers } from "#shared/teamChanges";
import { type Bond, heroesOf } from "#shared/teams";
import type { SeatLook } from "../board/BoardSeat";
import { type BoardData, FormationView } from "../board/FormationView";
import type { PickLook } from "../board/HeroPicker";
import { heroesInOrder } from "../board/looks";
import type { CampLook } from "../camps/campLooks";
import type prefab from "./Formation_TowerCamp.prefab";

/** A tower that only one camp may climb. */
export class Formation_TowerCamp extends FormationView<BoardData & { extendParam: { towerId: number } }> {
  declare ui: Ui<typeof prefab>;

  private get tower() {
    return tab.towerZ[this.inData.extendParam.towerId]!;
  }
  /**
   * An arrow function, so it keeps `this` when handed bare to some(), every() or
   * inPlaceOfOthers(). It looks the tower up only when called, not while the view is being
   * constructed.
   */
  private readonly checkHeroCamp = (heroId: number): boolean => tab.heroBase[heroId]!.lb2 === this.tower.zy;

  override oninit(): void {
    const { ui, tower } = this;
    ui.campIcon.pic = HeroesUtils.getHeroCampPath(0, tower.zy);
    ui.campRule.text = format(Lang("ZYPT_14"), Lang(tower.mc));
    // Without a single hero of the camp there is nobody to bring in, so the button is hidden.
    ui.auto.visible = this.listed().some(this.checkHeroCamp);
    ui.auto.onTap(() => this.onAutoGoFormation());
    super.oninit();
  }

  // ---- who may climb, and who has to wait outside ----
  protected override listed(): readonly number[] {
    return heroesInOrder(this.formationType, (id) => (this.checkHeroCamp(id) ? 0 : 1));
  }
  protected override pickLook(heroId: number): PickLook {
    const look = super.pickLook(heroId);
    return this.checkHeroCamp(heroId) ? look : { ...look, dark: true, mark: { text: Lang("ZYPT_19"), color: "red" } };
  }
  protected override seatLook(seat: number): SeatLook {
    const look = super.seatLook(seat);
    // An empty seat has no hero to test and keeps its look.
    return !look.hero || this.checkHeroCamp(look.hero.id) ? look : { ...look, grey: true, mark: Lang("ZYPT_19") };
  }
  protected override campLooks(): CampLook[] {
    return super.campLooks().filter(({ camp }) => camp === this.tower.zy);
  }
  /** Only while the main line's team stands in. */
  protected override get isHelped(): boolean {
    return this.formationType === FormationType.PVE;
  }
  protected override campCounts() {
    const { formationType, formationIndex } = this;
    if (this.isHelped) return undefined;
    return getModel("FormationModel").getFormationCampNum(formationType, formationIndex, []);
  }
  protected override getFateData(): readonly Bond[] {
    // One hero from another camp is enough to drop a bond, as it could not be completed here.
    return super.getFateData().filter(({ fh }) => fh.every(this.checkHeroCamp));
  }
  /**
   * Refusing also shows a tip that names the camp, so this is more than a silent test.
   */
  protected override checkHeroReplace(heroId: number): boolean {
    const may = this.checkHeroCamp(heroId);
    if (!may) ShowTips(format(I18N("这里只让{0}阵营的英雄上楼"), Lang(this.tower.mc)));
    return may;
  }

  /** Whoever has to wait outside is replaced by the best who fights alike. */
  private onAutoGoFormation(): void {
    const seated = heroesOf(this.shown);
    // Leaves out who is seated already, so nobody can be put in twice. The order of the picker is
    // kept for the candidates.
    const free = this.listed().filter((id) => this.checkHeroCamp(id) && !seated.includes(id));
    this.saveFormation(inPlaceOfOthers(this.shown, this.checkHeroCamp, free));
  }
}
