import { box, label, row, sprite } from "#engine/prefab";
import { button, costButton, dialog } from "#uikit/pieces";
import { statCard } from "../../heroes/parts";

export default dialog(
  "unionScene",
  "",
  {
    stat: statCard({ w: "fill" }),
    raise: costButton({ w: 320 }),
    held: button("", { w: 420, color: "off" }),
    full: row({ gap: 10 }, { _tick: sprite("tex/ui/mark/tick"), _text: label("已满级", "heading") }),
  },
  {
    stall: "tex/kitchen/bench",
    goods: { _plate: box({ w: 168, h: 168, top: 62 }, { _ground: sprite("tex/kitchen/plateLit"), icon: sprite("") }) },
  },
);
