// Tickets: paper of one shape, and on it what they are good for.
import { at, box, flat, oval, shape, starPath, stroke } from "../characters/shapes";
import { coinShape } from "../pieces/marks";
import { emoji } from "../symbols";

/**
 * 80 by 48 around 0, 0. The sweep flag 0 turns both arcs inwards, which makes the notches of
 * radius 9; with 1 they would stick out.
 */
const paper = "M-40,-24H40V-9a9,9 0 0 0 0,18V24H-40V9a9,9 0 0 0 0,-18Z";
/**
 * The line at -22 marks off a stub. The sign is placed at 9, the middle of what remains between
 * -22 and 40, so signs should be drawn around 0, 0.
 */
const ticket = (colour: string, sign: string): string =>
  at(
    0,
    0,
    -14,
    shape(paper, colour, { line: 4, dark: [4, 4], inside: stroke("M-22,-30V30", 3, "#FFFDF0", 0.8) }) +
      at(9, 0, 0, sign),
  );

const tyre = (hub: string) =>
  shape(oval(0, 0, 17), "#4A3B46", { line: 4, dark: [2, 2] }) + shape(oval(0, 0, 8), hub, { line: 3, plain: true });
/**
 * The handle comes first so that the lens covers its inner end. Its thin stroke over a thick one
 * leaves a rim of 2.5 at both sides.
 */
const glass =
  stroke("M7,7L17,17", 10) +
  stroke("M7,7L17,17", 5, "#C98845") +
  shape(oval(-2, -2, 13), "#BFE9FF", { line: 4, dark: [0, 0], light: [3, 3] });
const frame =
  shape(box(-17, -15, 34, 30, 3), "#FFC629", { line: 4, dark: [2, 2] }) +
  flat(box(-11, -9, 22, 18, 1), "#FFF4DC") +
  flat(starPath(0, 0, 9, 5, 0.5), "#F0433A");
/**
 * The roof comes last and reaches down to -11, one below the top of the wall, so no gap shows
 * between them.
 */
const tower =
  shape("M-9,18L-7,-12H7L9,18Z", "#F0584C", {
    line: 4,
    dark: [2, 2],
    inside: flat("M-12,4H12V-4H-12Z", "#FFF4DC"),
  }) + shape("M-12,-11L0,-24L12,-11Z", "#FFC629", { line: 4, dark: [2, 2] });

export const tickets = {
  rideTicket: () => ticket("#5AA9F2", tyre("#FFF4DC")),
  goldRideTicket: () => ticket("#FFC629", tyre("#FFE483")),
  treasureTicket: () => ticket("#F5A04A", glass),
  galleryTicket: () => ticket("#A45DE0", frame),
  starTicket: () => ticket("#23A99B", shape(starPath(0, 0, 20, 5, 0.5), "#FFC629", { line: 4, dark: [2, 2] })),
  towerTicket: () => ticket("#7FC8F8", tower),
  vaultTicket: () => ticket("#6BC15A", coinShape(18)),
  partyTicket: () => ticket("#FF8FB8", emoji("party-popper", 40, 3)),
};
