import { box, col, holder, label, prefab, row } from "#engine/prefab";
import { costButton } from "#uikit/pieces";
import { growthSheet } from "../parts";

/** How somebody stands, and the one button; the way back of the page stands before it. */
export const levelTab = () =>
  prefab(
    "heroesView",
    { w: "fill", h: "fill" },
    {
      _all: col(
        { left: 28, right: 28, top: 0, bottom: 0 },
        {
          sheet: growthSheet(),
          _rest: holder({ w: "fill", h: "fill" }),
          _foot: row(
            { w: "fill", h: 109, gap: 16 },
            {
              _back: holder({ w: 84, h: 1 }),
              action: costButton({ w: "fill", h: 109 }),
              note: box(
                { pic: "tex/ui/panel/inset", w: "fill", h: 88, hidden: true },
                { noteText: label("", "side", { w: "fill", fit: "shrink" }) },
              ),
            },
          ),
        },
      ),
    },
  );
