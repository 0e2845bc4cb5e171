import type { Prefab } from "#engine/prefab";
import { BaseLayer } from "#main/BaseView";
import type { HeroDetailDialog } from "./HeroDetailDialog";

/** A tab of the hero's page: draws anew after a change, at once or when it is looked at again. */
export abstract class DetailTab<P extends Prefab<any, any>> extends BaseLayer<
  P,
  { view: Pick<HeroDetailDialog, "heroId"> & Partial<Pick<HeroDetailDialog, "setSelectHeroArt">> }
> {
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
