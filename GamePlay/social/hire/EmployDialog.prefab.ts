/*
 * Lays out the dialog for finding people to hire: tabs, a search row, the list with its notice for
 * when it is empty, and a line at the foot. EmployDialog.ts fills it and reaches the parts by name
 * directly on `ui`, however deep they are nested, so renaming one here means renaming it there.
 */
import { box, col, edit, label, list, rich, row, sprite } from "#engine/prefab";
import { button, dialog, emptyList, playerHead, squareButton, topTabs } from "#uikit/pieces";

/**
 * One row of the list. The card is 176 high in a row of 186, which leaves a gap of 10 to the next.
 * Texts for name, home, pay and employer are empty here and set for each person.
 */
const somebody = box(
  { w: "fill", h: 186 },
  {
    _card: box(
      { pic: "tex/ui/panel/card", w: "fill", h: 176, top: 0 },
      {
        head: playerHead({ left: 16, top: 16, w: 96, h: 96 }),
        seen: box(
          { pic: "tex/ui/pill/green", left: 4, top: 122, w: 122, h: 36 },
          { when: label("", "tinyLight", { left: 7, right: 7, fit: "shrink" }) },
        ),
        _about: col(
          { left: 132, top: 12, w: 250, gap: 0, align: "start" },
          {
            name: label("", "heading", { w: 250, align: "left", fit: "shrink" }),
            home: label("", "side", { w: 250, align: "left", fit: "shrink" }),
            _pay: row({ gap: 6 }, { _coin: sprite("tex/ui/icon/gold", { w: 32, h: 32 }), pay: label("", "value") }),
            boss: label("", "side", { w: 244, align: "left", fit: "shrink" }),
          },
        ),
        // Whoever has to be beaten, be it the employer.
        _against: col(
          { right: 16, top: 10, w: 200, h: 66, gap: 0 },
          {
            rival: label("", "tiny", { w: "fill", fit: "shrink" }),
            _strength: row(
              { gap: 2 },
              { _bolt: sprite("tex/ui/icon/power", { w: 34, h: 34 }), power: label("", "value") },
            ),
          },
        ),
        hire: button("", { size: "S", w: 200, right: 16, bottom: 18 }),
      },
    ),
  },
);

/**
 * The order of the tabs matters, because the chosen position plus one is what is asked for.
 */
export default dialog(
  "friend",
  "HIRE_MAIN_40",
  {
    kinds: topTabs(["HIRE_MAIN_44", "HIRE_MAIN_45", "HIRE_MAIN_46"]),
    _search: row(
      { w: "fill", gap: 12 },
      {
        wanted: edit("店长的名字", { w: "fill", h: 72, max: 20 }),
        search: squareButton("tex/ui/icon/search", { color: "second", small: true }),
        refresh: squareButton("tex/ui/icon/reset", { color: "second", small: true }),
      },
    ),
    _people: box({ w: "fill", h: 700 }, { people: list({ w: "fill", h: "fill" }, somebody), none: emptyList("desk") }),
    left: rich("", { style: "body" }),
  },
  "door",
);
