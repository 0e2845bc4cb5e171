import { box, label, rich, row, sprite } from "#engine/prefab";
import { button, itemCell, several, textBar } from "#uikit/pieces";
import { heart, onStage, UNDER } from "./parts";

export default onStage(
  {
    star: sprite("tex/city/fans/star", { top: 190 }),
    hearts: sprite("tex/city/fans/hearts", { top: 120 }),
  },
  {
    _card: box(
      { pic: "tex/ui/panel/panel", left: 12, right: 12, top: UNDER, h: 212 },
      {
        _badge: heart({ left: 14, top: 30 }),
        _texts: row(
          { left: 168, right: 24, top: 18, h: 40, gap: 14 },
          { effect: rich("", { style: "side", fit: "shrink" }), more: rich("", { style: "side", fit: "shrink" }) },
        ),
        progress: textBar({ left: 168, w: 500, top: 66, color: "main", size: "L" }),
        rewards: several(
          { left: 168, top: 118, gap: 8 },
          box({ w: 74, h: 74 }, { reward: itemCell({ w: 74, h: 74 }) }),
        ),
        up: button("升级", { right: 22, top: 112, w: 340 }),
        top: label("全世界都是粉丝", "heading", { right: 24, top: 128, w: 480 }),
      },
    ),
  },
);
