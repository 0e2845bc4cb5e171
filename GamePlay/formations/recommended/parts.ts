// A recommended line-up: its picture, and what there is for whoever brings everybody together.
import { box, col, label, mask, piece, row, sprite } from "#engine/prefab";
import { button, itemCell, redDot, several, slip, textBar } from "#uikit/pieces";

/**
 * The width of the picture. The frame leaves out 4 on either side, which makes 562 for `INSIDE`.
 */
const PHOTO = 570;
/** Room for everybody in it. */
export const INSIDE = PHOTO - 8;
/** The floor of the picture, where shoes and the star's plate are. */
const FLOOR = 190;
/**
 * One person in the picture. The sprite begins at 190 - 192 = -2 and is 200 high, so it reaches 8
 * below the floor. Star and name come after it and lie over its feet. Whoever fills the cell
 * reaches `name`, `camp` and `job` directly, although they sit inside `_name` and `_about`.
 */
const person = () =>
  box(
    { w: "fill", h: 282 },
    {
      who: sprite("", { w: 205, h: 200, top: FLOOR - 192 }),
      star: slip("purple", "_star", "主角", { top: FLOOR }),
      _name: col(
        { left: 2, right: 2, top: 224, gap: 0 },
        {
          name: label("", "seatName", { fit: "shrink" }),
          _about: row({ h: 28, gap: 4 }, { camp: sprite("", { w: 28, h: 28 }), job: sprite("", { w: 28, h: 28 }) }),
        },
      ),
    },
  );

/**
 * Item and ribbon share `whole`, so both shake when `Gift` turns it. In a piece 124 high, `whole`
 * begins at 124 - 4 - 96 = 20 + 4 = 24 from the top; the ribbon, 32 higher, stands out by 8.
 */
export const giftKids = {
  whole: box(
    { w: 96, h: 96, bottom: 4 },
    { item: itemCell({ w: 96, h: 96 }), ribbon: sprite("tex/ui/formation/ribbon", { left: -16, top: -32 }) },
  ),
};
/**
 * The name must be one that `registerKinds` was given, as `pieces.ts` does for `Gift`.
 */
const gift = () => piece("Gift", { w: 108, h: 124 }, giftKids);

/**
 * `head` and the photo always show, and `more` holds everything that folds away. Only `head` turns
 * the card, which leaves taps on the photo free for the heroes in it.
 */
export const lineUpCard = () =>
  box(
    { w: "fill" },
    {
      _card: col(
        { pic: "tex/ui/panel/card", w: "fill", pad: 16, gap: 8 },
        {
          head: row(
            { w: "fill", h: 52, gap: 12 },
            {
              title: label("", "heading", { w: "fill", align: "left", fit: "shrink" }),
              waits: redDot({}),
              fold: sprite("tex/ui/formation/fold"),
            },
          ),
          _photo: box(
            { w: PHOTO, h: 282 },
            {
              _wall: sprite("tex/scene/teamPhoto", { top: 0 }),
              // Who stands at the edge is cut off there, as in any picture.
              _frame: mask({ left: 4, right: 4, top: 0, bottom: 0 }, { crew: several({ top: 0 }, person()) }),
            },
          ),
          more: col(
            { w: "fill", gap: 8 },
            {
              des: label("", "body", { w: "fill", align: "left" }),
              _gift: row(
                { w: "fill", gap: 20 },
                {
                  _count: col(
                    { w: "fill", gap: 8, align: "start" },
                    {
                      state: label("", "side", { w: "fill", align: "left" }),
                      here: textBar({ w: "fill", size: "L" }),
                      take: button("领取", { w: "fill", size: "S" }),
                    },
                  ),
                  gift: gift(),
                },
              ),
            },
          ),
        },
      ),
    },
  );
