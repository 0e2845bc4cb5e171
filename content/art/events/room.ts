// The wall and the cloth that the pages of all events and treats share.
import { box, flat, oval, stroke } from "../characters/shapes";
import type { Pictures } from "../pictures";

const [BRICK, ROW] = [124, 62];
/** Which bricks show, by row. */
const bricks = [[0, 2], [1], [3], [0, 1]];
const wall = () => {
  const [w, h] = [4 * BRICK, 4 * ROW];
  const brick = (column: number, row: number) =>
    flat(box(column * BRICK + (row % 2 ? 72 : 10), row * ROW + 10, 104, 42, 10), "#4BA57C", 0.6);
  const shown = bricks.flatMap((columns, row) => columns.map((column) => brick(column, row)));
  return { svg: flat(`M0,0H${w}V${h}H0Z`, "#3D976E") + shown.join(""), w, h };
};
const light = () => ({
  svg: flat(oval(230, 230, 230), "#7FC79B", 0.5) + flat(oval(230, 230, 172), "#B7E5BE", 0.55),
  w: 460,
  h: 460,
});

const CHECK = 60;
const cloth = () => ({
  svg:
    flat(`M0,0H${2 * CHECK}V${2 * CHECK}H0Z`, "#FFF3E4") +
    flat(`M0,0H${CHECK}V${2 * CHECK}H0Z`, "#F58E7C", 0.34) +
    flat(`M0,0H${2 * CHECK}V${CHECK}H0Z`, "#F58E7C", 0.34),
  w: 2 * CHECK,
  h: 2 * CHECK,
});
/** Of the table, its line in the middle. */
const edge = () => ({ svg: flat("M0,11H720V23H0Z", "#FFFFFF", 0.85) + stroke("M-10,11H730", 7), w: 720, h: 24 });

export const room = {
  "tex/event/wall": wall,
  "tex/event/light": light,
  "tex/event/cloth": cloth,
  "tex/event/edge": edge,
} satisfies Pictures;
