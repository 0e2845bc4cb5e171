import { box, col, label, list, row, sprite } from "#engine/prefab";
import { button, page, playerHead, rewardStrip, squareButton } from "#uikit/pieces";

const stage = box(
  { w: "fill", h: 176 },
  {
    card: row(
      { pic: "tex/ui/panel/card", w: "fill", h: 166, pad: 16, gap: 16 },
      {
        enemy: playerHead(),
        _about: col(
          { w: "fill", gap: 4, align: "start" },
          {
            enemyName: label("", "body", { w: "fill", align: "left", fit: "shrink" }),
            best: label("", "side", { w: "fill", align: "left" }),
            rewards: rewardStrip({ size: 72, most: 2.6 }),
          },
        ),
        team: squareButton("tex/ui/icon/search", { color: "second", small: true }),
        _end: box(
          { w: 180, h: 93 },
          {
            fight: button("挑战", { w: 180 }),
            closed: button("", { color: "off", icon: "tex/ui/mark/lock", w: 180 }),
          },
        ),
      },
    ),
  },
);

export default page(
  "drawShow",
  {
    _stage: box(
      { w: 720, h: 320 },
      {
        star: sprite("", { w: 420, h: 414, y: -30 }),
        figure: sprite("", { w: 370, h: 332, bottom: -26 }),
        rules: squareButton("tex/ui/icon/question", { color: "second", small: true, right: 20, top: 10 }),
      },
    ),
    _panel: col(
      { pic: "tex/ui/panel/panel", w: 696, h: "fill", pad: 22, gap: 14 },
      {
        about: label("", "side", { w: "fill" }),
        stages: list({ w: "fill", h: "fill" }, stage),
      },
    ),
  },
  { title: "演武场", gap: 0 },
);
