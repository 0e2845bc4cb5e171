import type { Place } from "#engine/data";
import { piece, sprite } from "#engine/prefab";

const SIZE = 184;
export const doughnutKids = {
  _dough: sprite("tex/wish/dough"),
  frosting: sprite("tex/wish/frosting/1"),
  hole: sprite("tex/wish/hole/1"),
  item: sprite("", { w: 56, h: 56 }),
};
/** A wish: what is wished for lies in its hole, and every help frosts a piece of it. */
export const doughnut = (o: Place = {}) => piece("Doughnut", { w: SIZE, h: SIZE, ...o }, doughnutKids);
