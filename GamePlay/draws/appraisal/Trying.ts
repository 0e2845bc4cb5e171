import { tab } from "#content/tab";
import { ShowTips } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { I18N } from "#main/text";
import { askInTurn } from "#net/ask";
import type { ShownItem } from "#proto/gen/messages";
import { showUpVipDialog } from "#uikit/openPopups";
import { type Again, DrawRewards } from "../DrawRewards";
import { type Batch, type Cost, costOf } from "../prices";
import { APPRAISALS, mayTry } from "./appraisalRules";

type Came = readonly ShownItem[];

/** Tries in a pool: what they cost, what they bring, and more of them. */
export class Trying {
  private readonly model = getModel("DrawTreasureModel");
  private last: Batch = 1;
  readonly rewards = new DrawRewards(() =>
    this.pool === APPRAISALS ? this.again(this.last) : [this.again(1), this.again(10)],
  );

  constructor(
    private readonly pool: number,
    /** Comes before the receipt of what the first tries have brought. */
    private readonly show = (_count: Batch, _came: Came, seen: () => void): void => seen(),
  ) {}

  /** Nothing while it is free. */
  costOf(count: Batch): Cost | undefined {
    if (count === 1 && this.model.isFree(this.pool)) return undefined;
    return costOf(tab.treasureConfig[this.pool]!, count, (item) => getModel("ItemModel").getItemNumById(item));
  }
  /** By a button of the screen, which also knows how many a day there may be. */
  try(count: Batch): void {
    const cost = this.costOf(count);
    if (cost?.enough && !mayTry(tab.treasureConfig[this.pool]!, this.model.getDataById(this.pool), count))
      return ShowTips(I18N(count === 1 ? "今日单抽次数已用完" : "今日十抽次数已用完"));
    this.pay(count);
  }
  private again(count: Batch): Again {
    const cost = this.costOf(count);
    return {
      words: I18N(!cost ? "免费抽取" : count === 1 ? "再抽一次" : "再抽10次"),
      cost,
      draw: () => this.pay(count),
    };
  }

  private pay(count: Batch): void {
    const id = this.pool;
    const cost = this.costOf(count);
    const came = ({ show }: { show: Came }) => this.came(count, show);
    if (!cost) askInTurn(this.model, "DrawServer", "TreasureFree", { id }, came);
    else if (!cost.enough) this.lack();
    else if (!cost.second) askInTurn(this.model, "DrawServer", "Treasure", { id, count }, came);
    else if (this.diamondsMay(count)) askInTurn(this.model, "DrawServer", "TreasureDiamond", { id, count }, came);
  }
  /** Tickets of the gallery are not for sale. */
  private lack(): void {
    if (this.pool === APPRAISALS) this.rewards.getDiamonds();
    else ShowTips(I18N("道具不足"));
  }
  /** A higher VIP level may do more. */
  private diamondsMay(count: Batch): boolean {
    const { dTimes = 0 } = this.model.getDataById(this.pool);
    if (dTimes + count <= this.model.diamondTries) return true;
    this.rewards.close();
    if (showUpVipDialog()) ShowTips(I18N("钻石鉴宝次数不足"));
    return false;
  }

  private came(count: Batch, show: Came): void {
    this.last = count;
    if (this.rewards.isOpen) this.rewards.show(show);
    else this.show(count, show, () => this.rewards.show(show));
  }
}
