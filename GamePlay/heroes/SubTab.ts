import type { Prefab } from "#engine/prefab";
import { FreshLayer } from "#uikit/FreshLayer";
import type { TopNodeData } from "../shell/topBar/record";
import type { SubTabData } from "./subTabs";

/** A tab of the heroes screen, with what the bar at the top shows over it. */
export abstract class SubTab<P extends Prefab<any, any>> extends FreshLayer<P, SubTabData> {
  protected abstract readonly topBar: TopNodeData;

  override oninit(): void {
    super.oninit();
    this.setTopBar();
  }
  override onShow(): void {
    super.onShow();
    this.setTopBar();
  }
  override getTopNodeData(): TopNodeData {
    return this.topBar;
  }
  protected setTopBar(): void {
    this.inData.parentView?.refreshTopNode(undefined, this.getTopNodeData());
  }
}
