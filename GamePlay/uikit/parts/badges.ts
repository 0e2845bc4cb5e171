// What a union is known by.
import type { Place } from "#engine/data";
import { piece, sprite } from "#engine/prefab";

export const unionBadgeKids = {
  flag: sprite("", { w: "fill", h: "fill" }),
  head: sprite("", { w: "fill", h: "fill" }),
};
/** A bottle cap with a dish on it: `show(avatar, flag)`. Whoever has none shows nothing. */
export const unionBadge = (size = 112, o: Place = {}) =>
  piece("UnionBadge", { w: size, h: (size * 116) / 112, ...o }, unionBadgeKids);
