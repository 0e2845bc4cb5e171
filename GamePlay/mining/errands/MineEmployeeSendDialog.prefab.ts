/*
 * Lays out the list from which a hero is chosen, with face, name and luck in a row.
 */
import { box, col, label, list, row } from "#engine/prefab";
import { button, cardRow, dialog, heroFace } from "#uikit/pieces";

/**
 * Button and note share the box at the end of the row, and the dialog shows one of the two.
 */
const hero = cardRow(
  { h: 136 },
  {
    face: heroFace({ w: 104, h: 104 }),
    _about: col(
      { w: "fill", gap: 4, align: "start" },
      {
        name: label("", "body", { w: "fill", align: "left", fit: "shrink" }),
        _luck: row({ gap: 8 }, { _word: label("MINER_MAIN_19", "side"), luck: label("", "gain") }),
      },
    ),
    _end: box(
      { w: 160, h: 77 },
      { take: button("选择", { size: "S" }), note: label("", "side", { w: 150, fit: "shrink" }) },
    ),
  },
);

export default dialog(
  "mineDig",
  "MINER_MAIN_18",
  { _about: label("MINER_MAIN_71", "side"), heroes: list({ w: "fill", h: 720, gap: 10 }, hero) },
  "ask",
);
