/*
 * Lays out a dialog of rewards, one row for each kind, with its name and count on the left and its
 * items on the right.
 */
import { col, label, row } from "#engine/prefab";
import { cardRow, dialog, itemCell, several, wares } from "#uikit/pieces";

/**
 * A pattern that `several` repeats, as is the item cell inside it.
 */
const kind = cardRow(
  { pad: 20, w: 602 },
  {
    _words: col(
      { w: "fill", align: "start", gap: 4 },
      { what: label("", "heading", { w: "fill", align: "left", fit: "shrink" }), times: label("", "sideValue") },
    ),
    items: several({ gap: 12 }, row({}, { item: itemCell({ w: 96, h: 96 }) })),
  },
);
export default dialog(
  "exploration",
  "",
  { kinds: several({ dir: "col", gap: 14 }, kind) },
  { stall: "belt", goods: { wares: wares() } },
);
