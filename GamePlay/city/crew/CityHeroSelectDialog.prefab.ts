import { box, label, list, row, sprite } from "#engine/prefab";
import { button, closeButton, emptyList, several, sign } from "#uikit/pieces";
import { atDawn, storey, tenant } from "../parts";

const worker = storey(
  { w: 698, h: 166 },
  {
    _window: tenant({ left: 40, top: 22 }),
    _level: box(
      { pic: "tex/ui/pill/label", left: 36, bottom: 30, h: 32 },
      { _p: row({ pad: 10 }, { level: label("", "badge") }) },
    ),
    name: label("", "q3", { left: 232, top: 36, w: 270, align: "left", fit: "shrink" }),
    state: box(
      { pic: "tex/ui/pill/good", left: 230, bottom: 38, h: 38 },
      { _p: row({ pad: 14 }, { where: label("", "tinyLight") }) },
    ),
    _help: row({ right: 186, bottom: 38, h: 38, gap: 4 }, { more: sprite("tex/ui/mark/up"), help: label("", "gain") }),
    act: button("", { size: "S", right: 42, w: 140 }),
  },
);
const camp = box(
  { w: 92, h: 104 },
  {
    disc: sprite("tex/ui/entry/gold", { w: 88, h: 88 }),
    icon: sprite("", { w: 52, h: 52 }),
    all: label("全部", "body", { w: 76, fit: "shrink" }),
    more: sprite("tex/ui/mark/up", { right: 0, top: 0 }),
  },
);

export default atDawn({
  _house: box(
    { w: 698, top: 84, bottom: -60 },
    {
      _wall: box({ pic: "tex/city/wall", w: 698, top: 20, bottom: 0 }, {}),
      _eaves: sprite("tex/ui/panel/eaves", { w: 690, h: 41, top: 6, tiled: true }),
      camps: several({ left: 40, top: 62, gap: 8 }, camp),
      about: label("", "tiny", { right: 40, top: 74, w: 270, align: "left" }),
      heroes: list({ w: 698, top: 176, bottom: 0, gap: -8 }, worker),
      nobody: emptyList("desk", { left: 40, right: 40, top: 190, bottom: 120 }),
    },
  ),
  _sign: sign("", { top: 0 }),
  close: closeButton({ right: 20, top: 2 }),
});
