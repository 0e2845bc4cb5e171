import { box, label, row, sprite } from "#engine/prefab";
import { cardRow, dialog, playerHead, several } from "#uikit/pieces";
import { words } from "./parts";

const champion = cardRow(
  { w: 600, h: 116, pad: 18, gap: 18 },
  {
    _medal: box({ w: 76, h: 78 }, { medal: sprite("", { w: "fill", h: "fill" }), place: label("", "levelOnCard") }),
    head: playerHead({ w: 80, h: 80 }),
    name: label("", "heading", { w: "fill", align: "left", fit: "shrink" }),
    _end: row({ w: 1, h: 1 }, {}),
  },
);

export default dialog("arena", "全城三强", { champions: several({ dir: "col", gap: 10 }, champion), about: words() });
