/*
 * Lays out the dialog with a board's goals: the list, a note for when nothing can be taken, and
 * one button that takes everything.
 */
import { box, col, label, list, row } from "#engine/prefab";
import { button, dialog, itemCell, playerHead, several, wares } from "#uikit/pieces";

/**
 * The words take the width that head and prizes leave, and shrink to fit. The head is hidden for a
 * goal that nobody has reached.
 */
const goal = box(
  { w: "fill", h: 148 },
  {
    card: row(
      { pic: "tex/ui/panel/card", w: "fill", h: "fill", pad: 16, gap: 14 },
      {
        head: playerHead({ w: 88, h: 88 }),
        _words: col(
          { w: "fill", gap: 4, align: "start" },
          {
            aim: label("", "body", { w: "fill", align: "left", fit: "shrink" }),
            who: label("", "side", { w: "fill", align: "left", fit: "shrink" }),
            time: label("", "tiny", { w: "fill", align: "left", fit: "shrink" }),
          },
        ),
        prizes: several({ gap: 10 }, box({ w: 80, h: 80 }, { prize: itemCell({ w: 80, h: 80 }) })),
      },
    ),
  },
);

export default dialog(
  "container",
  "首达奖励",
  {
    goals: list({ w: "fill", h: 480, gap: 10 }, goal),
    note: label("暂无店长完成目标，快去挑战吧！", "side", { w: 580 }),
    all: button("一键领取", { size: "L" }),
  },
  { stall: "belt", goods: { wares: wares() } },
);
