import type { Component } from "#engine/Component";
import type { AnyView } from "#main/BaseView";
import { ViewManager } from "#main/ViewManager";

export interface TabLayer extends AnyView {
  /** The player's data changed: redraws now, or when it is seen again. */
  refreshData?(): void;
  onShow?(thrIdx?: number): void;
}
export interface LayerTab {
  group: string;
  layer: string;
}

/** The layers behind a row of tabs: each is made when it is first wanted, then kept, and hidden while another one shows. */
export class TabLayers {
  /** The tab that shows, from 1; 0 while none does. */
  curIndex = 0;
  private readonly made = new Map<number, TabLayer>();

  constructor(
    private readonly host: AnyView,
    private readonly place: Component,
    private readonly tabs: readonly (LayerTab | undefined)[],
    /** What a new layer is given. */
    private readonly data: () => object,
  ) {}

  open(index: number, thrIdx = 0): void {
    const tab = this.tabs[index - 1];
    if (!tab || index === this.curIndex) return;
    this.hide();
    this.curIndex = index;
    const layer = this.made.get(index);
    if (layer) {
      layer.rootNode.visible = true;
      return layer.onShow?.(thrIdx);
    }
    const made = (created: TabLayer) => {
      this.made.set(index, created);
      this.host.mountLayer(created);
      created.rootNode.visible = this.curIndex === index;
    };
    ViewManager.Instance().CreatePanelLayer(tab.group, tab.layer, made, { ...this.data(), thrIdx }, (root) => {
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
}
