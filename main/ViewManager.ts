// The stack of screens on the canvas, and all that lies over them.
import { everywhere } from "#engine/input";
import { guarded, log } from "#engine/log";
import { Node } from "#engine/Node";
import type { AnyView, BaseView } from "./BaseView";
import { GuideMask, type GuideRect } from "./guide";
import { createLayers, fitLayers, type Layers } from "./layers";
import { InputLocks, WeakLocks } from "./locks";
import { Class } from "./registry";
import { ScheduleManager } from "./ScheduleManager";
import { Singleton } from "./Singleton";
import { Tips } from "./tips";
import { viewHooks } from "./viewHooks";

type FullView = BaseView<any, any>;
type Shown = (view: any) => void;
/** The bottom of the stack, never closed like others. */
const MAIN = "MainView";
/** A screen that has closed leaves the next one this long, in ms, before it is told. */
const SETTLE = 10;
/** Loading that takes longer than this, in ms, shows a sign of life. */
const PATIENCE = 3000;

/** What the battle on the main screen offers. */
interface BattleInstance {
  SetRenderVisible(on: boolean): void;
}
/** The host of hint panels; the interface kit registers it. */
interface HintHost extends AnyView {
  Start(): void;
  RefreshData(
    group: string,
    name: string,
    anchor: Node | undefined,
    side: number,
    offset: Offset,
    dim: boolean,
    data: unknown,
  ): void;
  CloseHintLayer(): void;
  CloseAllHintLayer(): void;
}
type Offset = { x: number; y: number };

export class ViewManager extends Singleton {
  /** Open views, the last on top. */
  readonly views: FullView[] = [];
  readonly canvas = new Node("UICanvas");
  readonly layers: Layers = createLayers(this.canvas);
  showClickEffectIndex = 0;
  isShowSavePower = false;
  private readonly locks = new InputLocks(this.layers.LockLayer);
  private readonly weakLocks = new WeakLocks(this.layers.weakLockLayer);
  private readonly tips = new Tips(this.layers.TipLayer);
  readonly guide = new GuideMask(
    this.layers,
    (k) => this.lock(k),
    (k) => this.unlock(k),
    () => this.getCurView(),
  );
  private hints: HintHost | undefined;
  private hintsWaiting: ((h: HintHost) => void)[] | undefined;
  private taskTips: AnyView | undefined;
  private taskTipsAsked = false;
  private battle: BattleInstance | undefined;
  private loadingSign: Node | undefined;

  override OnLoad(): void {
    everywhere.start = (t) => viewHooks.OnGlobalClick(t);
    everywhere.move = (t) => viewHooks.OnGlobalClickMove(t);
    everywhere.end = (t, on) => viewHooks.OnGlobalClickEnd(t, on);
    everywhere.cancel = (t) => viewHooks.OnGlobalClickCancle(t);
    viewHooks.InitExtend();
  }

  // ---- views ----
  ShowView(group: string, name: string, inData?: unknown, onShown?: Shown, onClosed?: () => void): void {
    const view = Class.New(name) as FullView | undefined;
    if (!view) return;
    this.views.push(view);
    view.InitUI(
      group,
      () => {
        const below = this.views[this.views.indexOf(view) - 1];
        if (below?.rootNode.visible) {
          guarded(`${below.className}.onHide`, () => below.onHide?.());
          below.rootNode.visible = false;
        }
        if (onShown) guarded(`shown ${name}`, onShown, view);
        this.noticeFor(view);
      },
      onClosed,
      inData,
      (root) => this.layers.ViewLayer.add(root, 0),
    );
  }
  CloseView(): void {
    const view = this.getCurView();
    if (view) this.closeViewOf(view);
  }
  closeViewOf(view: FullView): void {
    const i = this.views.indexOf(view);
    if (i < 0) return log("closed already:", view.className);
    if (view.className === MAIN) return log("the main screen stays");
    const wasTop = i === this.views.length - 1;
    this.views.splice(i, 1);
    view.destroy();
    if (wasTop) this.reveal();
    this.runClosed(view);
  }
  /** Closes all views above the named one, or above the bottom one when it isn't open. */
  returnToViewByName(name: string, how?: { skip?: number }): void {
    let i = this.views.map((v) => v.className).lastIndexOf(name);
    if (i < 0) {
      log("没有找到界面:", name);
      i = 0;
    }
    for (const view of this.views.splice(i + 1).reverse()) view.destroy();
    const view = this.views[i];
    if (!view) return;
    view.rootNode.visible = true;
    view.closeAllDialog();
    view.onTop(how);
    view.onTopAllLayers();
    this.noticeFor(view);
  }
  returnMain(): void {
    const bottom = this.views[0];
    if (bottom) this.returnToViewByName(bottom.className, { skip: 1 });
  }
  /** Closes everything, the main screen included. */
  returnLogin(): void {
    for (const view of this.views.splice(0).reverse()) view.destroy();
    this.CloseAllHintView();
    this.locks.clear();
  }

  getCurView(): FullView | undefined {
    return this.views.at(-1);
  }
  getCurViewName(): string {
    return this.getCurView()?.className ?? "";
  }
  getNextView(): FullView | undefined {
    return this.views.at(-2);
  }
  getViewByName(name: string): FullView | undefined {
    const view = this.views.find((v) => v.className === name);
    if (!view) log("没有找到界面:", name);
    return view;
  }
  getCurDialog(): AnyView | undefined {
    return this.getCurView()?.dialogArr.at(-1);
  }
  getCurDialogName(): string {
    return this.getCurDialog()?.className ?? "";
  }
  /** The screen that the player deals with now. */
  get top(): AnyView | undefined {
    return this.getCurDialog() ?? this.getCurView();
  }

  private reveal(): void {
    const top = this.top;
    if (!top) return;
    const view = this.getCurView()!;
    const hidden = !view.rootNode.visible;
    view.rootNode.visible = true;
    if (hidden) guarded(`${view.className}.onReshow`, () => view.onReshow?.());
    this.noticeFor(top);
    ScheduleManager.Instance().DelayCall(
      SETTLE,
      top,
      () => {
        if (top !== this.top) return;
        guarded(`${top.className}.onTop`, () => top.onTop());
        top.onTopAllLayers();
      },
      1,
      "onTop",
    );
  }
  private runClosed(view: AnyView): void {
    const f = view.onClosed;
    view.onClosed = undefined;
    if (f) guarded(`closed ${view.className}`, f);
  }
  private noticeFor(view: AnyView): void {
    viewHooks.activeNotice(view.showNotice(), view.noticePosOffset());
  }

  // ---- dialogs and parts ----
  ShowDialog(group: string, name: string, inData?: unknown, onShown?: Shown, onClosed?: () => void): void {
    const view = this.getCurView();
    const dialog = view && (Class.New(name) as AnyView | undefined);
    if (!dialog) return;
    dialog.parentView = view;
    view.dialogArr.push(dialog);
    dialog.InitUI(
      group,
      () => {
        if (onShown) guarded(`shown ${name}`, onShown, dialog);
        this.noticeFor(dialog);
      },
      onClosed,
      inData,
      (root) => view.rootNode.add(root, 100),
    );
  }
  closeDialogOf(dialog: AnyView): void {
    const view = dialog.parentView as FullView | undefined;
    const i = view?.dialogArr.indexOf(dialog) ?? -1;
    if (!view || i < 0) return log("closed already:", dialog.className);
    view.dialogArr.splice(i, 1);
    dialog.destroy();
    if (view === this.getCurView() && i === view.dialogArr.length) this.reveal();
    this.runClosed(dialog);
  }
  CreatePanelLayer(
    group: string,
    name: string,
    onCreated?: Shown,
    inData?: unknown,
    attach?: (root: Node) => void,
  ): void {
    const layer = Class.New(name) as AnyView | undefined;
    layer?.InitUI(group, () => onCreated && guarded(`created ${name}`, onCreated, layer), undefined, inData, attach);
  }

  // ---- hints: one host shows them beside a node ----
  /** side: 1 left, 2 right, 3 above, 4 below, 5 middle of the screen, 6 to 9 the corners. */
  ShowHintView(
    group: string,
    name: string,
    anchor?: Node,
    side = 5,
    data?: unknown,
    offset: Offset = { x: 0, y: 0 },
    dim = false,
  ): void {
    this.withHints((h) => h.RefreshData(group, name, anchor, side, offset, dim, data));
  }
  CloseHintView(): void {
    this.hints?.CloseHintLayer();
  }
  CloseAllHintView(): void {
    this.hints?.CloseAllHintLayer();
  }
  private withHints(f: (h: HintHost) => void): void {
    if (this.hints) return f(this.hints);
    if (this.hintsWaiting) return void this.hintsWaiting.push(f);
    this.hintsWaiting = [f];
    this.CreatePanelLayer("common", "GlobalHintView", (host: HintHost) => {
      this.hints = host;
      this.layers.GlobalHintLayer.add(host.rootNode);
      host.Start();
      for (const g of this.hintsWaiting ?? []) g(host);
      this.hintsWaiting = undefined;
    });
  }

  // ---- tips, locks, tutorial ----
  ShowTips(text: string, seconds = 0.8): void {
    this.tips.show(text, seconds);
  }
  showTaskTips(): void {
    const start = (layer: AnyView & { start?(): void }) => layer.start?.();
    if (this.taskTips) return start(this.taskTips);
    if (this.taskTipsAsked) return;
    this.taskTipsAsked = true;
    this.CreatePanelLayer("common", "TaskTipLayer", (layer: AnyView & { initData?(): void }) => {
      this.taskTips = layer;
      this.layers.TaskTipLayer.add(layer.rootNode);
      layer.initData?.();
      start(layer);
    });
  }
  lock(key: string): void {
    this.locks.lock(key);
  }
  unlock(key: string): void {
    this.locks.unlock(key);
  }
  /** Who blocks input now. */
  get lockedBy(): string[] {
    return this.locks.keys;
  }
  weakLock(key: string, seconds = 5): void {
    this.weakLocks.lock(key, seconds);
  }
  weakUnlock(key: string): void {
    this.weakLocks.unlock(key);
  }
  setGuideRect(rect: GuideRect): void {
    this.guide.setRect(rect);
  }
  getGuideLayerVisible(): boolean {
    return this.guide.visible;
  }
  setGuideLayerVisible(on: boolean): void {
    this.guide.visible = on;
  }
  getGuideLayerTipVisible(): boolean {
    return this.guide.tipVisible;
  }
  setGuideLayerTipVisible(on: boolean): void {
    this.guide.tipVisible = on;
  }

  // ---- loading ----
  beginLoading(key: string): void {
    this.lock(key);
    ScheduleManager.Instance().DelayCall(PATIENCE, this, () => this.showLoading(true), 1, `patience ${key}`);
  }
  endLoading(key: string): void {
    this.unlock(key);
    ScheduleManager.Instance().DeleteDelayCallByKey(`patience ${key}`, this);
    this.showLoading(false);
  }
  showLoading(on: boolean): void {
    if (on && !this.loadingSign) {
      this.loadingSign = viewHooks.createLoading();
      if (this.loadingSign) this.layers.LoadingLayer.add(this.loadingSign);
    }
    if (this.loadingSign) this.loadingSign.visible = on;
  }

  // ---- settings that others read ----
  SetShowClickEffect(index: number): void {
    this.showClickEffectIndex = index;
  }
  setSavePowerView(on: boolean): void {
    this.isShowSavePower = on;
  }
  setBattleInstance(battle: BattleInstance | undefined): void {
    this.battle = battle;
  }
  /** Power saving hides the battle's picture; the battle goes on. */
  setBattleSaveModeStatus(on: boolean): void {
    this.battle?.SetRenderVisible(!on);
  }
  setProfilerLayerVisible(on: boolean): void {
    this.layers.ProfilerLayer.visible = on;
  }

  // ---- frames ----
  override OnUpdate(dt: number): void {
    for (const view of [...this.views]) {
      if (!view.node) continue;
      if (view === this.getCurView()) (view.dialogArr.at(-1) ?? view).deliverChanges();
      if (view.update) guarded(`${view.className}.update`, updateOne, view, dt);
      for (const d of view.dialogArr) if (d.node && d.update) guarded(`${d.className}.update`, updateOne, d, dt);
    }
  }
  override OnUpdate_1s(): void {
    for (const view of [...this.views])
      for (const v of [view, ...view.dialogArr])
        if (v.node && v.update_1s) guarded(`${v.className}.update_1s`, () => v.update_1s!());
  }
  override OnResize(): void {
    fitLayers(this.layers);
    for (const view of this.views)
      for (const v of [view, ...view.dialogArr]) {
        v.rootNode.setSize(this.layers.ViewLayer.w, this.layers.ViewLayer.h);
        for (const part of [v, ...v.layers]) guarded(`${part.className}.resize`, () => part.resize?.());
      }
  }
  override OnDestroy(): void {
    this.returnLogin();
    this.canvas.destroy();
  }
}
const updateOne = (v: AnyView, dt: number): void => v.update!(dt);
