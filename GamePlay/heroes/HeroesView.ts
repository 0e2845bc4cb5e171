import { BaseLayer, ShowTips } from "#main/BaseView";
import type { Models } from "#main/registry";
import { I18N } from "#main/text";
import { TabLayers } from "#uikit/TabLayers";
import { guide } from "../later/guide";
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
];

/** The heroes' place on the main screen: a row of tabs, each with a layer of its own. */
export class HeroesView extends BaseLayer<typeof prefab> {
  /** The bar at the foot calls `hide` before it hides this. */
  readonly hideView = true;
  private layersOfTabs!: TabLayers;
  private readonly changed = new Set<number>();
  /** Where in the next tab to go. */
  private thrIdx = 0;

  override oninit(): void {
    const { tabs, place } = this.ui;
    this.layersOfTabs = new TabLayers(this, place, subTabs, () => ({ parentView: this.parentView }));
    tabs.allowed = (i) => this.mayOpen(i + 1);
    tabs.changed = (i) => this.layersOfTabs.open(i + 1, this.thrIdx);
    for (const [model, indexes] of shownIn)
      this.registerListenerInView(model, this, () => {
        for (const index of indexes) this.changed.add(index);
        this.delayCall(0, () => this.refreshData(), 1, "refresh");
      });
    for (const i of subTabs.keys()) {
      tabs.lock(i, !subTabs[i]);
      this.showRed(i + 1);
    }
    this.layersOfTabs.open(1);
  }
  get curIndex(): number {
    return this.layersOfTabs.curIndex;
  }
  /** Called by the bar at the foot of the main screen. */
  initData({ jumpData }: { jumpData?: HeroesJump }): void {
    if (jumpData) this.updateView(undefined, jumpData);
  }
  updateView(_unused?: unknown, { jump }: HeroesJump = {}): void {
    this.hide();
    this.thrIdx = jump?.[2] ?? 0;
    const index = jump?.[1] ?? 1;
    this.ui.tabs.choose((subTabs[index - 1] ? index : 1) - 1);
    this.thrIdx = 0;
    this.refreshData();
  }
  hide(): void {
    this.layersOfTabs.hide();
  }

  private mayOpen(index: number): boolean {
    if (guide.isGuiding() && index !== 1) return false;
    if (!subTabs[index - 1]) ShowTips(I18N("功能未解锁"));
    return !!subTabs[index - 1];
  }
  /** What changed meanwhile; while this is hidden that waits. */
  private refreshData(): void {
    if (!this.rootNode.shown) return;
    for (const index of this.changed) {
      this.showRed(index);
      this.layersOfTabs.refresh(index);
    }
    this.changed.clear();
  }
  private showRed(index: number): void {
    this.ui.tabs.red(index - 1, !!subTabs[index - 1]?.red());
  }
}
