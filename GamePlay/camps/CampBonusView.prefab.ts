import { box, col, holder, label, list, mask, prefab, row, sprite } from "#engine/prefab";
import { awning, backButton, button, costButton, several } from "#uikit/pieces";

/** Somebody behind a desk, from the waist up. */
const desk = box(
  { w: 118, h: 160 },
  {
    teacher: sprite("", { w: 144, h: 141, bottom: 18 }),
    desk: sprite("", { w: 100, h: 112, bottom: -64 }),
    lock: sprite("tex/ui/mark/lock", { w: 42, h: 42, bottom: 30 }),
  },
);
/** A classroom. */
const school = box(
  { w: 688, h: 206 },
  {
    room: box({ pic: "tex/ui/panel/card", w: "fill", h: "fill" }, {}),
    _desks: mask(
      { left: 10, right: 150, top: 6, bottom: 12 },
      { desks: several({ bottom: 0, left: 0, gap: 8 }, desk) },
    ),
    _name: row(
      { left: 20, top: 12, w: 480, h: 42, gap: 10 },
      { icon: sprite("", { w: 40, h: 40 }), name: label("", "body", { w: "fill", align: "left", fit: "shrink" }) },
    ),
    go: button("前往", { size: "S", color: "second", w: 130, right: 18 }),
    why: label("", "side", { w: 130, right: 18 }),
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

export default prefab(
  "camp",
  { w: "fill", h: "fill" },
  {
    _corridor: mask(
      { w: "fill", h: "fill" },
      {
        _wall: sprite("tex/camps/wall", { top: 0, w: 720, h: 920, tint: 0xb9ecd6 }),
        _floor: sprite("tex/camps/floor", { top: 900, w: 720, h: 900 }),
      },
    ),
    _roof: awning(),
    _all: col(
      { w: "fill", h: "fill", safe: true, gap: 12 },
      {
        _bar: holder({ w: "fill", h: 50 }),
        schools: list({ w: 704, h: "fill", gap: 10, pad: 8 }, school),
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
        _foot: row(
          { w: "fill", gap: 20, pad: 16, align: "start" },
          { close: backButton(), title: label("", "title", { fit: "shrink" }) },
        ),
      },
    ),
  },
);
