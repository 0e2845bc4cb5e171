/*
 * Places the cook and the pigeon with their speech bubble above a cabinet, whose holder takes the
 * shelves of the chosen tab. TreasureOptLayer writes the bubble, switches the tabs and moves the
 * figures on low screens.
 */
import { box, col, holder, label, prefab, sprite } from "#engine/prefab";
import { bubble, subTabs } from "#uikit/pieces";

/**
 * The sizes of the scene stand again in resize() of TreasureOptLayer as those for high screens, so
 * change both together. The order of the four tabs is that of its layers and of ALL, ALBUM and
 * RISING. The holder ends at 126, just behind the foot board, which reaches from 98 to 128.
 */
export default prefab(
  "treasure",
  { w: "fill", h: "fill" },
  {
    // Down to the bar of the screen around it.
    _safe: box(
      { w: "fill", h: "fill", safe: true },
      {
        _all: col(
          { left: 0, right: 0, top: 0, bottom: -48 },
          {
            // The cook is proud of his cabinet. Somebody smells toast.
            scene: box(
              { w: "fill", h: 232 },
              {
                cook: sprite("tex/hero/cook", { left: -10, top: 62, w: 264, h: 255 }),
                pigeon: sprite("tex/hero/pigeon", { right: -8, top: 118, w: 150, h: 145 }),
                bubble: bubble(
                  { left: 224, right: 140, top: 76, h: 112 },
                  { says: label("", "side", { left: 18, right: 18 }) },
                ),
                tail: sprite("tex/treasure/tail", { left: 190, top: 120 }),
              },
            ),
            _cabinet: box(
              { w: "fill", h: "fill" },
              {
                _wall: sprite("tex/treasure/wall", { left: 4, right: 4, top: 10, bottom: -12, tiled: true }),
                place: holder({ left: 0, right: 0, top: 44, bottom: 126 }),
                _top: box({ pic: "tex/treasure/top", left: -8, right: -8, top: 0, h: 40 }, {}),
                _foot: box({ pic: "tex/treasure/top", left: -8, right: -8, bottom: 98, h: 30 }, {}),
                tabs: subTabs(["全部", "图鉴", "套装", "可升星"], { left: 16, right: 16, bottom: 16, w: 688 }),
              },
            ),
          },
        ),
      },
    ),
  },
);
