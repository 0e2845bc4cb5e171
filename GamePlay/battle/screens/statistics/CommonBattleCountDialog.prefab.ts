import { bar, box, col, label, list, row } from "#engine/prefab";
import { dialog, itemCell, leftButton, playerHead, rightButton } from "#uikit/pieces";

const column = <N extends string>(name: N, color: "danger" | "good" | "second") =>
  col({ w: "fill", gap: 2 }, {
    [`${name}Text`]: label("", "value", { w: "fill", fit: "shrink" }),
    [name]: bar(`tex/ui/bar/${color}S`, { w: "fill", h: 20, back: "tex/ui/bar/troughS" }),
  } as { [K in `${N}Text`]: ReturnType<typeof label> } & { [K in N]: ReturnType<typeof bar> });

/** A side's head, or somebody who fought on it. */
const line = box(
  { w: "fill", h: 96 },
  {
    head: row(
      { w: "fill", h: 92, pad: 16, gap: 16, pic: "tex/ui/panel/lord", hidden: true },
      {
        face: playerHead({ w: 72, h: 72 }),
        name: label("", "heading", { w: "fill", fit: "cut", align: "left" }),
        _end: box({ pic: "tex/ui/pill/label", w: 96, h: 48 }, { end: label("", "light") }),
      },
    ),
    unit: row(
      { w: "fill", h: 92, pad: 10, gap: 12 },
      {
        icon: itemCell({ w: 80, h: 80 }),
        ...{
          _damage: column("damage", "danger"),
          _heal: column("heal", "good"),
          _hurt: column("hurt", "second"),
        },
      },
    ),
  },
);

export default dialog("common", "战斗统计", {
  stages: row(
    { w: "fill", gap: 20 },
    { older: leftButton(), stage: label("", "heading", { w: 300, fit: "shrink" }), newer: rightButton() },
  ),
  _columns: row(
    { w: "fill", pad: 10, gap: 12 },
    {
      _room: box({ w: 80, h: 1 }, {}),
      _a: label("伤害", "side", { w: "fill" }),
      _b: label("治疗与护盾", "side", { w: "fill" }),
      _c: label("承受伤害", "side", { w: "fill" }),
    },
  ),
  lines: list({ w: "fill", h: 860, gap: 6 }, line),
});
