import { box, label, list, row, sprite } from "#engine/prefab";
import { dialog, itemCell } from "#uikit/pieces";

/** What a present stands on, from the top of its cell. */
const FLOOR = 168;
/** Wrapped, or with what somebody has found in it. */
const present = box(
  { w: 200, h: 214 },
  {
    light: sprite("tex/clash/presentLight", { top: FLOOR - 164, w: 212, h: 212, hidden: true }),
    _shadow: sprite("tex/clash/shadow", { top: FLOOR - 8, w: 128, h: 20 }),
    closed: sprite("tex/clash/present", { top: FLOOR - 162, w: 152, h: 168 }),
    hand: sprite("tex/ui/icon/hand", { right: 6, bottom: -14, w: 78, h: 78, angle: 16, hidden: true }),
    item: itemCell({ top: FLOOR - 128, w: 120, h: 120 }),
    star: sprite("tex/ui/icon/crown", { right: 16, top: FLOOR - 154, w: 58, h: 58 }),
    who: label("", "body", { w: 186, top: FLOOR + 10, fit: "shrink" }),
  },
);

export default dialog(
  "unionGvg",
  "",
  {
    _line: row(
      { w: "fill", h: 44, gap: 12 },
      {
        says: label("", "door", { w: "fill", align: "left", fit: "shrink" }),
        opened: label("", "side"),
      },
    ),
    boxes: list({ w: "fill", h: 3.5 * 214, columns: 3, pad: 20 }, present),
  },
  "party",
);
