/*
 * Lays out the arrival of a new skin: the shared entrance, filled with the wearer's name and the
 * skin's gains in two columns.
 */
import { box, label } from "#engine/prefab";
import { several } from "#uikit/pieces";
import { statCard } from "../parts";
import { entrance } from "../show/parts";

export default entrance(
  "新皮肤到货",
  {
    who: label("", "side"),
    _for: label("给全队加成", "side", { w: "fill", align: "left" }),
    gains: several({ w: "fill", columns: 2, gap: 12 }, box({ w: "fill", h: 82 }, { gain: statCard() })),
  },
  "太合身了！",
);
