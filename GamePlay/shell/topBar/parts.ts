import type { Place } from "#engine/data";
import { label, piece, row, sprite } from "#engine/prefab";
import { chip, redDot } from "#uikit/pieces";

export const topEntryKids = {
  chip: chip({ w: "fill" }),
  gain: label("", "gainOnTop", { right: 14, w: 96, align: "right", fit: "shrink" }),
};
/** A number of the top bar: what the player has, and what the running stage has added to it. */
export const topEntry = (o: Place = {}) => piece("TopEntry", { w: "fill", h: 48, ...o }, topEntryKids);

export const moraleBadgeKids = {
  _line: row({ pad: 14, gap: 6 }, { icon: sprite("", { w: 32, h: 32 }), level: label("", "tinyLight") }),
};
/** How the enemies feel; hidden unless the player wants to know. */
export const moraleBadge = (o: Place = {}) =>
  piece("MoraleBadge", { pic: "tex/ui/pill/night", h: 40, hidden: true, ...o }, moraleBadgeKids);

const face = () =>
  piece(
    "SideEntry",
    { w: 64, h: 64, hidden: true },
    {
      disc: sprite("tex/ui/entry/red", { w: 64, h: 64 }),
      icon: sprite("", { w: 50, h: 50 }),
      // Whose face it is, the street's line says.
      name: label("", "tinyLight", { hidden: true }),
      red: redDot(),
    },
  );
/** Enemies whom the player has not met, on the stage's bar; a tap lets them introduce themselves. */
export const newFaces = (o: Place = {}) =>
  piece("Newcomers", { h: 64, dir: "row", gap: -8, ...o }, { first: face(), second: face(), third: face() });
