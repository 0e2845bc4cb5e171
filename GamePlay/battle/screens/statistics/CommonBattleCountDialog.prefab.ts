import { bar, box, col, label, list, row, sprite } from "#engine/prefab";
import { dialog, heroFace, itemCell, leftButton, playerHead, rightButton } from "#uikit/pieces";
import { LINE, LINES } from "./measures";

const column = { w: "fill", gap: 2 } as const;
const number = () => label("", "value", { w: "fill", fit: "shrink" });
const trough = { w: "fill", h: 20, back: "tex/ui/bar/troughS" } as const;
const full = { w: 112, h: 112 };
/** In a trough that has a bar already. */
const inside = { left: 4, right: 4, top: 4, bottom: 4 };

/** A side's head, somebody who fought on it, or what stands between the sides. */
export const line = box(
  { w: "fill", h: LINE },
  {
    versus: row(
      { w: "fill", gap: 24, hidden: true },
      {
        _a: sprite("tex/ui/panel/line", { w: "fill", h: 4 }),
        _versus: label("VS", "cooldown"),
        _b: sprite("tex/ui/panel/line", { w: "fill", h: 4 }),
      },
    ),
    head: row(
      { w: "fill", h: 100, pad: 16, gap: 16, pic: "tex/ui/panel/lord", hidden: true },
      {
        face: playerHead({ w: 72, h: 72 }),
        name: label("", "heading", { w: "fill", fit: "cut", align: "left" }),
        end: box({ pic: "tex/ui/pill/label", w: 96, h: 48 }, { endText: label("", "light") }),
      },
    ),
    stripe: sprite("tex/ui/panel/inset", { w: "fill", h: 102 }),
    unit: row(
      { w: "fill", h: 100, pad: 10, gap: 12 },
      {
        // A little smaller than a cell that has room for its stars.
        _who: box(
          { w: 96, h: 96 },
          { _small: box({ w: 112, h: 112, scale: 0.86 }, { unitFace: heroFace(full), skill: itemCell(full) }) },
        ),
        _damage: col(column, { damageText: number(), damage: bar("tex/ui/bar/dangerS", trough) }),
        _heal: col(column, {
          healText: number(),
          _both: box(
            { w: "fill", h: 20 },
            { shield: bar("tex/ui/bar/secondS", trough), heal: bar("tex/ui/bar/goodS", inside) },
          ),
        }),
        _hurt: col(column, { hurtText: number(), hurt: bar("tex/ui/bar/mainS", trough) }),
      },
    ),
  },
);

export default dialog(
  "common",
  "战斗统计",
  {
    stages: row(
      { w: "fill", gap: 20 },
      { older: leftButton(), stage: label("", "heading", { w: 300, fit: "shrink" }), newer: rightButton() },
    ),
    _columns: row(
      { w: "fill", pad: 10, gap: 12 },
      {
        _room: box({ w: 96, h: 1 }, {}),
        _a: label("伤害", "side", { w: "fill" }),
        _b: label("治疗与护盾", "side", { w: "fill" }),
        _c: label("承受伤害", "side", { w: "fill" }),
      },
    ),
    lines: list({ w: "fill", h: LINES * LINE }, line),
  },
  "team",
);
