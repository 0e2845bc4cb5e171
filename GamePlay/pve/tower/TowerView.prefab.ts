/*
 * Lays out the screen of a single tower: the street and sky behind, the house with its floors, and
 * over them, in the safe area, the tools, the ticket timer, the lift and the foot. The foot holds
 * a panel about the chosen floor and, below it, the buttons to leave, set up the team and go. Most
 * labels, both tabs and the main button's price start out empty, so the view has to fill them.
 * Renaming a part without an underscore also changes the name by which code finds it.
 */
import { pictureOf } from "#content/itemPicture";
import { TOWER_TICKET } from "#content/items";
import type { Clips } from "#engine/clip";
import { box, col, label, prefab, row, sprite } from "#engine/prefab";
import { backButton, button, costButton, itemCell, sideEntry, squareButton, topTabs } from "#uikit/pieces";
import { house, lift } from "./house/parts";

/** The main button asks for attention. */
const call: Clips = {
  call: {
    tracks: {
      "": {
        scale: [
          [0, 1],
          [0.14, 1.05, "quadOut"],
          [0.3, 0.99],
          [0.42, 1.03],
          [0.56, 1],
        ],
      },
    },
  },
};
/**
 * A function, so that reward1 and reward2 are separate cells. The panel has these two places and
 * no list, so a third prize would need another cell here; at 92 high they fit the row of 104.
 */
const reward = () => itemCell({ w: 92, h: 92 });

/**
 * The backdrop comes first and `_over` last, so that the controls lie above the house; keep this
 * order. The `call` clip belongs to the box `_go`, which `go` fills in width and matches in
 * height, so the whole button swells with it. At the peak of 1.05 the 360 wide box measures 378,
 * and the last key brings it back to 1, so that a finished clip leaves no change in size.
 */
export default prefab(
  "tower",
  { w: "fill", h: "fill" },
  {
    _street: sprite("tex/tower/street", { w: "fill", h: "fill", tiled: true }),
    _sky: sprite("tex/tower/sky", { w: 720, h: 704, top: 0 }),
    house: house({ top: 0, bottom: 0, x: -36 }),
    _over: box(
      { w: "fill", h: "fill", safe: true },
      {
        _tools: row(
          { left: 16, top: 64, gap: 6 },
          {
            ranks: squareButton("tex/ui/icon/rank", { color: "second", small: true }),
            records: squareButton("tex/ui/icon/camera", { color: "second", small: true }),
            rules: squareButton("tex/ui/icon/question", { color: "second", small: true }),
          },
        ),
        refill: row(
          { pic: "tex/ui/pill/night", right: 16, top: 62, h: 40, pad: 14, gap: 8 },
          { _ticket: sprite(pictureOf(TOWER_TICKET), { w: 30, h: 30 }), refillTime: label("", "tinyLight") },
        ),
        lift: lift({ right: 2, bottom: 438 }),
        goal: sideEntry({ right: 4, top: 70 }),
        _foot: col(
          { w: "fill", bottom: -16, gap: 2 },
          {
            _panel: col(
              { pic: "tex/ui/panel/panel", w: 696, pad: 20, gap: 12 },
              {
                tabs: topTabs(["", ""]),
                _about: row(
                  { w: "fill", h: 104, gap: 16 },
                  {
                    _words: col(
                      { w: "fill", gap: 8, align: "start" },
                      {
                        place: label("", "heading", { w: "fill", align: "left", fit: "shrink" }),
                        power: row(
                          { h: 44, gap: 6 },
                          {
                            _power: sprite("tex/ui/icon/power", { w: 36, h: 36 }),
                            enough: label("", "gain"),
                            _willDo: label("就够", "side"),
                            who: sprite("tex/ui/icon/info", { w: 34, h: 34 }),
                          },
                        ),
                        note: label("", "side", { w: "fill", align: "left" }),
                      },
                    ),
                    reward1: reward(),
                    reward2: reward(),
                  },
                ),
              },
            ),
            _buttons: row(
              { w: "fill", pad: 16, gap: 16 },
              {
                close: backButton(),
                team: button("布阵", { color: "second", size: "L", w: 196, icon: "tex/ui/icon/shield" }),
                _go: box({ w: 360, h: 109, clips: call }, { go: costButton({ w: "fill", h: 109 }) }),
              },
            ),
          },
        ),
      },
    ),
  },
);
