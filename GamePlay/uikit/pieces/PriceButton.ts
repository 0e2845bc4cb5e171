import { tab } from "#content/tab";
import type { Price } from "#content/tables/items/itemBuy";
import type { Names } from "#engine/prefab";
import { ShowTips } from "#main/BaseView";
import { format, I18N } from "#main/text";
import { itemPicture } from "../icons/itemLook";
import { shortNumber } from "../numbers";
import type { priceButtonKids } from "../parts/buttons";
import { payWithItems, payWithMoney } from "../spend";
import { Pressable } from "./Pressable";

interface Sold {
  /** What is bought: the question before anything is taken names it. */
  what: string;
  /** On the button, before the price. */
  text?: string;
  note?: string;
  color?: "good" | "second";
  /** It can't be had now: the button is gray, and a tap says this. */
  why?: string;
}
interface ForMoney extends Sold {
  /** A row of recharge. */
  product: number;
}
interface ForItems extends Sold {
  cost: Price;
  /** The player has said yes. */
  buy(): void;
}
export type Sale = ForMoney | ForItems;

export class PriceButton extends Pressable<Names<typeof priceButtonKids>> {
  show(sale: Sale): void {
    const { ui } = this;
    const { text = "", note = "", why, color = "good" } = sale;
    const look = why ? "off" : color;
    this.pic = `tex/ui/btn/${look}`;
    ui.text.text = text;
    ui.text.style = `${look}M`;
    ui.text.visible = !!text;
    ui.note.text = note;
    ui.note.style = `${look}S`;
    ui.note.visible = !!note;
    ui.price.style = `${look}Price`;
    const isMoney = "product" in sale;
    ui.coin.visible = !isMoney;
    if (!isMoney) ui.coin.pic = itemPicture(sale.cost[0]);
    ui.price.text = isMoney ? format(I18N("{0}元"), tab.recharge[sale.product]!.rmb) : shortNumber(sale.cost[1]);
    this.onTap(() => {
      if (why) ShowTips(why);
      else if (isMoney) payWithMoney(sale.product, sale.what);
      else payWithItems(sale.cost, sale.what, sale.buy);
    });
  }
  protected override pressedPic(): string {
    return `${this.pic.replace(/Down$/, "")}Down`;
  }
}
