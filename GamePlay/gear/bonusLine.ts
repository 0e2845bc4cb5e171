import { label, row, sprite } from "#engine/prefab";

/** What something adds now, and after the next step. */
export const bonusLine = row(
  { w: "fill", h: 38, gap: 8 },
  {
    what: label("", "side", { w: "fill", align: "left", fit: "shrink" }),
    now: label("", "value"),
    up: sprite("tex/ui/mark/up", { w: 28, h: 28, angle: -90 }),
    gets: label("", "gain"),
  },
);
