import type { Place } from "#engine/data";
import { label, piece, row, sprite } from "#engine/prefab";
import { chip } from "#uikit/pieces";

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
