import { Setting } from "#content/tab";
import { screen } from "#engine/screen";
import { BaseLayer, ShowDialog, ShowTips, ShowView } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { I18N, Lang } from "#main/text";
import { ask } from "#net/ask";
import { send } from "#net/ServerManager";
import type { Team } from "#proto/gen/messages";
import { RET } from "#proto/RET";
import { getLoaclDataWithUId, setLoaclDataWithUId } from "#uikit/playerStorage";
import { SystemUtils } from "../../shell/SystemUtils";
import { admits, attackOf, exchanged, joined, moved } from "../changes";
import { confirmExchange, type Spot } from "../exchange/exchange";
import { FormationType, FormationUtils, SEATS } from "../FormationUtils";
import { emptyTeam, heroesOf, sameTeam } from "../teams";
import { heroesInOrder, stageLook } from "./looks";
import type { board } from "./parts";

export interface BoardData {
  /** The formation to edit; the main line's when it is left out. */
  fmType?: FormationType;
}

const { PVE } = FormationType;
const FIRST_UNLOCK_ANIM = "FIRST_UNLOCK_ANIM";
/** The stage from which on nobody is shown the free seats, in Setting. */
const KNOWS_SEATS = 5010;

/**
 * The board on which a formation is put together. Every change is saved at once. A mode of battle has a layer of its own
 * that adds what only this mode needs; the layer's host calls `refreshData` after changes.
 */
export abstract class FormationView<D extends BoardData = BoardData> extends BaseLayer<ReturnType<typeof board>, D> {
  /** What is edited and saved. */
  protected _defaultType = PVE;
  protected formationIndex = 0;
  /** Everybody is listed, not only who is free. */
  private showFormation = true;
  /** Whoever was tapped in the list while all seats were taken. */
  private selectHeroId = 0;
  /** The team as the player sees it: changes start from there. */
  private shown: Team = emptyTeam();

  override oninit(): void {
    const { ui } = this;
    this._defaultType = this.inData.fmType ?? PVE;
    ui.power.icon = "tex/ui/icon/power";
    ui.reset.text = Lang("CHARACTER_TEXT_30");
    ui.reset.onTap(() => this.reset());
    ui.seated.onTap(() => this.listSeated(!this.showFormation));
    ui.stage.tapped = (seat) => this.tapSeat(seat);
    ui.stage.dropped = (from, to) => this.drop(from, to);
    ui.heroes.picked = (id) => this.tapHero(id);
    ui.heroes.turned = () => this.select(0);
    this.resize();
    this.draw();
    this.showFreeSeats();
  }
  /** The stage reaches up to the edge of the screen. */
  override resize(): void {
    const top = this.node.toWorld(0, this.node.h / 2).y;
    this.ui.whole.node.replace({ top: top - screen.h / 2 });
  }
  refreshData(): void {
    if (this.rootNode.shown) this.draw();
  }
  override onShow(): void {
    this.selectHeroId = 0;
    this.draw();
  }

  // ---- what shows ----
  /** Until the own formation has been saved, the main line's stands in. */
  protected get formationType(): FormationType {
    return getModel("FormationModel").getDataByType(this._defaultType) ? this._defaultType : PVE;
  }
  protected get formationDatas(): Team[] {
    return getModel("FormationModel").getDataByType(this.formationType) ?? [];
  }
  protected get team(): Team {
    return this.formationDatas[this.formationIndex] ?? emptyTeam();
  }
  /** Whether a seat may be used, and what opens it. */
  protected checkPosUnlock(seat: number) {
    return SystemUtils.checkSystemOpen(`Position${seat}`);
  }
  private readonly isOpen = (seat: number): boolean => this.checkPosUnlock(seat)[0];

  protected draw(team = this.team): void {
    const { ui, formationType, formationIndex } = this;
    if (!sameTeam(team, this.shown)) this.selectHeroId = 0;
    this.shown = team;
    ui.stage.show(
      stageLook(team, (seat) => {
        const [open, , , opens = ""] = this.checkPosUnlock(seat);
        return open ? undefined : opens;
      }),
    );
    ui.power.show(getModel("FormationModel").getPowerByFormationType(formationType, formationIndex));
    ui.reset.visible = this._defaultType !== PVE && formationType === this._defaultType;
    this.drawHeroes();
  }
  private drawHeroes(): void {
    const seated = new Set(heroesOf(this.shown));
    const all = heroesInOrder(this.formationType);
    this.ui.stage.callFor(this.selectHeroId);
    this.ui.heroes.show(this.showFormation ? all : all.filter((id) => !seated.has(id)), (id) => ({
      seated: seated.has(id),
      chosen: id === this.selectHeroId,
    }));
  }
  private listSeated(on: boolean): void {
    this.showFormation = on;
    this.ui.seated.pic = `tex/ui/btn/sq/${on ? "second" : "off"}S`;
    this.drawHeroes();
  }
  /** Again: nobody. */
  private select(heroId: number): void {
    this.selectHeroId = heroId === this.selectHeroId ? 0 : heroId;
    this.drawHeroes();
  }
  /** Once in the first stages: here is room for more. */
  private showFreeSeats(): void {
    const known = getModel("BattleModel").getStageId() >= Number(Setting[KNOWS_SEATS]);
    const free = SEATS.filter((seat) => !this.team.grid[seat] && this.isOpen(seat));
    if (known || !free.length || getLoaclDataWithUId(FIRST_UNLOCK_ANIM)) return;
    for (const seat of free) this.ui.stage.glow(seat);
    setLoaclDataWithUId(FIRST_UNLOCK_ANIM, true);
  }

  // ---- seats ----
  private tapSeat(seat: number): void {
    const heroId = this.shown.grid[seat]?.heroId;
    const [open, , , , why] = this.checkPosUnlock(seat);
    if (!open) return ShowTips(why ?? Lang("HERO_16"));
    if (!heroId) return;
    if (!this.selectHeroId) this.onHeroesDown(heroId);
    else if (admits(seat, this.selectHeroId) || this.fightAlike(heroId))
      this.switchCommander(heroId, this.selectHeroId);
  }
  private drop(from: number, to: number): void {
    const heroId = this.shown.grid[from]!.heroId;
    if (!this.isOpen(to)) ShowTips(Lang("HERO_16"));
    else if (!admits(to, heroId)) this.sayRefused(heroId);
    else this.saveFormation(moved(this.shown, from, to));
  }
  private sayRefused(heroId: number): void {
    ShowTips(Lang(attackOf(heroId) === FormationUtils.HERO_AT_TYPE.AT_JIN ? "HERO_15" : "HERO_14"));
  }

  // ---- the list ----
  private tapHero(heroId: number): void {
    const { selectHeroId, shown } = this;
    if (!heroesOf(shown).includes(heroId)) {
      const team = joined(shown, heroId, this.isOpen);
      if (team) this.saveFormation(team);
      else this.select(heroId);
    } else if (!selectHeroId) this.onHeroesDown(heroId);
    else if (this.fightAlike(heroId)) this.switchCommander(heroId, selectHeroId);
  }
  private fightAlike(heroId: number): boolean {
    const alike = attackOf(heroId) === attackOf(this.selectHeroId);
    if (!alike) this.sayRefused(this.selectHeroId);
    return alike;
  }

  // ---- somebody else for a place ----
  private spot(heroId: number): Spot {
    return { heroId, formationType: this.formationType, formationIndex: this.formationIndex };
  }
  /** The hero's card, from which another one can take over. */
  protected onHeroesDown(heroId: number): void {
    const layerData = { title: Lang("HERO_18"), leftLab: I18N("取消"), rightLab: I18N("无损换人") };
    const rightCallback = () => this.switchCommanderList(heroId);
    ShowDialog("formationView", "FormationCommonDialog", { ...this.spot(heroId), layerData, rightCallback });
  }
  protected switchCommanderList(heroId: number): void {
    ShowView("formationView", "FormationListDialog", {
      ...this.spot(heroId),
      switchCall: (newcomer) => this.switchCommander(heroId, newcomer),
      callback: () => this.onHeroesDown(heroId),
    });
  }
  protected switchCommander(heroId: number, switchId: number): void {
    confirmExchange(this.spot(heroId), switchId, () => this.saveFormation(exchanged(this.shown, heroId, switchId)));
  }

  // ---- saving ----
  /** It shows at once; a refusal takes it back. */
  protected saveFormation(team: Team): void {
    this.draw(team);
    send("FormationServer", "Save", { form: { type: this._defaultType, team: [team] } }, ({ code }) => {
      if (code === RET.Success) ShowTips(Lang("HERO_22"));
      this.draw();
    });
  }
  /** The main line's formation stands in again. */
  private reset(): void {
    ask("FormationServer", "Delete", { fType: this._defaultType }, () => {
      ShowTips(Lang("CHARACTER_TEXT_31"));
      getModel("FormationModel").resetData(this._defaultType);
      this.draw();
    });
  }
}
