/*
 * Lays out a row of lent cards under a sign, with the bag and the coins at the edges of the
 * screen.
 */
import { box, col, label, prefab, row } from "#engine/prefab";
import { button, chip, closeButton, several, shine, sign } from "#uikit/pieces";
import { tool } from "../parts";
import { lentCard } from "./parts";

/**
 * take and hint share one box and swap places once a card is picked. The close button starts
 * hidden; the view brings it out when a choice fails.
 */
export default prefab(
  "exploration",
  { w: "fill", h: "fill" },
  {
    _light: shine(),
    _all: col(
      { gap: 40 },
      {
        _sign: sign(""),
        cards: several({ gap: 34 }, row({}, { whole: lentCard() })),
        _gap: box({ h: 10 }, {}),
        _take: box(
          { w: 640, h: 110 },
          {
            take: button("就要它", { size: "L", w: 280, hidden: true }),
            hint: label("点一件看看", "scene", { w: 600 }),
          },
        ),
      },
    ),
    _bag: tool("bag", "tex/ui/icon/bag", "背包", { left: 16, bottom: 56 }),
    _top: box(
      { w: "fill", h: "fill", safe: true },
      { coins: chip({ left: 16, top: 16, w: 150 }), close: closeButton({ right: 16, top: 8, hidden: true }) },
    ),
  },
);
