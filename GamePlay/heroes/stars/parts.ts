// A hero with stars, and the fragments toward the next one.
import type { BoxOptions } from "#engine/prefab";
import { col, label, piece } from "#engine/prefab";
import { heroFace, textBar } from "#uikit/pieces";

/**
 * StarCard types its `ui` by these keys, so a renamed key must change there too. Of `bar` and
 * `full`, `show` leaves one visible.
 */
export const starCardKids = {
  face: heroFace({ w: 92, h: 92 }),
  _texts: col(
    { w: "fill", gap: 6 },
    {
      name: label("", "q4", { w: "fill", fit: "shrink" }),
      bar: textBar({ w: "fill", color: "second" }),
      full: label("已满星", "side", { w: "fill", fit: "shrink" }),
    },
  ),
};
/**
 * `o` is spread last, so a caller can override direction, width and gap.
 */
export const starCard = (o: BoxOptions & { dir?: "row" | "col" } = {}) =>
  piece("StarCard", { dir: "row", w: "fill", gap: 12, ...o }, starCardKids);
