/*
 * Lays out an exchange: a repeated column for each cost with the owned amount beneath it, an arrow
 * to the gain, and a number picker. The chosen goods pile up on the counter.
 */
import { col, label, row, sprite } from "#engine/prefab";
import { amount, button, dialog, heap, itemCell, several } from "../../pieces";

export default dialog(
  "globalPrefab",
  "兑换道具",
  {
    des: label("", "body", { w: "fill" }),
    _trade: row(
      { gap: 24 },
      {
        costs: several(
          { gap: 16 },
          col({ gap: 6 }, { cost: itemCell({ w: 96, h: 96 }), have: label("", "sideValue") }),
        ),
        _for: sprite("tex/ui/mark/up", { angle: -90, scale: 1.4 }),
        gain: itemCell(),
      },
    ),
    amount: amount(),
    ok: button("兑换"),
  },
  { stall: "counter", goods: { heap: heap() } },
);
