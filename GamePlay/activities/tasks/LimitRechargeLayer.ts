/*
 * Shows the swaps of an activity and sends the chosen one to the server. Rows of the activity's
 * tasks become `Swap` records with their limits worked out, and these feed both the drawing and
 * the tap. The layer is drawn again when one of four models reports a change, so the limits are
 * not stored between two drawings.
 */
import { tab } from "#content/tab";
import type { ActTask } from "#content/tables/activities/actTask";
import { BaseLayer, ShowTips } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, I18N, Lang } from "#main/text";
import { claimInTurn } from "#uikit/claim";
import { updateItem } from "#uikit/IconUtils";
import { itemName } from "#uikit/itemName";
import { shortNumber } from "#uikit/numbers";
import { dialogWd2_15 } from "#uikit/openPopups";
import type { ActLayerInitData } from "../pages";
import { countDown } from "../room";
import type prefab from "./LimitRechargeLayer.prefab";
import { playerNow } from "./listTasks";
import { isShown } from "./taskRules";

interface Swap {
  row: ActTask;
  /** So often still, by the rules and by what the player has. */
  left: number;
  /**
   * How often the player could swap right now. Holding 17 and 9 of two items that cost 5 and 2
   * allows 3 and 4 times, so this is 3, or `left` if that is smaller.
   */
  possible: number;
}

/** Something that the player has for something else. */
export class LimitRechargeLayer extends BaseLayer<typeof prefab, ActLayerInitData> {
  private readonly model = getModel("ActivityNormalActModel");

  override oninit(): void {
    const { ui, inData } = this;
    const { title, artTitle = title, des = "" } = tab.activity[inData.actId]!;
    ui.title.text = I18N(artTitle);
    ui.des.text = Lang(des);
    countDown(this, inData, ui.time);
    this.keepDrawn(() => this.refresh(), "ActivityNormalActModel", "ItemModel", "BattleModel", "UserModel");
    // Opening the layer counts as looking at the swaps, which quiets their red dot.
    this.model.lookAtSwaps(inData);
  }

  /** What can still be made first. */
  private swaps(): Swap[] {
    const { openId, actId } = this.inData;
    const player = playerNow();
    // Sorting goes by `left`, not by `possible`: a swap that is merely too dear keeps its place,
    // one that is used up sinks to the end.
    return (tab.activity[actId]?.task ?? [])
      .map((id) => tab.actTask[id]!)
      .filter((row) => isShown(row, player))
      .map((row) => {
        // Without `times` there is no limit and this is Infinity. The floor of 0 covers a count
        // above the limit: 2 allowed and 3 made gives 0, not -1.
        const left = Math.max((row.times ?? Infinity) - this.model.getProgressByRecharge(openId, row.id), 0);
        const each = (row.exchangeA ?? []).map(([item, count]) => Math.floor(held(item) / count));
        return { row, left, possible: Math.min(left, ...each) };
      })
      .sort((a, b) => Number(!a.left) - Number(!b.left) || a.row.sort - b.row.sort);
  }

  private refresh(): void {
    this.ui.swaps.show(
      this.swaps(),
      ({ costs, gets, what, left, swap }, one) => {
        const { exchangeA = [], exchangeB, times } = one.row;
        costs.show(exchangeA, ({ gives, have }, [itemId, count]) => {
          updateItem(gives, { itemId, click: 2 });
          const color = held(itemId) >= count ? "%3" : "%4";
          have.text = `<color=${color}>${shortNumber(held(itemId))}</color>/${count}`;
        });
        // The card has room for one gift, so the first entry stands for the swap; a row must have
        // at least one.
        const [itemId, count] = exchangeB![0];
        updateItem(gets, { itemId, count, click: 2 });
        // Two things leave no room for it.
        what.text = exchangeA.length > 1 ? "" : itemName(itemId);
        // Swaps without a limit show no count, since `left` is Infinity for them.
        left.text = times && one.left ? format(I18N("还能换{0}次"), one.left) : "";
        // Off is just a colour here; `swap` turns the tap down and gives the reason.
        swap.color = one.possible ? "main" : "off";
        swap.text = one.left ? I18N("换") : I18N("换完了");
      },
      { swap: (one) => this.swap(one) },
    );
  }
  private swap({ row, left, possible }: Swap): void {
    if (!left) return ShowTips(I18N("这样已经换完了"));
    if (!possible) return ShowTips(I18N("东西还不够换"));
    const { openId } = this.inData;
    const make = (num: number) => claimInTurn(row, "ActNormalServer", "ActExchangeItem", { openId, num, id: row.id });
    if (!row.confirm) return make(1);
    // The dialog gets `possible` as its upper limit and hands the number of swaps to `make`.
    dialogWd2_15({
      itemData: row.exchangeA!,
      targetData: row.exchangeB!,
      limitCount: possible,
      taskId: row.id,
      callback1: make,
    });
  }
}
/**
 * Can stand below the class because its methods first run after the module has loaded.
 */
const held = (item: number): number => getModel("ItemModel").getCountByItemId(item);
