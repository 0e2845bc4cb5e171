/*
 * Lays out the statistics of a battle: the verdict and the player's own side on top, the list of
 * lines below, then the arrows between stages, with a wall of goods and a crown as the stall. One
 * `line` serves for three things, the divider, the other side's head and a fighter, and starts as
 * a fighter, so whoever fills it has to switch all three. Within a fighter, `unitFace` and `skill`
 * take the same place, so only one of them may be seen. The exported heights are for reckoning the
 * size of list and dialog.
 */
import type { Clip } from "#engine/clip";
import { box, col, label, list, row, sprite } from "#engine/prefab";
import { dialog, heroFace, itemCell, leftButton, playerHead, rightButton } from "#uikit/pieces";
import { large, sausage, small } from "./parts";

/** Who fought on a side, and how it went. */
const side = (w: number) =>
  row(
    { w, h: 52, gap: 12 },
    {
      face: playerHead({ w: 48, h: 48 }),
      name: label("", "body", { fit: "cut" }),
      end: row({ pic: "tex/ui/pill/label", h: 42, pad: 16 }, { endText: label("", "light") }),
      _rest: box({ w: "fill", h: 1 }, {}),
    },
  );
/**
 * A line has two deeds, at 112 and 262. The first one's text starts 34 further on and is 100 wide,
 * so it ends at 246, 16 before the second icon.
 */
const deedIcon = (left: number) => sprite("", { left, top: 58, w: 28, h: 28 });
/**
 * Starts 2 higher than the icon and is 4 taller, so both have their middle at 72.
 */
const deedText = (left: number) =>
  label("", "sideValue", { left: left + 34, top: 56, h: 32, w: 100, align: "left", fit: "shrink" });

/** Heights of the list's lines. */
export const ROWS = { versus: 60, head: 68, unit: 98 };
/** What stands between the sides, the other side's head, or somebody who fought. */
export const line = col(
  { w: "fill", gap: 0 },
  {
    versus: row(
      { w: "fill", h: ROWS.versus, gap: 24, hidden: true },
      {
        _a: sprite("tex/ui/panel/line", { w: "fill", h: 4 }),
        _versus: label("VS", "cooldown"),
        _b: sprite("tex/ui/panel/line", { w: "fill", h: 4 }),
      },
    ),
    head: box({ w: "fill", h: ROWS.head, hidden: true }, { _side: side(590) }),
    unit: box(
      { w: "fill", h: ROWS.unit },
      {
        best: box({ pic: "tex/ui/panel/lord", left: 0, right: 0, top: 2, h: 94 }, {}),
        unitFace: heroFace({ left: 12, top: 8, w: 80, h: 80 }),
        skill: itemCell({ left: 12, top: 8, w: 80, h: 80 }),
        sausage: sausage({ left: 112, top: 4 }),
        total: label("", "onWall", { right: 14, top: 6, h: 46, w: 124, align: "right", fit: "shrink" }),
        firstIcon: deedIcon(112),
        firstText: deedText(112),
        secondIcon: deedIcon(262),
        secondText: deedText(262),
        crown: sprite("tex/report/crown", { left: 64, top: -5, w: 46, h: 46, angle: -18 }),
      },
    ),
  },
);

/** The crown drops once all have grown. */
const crowned: Clip = {
  tracks: {
    king: {
      y: [
        [0, 70],
        [0.4, 70],
        [0.6, 0, "quadIn"],
        [0.68, 12, "quadOut"],
        [0.76, 0, "quadIn"],
      ],
      opacity: [
        [0, 0],
        [0.39, 0],
        [0.45, 255],
      ],
    },
  },
};
/** From the roof to the end of the wall. */
const WALL = 416;
/** All that stands above and below the list; arrows take more. */
export const AROUND = 730;
/**
 * Comes on top of `AROUND` when the row of stages is shown: 730 + 112 = 842 besides the list. It
 * has to follow when that row changes its height or gap.
 */
export const ARROWS = 112;

/**
 * The list starts with room for seven fighters, 7 * 98 = 686. On a width of 590 the untilted
 * `selfie` begins at 590 + 20 - 122 = 488, just past the 484 of the verdict, so neither can grow
 * alone. `king` has to keep its name, since the track in `crowned` goes by it; that clip holds it
 * unseen for the first 0.39 s and lets it land at 0.6 s, with a small bounce after.
 */
export default dialog(
  "common",
  "战斗统计",
  {
    _top: box(
      { w: "fill", h: 102 },
      {
        verdict: label("", "verdict", { left: 0, top: 0, w: 484, h: 46, align: "left", fit: "shrink" }),
        _own: box({ left: 0, top: 50, w: 484 }, { _side: side(484) }),
        selfie: box(
          { right: -20, top: -30, w: 122, h: 144, angle: -9 },
          {
            _paper: sprite("tex/report/own", { w: "fill", h: "fill" }),
            _me: label("我！", "selfie", { left: 12, bottom: 12, w: 50, align: "left", fit: "shrink" }),
          },
        ),
      },
    ),
    lines: list({ w: "fill", h: 7 * ROWS.unit }, line),
    stages: row(
      { w: "fill", gap: 20 },
      { older: leftButton(), stage: label("", "heading", { w: 300, fit: "shrink" }), newer: rightButton() },
    ),
  },
  {
    stall: "tex/report/wall",
    h: WALL,
    goods: {
      left: small("left"),
      right: small("right"),
      middle: large(),
      _throne: box(
        { top: 6, w: 130, h: 130, clips: { crowned } },
        { king: sprite("tex/report/crown", { w: "fill", h: "fill", angle: 3 }) },
      ),
    },
  },
);
