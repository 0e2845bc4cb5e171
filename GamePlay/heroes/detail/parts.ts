// Pages about one person: who it is above, what there is to know or to do below.
import type { Place } from "#engine/data";
import { box, col, holder, type Kids, label, mask, prefab, row, sprite } from "#engine/prefab";
import { backButton, chip, itemCell, leftButton, named, rightButton, subTabs } from "#uikit/pieces";
import { nameplate, portrait } from "../parts";

/** Hats begin below the name. */
export const BELOW_NAME = 164;
const SHEET = 812;
/** The light reaches a little below the sheet's edge. */
const BELOW = 100;

/** Somebody in person: `sheet` is what there is to read below, `side` what else stands in the scene, `top` where the figure may begin. */
export const personPage = <S extends Kids, K extends Kids>(sheet: S, side: K, top?: number) =>
  personPageOf("heroesView", sheet, side, top);
export const personPageOf = <G extends string, S extends Kids, K extends Kids>(
  group: G,
  sheet: S,
  side: K,
  top?: number,
) =>
  prefab(
    group,
    { w: "fill", h: "fill" },
    {
      wall: sprite("tex/ui/fx/rays", { left: 0, right: 0, top: 0, bottom: SHEET - BELOW }),
      _all: col(
        { w: "fill", h: "fill" },
        {
          _scene: box(
            { w: "fill", h: "fill" },
            {
              ...portrait(top),
              _names: col({ left: 20, top: 56, gap: 6, align: "start" }, nameplate()),
              power: chip({ right: 16, top: 56 }),
              ...side,
              left: leftButton({ left: 24, hidden: true }),
              right: rightButton({ right: 24, hidden: true }),
            },
          ),
          _sheet: box(
            { w: "fill", h: SHEET },
            {
              // Its lower corners lie beyond the screen's edge.
              _cut: mask(
                { left: 0, right: 0, top: 50, bottom: 0 },
                { _paper: box({ pic: "tex/ui/panel/panel", left: -10, right: -10, top: 6, bottom: -40 }, {}) },
              ),
              ...sheet,
              close: backButton({ left: 20, bottom: 54 }),
            },
          ),
        },
      ),
    },
  );
/** The same with tabs, in which the player's own can be raised. */
export const raisePage = <K extends Kids>(tabs: readonly string[], side: K, top?: number) =>
  personPage(
    {
      tabs: subTabs(tabs, { left: 16, right: 16, top: 0 }),
      place: holder({ left: 0, right: 0, top: 112, bottom: 48 }),
    },
    side,
    top,
  );

/** Beside a hero: something that is theirs, with its name. */
export const belonging = <T extends string, N extends string>(thing: T, name: N, o: Place) =>
  col(
    { w: 196, bottom: 24, gap: 6, hidden: true, ...o },
    {
      _thing: box({ w: 96, h: 96 }, named(thing, itemCell({ w: 96, h: 96 }))),
      _name: box(
        { pic: "tex/ui/pill/night", h: 36 },
        { _pad: row({ pad: 14 }, named(name, label("", "tinyLight", { fit: "shrink" }))) },
      ),
    },
  );
