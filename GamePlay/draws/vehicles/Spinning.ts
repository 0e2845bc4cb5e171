/*
 * Decides how many spins a tap makes and what they cost, asks the server for them, and passes on
 * what came. From spin the answer goes to came, which remembers the pool so that again can offer
 * the same wheel from the rewards. Cost and batch are worked out from the models at each call, so
 * they follow tickets and the day's remaining spins.
 */
import { ShowDialog, ShowTips } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { I18N } from "#main/text";
import { askInTurn } from "#net/ask";
import type { ShownItem } from "#proto/gen/messages";
import { type Again, DrawRewards } from "../DrawRewards";
import { type Batch, type Cost, costOf } from "../prices";
import { PLAIN, wheel } from "./spinRules";

type Came = readonly ShownItem[];
const held = (item: number): number => getModel("ItemModel").getItemNumById(item);

/** Spins: ten at once for whoever has the tickets, while the day has so many left. */
export class Spinning {
  private readonly model = getModel("DrawBookModel");
  private pool = PLAIN;
  readonly rewards = new DrawRewards(() => this.again(), { splitBook: true });

  constructor(private readonly show: (pool: number, count: Batch, came: Came, seen: () => void) => void) {}

  batchOf(pool: number): Batch {
    return this.model.hasTen(pool) ? 10 : 1;
  }
  /** Nothing while it is free. */
  costOf(pool: number): Cost | undefined {
    return this.model.isFree(pool) ? undefined : costOf(wheel(pool), this.batchOf(pool), held);
  }
  spin(pool: number): void {
    const cost = this.costOf(pool);
    // A free spin is a single one, though batchOf may say 10. The count is fixed before asking,
    // since the answer may arrive when tickets have changed.
    const count = cost ? this.batchOf(pool) : 1;
    const came = ({ show }: { show: Came }) => this.came(pool, count, show);
    if (!cost) askInTurn(this, "DrawServer", "BookFree", { id: pool }, came);
    else if (!this.model.leftToday(pool)) ShowTips(I18N("今日次数已用尽"));
    else if (cost.enough) askInTurn(this, "DrawServer", "Book", { id: pool, count }, came);
    else ShowDialog("common", "ItemDetailDialog", { id: cost.item, closeCall: () => this.rewards.close() });
  }
  private again(): Again {
    const cost = this.costOf(this.pool);
    return {
      words: I18N(this.batchOf(this.pool) === 1 || !cost ? "再抽一次" : "再抽10次"),
      cost,
      draw: () => this.spin(this.pool),
    };
  }
  private came(pool: number, count: Batch, show: Came): void {
    // Must come before the rewards are shown, because again reads it.
    this.pool = pool;
    // While the rewards are open the new ones replace the old without the wheel; otherwise they
    // wait for its seen callback.
    if (this.rewards.isOpen) this.rewards.show(show);
    else this.show(pool, count, show, () => this.rewards.show(show));
  }
}
