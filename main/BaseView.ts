// The life of a screen: load, build, show, hear of changes, close. Views fill the screen, dialogs lie over a view, layers
// are parts that a view or dialog mounts.
import { build } from "#engine/build";
import type { NodeData } from "#engine/data";
import "#engine/kinds";
import { layout } from "#engine/layout";
import { guarded, log } from "#engine/log";
import { Node } from "#engine/Node";
import type { Prefab, Ui } from "#engine/prefab";
import { Box } from "#engine/Sprite";
import { screen } from "#engine/screen";
import { getModel, ModelManager } from "./ModelManager";
import { PrefabResManager } from "./PrefabResManager";
import { popIn } from "./popIn";
import { ResourceManager } from "./ResourceManager";
import type { Model, Models, View, Views } from "./registry";
import { ScheduleManager } from "./ScheduleManager";
import { ViewManager } from "./ViewManager";
import { viewHooks } from "./viewHooks";

export const ViewType = { View: 1, Dialog: 2, Layer: 3 } as const;
export const BgType = { None: 1, Black: 2 } as const;
export const ShowAnimType = { None: 1, Show1: 2 } as const;
/** How changes that came since the last delivery are handed on: one call a model, one a distinct tag, or every one. */
export const ReflashMergeType = { All: 1, Part: 2, Dont: 3 } as const;

const BACKDROP = "tex/ui/panel/shade";
const BACKDROP_OPACITY = 216;
type TagOf<K extends keyof Models> = Model<K> extends { tag: infer T } ? T : never;
type Change = { tag: unknown; data: unknown };
export type AnyView = BaseCommonView<any, any>;

/** P: the type of the screen's prefab. D: what it must be given. */
export abstract class BaseCommonView<P extends Prefab<any, any> = Prefab<any, any>, D = void> {
  declare readonly group: P extends Prefab<infer G, any> ? G : never;
  declare readonly takes: D;
  readonly type: number = ViewType.Layer;
  className = "";
  path = "";
  /** The named nodes of the prefab. */
  ui!: Ui<P>;
  /** The prefab's root. */
  node!: Node;
  /** Covers the whole screen; holds backdrop, prefab and what others add. */
  rootNode!: Node;
  swallowLayer: Node | undefined;
  inData!: D;
  parentView: AnyView | undefined;
  /** The shared bar at the top, once there is one. */
  topUserInfo: AnyView | undefined;
  /** Runs after a normal close, once. */
  onClosed: (() => void) | undefined;
  preloadResList: readonly string[] = [];
  bgType: number = BgType.None;
  showAnimType: number = ShowAnimType.None;
  reflashType: number = ReflashMergeType.All;
  /** Runs after `oninit`, when all sizes are true. */
  onBuilt: (() => void) | undefined;
  _closeFlag = false;

  readonly layers: AnyView[] = [];
  private readonly ends = new Map<unknown, () => void>();
  private readonly locks: string[] = [];
  private readonly listeners = new Map<string, (tag?: any, data?: any) => void>();
  private changes = new Map<string, Change[]>();

  // ---- hooks ----
  /** Before the build; may set `bgType` and `showAnimType`. */
  setEnterData?(): void;
  /** Once, when the prefab is in place. */
  oninit(): void {}
  /** On top again, after what lay above has closed. */
  onTop(_how?: { skip?: number }): void {}
  onShow?(): void;
  onHide?(): void;
  onReshow?(): void;
  resize?(): void;
  update?(dt: number): void;
  update_1s?(): void;
  destroyBefore?(): void;
  destroyAfter?(): void;
  /** What the shared top bar shows here; null: no bar. */
  getTopNodeData(): object | null {
    return null;
  }
  showNotice(): boolean {
    return false;
  }
  noticePosOffset(): [number, number] {
    return [0, 0];
  }

  // ---- opening ----
  InitUI(
    group: string,
    onLoaded?: () => void,
    onClosed?: () => void,
    inData?: D,
    onRootNode?: (n: Node) => void,
  ): void {
    this.path = `ui/${group}/${this.className}`;
    this.inData = inData as D;
    this.onClosed = onClosed;
    const asked = (inData ?? {}) as { _bgType?: number; _showAnimType?: number };
    this.setEnterData?.();
    if (asked._bgType) this.bgType = asked._bgType;
    if (asked._showAnimType) this.showAnimType = asked._showAnimType;
    this.rootNode = new Node(this.className);
    this.rootNode.setSize(screen.w, screen.h);
    onRootNode?.(this.rootNode);
    const views = ViewManager.Instance();
    const key = `BaseView.InitUI:${this.className}`;
    views.beginLoading(key);
    PrefabResManager.load(this.path, (prefab) =>
      this.PreloadRes(() => {
        views.endLoading(key);
        if (this._closeFlag) return log("closed while loading:", this.className);
        if (prefab) return this.construct(prefab, onLoaded);
        this.close();
        this.destroy();
      }),
    );
  }

  /** Loads the resources that must be there from the first frame; calls back at once when they are. */
  PreloadRes(done: () => void): void {
    ResourceManager.preload(this.preloadResList, done);
  }

  private construct(prefab: NodeData, onLoaded?: () => void): void {
    if (this.bgType === BgType.Black) {
      const dark = new Node("backdrop");
      dark.place = { t: "box", w: "fill", h: "fill" };
      dark.opacity = BACKDROP_OPACITY;
      new Box(dark, { t: "box", pic: BACKDROP });
      this.rootNode.add(dark);
    }
    if (this.type !== ViewType.Layer) {
      this.swallowLayer = new Node("swallowLayer");
      this.swallowLayer.place = { t: "box", w: "fill", h: "fill" };
      this.swallowLayer.touch = {};
      this.rootNode.add(this.swallowLayer);
    }
    this.ui = {} as Ui<P>;
    this.node = build(prefab, this.ui as any);
    this.rootNode.add(this.node);
    layout();
    const { close } = this.ui as { close?: { onTap?(f: () => void): void } };
    close?.onTap?.(() => this.close());
    onLoaded?.();
    guarded(`${this.className}.oninit`, () => this.oninit());
    if (this.getTopNodeData()) this.refreshTopNode();
    layout();
    this.onBuilt?.();
    if (this.showAnimType === ShowAnimType.Show1) this.showViewAnim2(this.node);
  }

  /** The prefab or the class changed while the game runs: the same screen again, with the data it had. */
  rebuild(prefab: NodeData): void {
    this.endAll();
    this.rootNode.deleteAllChildren();
    this.topUserInfo = undefined;
    this.showAnimType = ShowAnimType.None;
    this.construct(prefab);
  }

  showViewAnim2(node: Node, quick = false): void {
    this.lock("showViewAnim2");
    popIn(node, quick, () => this.unlock("showViewAnim2"));
  }

  refreshTopNode(_unused?: unknown, record: object | null = this.getTopNodeData()): void {
    if (this.topUserInfo) (this.topUserInfo as AnyView & { updateView?(r: unknown): void }).updateView?.(record);
    else viewHooks.createTopBar(this, record);
  }

  // ---- parts ----
  /** The layer then hears of changes, of `onTop` and resizing with this screen, and ends with it. */
  mountLayer(layer: AnyView): void {
    if (layer.parentView) return log("mounted already:", layer.className);
    layer.parentView = this;
    this.layers.push(layer);
  }
  unmountLayer(layer: AnyView): void {
    const i = this.layers.indexOf(layer);
    if (i < 0) return;
    this.layers.splice(i, 1);
    layer.parentView = undefined;
  }
  unmountAndDeleteAllLayer(): void {
    for (const layer of [...this.layers]) layer.destroy();
  }
  onTopAllLayers(): void {
    for (const layer of [...this.layers]) guarded(`${layer.className}.onTop`, () => layer.onTop());
  }

  // ---- what ends with the screen ----
  /** Runs f when the screen goes, however it goes. A key ends what was kept under it before. */
  atEnd(f: () => void, key: unknown = f): void {
    this.ends.get(key)?.();
    if (this._closeFlag) f();
    else this.ends.set(key, f);
  }
  private end(key: unknown): void {
    const f = this.ends.get(key);
    this.ends.delete(key);
    f?.();
  }
  private endAll(): void {
    for (const key of [...this.ends.keys()]) guarded(`end of ${this.className}`, () => this.end(key));
    for (const key of [...this.locks]) this.unlock(key);
    this.unmountAndDeleteAllLayer();
    ScheduleManager.Instance().CleanDelayCall(this);
    ScheduleManager.Instance().CleanTimers(this);
  }

  /** Calls back with the model's changes while this screen is on top; those that come meanwhile wait. */
  registerListenerInView<K extends keyof Models>(
    model: K,
    _owner: unknown,
    f: (tag: TagOf<K> | undefined, data?: any) => void,
  ): void {
    if (this._closeFlag) return;
    getModel(model);
    this.atEnd(() => {
      this.listeners.delete(model);
      this.changes.delete(model);
      ModelManager.unregisterView(model, this);
    }, `listen ${model}`);
    this.listeners.set(model, f);
    ModelManager.registerView(model, this);
  }
  unregisterListenerInView(model: string, _owner?: unknown): void {
    this.end(`listen ${model}`);
  }
  queueChange(model: string, tag: unknown, data: unknown): void {
    const waiting = this.changes.get(model);
    if (!waiting) this.changes.set(model, [{ tag, data }]);
    else if (this.reflashType === ReflashMergeType.Dont || !waiting.some((c) => c.tag === tag))
      waiting.push({ tag, data });
  }
  /** Hands over what waits; changes made by the handlers themselves come with the next frame. */
  deliverChanges(): void {
    if (this.changes.size) {
      const all = this.changes;
      this.changes = new Map();
      for (const [model, changes] of all) {
        const f = this.listeners.get(model);
        if (!f) continue;
        const doing = `${this.className} on ${model}`;
        if (this.reflashType === ReflashMergeType.All) guarded(doing, f);
        else for (const c of changes) guarded(doing, f, c.tag, c.data);
      }
    }
    for (const layer of this.layers) layer.deliverChanges();
  }

  /** Runs f every `ms` until the screen goes; `times`: only so often. */
  delayCall(ms: number, f: () => void, times = 0, key: unknown = f): void {
    if (!this._closeFlag) ScheduleManager.Instance().DelayCall(ms, this, f, times, key);
  }
  deleteDelayCallByKey(key: unknown): void {
    ScheduleManager.Instance().DeleteDelayCallByKey(key, this);
  }
  deleteDelayCall(f: () => void): void {
    this.deleteDelayCallByKey(f);
  }
  AddTimer(serverTime: number, f: () => void): void {
    if (!this._closeFlag) ScheduleManager.Instance().AddTimer(serverTime, this, f);
  }
  /** Blocks all touches until it is unlocked as often, or the screen goes. */
  lock(key: string): void {
    if (this._closeFlag) return;
    ViewManager.Instance().lock(key);
    this.locks.push(key);
  }
  unlock(key: string): void {
    const i = this.locks.indexOf(key);
    if (i < 0) return;
    this.locks.splice(i, 1);
    ViewManager.Instance().unlock(key);
  }

  // ---- closing ----
  close(): void {}

  /** Ends everything that belongs to the screen. Closing a view or dialog leads here. */
  destroy(): void {
    if (this._closeFlag) return;
    guarded(`${this.className}.destroyBefore`, () => this.destroyBefore?.());
    this._closeFlag = true;
    this.endAll();
    this.parentView?.unmountLayer(this);
    this.rootNode?.destroy();
    guarded(`${this.className}.destroyAfter`, () => this.destroyAfter?.());
  }
}

/** Fills the screen; has a stack of dialogs. */
export abstract class BaseView<P extends Prefab<any, any> = Prefab<any, any>, D = void> extends BaseCommonView<P, D> {
  declare readonly kind: "view";
  override readonly type: number = ViewType.View;
  readonly dialogArr: AnyView[] = [];

  override close(): void {
    ViewManager.Instance().closeViewOf(this);
  }
  closeAllDialog(): void {
    for (const d of this.dialogArr.splice(0).reverse()) d.destroy();
  }
  override destroy(): void {
    this.closeAllDialog();
    super.destroy();
  }
}

/** Lies over the view that was on top when it opened. */
export abstract class BaseDialog<P extends Prefab<any, any> = Prefab<any, any>, D = void> extends BaseCommonView<P, D> {
  declare readonly kind: "dialog";
  override readonly type: number = ViewType.Dialog;
  override bgType: number = BgType.Black;
  override showAnimType: number = ShowAnimType.Show1;

  override close(): void {
    ViewManager.Instance().closeDialogOf(this);
  }
}

/** A part built from its own prefab; whoever made it puts it somewhere and mounts it. */
export abstract class BaseLayer<P extends Prefab<any, any> = Prefab<any, any>, D = void> extends BaseCommonView<P, D> {
  declare readonly kind: "layer";
}

// ---- opening by name, typed ----
type Takes<K extends keyof Views> = View<K> extends { takes: infer D } ? D : never;
type GroupOf<K extends keyof Views> = View<K> extends { group: infer G } ? G : never;
type Of<Kind> = { [K in keyof Views]: View<K> extends { kind: Kind } ? K : never }[keyof Views];
type Rest<K extends keyof Views> =
  Takes<K> extends void
    ? [data?: undefined, onShown?: (view: View<K>) => void, onClosed?: () => void]
    : [data: Takes<K>, onShown?: (view: View<K>) => void, onClosed?: () => void];

/** What a feature's samples.ts gives: data with which tests, photographs and the open-by-address page open its screens. */
export type Samples = { [K in keyof Views]?: Takes<K> };

export const ShowView = <K extends Of<"view">>(group: GroupOf<K>, name: K, ...rest: Rest<K>): void =>
  ViewManager.Instance().ShowView(group as string, name, ...(rest as [any]));
export const ShowDialog = <K extends Of<"dialog">>(group: GroupOf<K>, name: K, ...rest: Rest<K>): void =>
  ViewManager.Instance().ShowDialog(group as string, name, ...(rest as [any]));
export const CreatePanelLayer = <K extends Of<"layer">>(
  group: GroupOf<K>,
  name: K,
  onCreated: (layer: View<K>) => void,
  ...[data, attach]: Takes<K> extends void
    ? [data?: undefined, attach?: (root: Node) => void]
    : [data: Takes<K>, attach?: (root: Node) => void]
): void =>
  ViewManager.Instance().CreatePanelLayer(group as string, name, onCreated as (l: AnyView) => void, data, attach);
export const ShowTips = (text: string, seconds?: number): void => ViewManager.Instance().ShowTips(text, seconds);
