import type { Names } from "#engine/prefab";
import { shortNumber } from "../numbers";
import type { costButtonKids } from "../parts/buttons";
import type { ButtonColor } from "./buttonLooks";
import { Pressable } from "./Pressable";

export interface Offer {
  text: string;
  /** Path of the currency's picture; without a cost only the word shows. */
  icon?: string;
  cost?: number | string;
  enough?: boolean;
  /** What stands in the way, in place of the cost. */
  why?: string;
  color?: ButtonColor;
  red?: boolean | number;
}

/** Below this height two lines need smaller words. */
const LOW = 96;

export class CostButton extends Pressable<Names<typeof costButtonKids>> {
  show({ text, icon, cost, why, enough = true, color = enough ? "main" : "off", red = false }: Offer): void {
    const { ui } = this;
    this.pic = `tex/ui/btn/${color}`;
    ui.text.text = text;
    ui.price.visible = cost !== undefined && !why;
    const hasTwoLines = ui.price.visible || !!why;
    ui.text.style = `${color}${hasTwoLines && this.node.h < LOW ? "S" : "M"}`;
    ui.why.visible = !!why;
    ui.why.text = why ?? "";
    ui.cost.text = typeof cost === "number" ? shortNumber(cost) : (cost ?? "");
    ui.cost.style = enough ? "price" : "priceLack";
    ui.coin.visible = !!icon;
    if (icon) ui.coin.pic = icon;
    ui.red.show(red);
  }
  protected override pressedPic(): string {
    return `${this.pic.replace(/Down$/, "")}Down`;
  }
}
