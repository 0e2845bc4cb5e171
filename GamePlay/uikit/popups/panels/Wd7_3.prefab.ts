import { box, col, label, list, rich, sprite } from "#engine/prefab";
import { cardRow, dialog, emptyList, playerHead } from "../../pieces";

const record = cardRow(
  { pad: 16, gap: 16 },
  {
    face: playerHead({ w: 88, h: 88 }),
    _words: col(
      { w: "fill", gap: 4, align: "start" },
      {
        what: label("", "heading", { w: "fill", align: "left", fit: "shrink" }),
        told: rich("", { w: "fill", style: "side" }),
      },
    ),
    _end: col(
      { w: 138, gap: 2 },
      { sign: sprite("", { w: 54, h: 54 }), date: label("", "tiny", { w: 138, fit: "shrink" }) },
    ),
  },
);

export default dialog(
  "globalPrefab",
  "打工小报",
  {
    _window: box(
      { w: "fill", h: 756 },
      { records: list({ w: "fill", h: 756, gap: 10 }, record), none: emptyList("desk") },
    ),
  },
  "report",
);
