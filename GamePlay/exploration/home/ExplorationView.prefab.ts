/*
 * Lays out the start screen of the adventure: a street scene behind, a paper with story, chapter,
 * times and favourites, a row of doors, and a foot with the way back and the start. Texts left
 * empty here are filled while the screen runs. ExplorationView takes its type from this layout and
 * reads parts straight from `ui` however deep they are nested, so a renamed part must be renamed
 * there too. Underscored names serve the layout alone in that class; some, such as `_clock` and
 * `_words`, occur more than once.
 */
import { box, col, label, prefab, row, sprite } from "#engine/prefab";
import { awning, backButton, bubble, costButton, sign, squareButton } from "#uikit/pieces";
import { tool, way } from "../parts";
import { favourites } from "./parts";

/**
 * Spread into each label that uses it, so that a label can add its own width. `story` has none:
 * the empty `_rest` box takes up the remainder of that row.
 */
const LEFT = { align: "left", fit: "shrink" } as const;

/**
 * Neighbouring pictures overlap on purpose of their numbers: `_town` ends at 700 while `_ground`
 * begins at 660, and the cat ends at 652 while the table begins at 546. Moving one by more than
 * its overlap leaves a gap. The last door has two names in use, `market` to show or hide it whole
 * and `btn6` for its tap and text. `banner` starts hidden, and the view shows it for a while when
 * a chapter is new.
 */
export default prefab(
  "exploration",
  { w: "fill", h: "fill" },
  {
    _town: sprite("tex/run/town", { w: 720, h: 700, top: 0 }),
    _ground: sprite("tex/bg/1/bg", { w: "fill", top: 660, bottom: 0, tiled: true }),
    _cat: sprite("tex/run/dealer", { w: 720, h: 470, top: 182 }),
    _says: bubble(
      { left: 16, top: 236, w: 214, h: 104 },
      {
        _hello: label("抽一张！", "body", { left: 14, right: 14, top: 18, fit: "shrink" }),
        _boast: label("我从来不输。", "side", { left: 14, right: 14, top: 54, fit: "shrink" }),
      },
    ),
    table: sprite("tex/run/table", { w: 720, h: 640, top: 546 }),
    _street: sprite("tex/run/street", { w: 720, h: 382, bottom: 0 }),
    _roof: awning(),
    _head: box(
      { w: "fill", h: "fill", safe: true },
      {
        _sign: sign("", { top: 2 }),
        _left: row(
          { pic: "tex/ui/pill/night", top: 78, h: 40, pad: 16, gap: 8 },
          { _clock: sprite("tex/ui/icon/calendar", { w: 28, h: 28 }), seasonTime: label("", "tinyLight") },
        ),
      },
    ),
    _all: col(
      { left: 12, right: 12, bottom: 50, gap: 14 },
      {
        _paper: col(
          { pic: "tex/ui/panel/panel", w: "fill", pad: 26, gap: 14 },
          {
            _chapter: row(
              { w: "fill", gap: 12 },
              {
                _words: col(
                  { w: "fill", align: "start", gap: 2 },
                  {
                    _story: row(
                      { w: "fill", gap: 12 },
                      {
                        story: label("", "heading", { ...LEFT }),
                        still: box(
                          { pic: "tex/ui/pill/label", h: 32 },
                          { _pad: row({ pad: 14 }, { left: label("", "tinyLight") }) },
                        ),
                        _rest: box({ w: "fill", h: 1 }, {}),
                      },
                    ),
                    chapter: label("", "side", { w: "fill", ...LEFT }),
                    _time: row(
                      { gap: 8 },
                      {
                        _clock: sprite("tex/ui/icon/clock", { w: 30, h: 30 }),
                        chapterTime: label("", "side", { w: 440, ...LEFT }),
                      },
                    ),
                  },
                ),
                rewards: squareButton("tex/ui/icon/gift", { color: "good", small: true }),
              },
            ),
            _way: box({ w: "fill", h: 108 }, { _bar: way({ scale: 0.93, top: 2 }) }),
            _season: row(
              { w: "fill", gap: 12 },
              {
                atHome: label("", "body", { w: "fill", ...LEFT }),
                info: squareButton("tex/ui/icon/info", { color: "second", small: true, scale: 0.75 }),
              },
            ),
            heroes: favourites(6),
            des: label("", "side", { w: 620 }),
          },
        ),
        _doors: row(
          { w: "fill", h: 112, gap: 10 },
          {
            _b2: tool("btn2", "tex/ui/icon/shop", ""),
            _b3: tool("btn3", "tex/ui/icon/book", ""),
            _b4: tool("btn4", "tex/ui/icon/friends", ""),
            _b5: tool("btn5", "tex/ui/icon/bag", ""),
            market: tool("btn6", "tex/ui/icon/bell", ""),
          },
        ),
        _foot: row({ w: "fill", gap: 16 }, { close: backButton(), go: costButton({ w: 480, h: 109 }) }),
      },
    ),
    banner: box(
      { w: "fill", h: 190, hidden: true },
      {
        _strip: box({ pic: "tex/ui/panel/shade", left: 0, right: 0, top: 0, bottom: 0, opacity: 190 }, {}),
        _words: col(
          { gap: 10 },
          {
            newChapter: label("", "title", { w: 660, fit: "shrink" }),
            newTime: label("", "scene", { w: 640, fit: "shrink" }),
          },
        ),
      },
    ),
  },
);
