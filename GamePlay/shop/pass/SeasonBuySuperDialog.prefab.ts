/*
 * Lays out the offer of the season pass: a few words, its gifts and the price button.
 */
import { label } from "#engine/prefab";
import { dialog, priceButton, says } from "#uikit/pieces";
import { paidGifts } from "./parts";

export default dialog(
  "activity",
  "赛季通行证",
  {
    _says: says({ _words: label("左边大家都有，右边一整排也归您。已经烤熟的，马上能领。", "body", { w: "fill" }) }),
    gifts: paidGifts(480),
    buy: priceButton({ w: "fill", h: 109 }),
  },
  "sell",
);
