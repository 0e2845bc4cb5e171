import { box, col, label, prefab, rich, row, sprite } from "#engine/prefab";
import { button, itemCell, several, textBar, tickBox } from "#uikit/pieces";

const SHELF = 190;

/** On the shelf below the set: who could join, what can be given, or what a breakthrough costs. */
export default prefab(
  "vtuber",
  { w: "fill", h: "fill" },
  {
    _shelf: sprite("tex/streamers/shelf", { left: 0, top: SHELF, w: 720, h: 30 }),
    join: box(
      { w: "fill", h: "fill" },
      {
        byPieces: row(
          { left: 60, right: 60, top: 64, h: 120, gap: 20 },
          {
            piece: itemCell({ w: 108, h: 108 }),
            _how: col(
              { w: 400, gap: 10, align: "start" },
              {
                pieceName: label("", "scene", { w: 400, align: "left", fit: "shrink" }),
                pieces: textBar({ w: 400, size: "L", color: "good" }),
              },
            ),
          },
        ),
        byTasks: box(
          { pic: "tex/ui/panel/card", left: 60, right: 60, top: 58, h: 124 },
          { tasks: rich("", { left: 24, right: 24, align: "centre", style: "body" }) },
        ),
        join1: button("VTUBER_JOIN", { left: 214, top: 264, w: 292 }),
      },
    ),
    give: box(
      { w: "fill", h: "fill" },
      {
        gifts: several(
          { left: 10, top: 8, h: 236 },
          box(
            { w: 175, h: 236 },
            {
              light: sprite("tex/streamers/light", { top: 6 }),
              gift: sprite("", { w: 108, h: 108, top: SHELF - 8 - 104 }),
              count: label("", "onPicture", { right: 20, top: SHELF - 44 }),
              more: sprite("tex/ui/btn/get", { right: 18, top: SHELF - 50, w: 44, h: 44 }),
              _worth: box(
                { pic: "tex/ui/pill/label", top: SHELF + 22, h: 36 },
                { _pad: row({ pad: 12 }, { worth: label("", "badge") }) },
              ),
            },
          ),
        ),
        send: button("VTUBER_UI_8", { left: 60, top: 264, w: 440 }),
        most: label("已满级", "scene", { top: 290 }),
        tenToo: label("VTUBER_UI_6", "chip", { left: 536, top: 294 }),
        ten: tickBox({ left: 604, top: 280 }),
      },
    ),
    break: box(
      { w: "fill", h: "fill" },
      {
        costs: several(
          { top: 40, h: 150, gap: 60 },
          col(
            { w: 150, gap: 6 },
            {
              cost: itemCell({ w: 104, h: 104 }),
              _line: row({ gap: 2 }, { have: label("", "chip"), need: label("", "chip") }),
            },
          ),
        ),
        through: button("VTUBER_UI_9", { left: 190, top: 264, w: 340 }),
      },
    ),
  },
);
