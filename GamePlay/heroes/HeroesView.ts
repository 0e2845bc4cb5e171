import { BaseLayer, ShowTips } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import type { Models } from "#main/registry";
import { I18N } from "#main/text";
import { TabLayers } from "#uikit/TabLayers";
import type prefab from "./HeroesView.prefab";
import { subTabs } from "./subTabs";

/** Which tab to open, and where in it: elements 1 and 2. */
export interface HeroesJump {
  jump?: { 1?: number; 2?: number };
}

/** Tabs that show something of each model. */
const shownIn: [model: keyof Models, tabs: number[]][] = [
  ["ItemModel", [1, 2, 3, 4, 5]],
  ["HeroesModel", [1, 2, 3, 4]],
  ["FormationModel", [1, 2, 3, 4]],
  ["GuidBookModel", [2]],
  ["BagModel", [5]],
  ["BookModel", [3, 5]],
  ["GuideModel", [1]],
];
/** The new player's guide leads through the first tab. */
const isLater = (index: number): boolean => index !== 1 && getModel("GuideModel").isGuiding();

/** The heroes' place on the main screen: a row of tabs, each with a layer of its own. */
export class HeroesView extends BaseLayer<typeof prefab> {
  /** The bar at the foot calls `hide` before it hides this. */
  readonly hideView = true;
  private layersOfTabs!: TabLayers;
  private readonly changed = new Set<number>();

  override oninit(): void {
    const { tabs, place } = this.ui;
    const data = () => ({ parentView: this.parentView });
    const mayOpen = (index: number) => {
      if (isLater(index)) ShowTips(I18N("先跟着手指走，店长"));
      return !isLater(index);
    };
    const layers = subTabs.map((tab, i) => tab && { ...tab, red: () => !isLater(i + 1) && (tab.red?.() ?? false) });
    this.layersOfTabs = new TabLayers(this, tabs, place, layers, data, mayOpen);
    for (const [model, indexes] of shownIn)
      this.registerListenerInView(model, this, () => {
        for (const index of indexes) this.changed.add(index);
        this.delayCall(0, () => this.refreshData(), 1, "refresh");
      });
    this.layersOfTabs.showReds();
    // Unless somebody says where to begin.
    this.delayCall(0, () => this.curIndex || this.layersOfTabs.choose(1), 1, "begin");
  }
  get curIndex(): number {
    return this.layersOfTabs.curIndex;
  }
  /** What its tab shows there; one that is still being made says so itself. */
  override getTopNodeData(): object | null {
    return this.layersOfTabs.shown?.getTopNodeData() ?? null;
  }
  /** Called by the bar at the foot of the main screen. */
  initData({ jumpData }: { jumpData?: HeroesJump }): void {
    this.updateView(undefined, jumpData);
  }
  updateView(_unused?: unknown, { jump }: HeroesJump = {}): void {
    this.hide();
    this.layersOfTabs.choose(jump?.[1] ?? 1, jump?.[2]);
    this.refreshData();
  }
  hide(): void {
    this.layersOfTabs.hide();
  }

  /** What changed meanwhile; while this is hidden that waits. */
  private refreshData(): void {
    if (!this.rootNode.shown || !this.changed.size) return;
    for (const index of this.changed) this.layersOfTabs.refresh(index);
    this.changed.clear();
    this.layersOfTabs.showReds();
  }
}
