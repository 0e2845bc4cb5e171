import { col, label, row, sprite } from "#engine/prefab";
import { button, costButton, dialog } from "#uikit/pieces";

export default dialog(
  "unionScene",
  "",
  {
    _now: col(
      { w: "fill", gap: 6 },
      { state: label("", "side", { w: "fill", fit: "shrink" }), does: label("", "body", { w: "fill" }) },
    ),
    better: col(
      { pic: "tex/ui/panel/inset", w: "fill", pad: 22, gap: 6, align: "start" },
      {
        nextLevel: label("", "side", { w: "fill", align: "left", fit: "shrink" }),
        nextDoes: label("", "body", { w: "fill", align: "left" }),
      },
    ),
    raise: costButton({ w: 320 }),
    held: button("", { w: 480, color: "off" }),
    full: row({ gap: 10 }, { _tick: sprite("tex/ui/mark/tick"), _text: label("已满级", "heading") }),
  },
  { stall: "tex/kitchen/bench", goods: { skill: sprite("", { w: 128, h: 128, top: 76 }) } },
);
