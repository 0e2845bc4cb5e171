import type { Music } from "#content/sounds/music";
import { tab } from "#content/tab";
import type { Node } from "#engine/Node";
import { AudioManager } from "#main/AudioManager";
import { BaseView } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { ViewManager } from "#main/ViewManager";
import { finger } from "#shared/guideNow";
import { jumpTo } from "#shared/jumps";
import { checkSavePowerShow } from "#uikit/overlays/savePower";
import type { ServerBattleInfo } from "../../battle/fighters/server";
import type { BattleInstance_Mainline } from "../../battle/flow/modes/BattleInstance_Mainline";
import type { BattleStart } from "../../battle/screens/notices/BattleStart";
import type { BattleResult } from "../../battle/screens/results/BattleResult";
import { showFirstFailCharge } from "../../battle/screens/results/firstFail";
import type { BattleAgent } from "../../battle/sim/BattleAgent";
import { GameConst } from "../../startup/GameConst";
import { MainViewAdBoard } from "../boards/MainViewAdBoard";
import type { BattleUIView } from "../hud/BattleUIView";
import { MainViewRedDot } from "../redDots/MainViewRedDot";
import type { BottomBtn } from "../tabs/BottomBtn";
import { tabs } from "../tabs/tabs";
import type { TopNodeData } from "../topBar/record";
import type { TopUserInfo } from "../topBar/TopUserInfo";
import { installDebugHook } from "./debugHook";
import { firstSight } from "./firstSight";
import { addLayer, Z } from "./layers";
import { MainBattle, type Street } from "./MainBattle";
import type prefab from "./MainView.prefab";

/** For photographs: this stage runs, and nobody asks the server. */
interface Shown {
  stage?: ServerBattleInfo;
}

/** Its layers, loaded with it. */
const parts = ["TopUserInfo", "BattleUIView", "BottomBtn", "BattleStart", "BattleResult"];
/** News runs between the street's upper corners and the fight. */
const BELOW_CORNERS = -220;
/** A speed that only tests want. */
const RACING = 8;

/** The player's home: the main line runs here from login to logout, whatever else lies over it. */
export class MainView extends BaseView<typeof prefab, Shown | undefined> implements Street {
  override preloadResList: readonly string[] = parts.map((name) => `ui/mainView/${name}`);
  declare topUserInfo: TopUserInfo | undefined;
  battleUiView!: BattleUIView;
  bottomUiNode!: BottomBtn;
  mainViewRedDot!: MainViewRedDot;
  private mainBattle!: MainBattle;
  private battleStartView!: BattleStart;
  private battleReultView!: BattleResult;
  private readonly boards = new MainViewAdBoard(this);
  override music: Music = "music/street";
  /** The battle's tab is chosen. */
  viewIsShow = true;
  /** A stage has begun, and what opened with it is still to be told. */
  private newsWaits = false;

  get battleInstance(): BattleInstance_Mainline | undefined {
    return this.mainBattle.battle;
  }

  // ---- life ----
  /** Before the screen has loaded: the server can think meanwhile. */
  override setEnterData(): void {
    this.mainBattle = new MainBattle(this, this.inData?.stage);
    this.atEnd(() => this.mainBattle.destroy(), "battle");
    const resources = [...this.preloadResList, ...firstSight()];
    this.battleInstance?.PreLoadRes(resources);
    this.preloadResList = resources;
  }
  override oninit(): void {
    this.makeLayers();
    this.watchRedDots();
    this.registerListenerInView("SysNotifyModel", this, () => this.obeyMakers(getModel("SysNotifyModel").getShowFps()));
    this.registerListenerInView(
      "RollWarModel",
      this,
      () => this.bottomUiNode.getCurrentView() !== "game" && jumpTo("newBets"),
    );
    // Any tap, wherever it lands, lets a battle go on that was held by a fault.
    this.rootNode.touch = {
      inside: () => {
        this.battleInstance?.Resume();
        return false;
      },
    };
    if (import.meta.env?.DEV) this.atEnd(installDebugHook(this), "debug hook");
    if (this.battleInstance) this.show(this.battleInstance);
    getModel("UserModel").setInviteInfo();
    checkSavePowerShow();
  }
  private makeLayers(): void {
    addLayer<BattleUIView>(this, ["mainView", "BattleUIView"], Z.hud, (hud) => {
      this.battleUiView = hud;
    });
    addLayer<BattleStart>(this, ["mainView", "BattleStart"], Z.notices, (banner) => {
      this.battleStartView = banner;
    });
    addLayer<BattleResult>(this, ["mainView", "BattleResult"], Z.notices, (result) => {
      this.battleReultView = result;
    });
    addLayer<BottomBtn>(this, ["mainView", "BottomBtn"], Z.bar, (bar) => {
      this.bottomUiNode = bar;
    });
  }
  private watchRedDots(): void {
    const dots = new MainViewRedDot((icon, state) => {
      this.bottomUiNode.showRed(icon, state);
      this.battleUiView.showRed(icon, state);
    });
    this.mainViewRedDot = dots;
    this.atEnd(() => dots.destroy(), "red dots");
    this.registerListenerInView("GuideModel", this, () => dots.activeCheckRedDot());
    // Some dots come with time alone.
    this.delayCall(60_000, () => dots.activeCheckRedDot());
  }

  /** What the game's makers ask of a running game, to see how it does. */
  private obeyMakers(showFps: number): void {
    if (showFps === 0 || showFps === 1) ViewManager.Instance().setProfilerLayerVisible(showFps === 1);
    else this.battleInstance?.SetBattleSpeedLevel(RACING);
  }

  override onTop(): void {
    this.SetBattleVisible(this.viewIsShow);
    this.mainViewRedDot.activeCheckRedDot();
    this.battleUiView.refreshEdges();
    if (this.newsWaits) this.tellNews();
  }
  override update(dt: number): void {
    this.mainBattle.update(dt);
    this.boards.update();
    this.mainViewRedDot.checkRedDot();
    this.battleUiView.update();
    this.topUserInfo?.update();
    this.bottomUiNode.update(dt);
  }
  /** News runs over the street, and over those tabs that want it. First asked before the bar is there. */
  override showNotice(): boolean {
    return this.bottomUiNode?.getCurrentLayer()?.showNotice() ?? true;
  }
  override noticePosOffset(): [number, number] {
    return this.bottomUiNode?.getCurrentLayer()?.noticePosOffset() ?? [0, BELOW_CORNERS];
  }
  override getTopNodeData(): TopNodeData {
    return this.bottomUiNode?.getTopNodeData() ?? tabs[0]!.top;
  }

  // ---- the battle ----
  get built(): boolean {
    return !!this.bottomUiNode;
  }
  get seen(): boolean {
    return this.ui.field.visible;
  }
  /** A finger on the street aims; lifting it may count towards a task. */
  show(battle: BattleInstance_Mainline): void {
    const { field } = this.ui;
    const { corners, ui } = this.battleUiView;
    field.show(battle);
    battle.SetVisible(this.seen);
    const { touch } = field.node;
    field.node.touch = {
      ...touch,
      start: (t) => {
        finger.comes();
        corners.fingerComes();
        return touch?.start?.(t);
      },
      end: (t) => {
        touch?.end?.(t);
        finger.leaves();
        corners.fingerLeaves();
        this.battleUiView.sendMainTaskType17();
      },
      cancel: (t) => {
        touch?.cancel?.(t);
        finger.leaves();
        corners.fingerLeaves();
      },
    };
    ui.through.node.touch = field.node.touch;
  }
  onBattleStart(begun: { stageID: number }, free: boolean): void {
    this.topUserInfo?.battleStar(begun);
    this.bottomUiNode.updateBottomLock();
    this.battleUiView.battleStartShow(begun);
    this.battleInstance!.SetBoxIcon(this.bottomUiNode.getBoxIcon());
    this.battleStartView.viewShow(begun);
    this.newsWaits = free;
    if (free) this.tellNews();
  }
  onBattleEnd(win: boolean): void {
    this.battleStartView.clear();
    this.battleUiView.battleEndShow(win);
    if (this.seen) {
      this.battleReultView.viewShow(win);
      AudioManager.playSound(win ? "sound/stage" : "sound/lose");
    }
    if (!win) showFirstFailCharge();
  }
  /** In time to read what he asks for. */
  announce(boss: number): void {
    if (!this.seen) return;
    const { name, art } = tab.prompt[boss]!;
    this.battleStartView.showEntrance({ name, art });
    AudioManager.playSound("sound/wave");
  }
  onEntrance({ D, artD }: BattleAgent, treasure: boolean): void {
    // Who was announced only has to come.
    if (!this.seen || (!treasure && this.battleUiView.ui.boss.visible)) return;
    this.battleStartView.showEntrance({ name: D.name, art: artD.art, treasure });
  }
  /** True when the street tells of them itself. */
  tellGains(rewards: readonly { id: number; count: number }[]): boolean {
    return this.battleUiView.tellGains(rewards);
  }
  onGold(sum: number): void {
    this.topUserInfo?.showCoinAddAnimate(sum);
  }
  restartBattle(): void {
    this.mainBattle.restart();
  }
  /** Only while the player looks at the street: the news flies to the buttons around it. The battle waits. */
  private tellNews(): void {
    if (!this.viewIsShow || !this.free || getModel("GuideModel").isGuiding()) return;
    this.newsWaits = false;
    this.boards.run();
  }
  get free(): boolean {
    return ViewManager.Instance().top === this;
  }
  hold(on: boolean): void {
    const battle = this.battleInstance;
    if (battle && !battle.destroyed) battle.SetPauseBattle(on);
  }
  /** Of an open feature, while it is there. */
  getButton(key: string): Node | undefined {
    return this.bottomUiNode.getButton(key) ?? this.battleUiView.getButton(key);
  }

  // ---- what is seen of it ----
  /** The bar's first tab. */
  showBattleView(): void {
    this.viewIsShow = true;
    this.SetBattleVisible(true);
    this.changeMusic("music/street");
    this.tellNews();
  }
  /** Another tab lies over it. */
  hideBattleView(): void {
    getModel("SystemOpenModel").setLastStageData();
    this.viewIsShow = false;
    this.SetBattleVisible(false);
    this.changeMusic("music/counter");
  }
  private changeMusic(music: Music): void {
    this.music = music;
    ViewManager.Instance().playMusic();
  }
  override onHide(): void {
    this.SetBattleVisible(false);
  }
  override onReshow(): void {
    this.SetBattleVisible(this.viewIsShow);
  }
  private SetBattleVisible(on: boolean): void {
    this.ui.field.visible = on;
    this.battleUiView.setVisible(on);
    this.bottomUiNode.rootNode.visible = !GameConst.Debug_key_eff_6;
    this.battleInstance?.SetVisible(on);
  }
}
