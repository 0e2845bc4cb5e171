import type { Component } from "#engine/Component";
import { type AnyView, ShowTips } from "#main/BaseView";
import { I18N } from "#main/text";
import { ViewManager } from "#main/ViewManager";
import type { Tabs } from "./pieces/Tabs";

export interface TabLayer extends AnyView {
  /** The player's data changed: redraws now, or when it is seen again. */
  refreshData?(): void;
  onShow?(thrIdx?: number): void;
}
/** `Of`: whom its red dot is about, where that changes. */
export interface LayerTab<Of = void> {
  group: string;
  layer: string;
  red?: (of: Of) => boolean | number;
  /** While it is not open yet: why, in the player's words. */
  closed?: () => string | undefined;
}

/**
 * A row of tabs and the layers behind them: each layer is made when it is first wanted, then kept, and hidden while
 * another one shows. Tabs without a layer are still closed. Tabs count from 1.
 */
export class TabLayers<Of = void> {
  /** The tab that shows; 0 while none does. */
  curIndex = 0;
  private readonly made = new Map<number, TabLayer>();
  /** Those that are there or on their way. */
  private readonly asked = new Set<number>();
  /** Another tab shows. */
  opened: (() => void) | undefined;
  /** A place inside the next tab. */
  private inner = 0;

  constructor(
    private readonly host: AnyView,
    private readonly row: Pick<Tabs, "lock" | "red" | "choose" | "allowed" | "changed">,
    private readonly place: Component,
    private readonly tabs: readonly (LayerTab<Of> | undefined)[],
    /** What a new layer is given. */
    private readonly data: () => object = () => ({}),
    /** Asked before a tap changes the tab. */
    mayOpen: (index: number) => boolean = () => true,
  ) {
    for (const i of tabs.keys()) row.lock(i, this.isClosed(i));
    row.allowed = (i) => mayOpen(i + 1) && this.isThere(i);
    row.changed = (i) => this.open(i + 1);
  }
  private isClosed(i: number): boolean {
    const tab = this.tabs[i];
    return !tab || !!tab.closed?.();
  }
  private isThere(i: number): boolean {
    const closed = this.isClosed(i);
    if (closed) ShowTips(this.tabs[i]?.closed?.() ?? I18N("功能未解锁"));
    return !closed;
  }

  /** The layer that shows, once it is made. */
  get shown(): TabLayer | undefined {
    return this.made.get(this.curIndex);
  }

  /** The first tab in place of one that is closed. */
  choose(index: number, inner = 0): void {
    this.inner = inner;
    this.row.choose((this.isClosed(index - 1) ? 1 : index) - 1);
    this.inner = 0;
  }
  private open(index: number): void {
    const tab = this.tabs[index - 1];
    if (!tab || index === this.curIndex) return;
    this.hide();
    this.curIndex = index;
    const layer = this.made.get(index);
    this.opened?.();
    if (layer) {
      layer.rootNode.visible = true;
      return layer.onShow?.(this.inner);
    }
    if (this.asked.has(index)) return;
    this.asked.add(index);
    const made = (created: TabLayer) => {
      this.made.set(index, created);
      this.host.mountLayer(created);
      created.rootNode.visible = this.curIndex === index;
    };
    const data = { ...this.data(), thrIdx: this.inner };
    ViewManager.Instance().CreatePanelLayer(tab.group, tab.layer, made, data, (root) => {
      root.place = { t: "box", w: "fill", h: "fill" };
      this.place.node.add(root);
    });
  }
  hide(): void {
    const layer = this.made.get(this.curIndex);
    if (layer) layer.rootNode.visible = false;
    layer?.onHide?.();
    this.curIndex = 0;
  }

  /** One of them, or all. */
  refresh(index?: number): void {
    for (const [at, layer] of this.made) if (index === undefined || at === index) layer.refreshData?.();
  }
  showReds(of: Of): void {
    for (const [i, tab] of this.tabs.entries()) {
      const closed = this.isClosed(i);
      this.row.lock(i, closed);
      this.row.red(i, !closed && (tab?.red?.(of) ?? false));
    }
  }
}
