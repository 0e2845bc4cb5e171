/*
 * Shows the suits in an order that changes only when the player sorts, and celebrates a whole suit
 * that has not been seen here yet. sort() stores the order of ids and draws; later draws go by
 * that order and add newcomers at the end. The suits already seen are kept in the player's local
 * storage.
 */
import { getModel } from "#main/ModelManager";
import { I18N, Lang } from "#main/text";
import { FreshLayer } from "#uikit/FreshLayer";
import { getLoaclDataWithUId, setLoaclDataWithUId } from "#uikit/playerStorage";
import { findTreasures } from "../findTreasures";
import { celebrate } from "../showShelf";
import { showSuit } from "../showSuit";
import type prefab from "./TreasureOptLayer3.prefab";

/** Whole suits that the player has seen here. */
const SEEN = "TreasureSuitsSeen";
const names = { 1: "已拥有", 2: "品质", 3: "类型" } as const;
/** Treasures that belong together: light alone says which suits are whole. */
export class TreasureOptLayer3 extends FreshLayer<typeof prefab, object> {
  private sortType: 1 | 2 | 3 = 1;
  /**
   * 1 is ascending, -1 descending.
   */
  private sortRule: 1 | -1 = -1;
  /** Treasures keep their places until the player asks for another order. */
  private order: readonly number[] = [];

  override oninit(): void {
    const { ui } = this;
    // Goes round the three orders: 1 to 2, 2 to 3, and 3 back to 1, as 3 % 3 + 1 is 1. The cast is
    // there just for the type.
    ui.by.onTap(() => this.sort(((this.sortType % 3) + 1) as 1, this.sortRule));
    ui.order.onTap(() => this.sort(this.sortType, this.sortRule === 1 ? -1 : 1));
    ui.more.onTap(findTreasures);
    this.sort(this.sortType, this.sortRule);
  }
  private sort(type: 1 | 2 | 3, rule: 1 | -1): void {
    const { ui } = this;
    Object.assign(this, { sortType: type, sortRule: rule });
    ui.byWord.text = I18N(names[type]);
    ui.orderWord.text = I18N(rule === 1 ? "升序" : "降序");
    ui.arrow.node.angle = rule === 1 ? 180 : 0;
    this.order = getModel("TreasureModel")
      .getSuitList(type, rule)
      .map(({ id }) => id);
    this.draw();
    ui.suits.scrollTo(0);
  }

  protected draw(): void {
    const { suits, none } = this.ui;
    const model = getModel("TreasureModel");
    const known = new Set(model.getSuitList().map(({ id }) => id));
    // delete() is true only for an id that was still in the set, so vanished suits drop out and
    // what remains is new. With order 3, 1, 2 and known 1, 2, 4 the places are 1, 2, 4. The filter
    // has to run before known is spread.
    const places = [...this.order.filter((id) => known.delete(id)), ...known];
    none.visible = !places.length;
    if (!places.length) none.show(Lang("TREASURE_NONE"), I18N("前往鉴宝"), findTreasures);
    const seen: { [suit: number]: true } = getLoaclDataWithUId(SEEN) ?? {};
    // One suit at a time is celebrated, the first in the present order.
    const fresh = places.find((id) => model.checkSuitActive(id) && !seen[id]);
    suits.show(places, (cell, id) => {
      showSuit(cell, id);
      cell.bang.visible = false;
      if (id === fresh) celebrate(cell);
    });
    if (!fresh) return;
    suits.scrollTo(places.indexOf(fresh));
    const whole = places.filter((id) => model.checkSuitActive(id));
    // Stores every whole suit, not just the celebrated one, so if two become whole at once the
    // second gets no celebration later.
    setLoaclDataWithUId(SEEN, Object.fromEntries(whole.map((id) => [id, true])));
  }
}
