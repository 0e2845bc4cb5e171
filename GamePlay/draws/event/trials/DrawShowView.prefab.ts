/*
 * Lays out the trial page: the star facing a rival on top, and below them a panel with a list of
 * stages. Pictures and texts that depend on the theme start empty and are filled by the view.
 */
import { box, col, label, list, row, sprite } from "#engine/prefab";
import { button, figure, page, playerHead, rewardStrip, squareButton } from "#uikit/pieces";

/**
 * One stage of the list. The view reaches parts by name however deep they lie, as in cell.enemy,
 * so renaming one means changing the view too. The card is 10 lower than its cell, which leaves a
 * gap between stages. The buttons fight and closed share one place, and the view shows one of them
 * at a time.
 */
const stage = box(
  { w: "fill", h: 168 },
  {
    card: row(
      { pic: "tex/ui/panel/card", w: "fill", h: 158, pad: 14, gap: 14 },
      {
        _who: box(
          { w: 96, h: 96 },
          { enemy: playerHead(), won: sprite("tex/ui/mark/tick", { w: 52, h: 52, right: -12, bottom: -12 }) },
        ),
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
    // The star and whoever comes next.
    _stage: box(
      { w: 720, h: 330 },
      {
        star: sprite("", { w: 400, h: 394, x: -166, y: -34 }),
        figure: sprite("", { w: 350, h: 314, x: -166, bottom: -22 }),
        rival: figure({ right: 60, w: 260, h: 236, bottom: 0 }),
        _versus: sprite("tex/championship/versus", { w: 136, h: 136, x: 24, y: -40 }),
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
