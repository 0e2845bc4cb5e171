/*
 * Lays out the appraisals in two depths: shelves, veil, floor and awning behind, and in front a
 * column in which the stage fills the height that the counter leaves. The show box inside the
 * stage has a fixed size, and the dialog's resize fits it and the layers behind it to the screen.
 * Parts marked hidden wait until code switches them on.
 */
import { box, col, holder, label, mask, prefab, rich, row, sprite, toggle } from "#engine/prefab";
import { awning, bubble, priceTag, several, sideEntry, sign } from "#uikit/pieces";
import { wonder } from "../../treasures/parts";
import { counter, twoButtons } from "../counter";
import { noVideosLink } from "../noVideosLink";

/** Entries and the line about the best begin below the top bar. */
const TOP = 72;

/** A place on the shelves: whoever lives there is surprised, too. */
const shelf = box(
  { w: 180, h: 168 },
  {
    spot: box(
      { w: 180, h: 168 },
      { wall: sprite("", { w: 180, h: 168 }), guest: wonder({ left: 26, right: 26, top: 28, bottom: 20 }) },
    ),
  },
);

/** In the air while the shelves race. */
const streak = (x: number, y: number) => sprite("tex/ui/appraisal/streak", { x, y });
/**
 * The places run from -330 to 322 across and from -190 to 250 in height, within the halves of 360
 * and 350 of the box that holds them. That box is shown and hidden as a whole.
 */
const rush = {
  _a: streak(-330, 60),
  _b: streak(-262, -190),
  _c: streak(-196, 230),
  _d: streak(-70, 10),
  _e: streak(64, 250),
  _f: streak(150, -120),
  _g: streak(246, 120),
  _h: streak(322, -40),
};

/**
 * Everything here is placed for a box of 720 by 794. The dialog's FIT repeats the 794 as its drawn
 * height, so the two have to change together. The order is the depth: glow and burst lie behind
 * the podium, the treasure stands before it, and what is thrown flies over all of them.
 */
const show = {
  rush: box({ w: 720, h: 700, hidden: true }, rush),
  _glow: sprite("tex/ui/draws/burst", { w: 620, h: 620, y: 20, tint: 0xffe9a0, opacity: 90 }),
  burst: sprite("tex/ui/appraisal/burst", { w: 690, h: 624, y: 37, hidden: true }),
  _board: sprite("tex/ui/panel/podium", { bottom: 132 }),
  treasure: wonder({ w: 440, h: 400, bottom: 206 }),
  bang: box(
    { w: 364, h: 168, x: -78, y: 268, hidden: true },
    { _red: sprite("tex/ui/appraisal/bang"), _word: label("砰！", "bang", { angle: 8, w: 280, fit: "shrink" }) },
  ),
  thrown: holder({ y: 37 }),
};

/**
 * The two figures reach 84 and 66 below the edge of the stage, where the counter, which comes
 * later in the column, covers them. The hint has its own z because the sign and the news come
 * after it in the list and would otherwise lie over it.
 */
const people = {
  _granny: sprite("tex/ui/appraisal/granny", { left: 8, bottom: -84 }),
  _catlord: sprite("tex/ui/appraisal/catlord", { right: 0, bottom: -66 }),
  _bid: bubble(
    { tail: "down", tailAt: 60, right: 10, bottom: 264, w: 206 },
    { _pad: col({ w: "fill", pad: 16 }, { bid: label("", "tiny", { w: "fill", align: "centre" }) }) },
  ),
  hint: bubble(
    { tail: "down", tailAt: 60, left: 12, bottom: 282, w: 330, hidden: true, z: 1 },
    { _pad2: col({ w: "fill", pad: 20 }, { hintText: label("", "body", { w: "fill", align: "left" }) }) },
  ),
  _sign: sign("", { bottom: 26, x: -16, scale: 0.94 }),
  news: box(
    { pic: "tex/ui/pill/red", left: 176, bottom: 92, h: 38, angle: 8, hidden: true },
    { _pad3: row({ pad: 14 }, { newsText: label("", "tinyLight") }) },
  ),
};

/**
 * The old price with its slanting line and the tag for the saving belong to the button for ten.
 * The dialog shows the old price only while diamonds would pay for that button.
 */
const onCounter = {
  skipping: row({ left: 24, top: 20, h: 56, gap: 12 }, { skip: toggle(), _skip: label("跳过动画", "side") }),
  free: label("", "side", { right: 30, top: 34, w: 330, align: "right", fit: "shrink" }),
  ...twoButtons(),
  was: box(
    { right: 62, top: 190, w: 60, h: 30, hidden: true },
    { wasPrice: label("", "wasPrice"), _line: sprite("tex/ui/panel/line", { w: 58, h: 5, angle: 8, tint: 0xf0433a }) },
  ),
  saving: priceTag({ right: -6, top: 122, scale: 0.8 }),
};

/**
 * Shelves, floor and roof have no vertical place here; they get it from the dialog's resize, so
 * another layer that follows the screen must be added there, too. The side entries stand at 72 and
 * 192, and the link on the right follows at 308.
 */
export default prefab(
  "drawCardView",
  { w: "fill", h: "fill" },
  {
    back: mask({ left: 0, right: 0 }, { shelves: several({ w: 720, columns: 4, bottom: 0 }, shelf) }),
    veil: sprite("tex/ui/draws/white", { left: 0, right: 0, top: 0, bottom: 0, tint: 0x2a1440, opacity: 128 }),
    floor: sprite("tex/ui/appraisal/floor", { left: 0, right: 0, tiled: true }),
    roof: awning(),
    _all: col(
      { w: "fill", h: "fill" },
      {
        stage: box(
          { w: "fill", h: "fill" },
          {
            light: sprite("tex/ui/appraisal/light", { w: 720, bottom: 130 }),
            show: box({ w: 720, h: 794, bottom: 0 }, show),
            _people: box({ w: 720, h: "fill" }, people),
            odds: sideEntry({ left: 8, top: TOP }),
            hall: sideEntry({ left: 8, top: TOP + 120 }),
            gifts: sideEntry({ right: 8, top: TOP }),
            video: sideEntry({ right: 8, top: TOP + 120 }),
            noVideos: noVideosLink({ right: 6, top: TOP + 236, w: 150 }),
            _sure: col(
              { pic: "tex/ui/pill/tip", top: TOP + 2, w: 420, h: 84, gap: 2 },
              {
                sure: rich("", { style: "light", theme: "dark" }),
                _every: label("TREASURECARD_TIPS_7", "hint", { w: 390, fit: "shrink" }),
              },
            ),
          },
        ),
        counter: counter(onCounter),
      },
    ),
  },
);
