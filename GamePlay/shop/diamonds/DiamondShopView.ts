import { DIAMONDS } from "#content/items";
import { BaseView } from "#main/BaseView";
import { I18N } from "#main/text";
import { type LayerTab, TabLayers } from "#uikit/TabLayers";
import { gold } from "../../shell/topBar/entries";
import type { TopNodeData } from "../../shell/topBar/record";
import { openShopTabs, type ShopData, ShopPlace, shopModels, shopTab } from "../../shell/topBar/shopTabs";
import type prefab from "./DiamondShopView.prefab";

const places = Object.values(ShopPlace);

/** What is sold for money and for diamonds: a tab for each kind of offer. */
export class DiamondShopView extends BaseView<typeof prefab, ShopData> {
  override readonly music = "music/counter";
  private content!: TabLayers;
  /** The bar shows only tabs that have something to offer. */
  private readonly row = {
    lock: () => {},
    red: () => {},
    choose: (index: number) => this.row.changed(index),
    allowed: (_index: number): boolean => true,
    changed: (_index: number): void => {},
  };

  override getTopNodeData(): TopNodeData {
    return { showNode: [gold, { type: 1, id: DIAMONDS, longCount: true }] };
  }

  override oninit(): void {
    const tabs = places.map((place): LayerTab | undefined => {
      const tab = shopTab(place);
      return (
        tab && {
          group: "recharge",
          layer: tab.layer,
          closed: () => (tab.isOpen?.() === false ? I18N("功能未解锁") : undefined),
        }
      );
    });
    this.content = new TabLayers(this, this.row, this.ui.page, tabs, () => ({ ...this.inData }));
    this.content.opened = () => this.refresh();
    this.goTo(this.inData);
    this.keepDrawn(() => this.refresh(), ...shopModels);
  }
  /** Also asked for from what lies over it: that closes. */
  goTo({ tabIndex = 0 }: ShopData): void {
    this.closeAllDialog();
    this.content.choose(openShopTabs().includes(tabIndex) ? tabIndex : ShopPlace.Diamonds);
  }

  private refresh(): void {
    const open = openShopTabs();
    const { curIndex } = this.content;
    // Its last offer is over.
    if (!open.includes(curIndex)) return this.content.choose(ShopPlace.Diamonds);
    this.ui.tabs.show(
      open,
      ({ tab: button }, place, i) => {
        const { name, icon, red } = shopTab(place)!;
        button.show({
          name: name(),
          icon: icon(),
          chosen: place === curIndex,
          red: red(),
          last: i === open.length - 1 || open[i + 1] === curIndex,
        });
      },
      { tab: (place) => place !== curIndex && this.row.allowed(place - 1) && this.row.choose(place - 1) },
    );
  }
}
