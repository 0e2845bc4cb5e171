import { tab } from "#content/tab";
import { BaseLayer } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { Lang } from "#main/text";
import { SystemUtils } from "#shared/SystemUtils";
import { getLoaclDataWithUId, setLoaclDataWithUId } from "#uikit/playerStorage";
import { TabLayers } from "#uikit/TabLayers";
import { nameButton } from "../guide/buttons";
import { diamonds, goldAndGain, power } from "../shell/topBar/entries";
import type { TopNodeData } from "../shell/topBar/record";
import type prefab from "./BoxMainTabView.prefab";
import { doorOf, isThere, subTabs } from "./subTabs";

/** Which of its tabs, from 0, and where in it. */
type Jump = readonly [tab: number, inner?: number];

/** The tabs where heroes are hired and treasures found, from 1. */
const [JOBS, TREASURES] = [2, 3];
/** Kept on this device: somebody has told the player of the treasures; in these words. */
const TOLD = "TreasureSkillGuid307";
const WORDS = 307;
/** The chests' place on the main screen, which the draws will share. */
export class BoxMainTabView extends BaseLayer<typeof prefab> {
  readonly hideView = true;
  private layersOfTabs!: TabLayers;

  /** A part may have a bar of its own. */
  override getTopNodeData(): TopNodeData {
    const own = this.layersOfTabs?.shown?.getTopNodeData() as TopNodeData;
    if (own) return own;
    return {
      showNode: [power, goldAndGain, diamonds],
      showStage: true,
    };
  }

  override oninit(): void {
    const { tabs, place } = this.ui;
    const data = () => ({ parentView: this.parentView });
    this.layersOfTabs = new TabLayers(this, tabs, place, subTabs, data, (index) => this.mayOpen(index - 1));
    this.layersOfTabs.opened = () => {
      this.parentView?.refreshTopNode(undefined, this.getTopNodeData());
      if (this.layersOfTabs.curIndex === TREASURES) this.ui.hint.visible = false;
    };
    nameButton(this, "card", () => (this.layersOfTabs.curIndex === JOBS ? undefined : tabs.tabNode(JOBS - 1)));
    this.showTabs();
    this.keepDrawn(() => this.refresh(), "ChestModel", "ItemModel", "DrawModel", "DrawTreasureModel", "DrawBookModel");
    // Unless somebody says where to begin.
    this.delayCall(0, () => this.layersOfTabs.curIndex || this.initData({}), 1, "begin");
  }
  private showTabs(): void {
    const { tabs, strip } = this.ui;
    const there = subTabs.map(isThere);
    for (const [i, on] of there.entries()) tabs.showTab(i, on);
    // A single tab leaves nothing to choose.
    strip.visible = there.filter(Boolean).length > 1;
  }
  private mayOpen(i: number): boolean {
    return SystemUtils.mayOpen(doorOf(subTabs[i]!));
  }
  private refresh(): void {
    const { tabs } = this.ui;
    for (const [i, tab] of subTabs.entries()) {
      if (!isThere(tab)) continue;
      tabs.lock(i, !SystemUtils.isOpen(doorOf(tab)));
      tabs.red(i, getModel("GuideModel").isGuiding() ? false : (tab.red?.() ?? false));
    }
    this.tellOfTreasures();
  }
  /** Once, when they are new. */
  private tellOfTreasures(): void {
    const { hint, hintText } = this.ui;
    const isOpen = SystemUtils.isOpen(doorOf(subTabs[TREASURES - 1]!));
    if (!isOpen || getModel("GuideModel").isGuiding() || getLoaclDataWithUId(TOLD)) return;
    setLoaclDataWithUId(TOLD, "true");
    const { cn, time1 = 0 } = tab.talk[WORDS]!;
    hintText.text = Lang(cn);
    hint.visible = true;
    hint.onTap(() => this.layersOfTabs.choose(TREASURES));
    this.delayCall(1000 * time1, () => (hint.visible = false), 1, TOLD);
  }

  /** Called by the bar at the foot of the main screen. */
  initData({ jumpData = [0] }: { jumpData?: Jump }): void {
    this.layersOfTabs.choose(jumpData[0] + 1, jumpData[1]);
  }
  updateView(_unused?: null, jumpData?: Jump): void {
    this.hide();
    this.showTabs();
    this.layersOfTabs.choose((jumpData?.[0] ?? 0) + 1, jumpData && (jumpData[1] || 1));
  }
  hide(): void {
    this.layersOfTabs.hide();
  }
}
