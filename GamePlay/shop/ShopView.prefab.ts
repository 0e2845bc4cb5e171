import shopType, { type ShopType } from "#content/tables/shops/shopType";
import { box, col, label, list, row, sprite } from "#engine/prefab";
import { bubble, costButton, figure, page, type SideTab, sideTabs } from "#uikit/pieces";
import { goodsCard } from "./parts";
import { streetOrder } from "./tabOrder";

/** The panel's edge lies under the tabs. */
const EDGE = 122;

export default page(
  "container",
  {
    _all: col(
      { w: "fill", h: "fill", gap: 0 },
      {
        _counter: box(
          { w: "fill", h: 286 },
          {
            keeper: figure({ left: 8, w: 236, h: 310, bottom: -28 }),
            _says: bubble(
              { left: 250, right: 16, top: 14, h: 128, tail: "down", tailAt: 14 },
              {
                _words: col(
                  { left: 24, right: 20, gap: 4, align: "start" },
                  {
                    hello: label("", "heading", { w: "fill", align: "left", fit: "shrink" }),
                    joke: label("", "side", { w: "fill", align: "left" }),
                  },
                ),
              },
            ),
            _next: row(
              { left: 290, right: 16, bottom: 16, h: 100, gap: 8 },
              {
                clock: sprite("tex/ui/icon/clock", { w: 44, h: 44 }),
                time: label("", "body", { w: "fill", align: "left" }),
                refill: costButton({ w: 214 }),
              },
            ),
          },
        ),
        _shelves: box(
          { w: "fill", h: "fill" },
          {
            _panel: box({ pic: "tex/ui/panel/panel", left: EDGE, right: 6, top: 0, bottom: 0 }, {}),
            tabs: sideTabs(
              streetOrder(Object.values(shopType.rows) as ShopType[]).map(
                ({ name, icon }): SideTab => [name, `tex/ui/${icon}` as SideTab[1]],
              ),
              { left: 0, top: 74 },
            ),
            goods: list(
              { left: EDGE + 8, right: 14, top: 30, bottom: 74, columns: 3, gap: 8, pad: 10 },
              box({ w: 180, h: 274 }, { card: goodsCard({ w: 180 }) }),
            ),
            line: sprite("tex/ui/panel/line", { left: EDGE + 16, right: 20, bottom: 66, h: 4 }),
            pass: label("MONTHCARD_FENHONG_DES_19", "link", { left: EDGE + 16, right: 20, bottom: 20, fit: "shrink" }),
            _roof: sprite("tex/ui/panel/awning", { left: 0, right: 0, top: -22, h: 61, tiled: true }),
          },
        ),
      },
    ),
  },
  { title: "商店" },
);
