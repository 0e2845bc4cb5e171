import { Setting, tab } from "#content/tab";
import { firstStage, type StageRow } from "#content/tables/stages/stage";
import type { Component } from "#engine/Component";
import type { Node } from "#engine/Node";
import { BaseLayer, HintSide, ShowHintView } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, I18N, Lang } from "#main/text";
import { ViewManager } from "#main/ViewManager";
import { viewHooks } from "#main/viewHooks";
import { send } from "#net/ServerManager";
import { RET } from "#proto/RET";
import { campInBattle } from "#shared/campInBattle";
import { mayChooseSkills } from "#shared/chooseTeamSkills";
import { finger, HELPER, known } from "#shared/guideNow";
import { jumpTo } from "#shared/jumps";
import { SystemUtils } from "#shared/SystemUtils";
import type { Red } from "#uikit/pieces/small";
import { getLoaclDataWithUId, setLoaclDataWithUId } from "#uikit/playerStorage";
import type { BattleInstance } from "../../battle/flow/BattleInstance";
import type { Scrolling_Center } from "../../battle/layouts/centre/Scrolling_Center";
import { nameButton } from "../../guide/buttons";
import { TapResult } from "../../pve/taskState";
import { GameConst } from "../../startup/GameConst";
import type { TopUserInfo } from "../topBar/TopUserInfo";
import type prefab from "./BattleUIView.prefab";
import { GUIDED_SKILLS, SKILLS } from "./BattleUIView.prefab";
import { bossAhead } from "./BossLine";
import { type Call, Calls } from "./Calls";
import { Corners } from "./Corners";
import { claimTask } from "./claimTask";
import { Edges } from "./Edges";
import { LossHint } from "./LossHint";
import { openSpeedUp } from "./openSpeedUp";
import { AUTO_KNOWN, type Pointed, pointed } from "./pointed";
import { newSpeed, speedUpLeft, wantedSpeed } from "./speed";

/** Kept on this device: the player's choice. */
const AUTO = "autoBattle";
const UNLOCK = "double";
/** Setting: seconds until the finger points at something. */
const PATIENCE = 3010;
/** From this stage on the button for automatic battles is there, open or not. */
const AUTO_SHOWN = 5;
/** The skill that keeps a circle out. */
const SHUTTERS = 4003;
/** ms for which a new player may look on. */
const PATIENT = 5000;
/** ms in which the red envelopes open. */
const LOOKED = 2000;
/** Where enemies come from, in world units. */
const STREET = { x: 190, y: 250 };
/** At its lower edge a finger leaves the word on a button to be read. */
const footOf = (button: Node) => button.toWorld(button.w / 4, 30 - button.h / 2);

interface Host {
  battleInstance?: BattleInstance;
  announce?(boss: number): void;
  topUserInfo?: TopUserInfo;
  bottomUiNode?: { calls: Call[]; getButton(key: string): Node | undefined };
}

/** What lies over the main line's battle: skills, speed, the task of the moment, and the ways to everything else. */
export class BattleUIView extends BaseLayer<typeof prefab> {
  /** The player wants it slower although a speed-up runs. */
  private unhurried = false;
  private fingerAt: Pointed | undefined;
  private readonly lossHint = new LossHint(this);
  private edges!: Edges;
  corners!: Corners;
  private calls!: Calls;

  get host(): Host {
    return this.parentView as Host;
  }
  get battle(): BattleInstance | undefined {
    return this.host.battleInstance;
  }
  /** The player looks at the street, and nothing lies over it. */
  get seen(): boolean {
    return this.rootNode.visible && ViewManager.Instance().top === this.parentView;
  }

  override oninit(): void {
    const { ui } = this;
    this.edges = new Edges(
      ui,
      () => !!this.battle?.running,
      () => !!this.host.topUserInfo?.ui.morale.visible,
    );
    this.corners = new Corners(this, [ui.left, ui.right, ui.camps, ui.envelope, ui.chooseSkills], ui.through);
    this.calls = new Calls(ui.ticker);
    ui.auto.onTap(() => this.onClickAutoBtn());
    ui.speed.onTap(() => this.onClickSpeedBtn());
    const claim = () => claimTask(ui.task.ui.reward.node, (item) => this.host.topUserInfo?.getTopNodeById(item));
    ui.task.onTap(claim);
    ui.task.ui.go.onTap(claim);
    ui.camps.onCamp((camp, place) => {
      const data = campInBattle(this.battle!.GetBattleInfo(), 0, camp);
      ShowHintView("formationView", "FormationEffectHint2", place, HintSide.Right, data);
    });
    this.atEnd(() => this.lossHint.end(), "loss hint");
    nameButton(this, "street", () => ui.street.node);
    nameButton(this, "auto", () => ui.auto.node);
    nameButton(this, "skill", () => ui.skills.ui.skill1.node);
    ui.chooseSkills.onTap(() => ui.skills.choose());
    const finger = viewHooks.createFinger(1);
    if (finger) ui.finger.node.add(finger);
    this.registerListenerInView("TaskModel", this, () => {
      this.refreshTask();
      this.tellTasks();
    });
    this.registerListenerInView("BattleModel", this, () => this.refreshSpeed());
    this.registerListenerInView("AfkModel", this, () => this.refreshEdges());
    this.registerListenerInView("GuideModel", this, () => this.refreshAll());
    this.registerListenerInView("ChatModel", this, () => this.refreshTicker());
    ui.envelope.onTap(() => this.openEnvelope());
    this.registerListenerInView("UnionModel", this, () => this.refreshEnvelope());
    this.refreshEnvelope();
    this.delayCall(1000, () => this.everySecond());
    this.everySecond();
    this.refreshTask();
    this.refreshAuto();
  }
  setVisible(on: boolean): void {
    this.rootNode.visible = on && !GameConst.Debug_key_eff_8;
    this.ui.skills.node.opacity = GameConst.Debug_key_eff_6 ? 0 : 255;
  }
  /** The first street waits until the player has a hand in it, but not for long. */
  private beginToMove(): void {
    const { battle } = this;
    if (!battle?.inited || battle.curStageID !== firstStage) return;
    if (!this.guided || finger.up || battle.GetLogicTick() > PATIENT) battle.SceneBeginMove();
  }
  private everySecond(): void {
    this.beginToMove();
    this.edges.visible = !this.guided;
    this.edges.everySecond();
    // Whoever comes back finds the steamer closed.
    if (!this.seen) this.edges.open(false);
    this.cover();
    this.expectBoss();
    this.refreshSpeed();
    this.hearCalls();
    this.refreshTicker();
    this.lossHint.refresh();
  }
  /** Whoever strays behind a corner is faint, unless a finger aims there. */
  private cover(): void {
    const { left, right, camps, chooseSkills } = this.ui;
    const reach = (...corners: Component[]) =>
      corners
        .filter(({ node, visible }) => visible && node.h && !this.corners.isFaint)
        .map(({ node }) => ({ top: node.toWorld(0, node.h / 2).y, bottom: node.toWorld(0, -node.h / 2).y }));
    this.battle?.SetCovered(reach(left, camps), reach(right, chooseSkills));
  }
  private refreshTicker(): void {
    const { ticker } = this.ui;
    const chat = getModel("ChatModel");
    chat.InitChat();
    ticker.visible = this.mayTell && (chat.isThere() || ticker.tells);
    if (ticker.visible) ticker.refresh();
  }
  /** While somebody shows the way or a boss speaks, the line is silent. */
  private get mayTell(): boolean {
    return !this.guided && !this.ui.boss.visible;
  }
  private hearCalls(): void {
    this.calls.everySecond();
    if (!this.mayTell || !this.seen) return;
    const doors = this.edges.calls.map(({ entry: { name, row }, text }) => ({
      title: I18N(name),
      text,
      open: () => row.open(this.ui.ticker.node),
    }));
    this.calls.hear([...doors, ...(this.host.bottomUiNode?.calls ?? [])]);
    const speed = this.ui.speed.visible && newSpeed();
    if (speed)
      this.calls.hear([{ title: I18N("速度"), text: format(I18N("{0}倍速开启"), speed), open: openSpeedUp }], "pace");
  }
  /** What has just been done: on the street the line says so, elsewhere it floats by. */
  private tellTasks(): void {
    const tasks = getModel("TaskModel");
    if (this.guided || !tasks.getMainTipsArray().length) return;
    if (!this.mayTell || !this.seen) return ViewManager.Instance().showTaskTips();
    const next = tasks.getMainCfg();
    for (let [row] = tasks.getMainTipsArray(); row; [row] = tasks.finishTip()) {
      // The strip says it itself.
      if (row === next) continue;
      const text = Lang(row.des1 ?? row.des);
      this.ui.ticker.tell({ kind: "done", title: I18N("办妥"), text, open: () => jumpTo("task") });
    }
    this.refreshTicker();
  }
  /** True when the line tells of it: nothing has to float over the fight. */
  tellGains(rewards: readonly { id: number; count: number }[]): boolean {
    if (!this.mayTell || !this.seen) return false;
    this.ui.ticker.won(rewards);
    this.refreshTicker();
    return true;
  }
  private refreshEnvelope(): void {
    const { envelope } = this.ui;
    envelope.visible = !this.guided && getModel("UnionModel").getRedEnvBtnVisible();
    if (envelope.visible) envelope.pic = "tex/envelope/street";
  }
  private openEnvelope(): void {
    this.ui.envelope.visible = false;
    if (!getModel("UnionModel").getRedEnvCount()) return;
    jumpTo("unionRedbag");
    // Whoever could not look into it finds it there again.
    this.delayCall(LOOKED, () => this.refreshEnvelope(), 1, "envelope");
  }
  refreshEdges(mayMove?: boolean): void {
    this.edges.visible = !this.guided;
    this.edges.refresh(mayMove);
  }
  /** Somebody shows the way: nothing else asks for attention. */
  private get guided(): boolean {
    return getModel("GuideModel").isGuiding();
  }
  private refreshAll(): void {
    this.refreshEdges();
    this.refreshTask();
    this.refreshAuto();
    this.refreshEnvelope();
  }
  showRed(key: string, red: Red): void {
    this.edges.showRed(key, red);
  }
  /** Where news of a feature flies to. */
  getButton(key: string): Node | undefined {
    const { auto, task } = this.ui;
    const own: { [key: string]: Node } = { [UNLOCK]: auto.node, taskLine: task.node };
    return own[key] ?? this.edges.nodeOf(key);
  }

  // ---- the battle ----
  /** At every battle's begin. */
  battleStartShow({ stageID }: { stageID: number }): void {
    const { thumb, skills, speed, auto, camps } = this.ui;
    const battle = this.battle!;
    battle.SetSkillPosNode(skills.node);
    skills.visible = battle.getPlayerSkills().some((skill) => skill);
    skills.show(battle);
    this.ui.chooseSkills.visible = skills.visible && mayChooseSkills();
    this.makeRoom(false);
    camps.visible = !this.guided;
    camps.show(battle, 0);
    this.refreshSpeed();
    this.refreshAuto();
    thumb.visible = skills.visible || speed.visible || auto.visible;
    this.refreshTask();
    this.refreshEdges(true);
    this.beginToMove();
    this.expect(this.guided ? [] : tab.stage[stageID]?.duc);
  }
  battleEndShow(win: boolean): void {
    this.makeRoom(false);
    this.lossHint.stageEnded(this.battle!, win);
    this.expect();
  }
  /** Enemies whom the player has not met: their faces come to the stage's bar, and the line says so. */
  private expect(newcomers?: StageRow["duc"]): void {
    this.host.topUserInfo?.ui.faces.expect(this, newcomers, (prompt, meet) => {
      if (!this.mayTell || !this.seen) return;
      const text = format(I18N("{0}想认识您"), Lang(tab.prompt[prompt]!.name));
      this.ui.ticker.tell({ kind: "newcomer", title: I18N("新"), text, open: meet });
      this.refreshTicker();
    });
  }
  override update(): void {
    const { battle } = this;
    if (battle?.inited) this.ui.skills.update();
    if (battle?.running && this.ui.boss.visible && this.ui.boss.watch(battle.logic as Scrolling_Center))
      this.ui.skills.hop(SHUTTERS);
    this.lossHint.update();
  }
  /** A boss is announced while those before him are still on their way. */
  private expectBoss(): void {
    const { battle, ui } = this;
    if (!battle?.running || ui.boss.visible || this.guided) return;
    const boss = bossAhead(battle.logic as Scrolling_Center);
    if (!boss || !tab.prompt[boss]) return;
    ui.boss.announce(
      boss,
      battle.getPlayerSkills().some((skill) => skill?.id === SHUTTERS && skill.unLock),
    );
    this.makeRoom(true);
    this.host.announce?.(boss);
  }
  /** Neither tasks nor chat nor anybody's introduction while there is a boss. */
  private makeRoom(forBoss: boolean): void {
    this.ui.boss.visible = forBoss;
    if (forBoss) this.expect();
    this.refreshTicker();
    this.refreshTask();
  }

  private refreshSpeed(): void {
    const left = speedUpLeft();
    if (!left) this.unhurried = false;
    const speed = this.unhurried ? 1 : wantedSpeed();
    const { battle } = this;
    if (battle?.running && battle.GetBattleSpeed() !== speed) battle.SetBattleSpeed(speed);
    this.ui.speed.visible = SystemUtils.isOpen("auto");
    this.ui.speed.show({ word: `×${speed}`, state: I18N("速度"), on: speed > 1 });
  }
  private onClickSpeedBtn(): void {
    if (!speedUpLeft()) return openSpeedUp();
    this.unhurried = !this.unhurried;
    this.refreshSpeed();
  }

  // ---- the battle plays itself ----
  private get auto(): boolean {
    return SystemUtils.isOpen(UNLOCK) && getLoaclDataWithUId(AUTO) === true;
  }
  private refreshAuto(): void {
    const { auto, battle } = this;
    const open = SystemUtils.isOpen(UNLOCK);
    if (battle?.inited) battle.SetAutoBattle(auto);
    const stages = getModel("BattleModel");
    this.ui.auto.visible =
      stages.getStageLvById(stages.getStageId()) >= AUTO_SHOWN && (!this.guided || known.talks.has(HELPER));
    this.ui.auto.show({ word: I18N("自动"), state: auto ? I18N("已开启") : I18N("未开启"), on: auto, locked: !open });
    this.refreshFinger();
  }
  private onClickAutoBtn(): void {
    if (!SystemUtils.mayOpen(UNLOCK)) return;
    setLoaclDataWithUId(AUTO_KNOWN, true);
    setLoaclDataWithUId(AUTO, !this.auto);
    this.refreshAuto();
  }

  // ---- the task of the moment ----
  private refreshTask(): void {
    const { node } = this.ui.thumb;
    const bottom = this.guided ? GUIDED_SKILLS : SKILLS;
    if (node.place!.bottom !== bottom) node.replace({ bottom });
    if (SystemUtils.isOpen("taskLine") && !this.guided && !this.ui.boss.visible) this.ui.task.refresh();
    else this.ui.task.visible = false;
    this.refreshFinger();
  }
  /** A finger has left the battlefield. */
  sendMainTaskType17(): void {
    const tasks = getModel("TaskModel");
    const row = tasks.getMainCfg();
    if (tasks.setSpecialCondType17() !== TapResult.Completed) return;
    send("BattleServer", "ClickSol", { times: row!.cd[0]![1] }, ({ code }) => {
      if (code !== RET.Success) tasks.takeBackTap(row!);
    });
  }

  /** Points out what the player has not found for a while. */
  private refreshFinger(): void {
    const at = this.ui.boss.visible ? undefined : pointed();
    if (at === this.fingerAt) return;
    const { finger, auto, task } = this.ui;
    this.fingerAt = at;
    finger.visible = false;
    this.deleteDelayCallByKey("finger");
    if (!at) return;
    const point = () => {
      const { x, y } = at === "street" ? STREET : footOf(at === UNLOCK ? auto.node : task.ui.go.node);
      const place = finger.node.parent!.toLocal(x, y);
      finger.node.setPositionXY(place.x, place.y);
      finger.visible = true;
    };
    this.delayCall(1000 * Setting[PATIENCE], point, 1, "finger");
  }
}
