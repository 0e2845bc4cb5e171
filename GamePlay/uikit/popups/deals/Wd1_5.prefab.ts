/*
 * Lays out the purchase question: the price, an arrow turned towards the item, a tick box, and the
 * two buttons that cancel or buy.
 */
import { row, sprite } from "#engine/prefab";
import { button, dialog, foot, itemCell, price, tickBox } from "../../pieces";

export default dialog(
  "globalPrefab",
  "买下来？",
  {
    _trade: row(
      { gap: 28, h: 130 },
      { cost: price(), _for: sprite("tex/ui/mark/up", { angle: -90, scale: 1.4 }), gain: itemCell() },
    ),
    tick: tickBox(),
    _buttons: foot({ cancel: button("取消", { color: "second" }), ok: button("购买") }),
  },
  "price",
);
