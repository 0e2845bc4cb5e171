// The board on which a formation is put together. How a mode of battle gets its own:
// - `Formation_<Mode>.prefab.ts` is `board()`, with what only this mode shows in the place meant for it (parts.ts);
//   `Formation_<Mode>.ts` is a class on top of this one. With nodes of its own it says `declare ui: Ui<typeof prefab>`.
// - What is marked "open" below can be replaced. `draw` follows every change; to show more, call it first.
// - A further tab of the list, such as the guns: `ui.heroes.addPage`, with the node that lies over the heroes then.
import { Setting, tab } from "#content/tab";
import type { Node } from "#engine/Node";
import { screen } from "#engine/screen";
import { BaseLayer, ShowDialog, ShowTips, ShowView } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { I18N, Lang } from "#main/text";
import { ask } from "#net/ask";
import { send } from "#net/ServerManager";
import type { Team } from "#proto/gen/messages";
import { RET } from "#proto/RET";
import { chooseTeamSkills, mayChooseSkills } from "#shared/chooseTeamSkills";
import { FormationType, FormationUtils, SEATS } from "#shared/FormationUtils";
import { SystemUtils } from "#shared/SystemUtils";
import { admits, attackOf, exchanged, joined, moved } from "#shared/teamChanges";
import { type Bond, type CampCount, emptyTeam, heroesOf, sameTeam } from "#shared/teams";
import { getLoaclDataWithUId, setLoaclDataWithUId } from "#uikit/playerStorage";
import { confirmExchange, type Spot } from "../../heroes/exchange";
import { bondNews } from "../camps/bondNews";
import { type CampLook, campLooks } from "../camps/campLooks";
import { type GunRack, gunsSeen, ownGuns } from "../guns/guns";
import type { SeatLook } from "./BoardSeat";
import type { GunLook } from "./BoardStage";
import { boardGround } from "./grounds";
import type { PickLook } from "./HeroPicker";
import { gunLook, heroesInOrder, heroLook } from "./looks";
import type { Board } from "./parts";

/** What the opener of a mode's board wants to tell it. */
export interface Extend {
  /** The board leads to a battle: it has a button that begins it. */
  showChangeBtn?: boolean;
  [more: string]: unknown;
}
export interface BoardData {
  /** The formation to edit; the main line's when it is left out. */
  fmType?: FormationType;
  extendParam?: Extend;
  /** Leaves the board; begins the battle, if that is possible, and leaves. */
  callback?: () => void;
  okCallback?: () => void;
}

const { PVE } = FormationType;
/** Stands for all guns on their tab. */
const GUNS = "tex/ui/formation/stand/gun";
const FIRST_UNLOCK_ANIM = "FIRST_UNLOCK_ANIM";
/** The stage from which on nobody is shown the free seats, in Setting. */
const KNOWS_SEATS = 5010;

/** Every change is saved at once. The layer's host calls `refreshData` after changes. */
export abstract class FormationView<D extends BoardData = BoardData> extends BaseLayer<Board, D> {
  /** What is edited and saved. */
  protected _defaultType = PVE;
  protected formationIndex = 0;
  /** Everybody is listed, not only who is free. */
  private showFormation = true;
  /** Whoever was tapped in the list while all seats were taken. */
  protected selectHeroId = 0;
  /** The team as the player sees it: changes start from there. */
  protected shown: Team = emptyTeam();

  override oninit(): void {
    const { ui } = this;
    this._defaultType = this.inData.fmType ?? PVE;
    ui.power.icon = "tex/ui/icon/power";
    ui.reset.show({ name: Lang("CHARACTER_TEXT_30"), icon: "tex/ui/icon/reset", disc: "blue" });
    ui.reset.onTap(() => this.reset());
    ui.back.onTap(() => this.inData.callback?.());
    ui.seated.onTap(() => this.listSeated(!this.showFormation));
    ui.stage.ground = boardGround(this._defaultType);
    ui.stage.tapped = (seat) => this.tapSeat(seat);
    ui.stage.dropped = (from, to) => this.drop(from, to);
    ui.stage.campTapped = () => this.explainCamps();
    ui.skills.show({ name: I18N("技能"), icon: "tex/ui/icon/pot", disc: "purple" });
    ui.skills.onTap(() => this.chooseSkills());
    ui.heroes.picked = (id) => this.tapHero(id);
    ui.heroes.turned = (page) => {
      this.select(0);
      if (page) gunsSeen();
    };
    ui.heroes.addPage({ icon: GUNS, page: ui.guns, red: () => getModel("HeroesModel").formationPveNewGun });
    ui.guns.picked = (id) => this.takeGun(id);
    ui.stage.gunTapped = () => this.chooseGun();
    this.resize();
    this.draw();
    this.showFreeSeats();
  }
  /** The street reaches up to the edge of the screen, wherever the board begins. */
  override resize(): void {
    const { foot, street, whole } = this.ui;
    const below = (node: Node) => node.toWorld(0, node.h / 2).y - screen.h / 2;
    if (foot.node.shown) street.node.replace({ top: below(whole.node) });
    else whole.node.replace({ top: below(this.node) });
  }
  refreshData(): void {
    if (this.rootNode.shown) this.draw();
  }
  override onShow(): void {
    this.selectHeroId = 0;
    this.draw();
  }

  // ---- open: which teams there are ----
  /** Until the own formation has been saved, the main line's stands in. */
  protected get formationType(): FormationType {
    return getModel("FormationModel").getDataByType(this._defaultType) ? this._defaultType : PVE;
  }
  protected get formationDatas(): readonly Team[] {
    return getModel("FormationModel").getDataByType(this.formationType) ?? [];
  }
  protected getFormationPowerData(): number {
    return getModel("FormationModel").getPowerByFormationType(this.formationType, this.formationIndex);
  }
  /** The main line's formation can stand in again. */
  protected get mayReset(): boolean {
    return this._defaultType !== PVE && this.formationType === this._defaultType;
  }

  // ---- open: what shows ----
  /** Whether a seat may be used, and what opens it. */
  protected checkPosUnlock(seat: number) {
    return SystemUtils.checkSystemOpen(`Position${seat}`);
  }
  protected seatLook(seat: number): SeatLook {
    const place = this.shown.grid[seat];
    if (place) return { hero: heroLook(place) };
    const [open, , , opens = ""] = this.checkPosUnlock(seat);
    return open ? {} : { opens };
  }
  protected gunLook(): GunLook | undefined {
    return gunLook(this.shown.gunId);
  }
  protected campLooks(): CampLook[] {
    return campLooks(this.crews, tab.bzxz[this._defaultType]!.ca, this.isHelped);
  }
  /** A hired hero joins the battle. */
  protected get isHelped(): boolean {
    return true;
  }
  /** Everybody on the board, team by team. */
  private get crews(): number[][] {
    return Array.from({ length: tab.bzxz[this._defaultType]!.team }, (_, i) =>
      heroesOf(i === this.formationIndex ? this.shown : this.formationDatas[i]),
    );
  }
  /** Under which the device remembers the bonds that the player has seen. */
  protected get bondsKey(): string {
    return `${this._defaultType}${this.formationIndex}`;
  }
  protected getFateData(): readonly Bond[] {
    return getModel("FormationModel").getFormationFateData(this._defaultType, this.formationIndex) ?? [];
  }
  /** Who is in the list, in order. */
  protected listed(): readonly number[] {
    return heroesInOrder(this.formationType);
  }
  protected pickLook(heroId: number): PickLook {
    return { seated: heroesOf(this.shown).includes(heroId), chosen: heroId === this.selectHeroId };
  }

  /** A tap asks who takes over, in place of looking for a seat. */
  protected isPlaced(heroId: number): boolean {
    return heroesOf(this.shown).includes(heroId);
  }

  // ---- open: what may be done, and where it is kept ----
  /** Whether this hero's place can be given to somebody else, or the hero can take one; false has said why not. */
  protected checkHeroReplace(_heroId: number): boolean {
    return true;
  }
  /** It shows at once; a refusal takes it back. */
  protected saveFormation(team: Team): void {
    this.draw(team);
    send("FormationServer", "Save", { form: { type: this._defaultType, team: [team] } }, ({ code }) => {
      if (code === RET.Success) ShowTips(Lang("HERO_22"));
      this.draw();
    });
  }

  /** The guns to choose from, and where the choice is kept. */
  protected gunRack(): GunRack {
    return ownGuns(this._defaultType, this.formationIndex);
  }

  private takeGun(gunId: number): void {
    this.gunRack().take(gunId, () => this.draw());
  }
  private chooseGun(): void {
    const { formationType, formationIndex } = this;
    const choice = { formationType, formationIndex, rack: this.gunRack() };
    ShowDialog("formationView", "FormationChangeDialog", choice, undefined, () => this.refreshData());
  }
  /** Of a team that is not among the formations. */
  protected campCounts(): { [camp: number]: CampCount } | undefined {
    return undefined;
  }
  private explainCamps(): void {
    const { formationType, formationIndex: teamIndex } = this;
    ShowDialog("formationView", "FormationEffectHint1", { formationType, teamIndex, counts: this.campCounts() });
  }
  private chooseSkills(): void {
    const { _defaultType: type, formationType, formationIndex } = this;
    const { extendParam } = this.inData;
    chooseTeamSkills({ type, formationIndex, extendParam }, formationType, () => this.refreshData());
  }

  // ---- drawing ----
  protected draw(team: Team = this.formationDatas[this.formationIndex] ?? emptyTeam()): void {
    const { ui } = this;
    if (!sameTeam(team, this.shown)) this.selectHeroId = 0;
    this.shown = team;
    ui.stage.show({
      seats: Object.fromEntries(SEATS.map((seat) => [seat, this.seatLook(seat)])),
      gun: this.gunLook(),
      camps: this.campLooks(),
    });
    ui.power.show(this.getFormationPowerData());
    ui.reset.visible = this.mayReset;
    ui.skills.visible = mayChooseSkills();
    ui.guns.show(this.gunRack());
    ui.bonds.celebrate(bondNews(this.bondsKey, this.getFateData()));
    ui.name.text = I18N(tab.bzxz[this._defaultType]?.des ?? "");
    this.drawHeroes();
  }
  private drawHeroes(): void {
    const all = this.listed();
    const seated = this.crews.flat();
    this.ui.stage.callFor(this.selectHeroId);
    this.ui.heroes.show(this.showFormation ? all : all.filter((id) => !seated.includes(id)), (id) => this.pickLook(id));
  }
  private listSeated(on: boolean): void {
    this.showFormation = on;
    this.ui.seated.pic = `tex/ui/btn/sq/${on ? "second" : "off"}S`;
    this.drawHeroes();
  }
  /** Again: nobody. */
  protected select(heroId: number): void {
    this.selectHeroId = heroId === this.selectHeroId ? 0 : heroId;
    this.drawHeroes();
  }
  /** Once in the first stages: here is room for more. */
  private showFreeSeats(): void {
    const known = getModel("BattleModel").getStageId() >= Setting[KNOWS_SEATS];
    const free = SEATS.filter((seat) => !this.shown.grid[seat] && this.isOpen(seat));
    if (known || !free.length || getLoaclDataWithUId(FIRST_UNLOCK_ANIM)) return;
    for (const seat of free) this.ui.stage.glow(seat);
    setLoaclDataWithUId(FIRST_UNLOCK_ANIM, true);
  }

  // ---- seats ----
  protected readonly isOpen = (seat: number): boolean => this.checkPosUnlock(seat)[0];
  /** Open. */
  protected tapSeat(seat: number): void {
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
    else this.swapFormation(from, to);
  }
  /** Open. */
  protected swapFormation(from: number, to: number): void {
    this.saveFormation(moved(this.shown, from, to));
  }
  private sayRefused(heroId: number): void {
    ShowTips(Lang(attackOf(heroId) === FormationUtils.HERO_AT_TYPE.AT_JIN ? "HERO_15" : "HERO_14"));
  }

  // ---- the list ----
  private tapHero(heroId: number): void {
    const { selectHeroId } = this;
    if (!this.isPlaced(heroId)) {
      if (this.checkHeroReplace(heroId) && !this.OnClickCommand(heroId)) this.select(heroId);
    } else if (!selectHeroId) this.onHeroesDown(heroId);
    else if (this.fightAlike(heroId)) this.switchCommander(heroId, selectHeroId);
  }
  /** Open: puts a hero from the list on the team; false when there is no place, and the hero waits for one. */
  protected OnClickCommand(heroId: number): boolean {
    const team = joined(this.shown, heroId, this.isOpen);
    if (team) this.saveFormation(team);
    return !!team;
  }
  private fightAlike(heroId: number): boolean {
    const alike = attackOf(heroId) === attackOf(this.selectHeroId);
    if (!alike) this.sayRefused(this.selectHeroId);
    return alike;
  }

  // ---- somebody else for a place; all of it open ----
  protected spot(heroId: number): Spot {
    return { heroId, formationType: this.formationType, formationIndex: this.formationIndex };
  }
  /** The hero's card, from which another one can take over. */
  protected onHeroesDown(heroId: number): void {
    if (!this.checkHeroReplace(heroId)) return;
    const layerData = { title: Lang("HERO_18"), leftLab: I18N("取消"), rightLab: I18N("无损换人") };
    const rightCallback = () => this.switchCommanderList(heroId);
    ShowDialog("formationView", "FormationCommonDialog", { ...this.spot(heroId), layerData, rightCallback });
  }
  /** Who may take over. */
  protected replacements(): readonly number[] {
    return this.listed();
  }
  /** `unchosen`: the player has closed the list without choosing. */
  protected switchCommanderList(heroId: number, unchosen = () => this.onHeroesDown(heroId)): void {
    ShowView("formationView", "FormationListDialog", {
      ...this.spot(heroId),
      heroes: this.replacements(),
      lookOf: (id) => this.pickLook(id),
      mayPick: (id) => this.checkHeroReplace(id),
      switchCall: (newcomer) => this.switchCommander(heroId, newcomer),
      callback: unchosen,
    });
  }
  protected switchCommander(heroId: number, switchId: number): void {
    confirmExchange(this.spot(heroId), switchId, () => this.saveOutCommander(heroId, switchId));
  }
  protected saveOutCommander(heroId: number, switchId: number): void {
    this.saveFormation(exchanged(this.shown, heroId, switchId));
  }

  private reset(): void {
    ask("FormationServer", "Delete", { fType: this._defaultType }, () => {
      ShowTips(Lang("CHARACTER_TEXT_31"));
      getModel("FormationModel").resetData(this._defaultType);
      this.draw();
    });
  }
}
