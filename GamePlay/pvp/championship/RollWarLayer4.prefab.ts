import { box, col, label, prefab } from "#engine/prefab";
import { button, leftButton, rightButton, roof, several, sign, topTabs } from "#uikit/pieces";
import { meeting } from "./board/parts";
import { tree } from "./brackets/parts";

const final = box(
  { w: 640, h: 330 },
  {
    _card: col(
      { pic: "tex/ui/panel/inset", w: "fill", h: "fill", gap: 18 },
      {
        caption: label("", "heading", { w: 560, fit: "shrink" }),
        _match: meeting(),
        again: button("回放", { color: "second", size: "S", w: 200 }),
      },
    ),
  },
);

export default prefab(
  "rollWar",
  { w: "fill", h: "fill", safe: true },
  {
    _sign: sign("赛程", { top: -6 }),
    // The crowd looks over its edge.
    _panel: box(
      { left: 8, right: 8, top: 256, bottom: 112 },
      {
        _paper: box({ pic: "tex/ui/panel/panel", left: 0, right: 0, top: 10, bottom: 0 }, {}),
        stages: topTabs(["", "", ""], { left: 20, right: 20, top: 74 }),
        pager: box(
          { left: 60, right: 60, top: 152, h: 92 },
          { left: leftButton({ left: 0 }), group: label("", "heading", { w: 300 }), right: rightButton({ right: 0 }) },
        ),
        bracket: box({ left: 0, right: 0, top: 250, bottom: 24 }, { _tree: tree({ h: "fill" }) }),
        finals: several({ dir: "col", gap: 22, top: 150, bottom: 20 }, final),
        _roof: roof(15, { top: 0 }),
      },
    ),
  },
);
