// Who attacks the shop on the main line: for every stage its waves, each with who comes when, from where and how many.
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
const oldSock = 213;
const fullCart = 214;
const tollCrab = 215;
const sorter = 216;
const whirl = 217;
const durianBoss = 218;
const nightShift = 219;
const midnight = 220;
const [cat, claw, digger] = [221, 222, 223];
const [stall, alarm] = [231, 232];
/** A row of group. */
const wedge = 1;

type Side = "left" | "above" | "right" | "below" | "top" | "kerb";
/** The main gun stands in the middle of the field. */
export const sides: { [side in Side]: Area } = {
  left: [1, 23, 9, 42],
  above: [10, 50, 28, 57],
  right: [29, 23, 37, 42],
  below: [10, 1, 28, 9],
  // For one alone: the middle of the upper edge.
  top: [19, 50, 19, 50],
  kerb: [24, 46, 34, 54],
};

type Who = [pawn: number, count: number];
export interface Coming {
  side: Side;
  kind: "pawns" | "groups" | "buildings";
  who: Who[];
}
const come = (side: Side, ...who: Who[]): Coming => ({ side, kind: "pawns", who });
const flock = (side: Side, count: number): Coming => ({ side, kind: "groups", who: [[wedge, count]] });
const stand = (building: number, count: number): Coming => ({
  side: "kerb",
  kind: "buildings",
  who: [[building, count]],
});
/** So many of two kinds from each of three sides: nowhere do all look alike. */
const around = (count: number, a: number, b: number, c: number): Coming[] => [
  come("left", [a, count], [b, count]),
  come("above", [b, count], [c, count]),
  come("right", [c, count], [a, count]),
];
const boss = (pawn: number) => come("top", [pawn, 1]);

/** Each wave's parts come one after the other. */
type Waves = Coming[][];
const stages: Waves[] = [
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

  // The laundry of three generations.
  [
    [come("left", [sock, 25]), come("right", [sock, 25]), come("above", [durian, 12]), come("below", [socks, 20])],
    [come("top", [oldSock, 1]), come("left", [socks, 24]), come("right", [socks, 24]), come("above", [sock, 21])],
    [
      come("right", [sock, 21], [durian, 8]),
      come("above", [bag, 28]),
      come("left", [durian, 12]),
      come("right", [sock, 18]),
    ],
    [come("above", [oldSock, 2]), come("left", [sock, 25]), come("right", [sock, 25]), come("below", [socks, 46])],
  ],
  // Bin night.
  [
    [stand(alarm, 2), come("left", [raccoon, 22]), come("right", [bag, 25]), come("above", [raccoon, 17])],
    [come("top", [sorter, 1]), come("right", [raccoon, 22]), come("left", [bag, 25])],
    [come("above", [raccoon, 25]), come("left", [crab, 15]), come("right", [crab, 15])],
    [come("left", [sorter, 1]), come("right", [sorter, 1]), ...around(10, raccoon, bag, crab)],
  ],
  // The day of the great sale.
  [
    [come("above", [cart, 29]), come("left", [pigeon, 21]), come("right", [cart, 18])],
    [come("top", [fullCart, 1]), come("right", [cart, 23]), come("left", [pigeon, 23])],
    [come("left", [vending, 7]), come("right", [vending, 7]), come("above", [cart, 32])],
    [come("above", [fullCart, 2], [cart, 18]), come("left", [cart, 18]), come("right", [cart, 18])],
  ],
  // Nobody sleeps here.
  [
    [come("left", [clock, 13]), come("right", [clock, 13])],
    [stand(alarm, 3), come("above", [crab, 20]), come("left", [clock, 11])],
    [come("above", [clock, 14]), flock("above", 5), come("right", [durian, 18])],
    [...around(11, clock, crab, durian), come("below", [pigeons, 41])],
  ],
  // The street is to be torn down.
  [
    around(9, cart, crab, vending),
    [...around(9, crab, cart, clock), come("above", [fullCart, 1])],
    [...around(9, cart, crab, vending), come("below", [socks, 37]), boss(digger)],
  ],
  // The toll station has moved.
  [
    [come("above", [crab, 23]), come("left", [bag, 23])],
    [come("top", [tollCrab, 1]), come("left", [crab, 14]), come("right", [cart, 23])],
    [come("right", [crab, 18]), come("left", [crab, 18]), flock("above", 5)],
    [come("above", [tollCrab, 2]), come("right", [cart, 23]), come("below", [socks, 44])],
  ],
  // A whole street of machines.
  [
    [stand(stall, 3), come("left", [vending, 7]), come("above", [sock, 23])],
    [come("right", [vending, 9]), come("above", [raccoon, 23]), come("left", [bag, 23])],
    [stand(stall, 3), come("above", [vending, 9]), come("right", [cart, 23])],
    [...around(6, vending, raccoon, vending), come("top", [sorter, 1]), come("below", [pigeons, 41])],
  ],
  // Nothing touches the ground.
  [
    [come("left", [bag, 28]), flock("above", 5), come("right", [pigeon, 26]), come("above", [bag, 26])],
    [come("above", [fatPigeon, 3]), come("right", [bag, 28]), come("left", [pigeon, 26]), flock("above", 5)],
    [flock("above", 8), come("left", [pigeon, 26]), come("right", [pigeon, 26]), come("above", [fatPigeon, 2])],
    [
      come("above", [fatPigeon, 3], [bag, 18]),
      come("left", [bag, 24]),
      come("right", [bag, 24]),
      come("below", [pigeons, 51]),
    ],
  ],
  // So many that the road gives way.
  [
    [...around(10, durian, cart, sock), come("below", [socks, 23])],
    [...around(12, raccoon, durian, pigeon), come("above", [socks, 23])],
    [...around(12, cart, durian, clock), come("below", [pigeons, 28])],
    [...around(14, durian, sock, raccoon), come("above", [socks, 41])],
  ],
  // Both who were beaten once.
  [
    [...around(10, clock, crab, raccoon), come("top", [oldSock, 1])],
    [...around(10, durian, vending, crab), boss(cat)],
    [...around(10, raccoon, crab, clock), come("below", [socks, 39]), boss(claw)],
  ],
];

/** In later rounds these take the place of the beginners' stages. */
const later: Waves[] = [
  // The wind has found company.
  [
    [come("left", [bag, 22]), come("right", [bag, 22]), come("above", [raccoon, 14])],
    [come("top", [whirl, 1]), come("left", [sock, 20]), come("right", [bag, 20]), flock("above", 5)],
    [come("above", [bag, 26]), come("left", [raccoon, 14]), come("right", [crab, 12]), come("below", [socks, 24])],
    [come("above", [whirl, 2]), come("left", [bag, 20]), come("right", [sock, 20]), come("below", [pigeons, 44])],
  ],
  // Open all night.
  [
    [come("left", [vending, 6]), come("right", [cart, 18]), come("above", [sock, 18])],
    [come("top", [nightShift, 1]), come("left", [cart, 18]), come("right", [pigeon, 20]), come("above", [crab, 10])],
    [stand(stall, 3), come("right", [vending, 7]), come("left", [cart, 18]), flock("above", 5)],
    [come("above", [nightShift, 2]), come("left", [cart, 16]), come("right", [cart, 16]), come("below", [socks, 46])],
  ],
  // Somebody has bought all the durians.
  [
    [come("above", [durian, 14]), come("left", [pigeon, 20]), come("right", [durian, 10])],
    [come("top", [durianBoss, 1]), come("right", [durian, 12]), come("left", [raccoon, 14]), come("above", [bag, 18])],
    [come("left", [durian, 12]), come("right", [durian, 12]), flock("above", 6), come("below", [socks, 26])],
    [
      come("above", [durianBoss, 2]),
      come("left", [durian, 12]),
      come("right", [cart, 16]),
      come("below", [pigeons, 44]),
    ],
  ],
  // Nobody has turned it off yet.
  [
    [stand(alarm, 3), come("left", [clock, 12]), come("right", [clock, 12]), come("above", [sock, 16])],
    [come("top", [midnight, 1]), come("left", [clock, 10]), come("right", [crab, 12]), flock("above", 5)],
    [come("above", [clock, 14]), come("left", [durian, 12]), come("right", [cart, 16])],
    [come("above", [midnight, 2]), come("left", [clock, 10]), come("right", [clock, 10]), come("below", [socks, 46])],
  ],
];

/** How many stages a round has. */
export const round = stages.length;
/** The waves of the first round, then what is different later. */
export const mainLine: readonly Waves[] = [...stages, ...later];
/** Which of them a stage has: by its place in its round, from 0. */
export const wavesAt = (place: number, again: boolean): number =>
  again && place < later.length ? round + place : place;
