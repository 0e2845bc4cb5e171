/*
 * Lays out two sort buttons and a way to more treasures above the list of suits, with a notice for
 * when there are none.
 */
import { col, label, list, prefab, row, sprite } from "#engine/prefab";
import { button, emptyList } from "#uikit/pieces";
import { shelfRow } from "../parts";

/**
 * Builds a button under the names it is given, so that two can be spread into one row without
 * clashing. The casts keep those names for the type checker, which computed keys would lose.
 */
const choice = <N extends string, W extends string, I extends string>(name: N, word: W, icon: I) =>
  ({
    [name]: row({ pic: "tex/ui/tab/sub", w: 220, h: 76, gap: 8 }, {
      [word]: label("", "tab", { w: 150, fit: "shrink" }),
      [icon]: sprite(icon === "arrow" ? "tex/treasure/down" : "tex/treasure/open"),
    } as Record<W, ReturnType<typeof label>> & Record<I, ReturnType<typeof sprite>>),
  }) as Record<N, ReturnType<typeof row<Record<W, ReturnType<typeof label>> & Record<I, ReturnType<typeof sprite>>>>>;

/**
 * The layer turns arrow with the direction; _byDown stays as it is.
 */
export default prefab(
  "treasure",
  { w: "fill", h: "fill" },
  {
    _all: col(
      { w: "fill", h: "fill", gap: 6 },
      {
        _tools: row(
          { w: "fill", pad: 16, gap: 10, h: 84 },
          {
            ...choice("by", "byWord", "_byDown"),
            ...choice("order", "orderWord", "arrow"),
            more: button("前往鉴宝", { color: "good", size: "S", w: 228 }),
          },
        ),
        suits: list({ w: "fill", h: "fill", gap: 24, pad: 16 }, shelfRow()),
      },
    ),
    none: emptyList("cabinet", { left: 24, right: 24, top: 110, bottom: 20 }),
  },
);
