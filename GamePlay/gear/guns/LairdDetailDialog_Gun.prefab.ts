import { col, holder, prefab, row } from "#engine/prefab";
import { costButton } from "#uikit/pieces";
import { gunSheet } from "./parts";

export default prefab(
  "heroesView",
  { w: "fill", h: "fill" },
  {
    _all: col(
      { left: 28, right: 28, top: 10, bottom: 0, gap: 8 },
      {
        ...gunSheet(),
        _rest: holder({ w: "fill", h: "fill" }),
        _foot: row(
          { w: "fill", h: 109, gap: 16 },
          // The way back of the page stands there.
          { _back: holder({ w: 84, h: 1 }), action: costButton({ w: "fill", h: 109 }) },
        ),
      },
    ),
  },
);
