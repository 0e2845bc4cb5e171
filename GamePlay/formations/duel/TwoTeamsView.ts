import { tab } from "#content/tab";
import type { Ui } from "#engine/prefab";
import { ShowDialog, ShowTips } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { Lang, LangWithParam } from "#main/text";
import { send } from "#net/ServerManager";
import type { Team } from "#proto/gen/messages";
import { RET } from "#proto/RET";
import type { ShownTeam } from "#shared/editedTeams";
import { FormationType } from "#shared/FormationType";
import { SEATS } from "#shared/FormationUtils";
import { freeSeat } from "#shared/teamChanges";
import { emptyTeam, heroesOf } from "#shared/teams";
import { dialogWd1_1 } from "#uikit/openPopups";
import { confirmExchange, type Spot } from "../../heroes/exchange";
import type { SeatLook } from "../board/BoardSeat";
import type { GunLook } from "../board/BoardStage";
import { FormationView } from "../board/FormationView";
import type { PickLook } from "../board/HeroPicker";
import { gunLook, heroesInOrder, heroLook } from "../board/looks";
import type { GunRack } from "../guns/guns";
import type { twoTeamsBoard } from "./parts";
import { freePlace, LAST_ONE, type Outcome, rearmed, seated, swapped, teamOf, withTeam } from "./twoTeams";

const TEAMS = 2;

/**
 * The board for two teams that share one bench. Changes stay here until both are saved together. On its empty seats a team
 * shows, in grey, whom the other has there.
 */
export abstract class TwoTeamsView extends FormationView {
  declare ui: Ui<ReturnType<typeof twoTeamsBoard<{}>>>;
  protected teams: readonly Team[] = [];
  private lent: ShownTeam = emptyTeam();
  /** Asks also before heroes of the same team change places. */
  protected readonly asksAlways: boolean = false;

  override oninit(): void {
    this.begin(this.inData.fmType!);
    super.oninit();
    const { teams, back, attributes } = this.ui;
    teams.changed = (index) => {
      this.formationIndex = index;
      this.selectHeroId = 0;
      this.draw();
    };
    back.onTap(() => this.leave());
    attributes.onTap(() => {
      const { formationType, formationIndex } = this;
      const spot = { formationType, formationIndex };
      ShowDialog("formationView", "FormationAttributeDialog", spot, undefined, () => this.refreshData());
    });
  }
  protected leave(): void {
    this.saveTeams(() => this.inData.callback?.());
  }

  // ---- both teams ----
  /** What was never saved begins as the teams that attack in duels, and these begin with the main line's. */
  protected begin(type: FormationType): void {
    const forms = getModel("FormationModel");
    const from = forms.getDataByType(type) ? type : FormationType.DuelAttack;
    this._defaultType = type;
    forms.setSaveClientFormationData({ type, team: forms.getClientFormationData(from, TEAMS) });
  }
  /** `done` hears whether they are saved. */
  protected saveTeams(done: (saved: boolean) => void): void {
    const type = this._defaultType;
    if (!getModel("FormationModel").checkCanStartBattle(type)) {
      ShowTips(Lang("ROLL_ARENA_PLACE_8"));
      return done(false);
    }
    const form = { type, team: [...this.teams] };
    send("FormationServer", "Save", { form }, ({ code }) => done(code === RET.Success));
  }
  private keep(teams: Outcome): void {
    if (teams === LAST_ONE) return ShowTips(Lang("ROLL_ARENA_PLACE_22"));
    getModel("FormationModel").setSaveClientFormationData({ type: this._defaultType, team: teams });
    this.draw();
  }

  // ---- what shows ----
  protected override get formationType(): FormationType {
    return this._defaultType;
  }
  protected override get formationDatas(): readonly Team[] {
    return this.teams;
  }
  protected override get mayReset(): boolean {
    return false;
  }
  protected override getFormationPowerData(): number {
    return getModel("FormationModel").getPowerByFormationType(this._defaultType, this.formationIndex, 1);
  }
  protected override draw(): void {
    const forms = getModel("FormationModel");
    const { _defaultType: type, formationIndex: index } = this;
    this.teams = forms.getDataByType(type, false, 1)!;
    this.lent = forms.getDataByType(type, false, 2)![index]!;
    super.draw(this.teams[index] ?? emptyTeam());
    for (let i = 0; i < TEAMS; i++) this.ui.teams.red(i, forms.getTeamRedPoint(type, i, 1));
  }
  protected override seatLook(seat: number): SeatLook {
    const guest = this.guestAt(seat);
    if (!guest) return super.seatLook(seat);
    return { hero: heroLook(guest), grey: true, guest: true, mark: this.otherTeam };
  }
  protected override gunLook(): GunLook | undefined {
    const { gunId, clientGunId } = this.lent;
    const look = gunLook(gunId);
    return look && clientGunId ? { ...look, grey: true, mark: this.otherTeam } : look;
  }
  private get otherTeam(): string {
    return teamName(1 - this.formationIndex);
  }
  private guestAt(seat: number) {
    const place = this.lent.grid[seat];
    return place?.clientHeroId ? place : undefined;
  }
  /** This team, the other one, and whoever is free. */
  protected override listed(): readonly number[] {
    const rank = [this.formationIndex, 1 - this.formationIndex, -1];
    return heroesInOrder(undefined, (id) => rank.indexOf(teamOf(this.teams, id)));
  }
  protected override pickLook(heroId: number): PickLook {
    const team = teamOf(this.teams, heroId);
    const elsewhere = team >= 0 && team !== this.formationIndex;
    return { ...super.pickLook(heroId), ...(elsewhere && { mark: { text: teamName(team), color: "blue" } }) };
  }

  protected override gunRack(): GunRack {
    const { teams, formationIndex: index } = this;
    return {
      gunId: this.shown.gunId,
      isElsewhere: (gunId) => teamOf(teams, gunId) === 1 - index,
      take: (gunId, done) =>
        this.fetch(gunId, () => {
          const armed = rearmed(this.teams, index, gunId);
          this.keep(armed);
          if (armed !== LAST_ONE) done();
        }),
    };
  }

  // ---- who stands where ----
  protected override saveFormation(team: Team): void {
    this.keep(withTeam(this.teams, this.formationIndex, team));
  }
  protected override OnClickCommand(heroId: number): boolean {
    const seat = freeSeat(this.shown, heroId, this.isOpen);
    if (seat) this.fetch(heroId, () => this.keep(seated(this.teams, this.formationIndex, seat, heroId)));
    return !!seat;
  }
  protected override tapSeat(seat: number): void {
    const guest = this.guestAt(seat);
    if (guest) this.switchCommanderList(guest.heroId);
    else super.tapSeat(seat);
  }
  protected override spot(heroId: number): Spot {
    return { ...super.spot(heroId), ...(this.guestSeat(heroId) && { free: freePlace(this.shown, heroId) }) };
  }
  private guestSeat(heroId: number): number | undefined {
    return SEATS.find((seat) => this.guestAt(seat)?.heroId === heroId);
  }
  protected override switchCommanderList(heroId: number): void {
    super.switchCommanderList(heroId, () => {});
  }
  protected override switchCommander(heroId: number, switchId: number): void {
    const { formationIndex: index } = this;
    const seat = this.guestSeat(heroId);
    if (seat) return this.fetch(switchId, () => this.keep(seated(this.teams, index, seat, switchId)));
    const change = () => this.keep(swapped(this.teams, heroId, switchId));
    if (teamOf(this.teams, switchId) < 0) confirmExchange(this.spot(heroId), switchId, change);
    else this.fetch(switchId, change);
  }
  /** No hero and no gun is taken from the other team unasked. */
  private fetch(id: number, then: () => void): void {
    const team = teamOf(this.teams, id);
    if (team < 0 || (team === this.formationIndex && !this.asksAlways)) return then();
    const name = Lang(tab.heroBase[id]!.name);
    dialogWd1_1({ rxdesc: LangWithParam("ROLL_ARENA_PLACE_7", [name, team + 1]), callback1: then });
  }
  protected isFull(team: Team | undefined): boolean {
    return !!team?.gunId && heroesOf(team).length >= getModel("FormationModel").getUnlockPosNum();
  }
}

const teamName = (index: number): string => Lang(`ROLL_ARENA_INFO_${4 + index}`);
