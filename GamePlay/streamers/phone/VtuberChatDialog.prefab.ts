/*
 * Lays out the screen of a letter: the writer's figure above, the sheet with the talk in the
 * middle and a street along the bottom. The talk ends at FOOT, and the strip below it is shared by
 * `answers` and `enclosed`; both start hidden, and the dialog shows the one that the talk has come
 * to. The figure reaches down to 16 + 477 = 493, so its lowest 93 share the sheet's area, which
 * begins at 400.
 */
import { box, label, prefab, row, sprite } from "#engine/prefab";
import { backButton, button, rewardStrip } from "#uikit/pieces";
import { talk } from "./parts";

/** From the top of the screen to the letter, from its lower edge to that of the screen, and what stands at its foot. */
const [TOP, STREET, FOOT] = [400, 148, 168];
/**
 * Strips of the border start just past the one they meet at the corner: the upper one covers 8 to
 * 8 + 17 = 25, so the side ones begin at 26.
 */
const EDGE = 26;

/**
 * What stands at the foot must stay below the talk: `enclosed` reaches up to 44 + 122 = 166 and
 * `answers` to 50 + 93 = 143, both under the 168 of FOOT.
 */
export default prefab(
  "vtuber",
  { w: "fill", h: "fill" },
  {
    wall: sprite("tex/streamers/wall", { w: "fill", h: "fill", tiled: true }),
    _halo: sprite("tex/streamers/halo", { top: 0 }),
    writer: sprite("", { w: 504, h: 477, top: TOP - 384 }),
    sheet: box(
      { pic: "tex/letter/sheet", left: 12, right: 12, top: TOP, bottom: STREET },
      {
        _top: sprite("tex/letter/across", { left: EDGE, right: EDGE, top: 8, h: 17, tiled: true }),
        _under: sprite("tex/letter/across", { left: EDGE, right: EDGE, bottom: 18, h: 17, tiled: true }),
        _left: sprite("tex/letter/down", { left: 8, w: 17, top: EDGE, bottom: EDGE + 10, tiled: true }),
        _right: sprite("tex/letter/down", { right: 8, w: 17, top: EDGE, bottom: EDGE + 10, tiled: true }),
        talk: talk({ left: 36, right: 36, top: 64, bottom: FOOT }),
        answers: row(
          { left: 36, right: 36, bottom: 50, h: 93, gap: 14, hidden: true },
          { upper: button("", { size: "S", w: "fill", h: 93 }), lower: button("", { size: "S", w: "fill", h: 93 }) },
        ),
        enclosed: box(
          { pic: "tex/ui/panel/lord", left: 36, right: 36, bottom: 44, h: 122, hidden: true },
          {
            _seal: sprite("tex/letter/seal", { left: 14, w: 60, h: 60 }),
            gifts: rewardStrip({ size: 84, most: 3.4, left: 72 }),
            take: button("领取", { color: "good", size: "S", w: 148, right: 14 }),
          },
        ),
        _sign: box(
          { pic: "tex/ui/panel/sign", w: 340, h: 76, top: -36 },
          {
            _line: row(
              { gap: 12, y: 2 },
              { _love: sprite("tex/letter/seal", { w: 56, h: 56 }), _title: label("VTUBER_MAIL", "title") },
            ),
          },
        ),
      },
    ),
    _street: box(
      { left: 0, right: 0, bottom: 0, h: 128 },
      {
        _ground: sprite("tex/letter/street", { top: 0 }),
        _postman: sprite("tex/letter/postman", { left: 140, top: -26 }),
        about: sprite("", { left: 520, top: -34 }),
        close: backButton({ left: 20, top: 14 }),
      },
    ),
  },
);
