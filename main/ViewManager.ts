// The stack of screens on the canvas, and all that lies over them.
import { endTyping } from "#engine/controls";
import { everywhere } from "#engine/input";
import { error, guarded, log } from "#engine/log";
import { Node } from "#engine/Node";
import { AudioManager } from "./AudioManager";
import type { AnyView, BaseView } from "./BaseView";
import { callHook } from "./callHook";
import { clickSound } from "./clickSound";
import { type DroppedFile, showDropped } from "./dropped";
import { GuideMask, type GuideRect } from "./guide";
import { doorTapped } from "./lastDoor";
import { isToCome, loadLaterScreens } from "./laterScreens";
import { createLayers, fitLayers, type Layers } from "./layers";
import { Loading } from "./loading";
import { InputLocks, WeakLocks } from "./locks";
import { Profiler } from "./profiler";
import { Class } from "./registry";
import { ScheduleManager } from "./ScheduleManager";
import { Singleton } from "./Singleton";
import { type HintHost, type Offset, StandingLayer, type TaskTips } from "./StandingLayer";
import { Tips } from "./tips";
import { viewHooks } from "./viewHooks";

type FullView = BaseView<any, any>;
type Shown = (view: any) => void;
/** The bottom of the stack, never closed like others. */
const MAIN = "MainView";
/** A screen that has closed leaves the next one this long, in ms, before it is told. */
const SETTLE = 10;

/** What the battle on the main screen offers. */
interface BattleInstance {
  SetRenderVisible(on: boolean): void;
}
export class ViewManager extends Singleton {
  /** Open views, the last on top. */
  readonly views: FullView[] = [];
  /** Dialogs that belong to no view and lie above everything. */
  readonly urgent: AnyView[] = [];
  readonly canvas = new Node("UICanvas");
  readonly layers: Layers = createLayers(this.canvas);
  showClickEffectIndex = 0;
  isShowSavePower = false;
  private readonly locks = new InputLocks(this.layers.LockLayer);
  private readonly weakLocks = new WeakLocks(this.layers.weakLockLayer);
  private readonly loading = new Loading(this.layers.LoadingLayer, this.locks);
  private readonly tips = new Tips(this.layers.TipLayer);
  private readonly profiler = new Profiler(this.layers.ProfilerLayer);
  readonly guide = new GuideMask(
    this.layers,
    (k) => this.lock(k),
    (k) => this.unlock(k),
    () => this.getCurView(),
  );
  private readonly hints = new StandingLayer<HintHost>(
    this.layers.GlobalHintLayer,
    (made) => this.CreatePanelLayer("common", "GlobalHintView", made),
    (host) => host.Start(),
  );
  private readonly taskTips = new StandingLayer<TaskTips>(
    this.layers.TaskTipLayer,
    (made) => this.CreatePanelLayer("common", "TaskTipLayer", made),
    (layer) => layer.initData?.(),
  );
  private battle: BattleInstance | undefined;

  override OnLoad(): void {
    everywhere.start = (t) => viewHooks.OnGlobalClick(t);
    everywhere.move = (t) => viewHooks.OnGlobalClickMove(t);
    everywhere.end = (t, on) => {
      clickSound(t, on);
      viewHooks.OnGlobalClickEnd(t, on);
    };
    everywhere.cancel = (t) => viewHooks.OnGlobalClickCancle(t);
    viewHooks.InitExtend();
  }

  /** True for a screen whose code is still to come: it opens when that is there. */
  private opensLater(name: string, open: () => void): boolean {
    if (!isToCome(name)) return false;
    const loaded = this.beginLoading(`code of ${name}`);
    const failed = (e: unknown) => {
      error("later screens", e);
      viewHooks.codeFailed();
    };
    void loadLaterScreens().then(open, failed).finally(loaded);
    return true;
  }

  // ---- views ----
  ShowView(group: string, name: string, inData?: unknown, onShown?: Shown, onClosed?: () => void): void {
    doorTapped();
    if (this.opensLater(name, () => this.ShowView(group, name, inData, onShown, onClosed))) return;
    const view = Class.New(name) as FullView | undefined;
    if (!view) return;
    endTyping();
    this.views.push(view);
    view.InitUI(
      group,
      () => {
        this.cover(view);
        if (onShown) guarded(`shown ${name}`, onShown, view);
        if (view === this.top) this.noticeFor(view);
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
    if (!this.views.includes(view)) return log("closed already:", view.className);
    if (view.className === MAIN) return log("the main screen stays");
    const wasTop = view === this.getCurView();
    view.destroy();
    this.cover();
    if (wasTop) this.tellTop();
    runClosed(view);
  }
  /** Closes all views above the named one, or above the bottom one when it isn't open. */
  returnToViewByName(name: string, how?: { skip?: number }): void {
    let i = this.views.map((v) => v.className).lastIndexOf(name);
    if (i < 0) {
      log("没有找到界面:", name);
      i = 0;
    }
    for (const view of this.views.slice(i + 1).reverse()) view.destroy();
    const view = this.getCurView();
    if (!view) return;
    view.closeAllDialog();
    this.cover();
    this.noticeFor(view);
    this.putOnTop(view, how);
  }
  returnMain(): void {
    const bottom = this.views[0];
    if (bottom) this.returnToViewByName(bottom.className, { skip: 1 });
  }
  /** Closes everything, the main screen included, and lets go of whatever held the player up. */
  returnLogin(): void {
    for (const view of [...this.views, ...this.urgent].reverse()) view.destroy();
    this.CloseAllHintView();
    this.guide.visible = this.guide.tipVisible = false;
    this.locks.clear();
    this.weakLocks.clear();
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
  /** Closes what lies over an open dialog; false when no such dialog is open. */
  returnToDialog(name: string): boolean {
    const dialogs = this.getCurView()?.dialogArr ?? [];
    const i = dialogs.findIndex((d) => d.className === name);
    if (i < 0) return false;
    for (const above of dialogs.slice(i + 1).reverse()) above.close();
    return true;
  }
  private get open(): AnyView[] {
    return [...this.views.flatMap((view) => [view, ...view.dialogArr]), ...this.urgent];
  }
  /** The screen that the player deals with now. */
  get top(): AnyView | undefined {
    return this.urgent.at(-1) ?? this.getCurDialog() ?? this.getCurView();
  }

  /**
   * Draws only the topmost view that stands, and above it those whose pictures are still to come. One that has just been
   * built, `fresh`, needs no telling.
   */
  cover(fresh?: FullView): void {
    let covered = false;
    let hidden = false;
    for (const view of [...this.views].reverse()) {
      if (!view.node) continue; // still loads
      const { className } = view;
      const tell = view !== fresh && view.covered !== covered;
      view.covered = covered;
      if (tell && covered) guarded(`${className}.onHide`, () => view.onHide?.());
      view.rootNode.visible = !hidden;
      if (tell && !covered) guarded(`${className}.onReshow`, () => view.onReshow?.());
      covered = true;
      hidden ||= view.stands;
    }
    this.playMusic();
  }
  /** Of the topmost view that names its own. */
  playMusic(): void {
    const { music } = [...this.views].reverse().find((view) => view.music) ?? {};
    if (music) AudioManager.playMusic(music);
  }
  /** What lay over the screen that is on top now has closed. */
  private tellTop(): void {
    const { top } = this;
    if (!top) return;
    this.noticeFor(top);
    ScheduleManager.Instance().DelayCall(SETTLE, top, () => top === this.top && this.putOnTop(top), 1, "onTop");
  }
  private putOnTop(view: AnyView, how?: { skip?: number }): void {
    if (!view.node) return;
    guarded(`${view.className}.onTop`, () => view.onTop(how));
    view.onTopAllLayers();
  }
  private noticeFor(view: AnyView): void {
    viewHooks.activeNotice(view.showNotice(), view.noticePosOffset());
  }

  // ---- dialogs and parts ----
  ShowDialog(group: string, name: string, inData?: unknown, onShown?: Shown, onClosed?: () => void): void {
    doorTapped();
    if (this.opensLater(name, () => this.ShowDialog(group, name, inData, onShown, onClosed))) return;
    const dialog = Class.New(name) as AnyView | undefined;
    const view = dialog?.urgent ? undefined : this.getCurView();
    if (!dialog || !(view || dialog.urgent)) return;
    endTyping();
    dialog.parentView = view;
    this.beside(dialog).push(dialog);
    dialog.InitUI(
      group,
      () => {
        if (onShown) guarded(`shown ${name}`, onShown, dialog);
        this.noticeFor(dialog);
      },
      onClosed,
      inData,
      (root) => (view?.rootNode ?? this.layers.UrgentLayer).add(root, 100),
    );
  }
  /** The open dialogs among which this one lies. */
  beside(dialog: AnyView): AnyView[] {
    return (dialog.parentView as FullView | undefined)?.dialogArr ?? this.urgent;
  }
  closeDialogOf(dialog: AnyView): void {
    if (!this.beside(dialog).includes(dialog)) return log("closed already:", dialog.className);
    const wasTop = dialog === this.top;
    dialog.destroy();
    if (wasTop) this.tellTop();
    runClosed(dialog);
  }
  CreatePanelLayer(
    group: string,
    name: string,
    onCreated?: Shown,
    inData?: unknown,
    attach?: (root: Node) => void,
  ): void {
    if (this.opensLater(name, () => this.CreatePanelLayer(group, name, onCreated, inData, attach))) return;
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
    this.hints.use((h) => h.RefreshData(group, name, anchor, side, offset, dim, data));
  }
  /** A hint is open. */
  get explains(): boolean {
    return this.layers.GlobalHintLayer.kids.some(({ visible }) => visible);
  }
  CloseHintView(): void {
    this.hints.tell((h) => h.CloseHintLayer());
  }
  CloseAllHintView(): void {
    this.hints.tell((h) => h.CloseAllHintLayer());
  }

  // ---- tips, locks, tutorial ----
  ShowTips(text: string, seconds?: number): void {
    this.tips.show(text, seconds);
  }
  /** For words that mean nothing elsewhere: gives what takes them away earlier. */
  tipHere(text: string, seconds: number): () => void {
    return this.tips.show(text, seconds);
  }
  showTaskTips(): void {
    if (Class.has("TaskTipLayer")) this.taskTips.use((layer) => layer.start());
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
  /** Locks input until the function that it gives is called. */
  beginLoading(key: string): () => void {
    return this.loading.begin(key);
  }
  showLoading(on: boolean): void {
    this.loading.show(on);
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
    this.profiler.show(on);
  }

  /** Files dropped on the window; only developers can look at them. */
  async OnDrop(files: readonly DroppedFile[]): Promise<void> {
    if (import.meta.env?.DEV) await showDropped(files);
  }

  // ---- frames ----
  override OnUpdate(dt: number): void {
    const { views } = this;
    for (let i = 0; i < views.length; i++) {
      const view = views[i]!;
      if (i === views.length - 1) this.top!.deliverChanges();
      if (view.node) callHook(view, "update", dt);
      for (const dialog of view.dialogArr) if (dialog.node) callHook(dialog, "update", dt);
    }
  }
  override OnUpdate_1s(now: number): void {
    for (const v of this.open) if (v.node) callHook(v, "update_1s", now);
  }
  override OnResize(): void {
    fitLayers(this.layers);
    for (const v of this.open) v.fit();
    this.hints.tell((host) => host.fit());
    this.taskTips.tell((layer) => layer.fit());
  }
  override OnDestroy(): void {
    this.returnLogin();
    this.canvas.destroy();
  }
}

/** Each continuation runs once. */
function runClosed(view: AnyView): void {
  const { onClosed } = view;
  view.onClosed = undefined;
  if (onClosed) guarded(`closed ${view.className}`, onClosed);
}
