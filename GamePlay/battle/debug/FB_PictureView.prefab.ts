/*
 * Lays out the picture viewer: a plain ground, two pictures, and a panel at the bottom with modes,
 * colour channels and a reset button. The helpers put a number into the names of their parts, so
 * that the view can loop over them, as with `Slider1` to `Slider4`. The labels are empty here
 * because the view writes their texts when it opens.
 */
import { col, grid, label, prefab, row, slider, sprite, toggle } from "#engine/prefab";
import { button, closeButton } from "#uikit/pieces";

/** One channel of the colour: its name, a bar to drag, and its value. */
const channel = <N extends 1 | 2 | 3 | 4>(n: N) =>
  row({ w: 310, gap: 6 }, {
    [`label${n}`]: label("", "body", { w: 60, fit: "shrink" }),
    [`Slider${n}`]: slider({ w: "fill" }),
    [`value${n}`]: label("", "value", { w: 56 }),
  } as Record<`label${N}` | `value${N}`, ReturnType<typeof label>> & Record<`Slider${N}`, ReturnType<typeof slider>>);
/**
 * A computed key is only a string to TypeScript; the cast gives the view exact names such as
 * `mode2` and `Toggle2`.
 */
const mode = <N extends 1 | 2 | 3>(n: N) =>
  col({ w: 190, gap: 4 }, {
    [`mode${n}`]: label("", "tiny", { w: "fill", fit: "shrink" }),
    [`Toggle${n}`]: toggle({ group: "mode" }),
  } as Record<`mode${N}`, ReturnType<typeof label>> & Record<`Toggle${N}`, ReturnType<typeof toggle>>);

/**
 * `bg` stands before `sprite`, which puts the second picture behind the first.
 */
export default prefab(
  "fileBrowser",
  { w: "fill", h: "fill" },
  {
    _ground: sprite("common_white1", { w: "fill", h: "fill", tint: 0x5b5046 }),
    bg: sprite(""),
    sprite: sprite(""),
    ui: col(
      { pic: "tex/ui/panel/panel", left: 12, right: 12, bottom: 12, pad: 28, gap: 12 },
      {
        _head: row(
          { w: "fill", gap: 16 },
          { lb1: label("", "body", { w: "fill", align: "left" }), lb2: label("", "body"), closeBtn: closeButton() },
        ),
        ToggleGroup: grid(3, { w: "fill", gap: 12 }, { _1: mode(1), _2: mode(2), _3: mode(3) }),
        _colour: grid(2, { w: "fill", gap: 8 }, { _1: channel(1), _2: channel(2), _3: channel(3), _4: channel(4) }),
        resetBtn: button("", { color: "second" }),
      },
    ),
  },
);
