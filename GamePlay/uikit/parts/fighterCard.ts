import type { Place } from "#engine/data";
import { bar, label, piece, row, sprite } from "#engine/prefab";

/** How far above or below the face a line stands. */
export const LINE = 90;

export const fighterCardKids = {
  frame: sprite("tex/ui/cell/1", { left: 0, right: 0, top: 0, bottom: -4 }),
  face: sprite("", { left: 5, right: 5, top: 5, bottom: 10 }),
  veil: sprite("tex/ui/cell/locked", { w: "fill", h: "fill", hidden: true }),
  camp: sprite("", { left: -8, top: -8, w: 44, h: 44, hidden: true }),
  job: sprite("", { right: -8, top: -8, w: 44, h: 44, hidden: true }),
  time: label("", "onPicture", { left: 10, top: 4 }),
  hp: bar("tex/ui/bar/goodS", { w: 116, h: 20, bottom: 10, back: "tex/ui/bar/troughS" }),
  damage: row(
    { gap: 4, y: LINE },
    { _sword: sprite("tex/ui/icon/fight", { w: 34, h: 34 }), hurt: label("0", "onBar") },
  ),
  number: row(
    { gap: 2, y: -LINE },
    { _what: label("数量:", "onBar"), left: label("0", "onBar"), all: label("/0", "onBar") },
  ),
};
/** Somebody in a battle: damage done, hit points, and how many of a kind are left. */
export const fighterCard = (o: Place = {}) => piece("FighterCard", { w: 140, h: 140, ...o }, fighterCardKids);
