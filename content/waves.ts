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
  left: [7, 20, 9, 44],
  above: [12, 49, 26, 51],
  right: [28, 20, 30, 44],
  below: [12, 7, 26, 9],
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
  [
    around(6, sock, pigeon, sock),
    [...around(7, sock, pigeon, sock), flock("above", 2)],
    [...around(8, sock, pigeon, sock), come("below", [socks, 28])],
  ],
  // Shopping carts break out.
  [
    [come("above", [cart, 14]), come("left", [pigeon, 14]), come("right", [sock, 11])],
    [come("right", [cart, 14], [sock, 11]), come("left", [pigeon, 14]), flock("above", 3)],
    [...around(8, cart, pigeon, sock), come("below", [pigeons, 18])],
    [come("left", [cart, 16]), come("right", [cart, 16]), come("above", [cart, 22], [pigeons, 18])],
  ],
  // A windy day, on which the bins are emptied. Grandma helps.
  [
    [come("left", [bag, 14]), come("above", [raccoon, 9]), come("right", [bag, 14])],
    [stand(alarm, 2), come("right", [raccoon, 11], [bag, 11]), come("left", [cart, 11])],
    [come("above", [bag, 25]), come("left", [raccoon, 11]), come("right", [raccoon, 11])],
    [...around(8, bag, raccoon, cart), come("below", [socks, 28])],
  ],
  // Early in the morning.
  [
    [come("right", [clock, 11]), come("left", [pigeon, 16]), come("above", [raccoon, 9])],
    [come("left", [clock, 11]), come("right", [raccoon, 13]), flock("above", 4)],
    [come("above", [clock, 9], [pigeon, 14]), come("left", [raccoon, 11]), come("right", [clock, 9])],
    [...around(7, clock, raccoon, pigeon), come("below", [pigeons, 32])],
  ],
  // The landlord comes for the rent.
  [
    around(8, sock, clock, cart),
    [...around(10, sock, clock, cart), flock("above", 3)],
    [...around(10, sock, clock, cart), come("below", [socks, 32]), boss(cat)],
  ],
  // Slow and hard, with somebody quick behind.
  [
    [come("above", [crab, 11]), come("left", [pigeon, 18]), come("right", [bag, 14])],
    [come("left", [crab, 9]), come("right", [crab, 9]), come("above", [cart, 18])],
    [come("right", [crab, 11], [raccoon, 11]), flock("above", 4), come("left", [bag, 18])],
    [...around(7, crab, bag, raccoon), come("below", [socks, 34])],
  ],
  // Machines that throw their cans.
  [
    [come("left", [vending, 5]), come("above", [cart, 14]), come("right", [sock, 14])],
    [stand(stall, 2), come("left", [crab, 9], [cart, 11]), come("above", [sock, 14])],
    [come("right", [vending, 7]), come("left", [vending, 5]), come("above", [cart, 22])],
    [...around(5, cart, vending, crab), come("below", [pigeons, 34])],
  ],
  // Everything with feathers, and who ate it all.
  [
    [flock("above", 4), come("left", [pigeon, 16]), come("right", [pigeon, 16]), come("above", [raccoon, 10])],
    [come("top", [fatPigeon, 1]), come("left", [pigeon, 20]), come("right", [raccoon, 13]), flock("above", 3)],
    [flock("above", 5), come("right", [vending, 5]), come("left", [raccoon, 13]), come("above", [pigeon, 18])],
    [
      come("above", [fatPigeon, 2]),
      come("left", [pigeon, 18]),
      come("right", [raccoon, 10]),
      come("below", [pigeons, 44]),
    ],
  ],
  // Nobody may hug them.
  [
    [come("above", [durian, 11]), come("left", [clock, 7]), come("right", [cart, 13])],
    [stand(stall, 2), come("left", [durian, 11]), come("right", [durian, 11]), flock("above", 3)],
    [come("right", [clock, 11], [durian, 7]), come("above", [cart, 22]), come("left", [durian, 11])],
    [...around(7, durian, clock, cart), come("below", [socks, 37])],
  ],
  // The machine that nobody has ever won against.
  [
    around(7, raccoon, vending, crab),
    [...around(7, raccoon, crab, pigeon), flock("above", 4)],
    [...around(8, raccoon, vending, crab), come("below", [socks, 34]), boss(claw)],
  ],

  // The laundry of three generations.
  [
    [come("left", [sock, 22]), come("right", [sock, 22]), come("above", [durian, 10]), come("below", [socks, 20])],
    [come("top", [oldSock, 1]), come("left", [socks, 24]), come("right", [socks, 24]), come("above", [sock, 18])],
    [
      come("right", [sock, 18], [durian, 7]),
      come("above", [bag, 24]),
      come("left", [durian, 10]),
      come("right", [sock, 16]),
    ],
    [come("above", [oldSock, 2]), come("left", [sock, 22]), come("right", [sock, 22]), come("below", [socks, 46])],
  ],
  // Bin night.
  [
    [stand(alarm, 2), come("left", [raccoon, 16]), come("right", [bag, 18]), come("above", [raccoon, 12])],
    [come("top", [sorter, 1]), come("right", [raccoon, 16]), come("left", [bag, 18])],
    [come("above", [raccoon, 18]), come("left", [crab, 11]), come("right", [crab, 11])],
    [come("left", [sorter, 1]), come("right", [sorter, 1]), ...around(7, raccoon, bag, crab)],
  ],
  // The day of the great sale.
  [
    [come("above", [cart, 22]), come("left", [pigeon, 16]), come("right", [cart, 14])],
    [come("top", [fullCart, 1]), come("right", [cart, 18]), come("left", [pigeon, 18])],
    [come("left", [vending, 7]), come("right", [vending, 7]), come("above", [cart, 25])],
    [come("above", [fullCart, 2], [cart, 14]), come("left", [cart, 14]), come("right", [cart, 14])],
  ],
  // Nobody sleeps here.
  [
    [come("left", [clock, 13]), come("right", [clock, 13])],
    [stand(alarm, 3), come("above", [crab, 14]), come("left", [clock, 11])],
    [come("above", [clock, 14]), flock("above", 5), come("right", [durian, 13])],
    [...around(8, clock, crab, durian), come("below", [pigeons, 41])],
  ],
  // The street is to be torn down.
  [
    around(8, cart, crab, vending),
    [...around(8, crab, cart, clock), come("above", [fullCart, 1])],
    [...around(8, cart, crab, vending), come("below", [socks, 37]), boss(digger)],
  ],
  // The toll station has moved.
  [
    [come("above", [crab, 18]), come("left", [bag, 18])],
    [come("top", [tollCrab, 1]), come("left", [crab, 11]), come("right", [cart, 18])],
    [come("right", [crab, 14]), come("left", [crab, 14]), flock("above", 5)],
    [come("above", [tollCrab, 2]), come("right", [cart, 18]), come("below", [socks, 44])],
  ],
  // A whole street of machines.
  [
    [stand(stall, 3), come("left", [vending, 7]), come("above", [sock, 18])],
    [come("right", [vending, 9]), come("above", [raccoon, 18]), come("left", [bag, 18])],
    [stand(stall, 3), come("above", [vending, 9]), come("right", [cart, 18])],
    [...around(5, vending, raccoon, vending), come("top", [sorter, 1]), come("below", [pigeons, 41])],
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
    [...around(8, clock, crab, raccoon), come("top", [oldSock, 1])],
    [...around(8, durian, vending, crab), boss(cat)],
    [...around(8, raccoon, crab, clock), come("below", [socks, 39]), boss(claw)],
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
