// The lower half of every pop-up that sells: how many, and what they cost.
import { type AnyView, ShowTips } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { I18N } from "#main/text";
import { itemPicture } from "../../icons/itemLook";
import type { Amount } from "../../pieces/Amount";
import type { CostButton } from "../../pieces/CostButton";
import type { Heap } from "../../pieces/Heap";
import { showMissing } from "../items/showMissing";

interface Deal {
  /** Their picture, for the counter. */
  goods: string;
  /** As many can be bought now, and so many are offered first. */
  most: number;
  first?: number;
  price(count: number): readonly [total: number, currency: number];
  /** Asks in turn: another number before the answer has come is no second purchase. */
  buy(count: number): void;
  /** What there is to say when none can be bought. */
  soldOut?: () => void;
}

export function sell(
  view: AnyView,
  { amount, pay, heap }: { amount: Amount; pay: CostButton; heap: Heap },
  deal: Deal,
): void {
  const { goods, most, first, price, buy, soldOut = () => ShowTips(I18N("购买次数已用完")) } = deal;
  const offer = () => {
    const [cost, currency] = price(amount.value);
    return { cost, currency, enough: getModel("ItemModel").getCountByItemId(currency) >= cost };
  };
  const draw = () => {
    const { cost, currency, enough } = offer();
    const color = most < 1 ? "off" : undefined;
    pay.show({ text: I18N("购买"), icon: itemPicture(currency), cost, enough, color });
  };
  amount.changed = (count) => {
    heap.show(goods, count);
    draw();
  };
  amount.show(most, first);
  view.registerListenerInView("ItemModel", view, draw);
  pay.onTap(() => {
    const { currency, enough } = offer();
    if (most < 1) soldOut();
    else if (enough) buy(amount.value);
    else showMissing(currency);
  });
}
