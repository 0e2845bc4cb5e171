import { box, label, row, sprite } from "#engine/prefab";
import { button, costButton, dialog } from "#uikit/pieces";
import { statCard } from "../../heroes/parts";

export default dialog(
  "unionScene",
  "",
  {
    _what: row(
      { w: "fill", gap: 24 },
      {
        _plate: box({ w: 128, h: 128 }, { _ground: sprite("tex/kitchen/plate"), icon: sprite("") }),
        stat: statCard({ w: "fill" }),
      },
    ),
    raise: costButton({ w: 320 }),
    held: button("", { w: 420, color: "off" }),
    full: row({ gap: 10 }, { _tick: sprite("tex/ui/mark/tick"), _text: label("已满级", "heading") }),
  },
  "busy",
);
