/*
 * Lays out the dialog for one piece: its picture with quality and level bar, its stat, the
 * percentages that add to it, and the button that raises it. The title is empty because it depends
 * on the piece.
 */
import { box, col, label, row, sprite } from "#engine/prefab";
import { costButton, dialog, several, textBar } from "#uikit/pieces";
import { statCard } from "../../heroes/parts";
import { gearTile } from "./parts";

/**
 * raise and full exclude each other: full starts hidden, and the dialog class swaps the two when
 * the piece is at its top.
 */
export default dialog(
  "equipView",
  "",
  {
    _piece: row(
      { w: "fill", gap: 24 },
      {
        ...gearTile("tile", "thing"),
        _texts: col(
          { w: "fill", gap: 10, align: "start" },
          {
            quality: label("", "q1", { w: "fill", align: "left", fit: "shrink" }),
            level: textBar({ w: "fill" }),
          },
        ),
      },
    ),
    stat: statCard(),
    _more: box(
      { pic: "tex/ui/panel/inset", w: "fill" },
      {
        extras: several(
          { w: "fill", dir: "col", pad: 20, gap: 6 },
          row(
            { w: "fill", h: 34 },
            { what: label("", "side", { w: "fill", align: "left", fit: "shrink" }), worth: label("", "skillWorth") },
          ),
        ),
      },
    ),
    raise: costButton({ w: 320 }),
    full: row({ gap: 10, hidden: true }, { _tick: sprite("tex/ui/mark/tick"), _text: label("已满级", "heading") }),
  },
  "busy",
);
