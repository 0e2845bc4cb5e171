/*
 * Lays out the bar as a column: a row for the entries, a heading, and the running stage's clock
 * and report. The entry row is empty here because TopUserInfo builds its slots at run time, as
 * many as a record needs. Heading, stage row and morale badge start hidden until a record or the
 * battle calls for them.
 */
import { bar, box, col, label, prefab, row, sprite } from "#engine/prefab";
import { moraleBadge, newFaces } from "./parts";

/**
 * TopUserInfo reaches the named parts flat, `time` as `this.ui.time` however deep it lies, so a
 * key can't be renamed here alone.
 */
export default prefab(
  "mainView",
  { w: "fill", h: "fill", safe: true },
  {
    rows: col(
      { left: 14, right: 14, top: 0, gap: 14, align: "start" },
      {
        entries: row({ w: "fill", gap: 14 }, {}),
        heading: label("", "title", { hidden: true }),
        stage: row(
          { w: "fill", h: 50, gap: 14, hidden: true },
          {
            _clock: row(
              { pic: "tex/ui/pill/night", w: 124, h: 48, gap: 6 },
              { _watch: sprite("tex/ui/icon/clock", { w: 36, h: 36 }), time: label("", "chip") },
            ),
            report: box(
              { w: "fill", h: 48 },
              {
                progress: bar("tex/ui/bar/mainL", { w: "fill", h: 44, back: "tex/ui/bar/troughL" }),
                // Where the second of two phases begins.
                middle: sprite("tex/ui/panel/line", { x: 55, w: 5, h: 34, hidden: true }),
                name: label("", "stageName", { left: 50, right: 124, fit: "shrink" }),
                info: sprite("tex/ui/icon/search", { left: 8, w: 34, h: 34, hidden: true }),
                boss: sprite("tex/ui/icon/skull", { right: -2, w: 60, h: 60, hidden: true }),
                faces: newFaces({ right: -4 }),
              },
            ),
          },
        ),
      },
    ),
    morale: moraleBadge({ top: 120 }),
  },
);
