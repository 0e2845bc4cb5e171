/*
 * Lays out the dialog for picking a teacher: a caption, a scrolling list that repeats one hero
 * row, and a piece for an empty list. The labels left blank here get their text from
 * CampHeroSelectDialog.ts, which reaches them by name.
 */
import { col, label, list, row, sprite } from "#engine/prefab";
import { button, cardRow, dialog, emptyList, heroFace } from "#uikit/pieces";

const hero = cardRow(
  { h: 136 },
  {
    face: heroFace({ w: 104, h: 104 }),
    _about: col(
      { w: "fill", gap: 2, align: "start" },
      {
        name: label("", "heading", { w: "fill", align: "left", fit: "shrink" }),
        status: label("", "side", { w: "fill", align: "left", fit: "shrink" }),
        _gain: row({ gap: 6 }, { gain: label("", "gain"), more: sprite("tex/ui/mark/up", { w: 30, h: 30 }) }),
      },
    ),
    act: button("", { size: "S", w: 168 }),
  },
);

export default dialog(
  "camp",
  "谁来上课？",
  {
    _about: label("CAMP_SELECT", "side", { w: "fill" }),
    heroes: list({ w: "fill", h: 720, gap: 10 }, hero),
    empty: emptyList("dressing"),
  },
  "team",
);
