import { label } from "#engine/prefab";
import { dialog, priceButton, says } from "#uikit/pieces";
import { paidGifts } from "../pass/parts";

export default dialog(
  "activity",
  "",
  {
    _says: says({ _words: label("每过一关，瓜就熟一点。右边的瓜，买了基金才摘得到。", "body", { w: "fill" }) }),
    gifts: paidGifts(330),
    buy: priceButton({ w: "fill", h: 109 }),
  },
  "price",
);
