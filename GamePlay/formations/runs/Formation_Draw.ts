/*
 * Runs the board of a trial stage, where heroes, guns and skills are lent and some seats are
 * fixed. It replaces what the common board asks for, such as the team, the list, the looks and the
 * growth, with answers from the trial's rules and the draw's model. Changes of team go through
 * `keep`, which sends the whole team to the server. The three numbers in `trial` say which team is
 * meant and go along with nearly every question to the model.
 */
import { tab } from "#content/tab";
import type { Ui } from "#engine/prefab";
import { ShowDialog, ShowTips } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, I18N, Lang } from "#main/text";
import { send } from "#net/ServerManager";
import type { Team } from "#proto/gen/messages";
import { RET } from "#proto/RET";
import { FormationType } from "#shared/FormationType";
import { seatOf } from "#shared/teams";
import type { ServerBattleInfo } from "../../battle/fighters/server";
import {
  firstTeam,
  fixedOn,
  missingFor,
  seatOrder,
  TRIAL,
  trialPlace,
  trialStar,
} from "../../draws/event/trials/trialRules";
import { bestFirst } from "../../heroes/bestFirst";
import type { Spot } from "../../heroes/exchange";
import type { SeatLook } from "../board/BoardSeat";
import { type BoardData, type Extend, FormationView } from "../board/FormationView";
import type { PickLook } from "../board/HeroPicker";
import { grownLook, gunLook } from "../board/looks";
import type { GunRack } from "../guns/guns";
import type prefab from "./Formation_Draw.prefab";

export interface TrialBoard extends BoardData {
  /** The draw that runs, its theme, and the stage. */
  extendParam: Extend & { openId: number; themeId: number; ysgId: number };
}
/**
 * Text ids by the kind that `missingFor` reports; the text takes in the name of what is missing.
 */
const missing = { hero: "YSG_9", gun: "YSG_10", skill: "YSG_11" } as const;

/** For a trial stage: it lends heroes, guns and skills at full strength, and some of them stay where they are. */
export class Formation_Draw extends FormationView<TrialBoard> {
  /**
   * Only narrows the type. A real field here could overwrite the `ui` that the base class has set.
   */
  declare ui: Ui<typeof prefab>;
  private readonly draws = getModel("LimitTimeDrawModel");

  /**
   * In the order in which the model's methods take them, so it can be spread into their arguments.
   */
  private get trial(): [openId: number, themeId: number, stageId: number] {
    const { openId, themeId, ysgId } = this.inData.extendParam;
    return [openId, themeId, ysgId];
  }
  private get stageId(): number {
    return this.inData.extendParam.ysgId;
  }

  /**
   * On a first visit the model has no team, so the board shows `firstTeam` and saves it at once.
   * If the server refuses, the opener's callback is called instead of going on with a team that
   * isn't kept.
   */
  override oninit(): void {
    const { ui, inData } = this;
    ui.start.visible = !!inData.extendParam.showChangeBtn;
    ui.start.onTap(() => this.battleBegin());
    ui.enemy.show({ name: I18N("敌方阵容"), icon: "tex/ui/icon/boss", disc: "red" });
    ui.enemy.onTap(() => this.showEnemies());
    super.oninit();
    // Nobody compares what is only lent.
    ui.power.visible = false;
    // Without a first team there is nothing to try.
    if (!this.draws.getFormationData(...this.trial))
      this.keep(this.shown, (saved) => (saved ? this.draw() : inData.callback?.()));
  }
  private showEnemies(): void {
    const battleData = getModel("DrawShowModel").getBattleData(this.stageId) as unknown as ServerBattleInfo;
    ShowDialog("globalPrefab", "Wd3_11_1", { battleData });
  }
  /**
   * Begins only when nothing required is missing; otherwise a tip names the one thing that
   * `missingFor` gave. A skill's id is no hero's id: its name comes from the suit with that
   * `skillIndex`. Guns and heroes are both named in `heroBase`.
   */
  private battleBegin(): void {
    const lack = missingFor(this.stageId, this.shown);
    if (!lack) return this.inData.okCallback?.();
    const { kind, id } = lack;
    const suit = Object.values(tab.treasureSuit).find((row) => row!.skillIndex === id);
    const name = kind === "skill" ? suit?.name : tab.heroBase[id]!.name;
    ShowTips(format(Lang(missing[kind]), Lang(name ?? "")));
  }

  // ---- who is there ----
  protected override get formationType(): FormationType {
    return FormationType.Draw;
  }
  /**
   * Before the first save this stands in for the model's team, so there is something to draw and
   * to send.
   */
  protected override get formationDatas(): readonly Team[] {
    return this.draws.getFormationData(...this.trial) ?? [firstTeam(this.stageId)];
  }
  protected override get mayReset(): boolean {
    return false;
  }
  protected override getFormationPowerData(): number {
    return 0;
  }
  protected override getFateData() {
    return this.draws.getFormationFateData(...this.trial) ?? [];
  }
  /**
   * Adds draw, theme and stage to the key, as one formation type serves all trials.
   */
  protected override get bondsKey(): string {
    return `${super.bondsKey}${this.trial.join("")}`;
  }
  protected override get isHelped(): boolean {
    return false;
  }
  protected override campCounts() {
    return this.draws.getFormationCampNum(...this.trial);
  }

  // ---- what shows ----
  protected override checkPosUnlock(): ReturnType<FormationView["checkPosUnlock"]> {
    return [true, {}];
  }
  /**
   * An empty seat has no look. Heroes appear at the trial's level and the highest stage, whatever
   * the player's own are like.
   */
  protected override seatLook(seat: number): SeatLook {
    const heroId = this.shown.grid[seat]?.heroId;
    if (!heroId) return {};
    const fixed = !!fixedOn(this.stageId, seat);
    const hero = grownLook(heroId, TRIAL.level, getModel("HeroesModel").HeroMaxStage);
    return { hero, fixed, mark: fixed ? I18N("必上") : undefined };
  }
  protected override gunLook() {
    return gunLook(this.shown.gunId, TRIAL.level);
  }
  /**
   * The team comes first by seat number, everybody else after it with the best first. Whoever has
   * no seat counts as infinity: seats 2, none, 1, none become 1, 2, none, none. Equal values have
   * to be caught before subtracting, since infinity minus infinity is NaN and would spoil the
   * sort.
   */
  protected override listed(): readonly number[] {
    const seat = (id: number) => seatOf(this.shown, id)?.[0] ?? Number.POSITIVE_INFINITY;
    return tab.ysg[this.stageId]!.pzy.map((id) => {
      const { qu: quality, lb1, lb2 } = tab.heroBase[id]!;
      return { id, quality, lb1, lb2, star: trialStar(this.stageId, id), seat: seat(id) };
    })
      .sort((a, b) => (a.seat === b.seat ? bestFirst(a, b) : a.seat - b.seat))
      .map(({ id }) => id);
  }
  protected override pickLook(heroId: number): PickLook {
    return { ...super.pickLook(heroId), star: trialStar(this.stageId, heroId) };
  }
  /**
   * Lent guns can be chosen but not merged or raised, hence the zeros and the false flags. `done`
   * is called only when the server has kept the choice.
   */
  protected override gunRack(): GunRack {
    const guns = this.draws.getAllGunData(this.stageId).map(({ config, star }) => ({
      id: config.id,
      star,
      have: 0,
      cost: 0,
      canMerge: false,
      canUp: false,
    }));
    const take = (gunId: number, done: () => void) => this.keep({ ...this.shown, gunId }, (saved) => saved && done());
    return { gunId: this.shown.gunId, guns, take };
  }

  // ---- what may be done ----
  protected override spot(heroId: number): Spot {
    // Adds what the hero is lent, so that the numbers of the trial count here too.
    return { ...super.spot(heroId), lent: { level: TRIAL.level, stage: getModel("HeroesModel").HeroMaxStage } };
  }
  /**
   * Asks about the seat on which the hero stands now; a hero without one is looked up under seat
   * 0.
   */
  private isFixed(heroId: number): boolean {
    return !!fixedOn(this.stageId, seatOf(this.shown, heroId)?.[0] ?? 0);
  }
  protected override checkHeroReplace(heroId: number): boolean {
    return !this.isFixed(heroId);
  }
  /**
   * Leaves out whoever must stay, so the list offers nobody whom `switchCommander` would then turn
   * down.
   */
  protected override replacements(): readonly number[] {
    return this.listed().filter((id) => !this.isFixed(id));
  }
  /** Whoever stays can't be exchanged either way. */
  protected override switchCommander(heroId: number, switchId: number): void {
    if (!this.isFixed(heroId) && !this.isFixed(switchId)) super.switchCommander(heroId, switchId);
  }
  protected override swapFormation(from: number, to: number): void {
    if (!fixedOn(this.stageId, to)) super.swapFormation(from, to);
  }
  /**
   * Puts the hero on the first free seat in the stage's own order, with the first growth place
   * that is free. Gives false, and changes nothing, when either has run out. The grid is copied,
   * so the team on show stays as it is until the save.
   */
  protected override OnClickCommand(heroId: number): boolean {
    const { grid } = this.shown;
    const seat = seatOrder(this.stageId).find((one) => !grid[one]);
    const [growth] = this.draws.getFreeFmHeroGridId(...this.trial);
    if (!seat || !growth) return false;
    this.saveFormation({ ...this.shown, grid: { ...grid, [seat]: trialPlace(heroId, growth) } });
    return true;
  }

  // ---- where it is kept ----
  protected override saveFormation(team: Team): void {
    this.draw(team);
    this.keep(team, (saved) => {
      if (saved) ShowTips(Lang("HERO_22"));
      this.draw();
    });
  }
  /**
   * Sends the team and hands on whether it was kept. Any code but `Success` counts as not kept,
   * and the caller decides what follows.
   */
  private keep(team: Team, done: (saved: boolean) => void): void {
    const [openId, themeId, stageId] = this.trial;
    send(
      "TimeLimitDrawServer",
      "SaveFormation",
      { openId, themeId, stageId, formation: { team: [team] } },
      ({ code }) => done(code === RET.Success),
    );
  }
}
