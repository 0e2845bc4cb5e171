/*
 * Takes a draw in a limited event from the tap to the receipt. `invite` checks the tickets and
 * asks the server, and `came` plays the steamer's show before it opens the receipt. From there
 * `again` leads back to `invite` with the size kept in `last`; while the receipt is open, new
 * cards fill it at once without the show.
 */
import { type AnyView, ShowDialog, ShowTips } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { I18N } from "#main/text";
import { askInTurn } from "#net/ask";
import type { ShownItem } from "#proto/gen/messages";
import { type Again, DrawRewards } from "../DrawRewards";
import { type Batch, type Cost, costOf } from "../prices";
import { starOf, ticketsOf } from "./eventRules";
import type { Steamer } from "./Steamer";

/** Draws: a ticket each, the show, and what came. */
export class Inviting {
  private last: Batch = 1;
  readonly rewards = new DrawRewards(() => this.again(), {
    receipt: (record) => ShowDialog("common", "LimitDrawRewardDialog", record),
  });

  constructor(
    private readonly view: AnyView,
    private readonly event: { openId: number; actId: number; themeId: number },
    private readonly steamer: Steamer,
  ) {}

  costOf(count: Batch): Cost {
    const { actId, themeId } = this.event;
    return costOf(ticketsOf(actId, themeId), count, (item) => getModel("ItemModel").getItemNumById(item));
  }
  invite(count: Batch): void {
    const { openId, themeId } = this.event;
    if (!this.costOf(count).enough) return this.lack();
    const request = { openId, themeId, isTen: count === 10 };
    askInTurn(getModel("LimitTimeDrawModel"), "TimeLimitDrawServer", "DrawCard", request, ({ show }) =>
      this.came(count, show),
    );
  }
  private lack(): void {
    ShowTips(I18N("卡券不足!"));
    // Over an open receipt only the tip appears, without the dialog for buying.
    if (!this.rewards.isOpen) this.buy();
  }
  buy(): void {
    ShowDialog("activity", "LimitDrawBuyDialog", { cost: this.costOf(1).item, themeId: this.event.themeId });
  }
  private again(): Again {
    // Copied, so that the button draws as many as its words and price say, even if `last` changes
    // later.
    const { last } = this;
    return {
      words: I18N(last === 1 ? "再抽一次" : "再抽10次"),
      cost: this.costOf(last),
      draw: () => this.invite(last),
    };
  }
  private came(count: Batch, show: readonly ShownItem[]): void {
    // Set before anything is shown, so that the receipt offers another draw of the same size.
    this.last = count;
    if (this.rewards.isOpen) return this.rewards.show(show);
    const star = starOf(this.event.themeId);
    // A card that came with `old` is looked up by that one, since its own id is then a different
    // thing.
    const isStar = getModel("LimitTimeDrawModel").checkHasCard(
      show.map(({ id, old }) => old ?? { id }),
      star,
    );
    // The view may be closed while the show runs, and then no receipt may open.
    this.steamer.draw(count, isStar, () => !this.view._closeFlag && this.rewards.show(show));
  }
}
