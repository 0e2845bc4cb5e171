import type { Place } from "#engine/data";
import { label, piece } from "#engine/prefab";
import { chip, redDot } from "#uikit/pieces";

export const topEntryKids = {
  chip: chip({ w: "fill" }),
  gain: label("", "gainOnTop", { right: 14, w: 96, align: "right", fit: "shrink" }),
  red: redDot({ top: -8, right: -4 }),
};
/** A number of the top bar: what the player has, and what the running stage has added to it. */
export const topEntry = (o: Place = {}) => piece("TopEntry", { w: "fill", h: 48, ...o }, topEntryKids);
