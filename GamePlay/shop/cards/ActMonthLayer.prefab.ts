import { box, holder, label, list, mask, prefab, row, sprite } from "#engine/prefab";
import { bubble, costButton, itemCell, priceButton, redDot, several, topTabs } from "#uikit/pieces";

/** As many tabs as there can be cards. */
const TABS = 6;
const PANEL = 500;

const perk = row(
  { w: "fill", h: 40, gap: 8 },
  {
    icon: sprite("", { w: 36, h: 36 }),
    name: label("", "side", { w: "fill", align: "left", fit: "shrink" }),
    gain: label("", "gain"),
    _room: holder({ w: 4, h: 1 }),
  },
);
/** It stands at the middle of its lower edge. */
const crate = box(
  { w: 0, h: 0 },
  {
    whole: box(
      { w: 240, h: 220 },
      { picture: sprite("", { bottom: 0 }), day: label("", "onTier", { w: 108, bottom: 26, fit: "shrink" }) },
    ),
  },
);

export default prefab(
  "activity",
  { w: "fill", h: "fill" },
  {
    _sky: sprite("tex/cards/sky", { left: 0, right: 0, top: 0, bottom: 0, tiled: true }),
    _floor: sprite("tex/cards/floor", { left: 0, right: 0, bottom: 0, h: PANEL + 30, tiled: true }),
    // The street is wider than any screen, for low ones show it smaller.
    stage: mask(
      { left: 0, right: 0, top: 0, bottom: PANEL + 14 },
      {
        show: box(
          { w: 720, h: 540, bottom: 0 },
          {
            _step: sprite("tex/cards/step", { x: 0, top: -460 }),
            crates: several({ w: 0, h: 0, left: 0, top: 0 }, crate),
            people: sprite("", { top: 200 }),
            _says: bubble(
              { right: 16, top: 130, h: 76, tail: "down", tailAt: 130 },
              { _pad: row({ pad: 20 }, { _joke: label("谁签收的？", "heading") }) },
            ),
          },
        ),
      },
    ),
    _panel: box(
      { pic: "tex/ui/panel/panel", left: 12, right: 12, bottom: 12, h: PANEL },
      {
        tabs: topTabs(Array(TABS).fill(""), { left: 20, right: 20, top: 20 }),
        every: label("", "heading", { left: 28, w: 440, top: 104, align: "left", fit: "shrink" }),
        gifts: several(
          { left: 28, top: 148, gap: 12 },
          box({ w: 104, h: 104 }, { gift: itemCell({ w: 104, h: 104 }) }),
        ),
        leaf: box(
          { pic: "tex/cards/leaf", left: 512, top: 112, w: 150, h: 140 },
          { days: label("", "leafDays", { top: 42 }), left: label("", "tiny", { top: 98, w: 132, fit: "shrink" }) },
        ),
        endless: label("一直有效", "side", { right: 28, w: 180, top: 190, align: "right", fit: "shrink" }),
        perks: list({ left: 28, right: 28, top: 262, h: 90, columns: 2, gap: 4 }, perk),
        total: label("", "side", { left: 24, right: 24, top: 326, fit: "shrink" }),
        _ways: row(
          { left: 20, right: 20, top: 366, h: 109, gap: 12 },
          { claim: costButton({ w: "fill", h: 109 }), buy: priceButton({ w: "fill", h: 109 }) },
        ),
        red: redDot({ right: 12, top: 356 }),
        doubled: box(
          { pic: "tex/ui/pill/red", right: 24, top: 346, h: 36, hidden: true },
          { _pad: row({ pad: 12 }, { double: label("", "tinyLight") }) },
        ),
      },
    ),
  },
);
