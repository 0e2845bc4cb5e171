/*
 * Lays out a screen of swaps: banner, speech bubble, title and time left at the top, a strip with
 * the description below them, then a list with one card for each swap. A card leads from its costs
 * over an arrow to the gift, the gift's name and the button. The layer fills the empty texts.
 */
import { box, col, label, list, prefab, rich, row, sprite } from "#engine/prefab";
import { bubble, button, itemCell, several, sign } from "#uikit/pieces";
import { room, timeLeft } from "../room";

/**
 * The parts below hang on this height: the strip starts at 532 and ends at 576, so the list at 588
 * leaves 12 between them.
 */
const EDGE = 520;

/**
 * Rich text, because the layer colours the amount held apart from the price.
 */
const cost = box(
  { w: 108, h: 122 },
  { gives: itemCell({ w: 84, h: 84, top: 0 }), have: rich("", { top: 88, w: 108, style: "sideValue", fit: "shrink" }) },
);

export default prefab(
  "activity",
  { w: "fill", h: "fill" },
  {
    ...room(EDGE, [360, 330]),
    _banner: sprite("tex/event/swaps", { top: EDGE - 380 }),
    _says: bubble(
      { left: 40, top: EDGE - 268, h: 64, tail: "down", tailAt: 40 },
      { _pad: row({ pad: 18 }, { _words: label("有左脚的吗？", "body") }) },
    ),
    _title: sign("", { top: 48 }),
    _left: timeLeft({ left: 20, top: 142 }),
    about: row({ pic: "tex/ui/pill/night", top: EDGE + 12, h: 44, pad: 20 }, { des: label("", "tinyLight") }),
    swaps: list(
      { left: 16, right: 16, top: EDGE + 68, bottom: 0, gap: 12, pad: 4 },
      box(
        { w: "fill", h: 146 },
        {
          card: row(
            { pic: "tex/ui/panel/card", w: "fill", h: 146, pad: 18, gap: 12 },
            {
              costs: several({ gap: 4 }, cost),
              _arrow: sprite("tex/ui/formation/arrow", { angle: 90 }),
              gets: itemCell({ w: 100, h: 100 }),
              what: label("", "side", { w: "fill", align: "left" }),
              _deal: col(
                { w: 150, gap: 6 },
                { left: label("", "side", { w: 150, fit: "shrink" }), swap: button("换", { size: "S", w: 150 }) },
              ),
            },
          ),
        },
      ),
    ),
  },
);
