/*
 * Lays out the job fair: a strip about the open fair on top, the stage with the applicants in the
 * middle, and the counter with the hire buttons below. The default export joins the three groups
 * defined before it. DrawCardDialog fills the named parts and decides which are seen; it uses none
 * whose name begins with an underscore, so those are plain decoration or spacing to it.
 */
import { box, col, holder, label, prefab, row, sprite, toggle } from "#engine/prefab";
import { button, costButton, itemCell, redDot, roof, sign, textBar, topTabs } from "#uikit/pieces";
import { noVideosLink } from "../noVideosLink";
import { applicants } from "./parts";

/** The main screen's bar with the stage stands above. */
const TOP = 128;

/**
 * The right side is tightly shared: odds takes 14 to 106 from the edge, better 122 to 152, and
 * about stops at 166, so a long text shrinks instead of running under them. The gift lies in
 * nearly the same place as the badge and starts hidden.
 */
const card = {
  badge: box(
    { left: 14, top: -4, w: 97, h: 112 },
    {
      _rosette: sprite("tex/ui/draws/rosette", { w: "fill", h: "fill" }),
      _lv: label("CARDDRAW_LV", "fairTiny", { y: 19, w: 54, fit: "shrink" }),
      level: label("", "heading", { y: -4 }),
    },
  ),
  gift: itemCell({ left: 20, top: 14, w: 80, h: 80, hidden: true }),
  about: label("", "body", { left: 126, right: 166, top: 14, align: "left", fit: "shrink" }),
  better: sprite("tex/ui/mark/up", { right: 122, top: 18, w: 30, h: 28 }),
  progress: textBar({ left: 124, top: 56, w: 432, size: "L" }),
  odds: box(
    { pic: "tex/ui/btn/sq/second", right: 14, top: 8, w: 92, h: 96 },
    {
      _glass: sprite("tex/ui/icon/search", { w: 48, h: 48, y: 14 }),
      _word: label("概率", "tinyScene", { left: 4, right: 4, bottom: 12, fit: "shrink" }),
    },
  ),
};
/** Over the stage: what today's camp is, and videos while there are any. */
const notes = row(
  { left: 14, right: 14, top: 6, h: 78, gap: 10 },
  {
    today: row(
      { pic: "tex/ui/pill/night", h: 52, gap: 8, pad: 14, hidden: true },
      {
        emblem: sprite("", { w: 40, h: 40 }),
        camp: label("", "light", { fit: "shrink" }),
        left: label("", "badge"),
      },
    ),
    _space: holder({ w: "fill" }),
    change: button("换一家", { size: "S", color: "second", w: 170, hidden: true }),
    video: button("看视频招聘", { size: "S", color: "good", w: 260, hidden: true }),
  },
);

/**
 * Two columns of 292 leave 40 between them on the width of 692, each with its label above its
 * button. The buttons end at 286 and the foot begins at 294 of 362, so there is little height to
 * spare. The tabs and the welcome text share one place; the dialog shows one of them.
 */
const counter = {
  _paper: box({ pic: "tex/ui/panel/panel", left: 8, right: 8, top: 10, bottom: 0 }, {}),
  _roof: roof(15, { top: 0 }),
  _sign: sign("招聘会", { top: -22 }),
  fairs: topTabs(["常规招聘", "阵营招聘"], { left: 26, right: 26, top: 68 }),
  // As long as there is only one.
  welcome: label("CARDDRAW_WELCOME", "body", { left: 40, right: 40, top: 84, fit: "shrink" }),
  free: label("", "side", { left: 34, w: 292, top: 145, fit: "shrink" }),
  sure: label("", "fairSure", { right: 34, w: 292, top: 145, fit: "shrink" }),
  one: costButton({ left: 34, top: 177, w: 292, h: 109 }),
  ten: costButton({ right: 34, top: 177, w: 292, h: 109 }),
  _foot: row(
    { left: 36, right: 36, bottom: 16, h: 52, gap: 10 },
    {
      skipping: row({ gap: 10 }, { skip: toggle(), _skip: label("跳过动画", "side") }),
      _space: holder({ w: "fill" }),
      teams: row(
        { h: 52, gap: 8 },
        {
          _hands: sprite("tex/ui/icon/friends", { w: 36, h: 36 }),
          _teams: label("阵容推荐", "link"),
          teamsRed: redDot({ w: 26 }),
        },
      ),
    },
  ),
};

/**
 * The stage takes the height that the fixed parts leave over. The light and acting boxes are both
 * 620 high, the same number as drawn in the dialog's FIT, so the three belong together. The
 * dialog's resize sets the floor's height and replaces the sky's bottom edge.
 */
export default prefab(
  "drawCardView",
  { w: "fill", h: "fill" },
  {
    floor: box({ pic: "tex/ui/draws/floor", left: 0, right: 0 }, {}),
    sky: sprite("tex/ui/fx/rays", { left: 0, right: 0, top: 0, bottom: 410, tint: 0x6b54ba }),
    _all: col(
      { w: "fill", h: "fill" },
      {
        _top: holder({ h: TOP }),
        _card: box({ pic: "tex/ui/panel/strip", w: 692, h: 112, z: 1 }, card),
        stage: box(
          { w: "fill", h: "fill" },
          {
            _stands: sprite("tex/ui/draws/stands", { w: 720, h: 300, bottom: 60 }),
            light: box(
              { w: 720, h: 620, bottom: 0 },
              {
                _halo: sprite("tex/ui/draws/burst", { w: 620, h: 620, y: 70, tint: 0x7a5fc6 }),
                _core: sprite("tex/ui/draws/burst", { w: 430, h: 430, y: 70, tint: 0x9c86e2 }),
              },
            ),
            _lamps: sprite("tex/ui/draws/lamps", { w: 720, h: 70, top: 78 }),
            acting: box(
              { w: 720, h: 620, bottom: 0 },
              {
                waiting: sprite("tex/ui/draws/card", { y: 90, angle: 3 }),
                ...applicants,
              },
            ),
            _notes: notes,
            noVideos: noVideosLink({ right: 14, top: 88, w: 260 }),
          },
        ),
        counter: box({ w: 692, h: 362 }, counter),
      },
    ),
  },
);
