/*
 * Lays out the ticket shop: two cards side by side, for one ticket and for ten, and below them a
 * line for the purchases that remain.
 */
import { box, label, row } from "#engine/prefab";
import { costButton, dialog, heap, itemCell, named, priceTag } from "#uikit/pieces";

/**
 * Both names stay literal types, so the dialog's code finds ui.one and ui.buyOne under their own
 * types.
 */
const offer = <N extends string, C extends string>(tickets: N, buy: C) =>
  box(
    { pic: "tex/ui/panel/card", w: 290, h: 300 },
    { ...named(tickets, itemCell({ top: 34, w: 130, h: 130 })), ...named(buy, costButton({ bottom: 18, w: 250 })) },
  );

export default dialog(
  "activity",
  "",
  {
    _offers: row(
      { w: "fill", gap: 20 },
      {
        _one: offer("one", "buyOne"),
        _ten: box({ w: 290, h: 300 }, { _offer: offer("ten", "buyTen"), saving: priceTag({ right: -10, top: -8 }) }),
      },
    ),
    left: label("", "side", { w: "fill" }),
  },
  { stall: "counter", goods: { heap: heap() } },
);
