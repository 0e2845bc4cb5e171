import { box, col, label, prefab, sprite } from "#engine/prefab";
import { shine, sign } from "#uikit/pieces";

export default prefab(
  "systemOpen",
  { w: "fill", h: "fill" },
  {
    news: box(
      { w: "fill", h: "fill" },
      {
        _shine: shine({ y: 80 }),
        _sign: sign("新功能开启", { y: 340 }),
        _words: col(
          { w: 640, gap: 16, y: -190 },
          {
            name: label("", "title", { fit: "shrink" }),
            des: label("", "hint", { w: 600 }),
            countdown: label("", "tip"),
          },
        ),
      },
    ),
    picture: box(
      { w: 240, h: 240, y: 80 },
      { _disc: sprite("tex/ui/entry/gold", { w: 240, h: 240 }), icon: sprite("", { w: 170, h: 170 }) },
    ),
    burst: sprite("tex/ui/fx/glow", { w: 260, h: 260, hidden: true }),
  },
);
