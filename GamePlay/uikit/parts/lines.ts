// What stands side by side: buttons at a foot, a thing on its card, the same part several times.
import type { Flow } from "#engine/data";
import { type BoxOptions, type Kids, type Names, row, type Spec, type Ui } from "#engine/prefab";
import type { Box } from "#engine/Sprite";
import type { Several } from "../pieces/Several";

const HALF = 284;
/** The buttons of a dialog, each half as wide as it. The main one stands last. */
export const foot = <K extends Kids>(k: K): Spec<Box, Names<K>> => {
  const halves = Object.entries(k).map(([name, { d }]) => [name, { d: { ...d, w: HALF } }]);
  return row({ w: "fill", gap: 24 }, Object.fromEntries(halves) as K);
};

/** Somebody or something in a list: a picture, what there is to say, and what can be done. */
export const cardRow = <K extends Kids>(o: BoxOptions & Flow, k: K): Spec<Box, Names<K>> =>
  row({ pic: "tex/ui/panel/card", w: "fill", pad: 14, gap: 14, ...o }, k);

/** The same part for each of a few things: `ui.skills.show(skills, (cell, skill) => …)`, as with a list. */
export const several = <N>(o: BoxOptions & Flow, cell: Spec<any, N>): Spec<Several<Ui<Spec<any, N>>>> => ({
  d: { dir: "row", ...o, t: "Several", cell: cell.d },
});
/** A part whose name is an argument of the function that makes it. */
export const named = <N extends string, S extends Spec<any, any>>(name: N, part: S): Record<N, S> =>
  ({ [name]: part }) as Record<N, S>;
