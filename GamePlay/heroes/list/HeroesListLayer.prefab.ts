/*
 * Lays out the hero list: the handbook on top, then the filters with their switch, the roster, and
 * a button to raise all stars. One template serves each line of the roster and holds all kinds of
 * row, which start hidden except the heroes. HeroesListLayer turns on what a line needs, and shows
 * `none` when there are no lines.
 */
import { box, col, holder, label, list, prefab, row, sprite, toggle } from "#engine/prefab";
import { button, divider, emptyList, several } from "#uikit/pieces";
import { bookHead } from "../handbook/parts";
import { filterTab, GUN, gunCard, rosterCard } from "./parts";

/**
 * Four columns of 168, the width of a roster card, fill the 672 of a row, and the layer cuts its
 * rows by the same four. A gun's row is 262 high: 8 above the card, 250 for it and 4 below.
 */
export default prefab(
  "heroesView",
  { w: "fill", h: "fill" },
  {
    _paper: box({ pic: "tex/ui/panel/panel", left: 12, right: 12, top: 0, bottom: 0 }, {}),
    _all: col(
      { left: 28, right: 28, top: 16, bottom: 18, gap: 10 },
      {
        _book: bookHead(),
        _choice: row(
          { w: "fill", h: 84, gap: 8 },
          {
            filters: several({ gap: 8 }, filterTab()),
            _room: holder({ w: "fill", h: 1 }),
            others: col(
              { w: 116, gap: 2 },
              { _word: label("显示全部", "tiny", { w: "fill", fit: "shrink" }), showAll: toggle() },
            ),
          },
        ),
        // Hair, tags and rings reach over the cards.
        _roster: box(
          { w: "fill", h: "fill" },
          {
            lines: list(
              { left: -12, right: -12, top: -10, bottom: 0 },
              col(
                { w: "fill" },
                {
                  line: box(
                    { w: 664, h: 60, hidden: true },
                    {
                      _words: divider("_looking", "还在找工作"),
                      spy: sprite("tex/ui/heroes/spy", { top: -6 }),
                    },
                  ),
                  heroes: several({ w: 672, h: 272, columns: 4, align: "start" }, box({}, { hero: rosterCard() })),
                  gun: box({ w: 664, h: GUN + 12, hidden: true }, { gunCard: gunCard({ top: 8 }) }),
                  below: box({ w: 664, h: 300, hidden: true }, { tip: emptyList("dressing", { top: 12, bottom: 0 }) }),
                },
              ),
            ),
            none: emptyList("dressing", { top: 16, bottom: 0 }),
          },
        ),
        oneUpStar: button("一键升星", { color: "good", hidden: true }),
      },
    ),
  },
);
