import { ANY_RIDE } from "#content/items";
import { layout } from "#engine/layout";
import type { CellOf } from "#engine/list/TableView";
import { ShowDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import type { View } from "#main/registry";
import { format, I18N, Lang } from "#main/text";
import { ConstUtils } from "#shared/ConstUtils";
import { findHeroes } from "#shared/findHeroes";
import { getItemCfg, getItemType } from "#shared/itemRows";
import { updateItem } from "#uikit/IconUtils";
import type { IconData } from "#uikit/icons/IconData";
import { itemLook } from "#uikit/icons/itemLook";
import { openItem } from "#uikit/icons/openItem";
import { setNumberShow } from "#uikit/numbers";
import type { ItemLook } from "#uikit/pieces/cells";
import { itemAction } from "#uikit/popups/items/itemAction";
import { itemWays } from "#uikit/popups/items/itemWays";
import { showName } from "#uikit/popups/items/showThing";
import { SubTab } from "../heroes/SubTab";
import { diamonds, goldAndGain, power } from "../shell/topBar/entries";
import type { TopNodeData } from "../shell/topBar/record";
import type prefab from "./BagView.prefab";
import { bagTabs, CELL, COLUMNS, GAP, PAD } from "./tabs";

type Cell = CellOf<View<"BagView">["ui"]["items"]>;

const { bagTabType, itemType } = ConstUtils;
/** So much of the bag must be free for somebody to live there. */
const ROOM = 320;
const topBar: TopNodeData = {
  showNode: [power, goldAndGain, diamonds],
};
const madeOfParts = new Set<number | undefined>([itemType.weaponYChip, itemType.exclusiveWeaponsChip]);

/** Vehicles of one kind can differ. */
const keyOf = ({ uuid, itemId }: IconData): number | string => uuid ?? itemId;

/** All that the player has: a tap shows a thing on the card below, where it can be used. */
export class BagView extends SubTab<typeof prefab> {
  protected readonly topBar = topBar;
  private readonly model = getModel("BagModel");
  private readonly items = getModel("ItemModel");
  private readonly book = getModel("BookModel");
  private index = 0;
  /** What the card shows, by its place in the tab and by its number: things move when others run out. */
  private chosen: { at: number; key: number | string } = { at: 0, key: 0 };

  override oninit(): void {
    const { tabs, apart, ways } = this.ui;
    apart.onTap(() => ShowDialog("bookView", "BookRecycleListDialog"));
    ways.onTap(() => ShowDialog("common", "ItemDetailDialog", { id: ANY_RIDE }));
    tabs.changed = (index) => this.open(index);
    tabs.choose(0);
    this.setTopBar();
  }
  override onHide(): void {
    this.leaveTab();
  }

  private get label(): number {
    return bagTabs[this.index]!.label;
  }
  private open(index: number): void {
    if (index !== this.index) this.leaveTab();
    this.index = index;
    this.chosen = { at: 0, key: 0 };
    if (this.label === bagTabType.bagShenQi) this.book.setCheckCanUpRed();
    this.draw();
    this.ui.items.scrollController.scrollToHeader();
  }
  /** What the player has seen there is no longer news. */
  private leaveTab(): void {
    this.model.setLocalSaveItemCount(this.label);
    this.model.resetRefresh();
  }

  protected draw(): void {
    const { tabs, items } = this.ui;
    for (const [i, tab] of bagTabs.entries()) {
      tabs.red(i, this.model.getTabRed(tab.label));
      if ("onlyFull" in tab) tabs.showTab(i, i === this.index || this.model.getTab(tab.label).length > 0);
    }
    this.ui.garage.visible = this.label === bagTabType.bagShenQi;
    // The grid has less room then.
    layout();
    const things = this.model.getTab(this.label);
    this.choose(things);
    items.show(
      this.withPlaces(things, this.showRoom(things.length)),
      (cell, thing, at) => this.fillCell(cell, thing, at),
      {
        item: (thing, at) => {
          if (!thing) return;
          this.chosen = { at, key: keyOf(thing) };
          this.showCard(thing);
          items.modelController.update();
        },
      },
    );
  }
  /** Where much of the bag is free, somebody lives there. Gives the number of lines that the grid still has. */
  private showRoom(things: number): number {
    const { items, none } = this.ui;
    const line = CELL + GAP;
    const lines = Math.ceil(things / COLUMNS);
    const top = things ? 2 * PAD + lines * line - GAP : PAD;
    if (items.node.h - top < ROOM) {
      none.visible = false;
      return Math.max(lines, Math.floor((items.node.h - 2 * PAD + GAP) / line));
    }
    none.node.replace({ top });
    const words = I18N("包里这么宽敞，有人搬进来住了。");
    // What is chosen can be used: that matters more.
    none.show(words, I18N("去拆宝箱"), findHeroes, things ? "second" : "main");
    return lines;
  }
  /** Empty places behind them. */
  private withPlaces(things: readonly IconData[], lines: number): (IconData | undefined)[] {
    return Array.from({ length: lines * COLUMNS }, (_, i) => things[i]);
  }
  /** The same thing as before; once it has run out, what stands in its place. */
  private choose(things: readonly IconData[]): void {
    const same = things.findIndex((thing) => keyOf(thing) === this.chosen.key);
    const at = same < 0 ? Math.max(Math.min(this.chosen.at, things.length - 1), 0) : same;
    this.chosen = { at, key: things[at] ? keyOf(things[at]) : 0 };
    this.ui.detail.visible = things.length > 0;
    if (things.length) this.showCard(things[at]!);
  }

  private fillCell({ item }: Cell, thing: IconData | undefined, at: number): void {
    if (!thing) return item.clear();
    const chosen: ItemLook["state"] = at === this.chosen.at ? "chosen" : undefined;
    const look = { ...itemLook(thing), state: chosen };
    if (madeOfParts.has(getItemType(thing.itemId))) {
      const ready = this.items.checkCanCompose(thing.itemId);
      const count = `${thing.count}/${this.items.getComposeCount(thing.itemId)}`;
      const state = chosen ?? (ready ? "claim" : undefined);
      item.show({ ...look, count: ready && !chosen ? "" : count, state, claim: I18N("可合成"), red: ready });
    } else if (thing.uuid) {
      const rises = this.book.checkCanUpByUuid(thing.uuid);
      const state = chosen ?? (rises ? "claim" : undefined);
      const count = state === "claim" ? "" : look.count;
      item.show({ ...look, count, state, claim: I18N("可升星"), red: rises && !!thing.heroId });
    } else item.show({ ...look, red: this.model.getSingleRedPoint(thing.itemId) });
  }

  private showCard(thing: IconData): void {
    const { chosen, name, owned, about, des, use } = this.ui;
    const { itemId, count = 0 } = thing;
    const data = { ...thing, id: itemId, use: true, compose: true };
    // Its picture tells the rest: what is in it, and where more is found.
    updateItem(chosen, { ...data, notShowCount: true, click: 2 });
    showName(name, itemId);
    owned.text = format(I18N("拥有 {0}"), setNumberShow(count));
    des.text = Lang(getItemCfg(itemId)!.des ?? "");
    about.scrollTo(0);
    const action = thing.uuid ? { word: I18N("看看它"), run: () => openItem(thing) } : itemAction(data);
    use.visible = !!action || itemWays(itemId).length > 0;
    use.text = action?.word ?? I18N("去哪儿找");
    use.color = action ? "main" : "second";
    use.onTap(() => (action ? action.run(() => {}) : ShowDialog("common", "ItemDetailDialog", { id: itemId })));
  }
}
