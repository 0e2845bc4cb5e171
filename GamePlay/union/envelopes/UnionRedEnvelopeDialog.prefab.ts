/*
 * Lays out the dialog with two tabs, one for envelopes to take and one for envelopes to give. Both
 * tabs share a single list and one kind of cell, which the code fills differently for each; `none`
 * appears when the chosen tab has nothing.
 */
import { box, label, list, row, sprite } from "#engine/prefab";
import { button, dialog, emptyList, topTabs } from "#uikit/pieces";

/**
 * Three cells of 194 and two gaps of 11 make 604.
 */
const WIDE = 604;
/** On the table: somebody's, or one that the player can give. */
const envelope = box(
  { pic: "tex/ui/panel/card", w: 194, h: 378 },
  {
    name: label("", "body", { left: 8, right: 8, top: 10, fit: "shrink" }),
    envelope: sprite("", { top: 42 }),
    shares: row({ pic: "tex/ui/pill/night", right: 10, top: 190, h: 38, pad: 12 }, { count: label("", "badge") }),
    title: label("", "body", { left: 8, right: 8, top: 228, fit: "shrink" }),
    says: label("", "side", { left: 8, right: 8, top: 257, fit: "shrink" }),
    act: button("", { size: "S", left: 10, w: 174, top: 297 }),
  },
);

export default dialog(
  "union",
  "红包",
  {
    tabs: topTabs(["红包领取", "红包发放"], { w: WIDE }),
    envelopes: list({ w: WIDE, h: 767, columns: 3, gap: 11 }, envelope),
    none: emptyList("desk"),
    today: label("", "side", { w: "fill", fit: "shrink" }),
  },
  "envelope",
);
