// Who attacks the shop on the first ten stages: for each its waves, with who comes when, from where and how many.
import type { Area } from "#content/rows";

/** Pawns by the names that the street has for them. */
const cart = 201;
const pigeon = 202;
const vending = 203;
const clock = 204;
const raccoon = 205;
const sock = 206;
const bag = 207;
const crab = 208;
const durian = 209;
const socks = 210;
const pigeons = 211;
const fatPigeon = 212;
/** Without their circle: nobody can keep it out yet. */
const [cat, claw] = [225, 226];
const [stall, alarm] = [231, 232];
/** A row of group. */
const wedge = 1;

type Side = "left" | "above" | "right" | "below" | "top" | "kerb" | "shade";
/** The main gun stands in the middle of the field. */
export const sides: { [side in Side]: Area } = {
  left: [1, 23, 9, 42],
  above: [10, 50, 28, 57],
  right: [29, 23, 37, 42],
  below: [10, 1, 28, 9],
  // For one alone: the middle of the upper edge.
  top: [19, 50, 19, 50],
  kerb: [24, 46, 34, 54],
  shade: [20, 47, 30, 52],
};

type Who = [pawn: number, count: number];
export interface Coming {
  side: Side;
  kind: "pawns" | "groups" | "buildings";
  who: Who[];
}
export const come = (side: Side, ...who: Who[]): Coming => ({ side, kind: "pawns", who });
const flock = (side: Side, count: number): Coming => ({ side, kind: "groups", who: [[wedge, count]] });
export const stand = (building: number, count: number, side: Side = "kerb"): Coming => ({
  side,
  kind: "buildings",
  who: [[building, count]],
});
/** So many of two kinds from each of three sides: nowhere do all look alike. */
export const around = (count: number, a: number, b: number, c: number): Coming[] => [
  come("left", [a, count], [b, count]),
  come("above", [b, count], [c, count]),
  come("right", [c, count], [a, count]),
];
export const boss = (pawn: number) => come("top", [pawn, 1]);

/** Each wave's parts come one after the other. */
export type Waves = Coming[][];
/** The first ten stages, where everybody learns; the places have the others. */
export const firstWaves: readonly Waves[] = [
  // The main gun is alone here and on the next stage: most come from above, where it aims.
  [
    [come("above", [sock, 3], [pigeon, 3])],
    [come("above", [sock, 4], [pigeon, 4])],
    [come("above", [sock, 6], [pigeon, 6])],
  ],
  // Shopping carts break out.
  [
    [come("above", [cart, 8], [pigeon, 6])],
    [come("above", [cart, 8], [sock, 6]), come("left", [pigeon, 4])],
    [come("above", [cart, 8], [pigeon, 8]), come("right", [sock, 4])],
    [come("above", [cart, 16], [pigeons, 10])],
  ],
  // A windy day, on which the bins are emptied. Grandma helps.
  [
    [come("left", [bag, 21]), come("above", [raccoon, 14]), come("right", [bag, 21])],
    [stand(alarm, 2), come("right", [raccoon, 16], [bag, 16]), come("left", [cart, 16])],
    [come("above", [bag, 38]), come("left", [raccoon, 16]), come("right", [raccoon, 16])],
    [...around(12, bag, raccoon, cart), come("below", [socks, 28])],
  ],
  // Early in the morning.
  [
    [come("right", [clock, 11]), come("left", [pigeon, 24]), come("above", [raccoon, 14])],
    [come("left", [clock, 11]), come("right", [raccoon, 20]), flock("above", 4)],
    [come("above", [clock, 9], [pigeon, 21]), come("left", [raccoon, 16]), come("right", [clock, 9])],
    [...around(10, clock, raccoon, pigeon), come("below", [pigeons, 32])],
  ],
  // The landlord comes for the rent.
  [
    around(9, sock, clock, cart),
    [...around(12, sock, clock, cart), flock("above", 3)],
    [...around(12, sock, clock, cart), come("below", [socks, 32]), boss(cat)],
  ],
  // Slow and hard, with somebody quick behind.
  [
    [come("above", [crab, 15]), come("left", [pigeon, 25]), come("right", [bag, 20])],
    [come("left", [crab, 13]), come("right", [crab, 13]), come("above", [cart, 25])],
    [come("right", [crab, 15], [raccoon, 15]), flock("above", 4), come("left", [bag, 25])],
    [...around(10, crab, bag, raccoon), come("below", [socks, 34])],
  ],
  // Machines that throw their cans.
  [
    [come("left", [vending, 5]), come("above", [cart, 18]), come("right", [sock, 18])],
    [stand(stall, 2), come("left", [crab, 12], [cart, 14]), come("above", [sock, 18])],
    [come("right", [vending, 7]), come("left", [vending, 5]), come("above", [cart, 29])],
    [...around(6, cart, vending, crab), come("below", [pigeons, 34])],
  ],
  // Everything with feathers, and who ate it all.
  [
    [flock("above", 4), come("left", [pigeon, 22]), come("right", [pigeon, 22]), come("above", [raccoon, 14])],
    [come("top", [fatPigeon, 1]), come("left", [pigeon, 28]), come("right", [raccoon, 18]), flock("above", 3)],
    [flock("above", 5), come("right", [vending, 5]), come("left", [raccoon, 18]), come("above", [pigeon, 25])],
    [
      come("above", [fatPigeon, 2]),
      come("left", [pigeon, 25]),
      come("right", [raccoon, 14]),
      come("below", [pigeons, 44]),
    ],
  ],
  // Nobody may hug them.
  [
    [come("above", [durian, 15]), come("left", [clock, 7]), come("right", [cart, 18])],
    [stand(stall, 2), come("left", [durian, 15]), come("right", [durian, 15]), flock("above", 3)],
    [come("right", [clock, 11], [durian, 10]), come("above", [cart, 31]), come("left", [durian, 15])],
    [...around(10, durian, clock, cart), come("below", [socks, 37])],
  ],
  // The machine that nobody has ever won against.
  [
    around(9, raccoon, vending, crab),
    [...around(9, raccoon, crab, pigeon), flock("above", 4)],
    [...around(10, raccoon, vending, crab), come("below", [socks, 34]), boss(claw)],
  ],
];
