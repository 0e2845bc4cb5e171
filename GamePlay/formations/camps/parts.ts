// Camps on flags, and what they bring line by line.
import type { Place } from "#engine/data";
import { box, col, label, piece, row, sprite } from "#engine/prefab";
import { heroFace, several } from "#uikit/pieces";

export const pennantKids = {
  beams: sprite("tex/ui/formation/beams", { w: 260, h: 260, hidden: true }),
  // It swings from the string.
  hang: box(
    { w: 0, h: 0, top: 0 },
    {
      cloth: sprite("tex/ui/formation/pennant", { y: -54 }),
      icon: sprite("", { w: 44, h: 44, y: -34 }),
      count: label("", "levelOnCard", { w: 80, y: -65, fit: "shrink" }),
    },
  ),
};
/** How many heroes of a camp are here, and how many the next bonus takes. */
export const campPennant = (o: Place = {}) => piece("CampPennant", { w: 92, h: 108, ...o }, pennantKids);

const one = () => campPennant({ hidden: true });
export const campPennantsKids = { camp1: one(), camp2: one(), camp3: one(), camp4: one() };
/** The camps of the team that is put together. */
export const campPennants = (o: Place = {}) =>
  piece("CampPennants", { dir: "row", h: 108, align: "start", gap: -5, ...o }, campPennantsKids);

export const campGainKids = { _pad: row({ pad: 18 }, { gain: label("", "light") }) };
/** What the whole team has just got. */
export const campGain = (o: Place = {}) =>
  piece("CampGain", { pic: "tex/ui/pill/green", h: 44, hidden: true, ...o }, campGainKids);

/** A camp's name; `near` begs for one more. */
export const campName = () =>
  row(
    { gap: 14 },
    {
      name: label("", "heading"),
      near: box(
        { pic: "tex/ui/pill/yellow", h: 38, hidden: true },
        { _pad: row({ pad: 14 }, { _word: label("还差一位", "tiny") }) },
      ),
    },
  );
/** A camp's bonuses, the reached one lit. */
export const tierLines = () =>
  several(
    { dir: "col", w: "fill", gap: 4 },
    box(
      { w: "fill", h: 38 },
      {
        tile: row(
          { w: "fill", h: "fill", pad: 12 },
          { line: label("", "side", { w: "fill", align: "left", fit: "shrink" }) },
        ),
      },
    ),
  );

export const bondPlatesKids = {
  plates: several(
    { w: 0, h: 0 },
    box(
      { w: 0, h: 0 },
      {
        plate: col(
          { gap: -14 },
          {
            _tray: box(
              { pic: "tex/ui/formation/tray", h: 140 },
              {
                friends: several(
                  { pad: 46, gap: 10, y: 4 },
                  box({ w: 88, h: 88 }, { face: heroFace({ w: 88, h: 88 }) }),
                ),
              },
            ),
            _name: box({ pic: "tex/ui/pill/red", h: 46 }, { _pad: row({ pad: 24 }, { bond: label("", "light") }) }),
          },
        ),
      },
    ),
  ),
};
export const bondPlates = (o: Place = {}) => piece("BondPlates", { w: 0, h: 0, ...o }, bondPlatesKids);
