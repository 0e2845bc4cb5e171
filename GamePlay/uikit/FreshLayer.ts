import type { Prefab } from "#engine/prefab";
import { BaseLayer } from "#main/BaseView";

/** A layer behind a tab: draws anew after a change, at once or when it is looked at again. */
export abstract class FreshLayer<P extends Prefab<any, any>, D> extends BaseLayer<P, D> {
  private stale = false;

  protected abstract draw(): void;

  override oninit(): void {
    this.draw();
  }
  refreshData(): void {
    this.stale = !this.rootNode.shown;
    if (!this.stale) this.draw();
  }
  override onShow(): void {
    if (this.stale) this.draw();
    this.stale = false;
  }
}
