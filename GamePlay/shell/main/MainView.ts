import { tab } from "#content/tab";
import { AudioManager } from "#main/AudioManager";
import { BaseView } from "#main/BaseView";
import { getModel, ModelManager } from "#main/ModelManager";
import { ViewManager } from "#main/ViewManager";
import { checkSavePowerShow } from "#uikit/overlays/savePower";
import type { ServerBattleInfo } from "../../battle/fighters/server";
import { BattleInstance, type BattleListener } from "../../battle/flow/BattleInstance";
import type { BattleInstance_Mainline } from "../../battle/flow/modes/BattleInstance_Mainline";
import type { BattleStart } from "../../battle/screens/notices/BattleStart";
import type { BattleResult } from "../../battle/screens/results/BattleResult";
import { showFirstFailCharge } from "../../battle/screens/results/firstFail";
import { BattleEvent, BattleMode } from "../../battle/sim/enums";
import { FormationRefleshType } from "../../formations/FormationStore";
import type { BattleUIView } from "../hud/BattleUIView";
import { MainViewRedDot } from "../redDots/MainViewRedDot";
import type { BottomBtn } from "../tabs/BottomBtn";
import { tabs } from "../tabs/tabs";
import type { TopNodeData } from "../topBar/record";
import type { TopUserInfo } from "../topBar/TopUserInfo";
import { tellNews } from "../unlocks/tellNews";
import { addLayer, Z } from "./layers";
import type prefab from "./MainView.prefab";

/** For photographs: this stage runs, and nobody asks the server. */
interface Shown {
  stage?: ServerBattleInfo;
}

/** Its layers, loaded with it. */
const parts = ["TopUserInfo", "BattleUIView", "BottomBtn", "BattleStart", "BattleResult"];
const BOSS_SOUND = "stage_boss_comming";

/** The player's home: the main line runs here from login to logout, whatever else lies over it. */
export class MainView extends BaseView<typeof prefab, Shown | undefined> implements BattleListener {
  override preloadResList: readonly string[] = parts.map((name) => `ui/mainView/${name}`);
  declare topUserInfo: TopUserInfo | undefined;
  battleInstance: BattleInstance_Mainline | undefined;
  battleUiView!: BattleUIView;
  bottomUiNode!: BottomBtn;
  mainViewRedDot!: MainViewRedDot;
  private battleStartView!: BattleStart;
  private battleReultView!: BattleResult;
  /** The battle's tab is chosen. */
  viewIsShow = true;
  /** A new battle is wanted in place of this one, as soon as the player looks. */
  private reStartBattle = false;
  /** Gold of the running stage. */
  private gold = 0;

  // ---- life ----
  /** Before the screen has loaded: the server can think meanwhile. */
  override setEnterData(): void {
    this.createBattle();
    BattleInstance.AddEventListener(this);
    this.atEnd(() => {
      BattleInstance.RemoveEventListener(this);
      this.destroyBattleInstance();
    }, "battle");
  }
  override oninit(): void {
    this.makeLayers();
    this.watchRedDots();
    this.restartOn("FormationModel", FormationRefleshType.Change);
    this.restartOn("BattleModel", "help");
    // Any tap, wherever it lands, lets a battle go on that was held by a fault.
    this.rootNode.touch = {
      inside: () => {
        this.battleInstance?.Resume();
        return false;
      },
    };
    this.showBattle();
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
    // Some dots come with time alone.
    this.delayCall(60_000, () => dots.activeCheckRedDot());
  }
  override onTop(): void {
    this.SetBattleVisible(this.viewIsShow);
    this.mainViewRedDot.activeCheckRedDot();
    this.battleUiView.refreshEdges();
  }
  /** News runs over the street, and over those tabs that want it. First asked before the bar is there. */
  override showNotice(): boolean {
    return this.bottomUiNode?.getCurrentLayer()?.showNotice() ?? true;
  }
  override noticePosOffset(): [number, number] {
    return this.bottomUiNode?.getCurrentLayer()?.noticePosOffset() ?? [0, 0];
  }
  override getTopNodeData(): TopNodeData {
    return tabs[0]!.top;
  }

  // ---- the battle ----
  private createBattle(): void {
    const battle = BattleInstance.Create(BattleMode.Mainline);
    this.battleInstance = battle;
    battle.SetBattleCallback(BattleEvent.BEGIN, (begun) => this.onBattleStart(begun));
    battle.SetBattleCallback(BattleEvent.END, (win) => this.onBattleEnd(win));
    battle.SetBattleCallback(BattleEvent.COIN, (amount) => {
      this.gold += amount;
      this.topUserInfo?.showCoinAddAnimate(this.gold);
    });
    battle.SetBattleCallback(BattleEvent.BOSS, () => {
      this.battleStartView.showBossView();
      const row = tab.sound[BOSS_SOUND];
      if (row) AudioManager.playSound(row.sound);
    });
    const begin = (info: ServerBattleInfo): void => {
      if (battle !== this.battleInstance) return;
      if (this.bottomUiNode) battle.Init(info);
      else this.delayCall(1, () => begin(info), 1, "begin");
    };
    if (this.inData?.stage) begin(this.inData.stage);
    else battle.BattleStart(begin);
  }
  /** A finger on the street aims; lifting it may count towards a task. */
  private showBattle(): void {
    const { field } = this.ui;
    if (!this.battleInstance) return;
    field.show(this.battleInstance);
    const { touch } = field.node;
    field.node.touch = {
      ...touch,
      end: (t) => {
        touch?.end?.(t);
        this.battleUiView.sendMainTaskType17();
      },
    };
  }
  private destroyBattleInstance(): void {
    this.battleInstance?.destroy();
    this.battleInstance = undefined;
  }
  /** Others fight from now on. A stage that is still to begin takes them in by itself. */
  private restartOn(model: "FormationModel" | "BattleModel", change: unknown): void {
    ModelManager.registerListener(model, this, (tag) => {
      const { inited, over } = this.battleInstance ?? {};
      if (tag === change && inited && !over) this.reStartBattle = true;
    });
    this.atEnd(() => ModelManager.unregisterListener(model, this), `restart on ${model}`);
  }
  /** Another battle begins: only one runs at a time. Those of the main line are this screen's own. */
  BattleEventCallback(_event: "create", { mode }: BattleInstance): void {
    if (mode === BattleMode.Mainline) return;
    this.destroyBattleInstance();
    this.reStartBattle = true;
  }

  private onBattleStart(begun: { stageID: number }): void {
    this.gold = 0;
    this.topUserInfo?.battleStar(begun);
    this.bottomUiNode.updateBottomLock();
    this.battleUiView.battleStartShow(begun);
    this.battleInstance!.SetBoxIcon(this.bottomUiNode.getBoxIcon());
    this.battleStartView.viewShow(begun);
    this.tellNews();
  }
  private onBattleEnd(win: boolean): void {
    this.battleUiView.battleEndShow();
    if (win) return;
    showFirstFailCharge();
    this.battleReultView.viewShow(false);
  }

  /** Only while the player looks at the street: the news flies to the buttons around it. */
  private tellNews(): void {
    if (!this.viewIsShow || ViewManager.Instance().top !== this) return;
    tellNews((key) => this.bottomUiNode.getButton(key) ?? this.battleUiView.getButton(key));
  }

  // ---- what is seen of it ----
  /** The bar's first tab. */
  showBattleView(_how?: { skip?: number }): void {
    this.viewIsShow = true;
    this.SetBattleVisible(true);
    this.tellNews();
  }
  /** Another tab lies over it. */
  hideBattleView(): void {
    getModel("SystemOpenModel").setLastStageData();
    this.viewIsShow = false;
    this.SetBattleVisible(false);
  }
  override onHide(): void {
    this.SetBattleVisible(false);
  }
  override onReshow(): void {
    this.SetBattleVisible(this.viewIsShow);
  }
  private SetBattleVisible(on: boolean): void {
    this.ui.field.visible = on;
    this.battleUiView.rootNode.visible = on;
    this.battleInstance?.SetVisible(on);
  }

  override update(dt: number): void {
    if (this.reStartBattle) this.restartBattle();
    this.battleInstance?.Update(dt);
    this.mainViewRedDot.checkRedDot();
    this.battleUiView.update();
    this.topUserInfo?.update();
    this.bottomUiNode.update(dt);
  }
  /** Not while another battle has the field, nor behind another tab. */
  private restartBattle(): void {
    const model = getModel("BattleModel");
    if (this.battleInstance ? !this.ui.field.visible : !model.getBeginMainBattle()) return;
    this.reStartBattle = false;
    model.setBeginMainBattle(false);
    this.destroyBattleInstance();
    this.createBattle();
    this.showBattle();
    this.battleInstance!.SetVisible(this.ui.field.visible);
  }
}
