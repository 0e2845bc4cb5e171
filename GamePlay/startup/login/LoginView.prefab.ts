import { bar, box, col, edit, label, mask, prefab, row, sprite } from "#engine/prefab";
import { button, squareButton } from "#uikit/pieces";

export default prefab(
  "lc",
  { w: "fill", h: "fill" },
  {
    _view: mask(
      { left: 0, right: 0, top: 0, bottom: 0 },
      { scene: box({ w: 720, h: 1624 }, { _street: sprite("lc/street"), team: sprite("lc/team", { y: -88 }) }) },
    ),
    _top: box({ left: 0, right: 0, top: 0, bottom: 0, safe: true }, { logo: sprite("lc/logo", { top: 40 }) }),
    _foot: box(
      { left: 0, right: 0, top: 0, bottom: 0, safe: true },
      {
        loading: col(
          { bottom: 72, gap: 14 },
          {
            doing: label("", "scene", { w: 640 }),
            progress: bar("tex/ui/bar/mainL", { w: 520, h: 36, back: "tex/ui/bar/troughL" }),
          },
        ),
        entry: col(
          { bottom: 12, gap: 12, hidden: true },
          {
            server: row(
              { pic: "tex/ui/pill/night", h: 48, pad: 22, gap: 12 },
              { serverName: label("", "light"), _change: label("换一条街 ›", "tinyLight") },
            ),
            name: edit("给店长起个名字", { w: 420, h: 76, max: 14 }),
            known: box({ w: 420, h: 60, hidden: true }, { whose: label("", "tinyScene", { w: "fill" }) }),
            start: button("开门营业", { size: "L", w: 336 }),
          },
        ),
        credits: box({ left: 24, bottom: 22, w: 116, h: 88, hidden: true }, { _thanks: label("鸣谢 ›", "tinyScene") }),
        language: squareButton("tex/ui/icon/language", { color: "second", right: 24, bottom: 22, hidden: true }),
      },
    ),
  },
);
