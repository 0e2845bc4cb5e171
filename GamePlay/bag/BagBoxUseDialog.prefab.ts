/*
 * Lays out the dialog for opening boxes. Names are flat for the code that fills it: have is read
 * straight from the cell, though it lies inside two boxes.
 */
import { box, col, label, list, sprite } from "#engine/prefab";
import { amount, button, cardRow, dialog, itemCell, textBar, thing } from "#uikit/pieces";

/**
 * The height must equal PITCH in BagBoxUseDialog, which computes the list's height from it.
 */
const entry = box(
  { w: "fill", h: 124 },
  {
    card: cardRow(
      { h: 116, pad: 14, gap: 18 },
      {
        entry: itemCell({ w: 88, h: 88 }),
        _about: col(
          { w: "fill", gap: 6, align: "start" },
          {
            name: label("", "q3", { fit: "shrink" }),
            have: textBar({ w: 300 }),
            state: label("", "side"),
          },
        ),
        tick: sprite("tex/ui/mark/tick", { w: 60, h: 60 }),
      },
    ),
  },
);

export default dialog(
  "bagView",
  "",
  {
    _thing: thing(),
    note: label("", "side", { w: "fill" }),
    inside: list({ w: "fill", h: 372 }, entry),
    amount: amount(),
    open: button("打开", { size: "L" }),
  },
  "odds",
);
