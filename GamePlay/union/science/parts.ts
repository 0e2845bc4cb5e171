// What stands around the blender, and how far each job is.
import { box, holder, label, row, sprite } from "#engine/prefab";
import { redDot } from "#uikit/pieces";

/** Something to cook with: what it is and how far. Yellow while it can get better. */
export const ingredient = box(
  { w: 168, h: 190 },
  {
    plate: sprite("tex/kitchen/plate", { top: 0 }),
    icon: sprite("", { top: 38 }),
    tag: box(
      { pic: "tex/ui/pill/label", top: 124, w: 140, h: 62 },
      {
        name: label("", "tinyLight", { left: 8, right: 8, top: 3, fit: "shrink" }),
        level: label("", "chipSmall", { left: 8, right: 8, bottom: 4, fit: "shrink" }),
      },
    ),
    red: redDot({ right: 14, top: 8 }),
    /** What a finger hits. */
    whole: holder({ w: "fill", h: "fill" }),
  },
);

/** What the crew of a job gains. */
export const gain = box(
  { w: 136, h: 100 },
  {
    _value: row(
      { left: 4, right: 4, top: 10, gap: 4 },
      { icon: sprite("", { w: 32, h: 32 }), value: label("", "gain", { fit: "shrink" }) },
    ),
    name: label("", "tiny", { left: 6, right: 6, bottom: 14, fit: "shrink" }),
  },
);

export const job = box(
  { w: 166, h: 172 },
  {
    card: sprite("", { left: 0, right: 0, top: 0, bottom: 0 }),
    icon: sprite("", { left: 14, top: 18, w: 64, h: 64 }),
    _lv: label("Lv.", "tiny", { left: 84, right: 10, top: 14 }),
    level: label("", "powerBig", { left: 84, right: 10, top: 40, fit: "shrink" }),
    name: label("", "heading", { left: 10, right: 10, top: 92, fit: "shrink" }),
    recipe: label("", "tiny", { left: 10, right: 10, top: 130, fit: "shrink" }),
    red: redDot({ right: -4, top: -8 }),
    whole: holder({ w: "fill", h: "fill" }),
  },
);
