/*
 * Stacks the stage with the treasure's picture, its description, a scrolling part with effects and
 * suit, two tabs, and a foot with the price and the button. TreasureInfoDialog fills it anew for
 * the treasure on show and hides what doesn't apply, such as the arrows at the ends of the list or
 * the tabs of one that can't be refined.
 */
import { box, col, label, row, scroll, sprite } from "#engine/prefab";
import {
  button,
  costButton,
  dialog,
  itemCell,
  leftButton,
  named,
  rightButton,
  several,
  stars,
  textBar,
  topTabs,
} from "#uikit/pieces";
import { sections, wonder } from "../parts";

/** Of whoever is missing: the pieces that are there, and those that it takes. */
const member = box(
  { w: 92, h: 92 },
  { ...named("one", itemCell({ w: 88, h: 88 })), bits: textBar({ w: 88, bottom: 2, color: "main", hidden: true }) },
);

/**
 * Effects and suit share one scroll of fixed height, so long texts don't move the tabs and the
 * foot. The tabs stand in the order of STAR and LEVEL in the dialog, which takes 1 off for the
 * index. cost, costName and have tell of one and the same item; a second price of refining goes
 * onto act. note stays apart from them, as it gives a reason why a step is barred.
 */
export default dialog("treasure", "", {
  _stage: box(
    { w: "fill", h: 252 },
    {
      wall: box({ pic: "tex/treasure/niche", left: 0, right: 0, top: 0, h: 236 }, {}),
      _board: box({ pic: "tex/treasure/shelf", left: -8, right: -8, bottom: 0, h: 34 }, {}),
      dish: sprite("tex/treasure/dish4", { w: 190, h: 54, bottom: 12 }),
      wonder: wonder({ left: 150, right: 150, top: 12, h: 204 }),
      kind: sprite("tex/treasure/cast", { left: 20, top: 20, w: 44, h: 44 }),
      level: label("", "onPicture", { left: 74, top: 26 }),
      stars: stars({ size: "L", bottom: -14 }),
      peek: button("满级预览", { color: "second", size: "S", right: 12, top: 12, w: 170 }),
      left: leftButton({ left: 4, y: -20 }),
      right: rightButton({ right: 4, y: -20 }),
      ready: box(
        { pic: "tex/ui/pill/green", h: 36, top: 20, w: 130, hidden: true },
        { _ready: label("可合成", "tinyLight", { w: 110, fit: "shrink" }) },
      ),
    },
  ),
  about: label("", "side", { w: "fill" }),
  _does: scroll(
    { w: "fill", h: 430, dir: "col", gap: 10 },
    {
      does: sections(),
      suit: col(
        { pic: "tex/ui/panel/inset", w: "fill", pad: 14, gap: 8 },
        { suitName: label("", "heading", { w: "fill", fit: "shrink" }), members: several({ gap: 12 }, member) },
      ),
    },
  ),
  tabs: topTabs(["升星", "精炼"]),
  _foot: row(
    { w: "fill", h: 104, gap: 16 },
    {
      cost: itemCell({ w: 92, h: 92 }),
      _have: col(
        { w: "fill", gap: 6 },
        { costName: label("", "side", { w: "fill", fit: "shrink" }), have: textBar({ w: "fill", color: "main" }) },
      ),
      act: costButton({ w: 230 }),
    },
  ),
  note: label("", "warning", { w: "fill", fit: "shrink" }),
});
