/*
 * Lays out the moving dialog: the row of areas, slightly shrunk, a note on how often one may move,
 * and the paying button.
 */
import { box, label } from "#engine/prefab";
import { costButton, dialog } from "#uikit/pieces";
import { areaTiles } from "./areas";

export default dialog(
  "union",
  "搬到哪儿去？",
  {
    _places: box({ w: "fill", h: 200 }, { areas: areaTiles({ scale: 0.93 }) }),
    note: label("", "side", { w: "fill", fit: "shrink" }),
    move: costButton({ w: 320 }),
  },
  "place",
);
