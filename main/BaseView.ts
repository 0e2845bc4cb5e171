// The life of a screen: load, build, show, hear of changes, close. Views fill the screen, dialogs lie over a view, layers
// are parts that a view or dialog mounts.
import type { Music } from "#content/sounds/music";
import type { Sound } from "#content/sounds/sounds";
import { loadPictures } from "#engine/assets";
import { build } from "#engine/build";
import type { Component } from "#engine/Component";
import { type NodeData, prefabPath } from "#engine/data";
import type { Touch } from "#engine/input";
import "#engine/kinds";
import { layout } from "#engine/layout";
import { guarded, log, warning } from "#engine/log";
import { Node } from "#engine/Node";
import type { Prefab, Ui } from "#engine/prefab";
import { Box } from "#engine/Sprite";
import { screen } from "#engine/screen";
import { AudioManager } from "./AudioManager";
import { removeObject } from "./lists";
import { ModelChanges, ReflashMergeType } from "./ModelChanges";
import { getModel, ModelManager } from "./ModelManager";
import { PrefabResManager } from "./PrefabResManager";
import { popIn } from "./popIn";
import { missingPictures } from "./predownload";
import { ResourceManager } from "./ResourceManager";
import { Class, type Model, type Models } from "./registry";
import { ScheduleManager } from "./ScheduleManager";
import { ViewManager } from "./ViewManager";
import { viewHooks } from "./viewHooks";

export const ViewType = { View: 1, Dialog: 2, Layer: 3 } as const;
export const BgType = { None: 1, Black: 2 } as const;
export const ShowAnimType = { None: 1, Show1: 2 } as const;
export {
  CreatePanelLayer,
  EnterView,
  HintSide,
  type Samples,
  ShowDialog,
  ShowHintView,
  ShowTips,
  ShowView,
} from "./show";
export { ReflashMergeType };

const BACKDROP = "tex/ui/panel/shade";
const BACKDROP_OPACITY = 216;
/** A screen waits so long for its pictures, in ms. */
const PATIENCE = 500;
type TagOf<K extends keyof Models> = Model<K> extends { tag: infer T } ? T : never;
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
  /** Its opener's: runs when it is built, before `oninit`. */
  private onLoaded: (() => void) | undefined;
  /** Its opener's: runs after a normal close, once. */
  onClosed: (() => void) | undefined;
  preloadResList: readonly string[] = [];
  bgType: number = BgType.None;
  showAnimType: number = ShowAnimType.None;
  /** Heard when it shows. */
  readonly sound: Sound | undefined;
  reflashType: number = ReflashMergeType.All;
  /** A dialog that lies above everything, locks included, whatever opens later, and stays when screens close. */
  readonly urgent: boolean = false;
  /** Runs after `oninit`, when all sizes are true. */
  onBuilt: (() => void) | undefined;
  /** Players see it: its pictures are there, or took too long. */
  stands = false;
  /** Runs from that moment on. */
  onStands: (() => void) | undefined;
  /** Another one lies over it and fills the screen. */
  covered = false;
  _closeFlag = false;

  readonly layers: AnyView[] = [];
  private readonly ends = new Map<unknown, () => void>();
  private readonly locks: string[] = [];
  private readonly changes = new ModelChanges();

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
  update_1s?(now: number): void;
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
    this.path = prefabPath(group, this.className);
    this.inData = inData as D;
    this.onLoaded = onLoaded;
    this.onClosed = onClosed;
    this.rootNode = new Node(this.className);
    this.rootNode.setSize(screen.w, screen.h);
    onRootNode?.(this.rootNode);
    this.load();
  }

  private load(): void {
    const asked = (this.inData ?? {}) as { _bgType?: number; _showAnimType?: number };
    guarded(`${this.className}.setEnterData`, () => this.setEnterData?.());
    if (asked._bgType) this.bgType = asked._bgType;
    if (asked._showAnimType) this.showAnimType = asked._showAnimType;
    const loaded = ViewManager.Instance().beginLoading(`BaseView.InitUI:${this.className}`);
    PrefabResManager.load(this.path, (prefab) =>
      this.PreloadRes(() => {
        loaded();
        if (this._closeFlag) return log("closed while loading:", this.className);
        guarded(`building ${this.className}`, () => prefab && this.construct(prefab));
        if (this.node) return;
        this.close();
        this.destroy();
      }),
    );
  }

  /** Loads the resources that must be there from the first frame; calls back at once when they are. */
  PreloadRes(done: () => void): void {
    ResourceManager.preload(this.preloadResList, done);
  }

  private construct(prefab: NodeData): void {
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
      this.swallowLayer.touch = { end: (t) => this.touchedBeside(t) };
      this.rootNode.add(this.swallowLayer);
    }
    this.ui = {} as Ui<P>;
    this.node = build(prefab, this.ui as any);
    this.rootNode.add(this.node);
    layout();
    const { close } = this.ui as { close?: { onTap?(f: () => void): void } };
    close?.onTap?.(() => this.close());
    this.onLoaded?.();
    if (this._closeFlag) return;
    guarded(`${this.className}.oninit`, () => this.oninit());
    if (this._closeFlag) return;
    // A layer tells the screen that it is part of what to show there.
    if (this.type !== ViewType.Layer && this.getTopNodeData()) this.refreshTopNode();
    layout();
    this.onBuilt?.();
    this.whenComplete(() => {
      this.stands = true;
      if (this.sound) AudioManager.playSound(this.sound);
      if (this.type === ViewType.View) ViewManager.Instance().cover();
      this.onStands?.();
      if (this.showAnimType === ShowAnimType.Show1) this.showViewAnim2(this.node);
    });
  }

  /** A screen stays out of sight until its own pictures are there, but not for long. A layer belongs to one that shows already. */
  private whenComplete(show: () => void): void {
    const missing = this.type === ViewType.Layer ? [] : missingPictures(this.rootNode);
    if (!missing.length) return show();
    const key = "pictures";
    const go = () => {
      if (!this.ends.has(key)) return;
      this.end(key);
      this.deleteDelayCallByKey(key);
      this.rootNode.opacity = 255;
      show();
    };
    this.rootNode.opacity = 0;
    this.atEnd(ViewManager.Instance().beginLoading(`pictures of ${this.className}`), key);
    this.delayCall(PATIENCE, go, 1, key);
    loadPictures(missing).then(go, (e) => warning("pictures of", this.className, String(e)));
  }

  /** The same screen anew, as its class and its prefab are now, with the data it had. For development builds. */
  renew(): void {
    const { className, path, inData, rootNode, parentView, onLoaded, onClosed } = this;
    this.endAll();
    rootNode.deleteAllChildren();
    const made = Class.New(className) as this;
    Object.setPrototypeOf(this, Object.getPrototypeOf(made));
    Object.assign(this, made, { path, inData, rootNode, parentView, onLoaded, onClosed });
    this.load();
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
    if (layer.parentView === this) return;
    if (this._closeFlag) return layer.destroy(); // it came too late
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
  /** Whether the player deals with it now: a part, when what it is mounted on is on top. */
  getonTopF(): boolean {
    const { parentView } = this;
    return this.type === ViewType.Layer && parentView ? parentView.getonTopF() : ViewManager.Instance().top === this;
  }
  /** The screen has another size: `resize` runs when all others are true again. */
  fit(): void {
    // A part of a page is as large as its place there.
    if (!this.rootNode.place) this.rootNode.setSize(screen.w, screen.h);
    layout();
    if (this.node) guarded(`${this.className}.resize`, () => this.resize?.());
    for (const layer of this.layers) layer.fit();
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
      this.changes.forget(model);
      ModelManager.unregisterView(model, this);
    }, `listen ${model}`);
    this.changes.listen(model, f);
    ModelManager.registerView(model, this);
  }
  /**
   * Draws now, and once after changes of these models.
   * @example
   * override oninit(): void {
   *   this.keepDrawn(() => this.refresh(), "MailModel", "ItemModel");
   * }
   */
  keepDrawn(draw: () => void, ...models: (keyof Models)[]): void {
    for (const model of models) this.registerListenerInView(model, this, () => this.delayCall(0, draw, 1, draw));
    draw();
  }
  unregisterListenerInView(model: string, _owner?: unknown): void {
    this.end(`listen ${model}`);
  }
  queueChange(model: string, tag: unknown, data: unknown): void {
    this.changes.add(model, { tag, data }, this.reflashType);
  }
  /** Hands over what waits, to this screen and then to its layers. */
  deliverChanges(): void {
    this.changes.deliver(this.reflashType, this.className);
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
  /** Blocks all touches until it is unlocked, or the screen goes. A key that is held already is not held twice. */
  lock(key: string): void {
    if (this._closeFlag || this.locks.includes(key)) return;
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
  /** A touch found nothing of the screen. */
  protected touchedBeside(_t: Touch): void {}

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
  /** Plays here, and on in whatever opens over it and names none. */
  readonly music: Music | undefined;
  readonly dialogArr: AnyView[] = [];

  override close(): void {
    ViewManager.Instance().closeViewOf(this);
  }
  /** Without a word to their openers, the top one first. */
  closeAllDialog(): void {
    for (const dialog of [...this.dialogArr].reverse()) dialog.destroy();
  }
  override renew(): void {
    this.closeAllDialog();
    super.renew();
  }
  override destroy(): void {
    removeObject(ViewManager.Instance().views, this);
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
  override readonly sound: Sound | undefined = "sound/open";

  override close(): void {
    ViewManager.Instance().closeDialogOf(this);
  }
  /** Does what its close button does, if it has one. */
  protected override touchedBeside({ x, y, startX, startY }: Touch): void {
    const { close } = this.ui as { close?: Component };
    const on = (part: Node) => part.shown && (part.hits(x, y) || part.hits(startX, startY));
    if (!close?.visible || this.node.kids.some(on)) return;
    AudioManager.playSound("sound/close");
    close.node.tap?.();
  }
  override destroy(): void {
    removeObject(ViewManager.Instance().beside(this), this);
    super.destroy();
  }
}

/** A part built from its own prefab; whoever made it puts it somewhere and mounts it. */
export abstract class BaseLayer<P extends Prefab<any, any> = Prefab<any, any>, D = void> extends BaseCommonView<P, D> {
  declare readonly kind: "layer";
}
