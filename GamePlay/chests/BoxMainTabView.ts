import { BaseLayer, ShowTips } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { Class } from "#main/registry";
import { ConstUtils } from "#uikit/ConstUtils";
import { showDiamondShopDialog } from "#uikit/openPopups";
import { TabLayers } from "#uikit/TabLayers";
import { SystemUtils } from "../shell/SystemUtils";
import type { TopNodeData } from "../shell/topBar/record";
import type prefab from "./BoxMainTabView.prefab";
import { type SubTab, subTabs } from "./subTabs";

/** Which of its tabs, from 0, and where in it. */
type Jump = readonly [tab: number, inner?: number];
const { coin, diamond } = ConstUtils.itemID;

/** The server's switch for the draw of vehicles. */
const VEHICLES = 6;
/** Its row of systemOpen: without vehicles, treasures are drawn as soon as there are treasures. */
const doorOf = ({ key }: SubTab): string =>
  key === "treasureConfig" && !SystemUtils.systemSwitch(VEHICLES) ? "treasure" : key;

/** Whether the player sees the tab, though it may still be locked. */
function isThere(tab: SubTab): boolean {
  if (!Class.has(tab.layer) || (tab.key === "weaponYCard" && !SystemUtils.systemSwitch(VEHICLES))) return false;
  const [open, , row] = SystemUtils.checkSystemOpen(doorOf(tab));
  return open || !row || SystemUtils.isSeen(row);
}

/** The chests' place on the main screen, which the draws will share. */
export class BoxMainTabView extends BaseLayer<typeof prefab> {
  readonly hideView = true;
  private layersOfTabs!: TabLayers;

  override getTopNodeData(): TopNodeData {
    return {
      showNode: [
        { type: 1, id: "power" },
        { type: 2, id: coin },
        { type: 3, id: diamond, callBack: showDiamondShopDialog },
      ],
      showStage: true,
    };
  }

  override oninit(): void {
    const { tabs, place } = this.ui;
    const data = () => ({ parentView: this.parentView });
    this.layersOfTabs = new TabLayers(this, tabs, place, subTabs, data, (index) => this.mayOpen(index - 1));
    this.showTabs();
    this.keepDrawn(() => this.refresh(), "ChestModel", "ItemModel");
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
    const [open, , , , clickText = ""] = SystemUtils.checkSystemOpen(doorOf(subTabs[i]!));
    if (!open) ShowTips(clickText);
    return open;
  }
  private refresh(): void {
    const { tabs } = this.ui;
    for (const [i, tab] of subTabs.entries()) {
      if (!isThere(tab)) continue;
      tabs.lock(i, !SystemUtils.checkSystemOpen(doorOf(tab))[0]);
      tabs.red(i, getModel("GuideModel").isGuiding() ? false : (tab.red?.() ?? false));
    }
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
