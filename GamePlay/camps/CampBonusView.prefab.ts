import { box, col, label, list, row, sprite } from "#engine/prefab";
import { button, cardRow, costButton, heroFace, page, several } from "#uikit/pieces";

const desk = box(
  { w: 96, h: 96 },
  {
    _empty: box({ pic: "tex/ui/panel/inset", w: "fill", h: "fill" }, {}),
    hero: heroFace({ w: 92, h: 92 }),
    lock: sprite("tex/ui/mark/lock", { w: 52, h: 52 }),
  },
);
const school = cardRow(
  { h: 176, pad: 18, gap: 12 },
  {
    _about: col(
      { w: "fill", gap: 10, align: "start" },
      {
        _name: row(
          { w: "fill", gap: 10 },
          { icon: sprite("", { w: 40, h: 40 }), name: label("", "body", { w: "fill", align: "left", fit: "shrink" }) },
        ),
        desks: several({ gap: 14 }, desk),
      },
    ),
    go: button("前往", { size: "S", color: "second", w: 130 }),
    why: label("", "side", { w: 130 }),
  },
);
/** What all teachers bring together, and each of them. */
const attribute = box(
  { w: 310, h: 120 },
  {
    _lines: col(
      {},
      {
        name: label("", "chalk", { w: 300, fit: "shrink" }),
        total: label("", "chalkValue"),
        each: label("", "chalk", { w: 300, fit: "shrink" }),
      },
    ),
  },
);

export default page("camp", {
  schools: list({ w: 704, h: "fill", gap: 12, pad: 8 }, school),
  _teachers: box(
    { pic: "tex/ui/panel/panel", w: 696, h: 330 },
    {
      pigeon: sprite("tex/camps/pigeon", { right: 36, top: -106 }),
      level: label("", "heading", { top: 16 }),
      _board: box(
        { pic: "tex/ui/host/chalk", top: 56, w: 656, h: 160 },
        { attributes: several({ gap: 10 }, attribute) },
      ),
      upgrade: costButton({ bottom: 14, w: 420, h: 96 }),
      full: label("已满级", "side", { bottom: 44 }),
    },
  ),
});
