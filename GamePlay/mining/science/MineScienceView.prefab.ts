/*
 * Lays out the research screen: the tree with its plates, pipes and cloud, the panel for the
 * chosen group, and the bar with title and buttons. `platePart` serves the tree, the panel and the
 * news of a finished research, so renaming one of its parts touches the code of all three.
 */
import { box, holder, label, prefab, row, sprite } from "#engine/prefab";
import { awning, backButton, costButton, redDot, several, squareButton } from "#uikit/pieces";

/** What is researched: its rim fills with the levels. */
export const platePart = {
  chosen: sprite("tex/science/chosen", { hidden: true }),
  plate: sprite("tex/science/plate", { y: -4 }),
  rim: sprite("tex/science/rim", { w: 128, h: 128, fill: "radial" }),
  face: sprite("tex/science/face1"),
  icon: sprite(""),
  _count: box(
    { pic: "tex/ui/pill/label", y: -61, h: 36 },
    { _pad: row({ pad: 12 }, { count: label("", "onPicture") }) },
  ),
  red: redDot({ right: -4, top: -4 }),
  /** What a finger hits. */
  whole: holder({ w: 128, h: 128 }),
};

/**
 * `upgrade`, `hurry` and `why` share the lower edge, because the view shows exactly one of them:
 * the first when a step can begin, the second while something is researched, the third otherwise.
 * A change that shows two at once would lay them over each other.
 */
const panel = box(
  { pic: "tex/ui/panel/panel", left: 12, right: 12, bottom: 116, h: 224 },
  {
    shown: several({ left: 22, top: 34, w: 128, h: 128 }, box({ w: 128, h: 128 }, platePart)),
    name: label("", "heading", { left: 178, top: 24, w: 320, align: "left", fit: "shrink" }),
    _time: row(
      { right: 24, top: 24, h: 40, gap: 6 },
      {
        card: sprite("tex/ui/icon/crown", { w: 38, h: 38 }),
        clock: sprite("tex/ui/icon/clock", { w: 36, h: 36 }),
        time: label("", "value"),
      },
    ),
    _effect: row(
      { left: 178, top: 66, h: 40, gap: 8 },
      {
        now: label("", "side", { w: 224, align: "left", fit: "shrink" }),
        arrow: sprite("tex/ui/mark/up", { w: 30, h: 30, angle: -90 }),
        next: label("", "q2", { w: 224, align: "left", fit: "shrink" }),
      },
    ),
    why: label("", "side", { left: 178, right: 24, bottom: 40, fit: "shrink" }),
    upgrade: costButton({ left: 178, w: 494, h: 96, bottom: 14 }),
    hurry: row(
      { left: 178, right: 24, bottom: 14, gap: 14 },
      { video: costButton({ w: "fill", h: 96 }), pay: costButton({ w: "fill", h: 96 }) },
    ),
  },
);

/**
 * `stage` ends 350 above the bottom, just clear of the panel, which reaches up to 116 + 224 = 340.
 * The tree keeps its size of 720 by 1180 and is fitted into the stage by the view. `pipes` and
 * `plates` have no size, as the view places their contents from the tree's middle; its numbers 360
 * and 1180 / 2 depend on the size given here.
 */
export default prefab(
  "mineDig",
  { w: "fill", h: "fill" },
  {
    _garden: sprite("tex/science/garden", { w: "fill", h: "fill" }),
    stage: box(
      { left: 0, right: 0, top: 96, bottom: 350 },
      {
        tree: box(
          { w: 720, h: 1180 },
          {
            _broccoli: sprite("tex/science/broccoli"),
            pipes: holder({ w: 0, h: 0 }),
            plates: several({ w: 0, h: 0, dir: undefined }, box({ w: 128, h: 128 }, platePart)),
            cloud: sprite("tex/science/cloud"),
          },
        ),
      },
    ),
    _roof: awning(),
    _all: box(
      { w: "fill", h: "fill", safe: true },
      {
        all: squareButton("tex/science/sums", { color: "second", small: true, right: 16, top: 64 }),
        panel,
        close: backButton({ left: 16, bottom: 10 }),
        title: label("聪明的西兰花", "title", { left: 124, bottom: 32, w: 560, align: "left", fit: "shrink" }),
      },
    ),
  },
);
