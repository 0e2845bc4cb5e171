/*
 * Lays out the hiring stand: the scene behind, the employer's signs at the top, and a panel at the
 * bottom for the chosen helper and the sums. FOOT and PANEL are exported because EmployLayer.ts
 * works out the scene's room from them and sets panel, floor and pointer anew for the height of
 * the screen. The numbers here are therefore starting values for those parts, and a change to
 * either constant moves the scene too.
 */
import { box, col, label, prefab, row, sprite } from "#engine/prefab";
import { awning, button, several, squareButton } from "#uikit/pieces";
import { stand } from "./parts";

/** From the screen's lower edge to the panel, and how high that is. */
export const [FOOT, PANEL] = [170, 470];

/**
 * The same backing for the signs about the employer, spread in before each one's own place and
 * size.
 */
const strip = { pic: "tex/ui/panel/strip" } as const;
/**
 * 164 is the signs' width of 184 less the 10 kept free on either side. Longer names shrink to fit.
 */
const word = { w: 164, fit: "shrink" } as const;
/**
 * A function, so that each row gets a coin of its own, in its own size where needed.
 */
const money = (size = 36) => sprite("tex/ui/icon/gold", { w: size, h: size });

/**
 * `boss` and `alone` share a corner, and `helper` and `nobody` fill the same box, so the code
 * shows one of each pair at a time. The three sums are 44 high with gaps of 8 and start at 148, so
 * they end at 296, and the dashed line at 250 falls just above the last one. The row of buttons
 * hangs from the panel's lower edge: it starts at 339 in a panel of 470 and at 299 in one of 430,
 * which leaves 3 units below the sums.
 */
export default prefab(
  "friend",
  { w: "fill", h: "fill" },
  {
    _wall: sprite("tex/hire/wall", { w: "fill", h: "fill", tiled: true }),
    floor: sprite("tex/hire/floor", { left: 0, right: 0, bottom: 0, h: 670, tiled: true }),
    scene: stand(),
    _roof: awning(),

    boss: box(
      { ...strip, left: 16, top: 120, w: 184, h: 172 },
      {
        _lines: col(
          { left: 10, right: 10, gap: 8 },
          {
            _for: label("您的东家", "side", word),
            bossName: label("", "heading", word),
            _power: row(
              { gap: 2 },
              { _bolt: sprite("tex/ui/icon/power", { w: 32, h: 32 }), bossPower: label("", "value") },
            ),
          },
        ),
      },
    ),
    taken: box(
      { ...strip, right: 16, top: 120, w: 184, h: 88 },
      {
        _lines: col(
          { left: 10, right: 10, gap: 0, y: 2 },
          {
            _far: label("已分走", "side", word),
            _sum: row({ gap: 6 }, { _coin: money(32), share: label("", "value") }),
          },
        ),
      },
    ),
    breakFree: button("争取自由", { color: "second", size: "S", right: 16, top: 216, w: 184 }),
    alone: box(
      { ...strip, left: 16, top: 120, w: 184, h: 112 },
      { _word: label("您自己当家，没人分成", "side", { w: 160 }) },
    ),

    tip: sprite("tex/hire/tip", { bottom: FOOT + PANEL - 6, left: 92 }),
    panel: box(
      { pic: "tex/ui/panel/panel", left: 12, right: 12, bottom: FOOT, h: PANEL },
      {
        _chosen: box(
          { pic: "tex/ui/panel/lord", left: 20, right: 20, top: 20, h: 116 },
          {
            helper: box(
              { w: "fill", h: "fill" },
              {
                _who: row(
                  { left: 22, right: 170, top: 14, h: 40, gap: 14 },
                  {
                    name: label("", "heading", { fit: "shrink" }),
                    stage: label("", "side"),
                    _rest: box({ w: "fill", h: 1 }, {}),
                  },
                ),
                _pays: row(
                  { left: 20, right: 170, top: 60, h: 40, gap: 8 },
                  {
                    _coin: money(),
                    pay: label("", "value"),
                    earned: label("", "side", { w: "fill", align: "left", fit: "shrink" }),
                  },
                ),
                dismiss: button("放走", { color: "danger", size: "S", right: 16, top: 20, w: 140 }),
              },
            ),
            nobody: row(
              { w: "fill", h: "fill", pad: 20, gap: 16 },
              {
                kind: label("HIRE_MAIN_21", "body", { w: "fill", align: "left" }),
                find: button("找人帮忙", { color: "good", size: "S", w: 210 }),
              },
            ),
          },
        ),
        _line: sprite("tex/ui/panel/dash", { left: 32, right: 32, w: 632, top: 250, h: 4, tiled: true }),
        sums: several(
          { dir: "col", left: 32, right: 32, top: 148, gap: 8 },
          row(
            { w: "fill", h: 44, gap: 8 },
            {
              what: label("", "body", { fit: "shrink" }),
              wait: sprite("tex/ui/icon/warning", { w: 36, h: 36, hidden: true }),
              _rest: box({ w: "fill", h: 1 }, {}),
              _coin: money(),
              sum: label("", "value"),
            },
          ),
        ),
        _foot: row(
          { left: 24, right: 24, bottom: 22, h: 109, gap: 16 },
          {
            records: squareButton("tex/ui/icon/book", { color: "second" }),
            tips: squareButton("tex/ui/icon/question", { color: "second" }),
            take: button("收下", { size: "L", w: "fill" }),
          },
        ),
      },
    ),
  },
);
