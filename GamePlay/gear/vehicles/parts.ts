// What the dialogs about vehicles are made of.
import type { Ui } from "#engine/prefab";
import { box, col, label, rich, sprite } from "#engine/prefab";
import { figure, itemCell, named, several, stars } from "#uikit/pieces";
import { bonusLine } from "../bonusLine";

/** In the open door of the garage. */
export const garage = (h = 332) =>
  box(
    { w: "fill", h },
    {
      _garage: sprite("tex/ride/garage", { w: "fill", h }),
      ride: figure({ left: 120, right: 120, top: 90, bottom: 34 }),
    },
  );

/** What it adds, and what it will add after the next step: `showBonuses` fills it. */
export const bonusTable = () =>
  box(
    { pic: "tex/ui/panel/inset", w: "fill" },
    { bonuses: several({ w: "fill", dir: "col", pad: 20, gap: 2 }, bonusLine) },
  );
export type BonusTable = Ui<ReturnType<typeof bonusTable>>["bonuses"];

/** Its skill, and the next form of it. */
export const skillBox = <T extends string, W extends string>(title: T, words: W) =>
  box(
    { pic: "tex/ui/panel/card", w: "fill" },
    {
      _lines: col(
        { w: "fill", pad: 20, gap: 4, align: "start" },
        {
          ...named(title, label("", "heading", { w: "fill", align: "left", fit: "shrink" })),
          ...named(words, rich("", { w: "fill", style: "body", theme: "light" })),
        },
      ),
    },
  );

/** A vehicle before or after a step. */
export const side = <C extends string, S extends string>(cell: C, lit: S) =>
  col({ w: 220, gap: 10 }, { ...named(cell, itemCell({ w: 132, h: 132 })), ...named(lit, stars({ size: "L" })) });
export const arrow = () => sprite("tex/ui/mark/up", { w: 52, h: 50, angle: -90 });
