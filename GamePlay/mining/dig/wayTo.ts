// Where the drill goes by itself: to whatever is fewest hits away from the light.
import { type Event, eventAt } from "./chambers";
import { hitsLeft, keyOf, type Light, landOf, type Mine, type Place, SHOWN, WIDTH } from "./shaft";

/**
 * Cost of what can't be reached. A way has to cost less than this to be taken.
 */
const NEVER = 999;
const neighbours = [
  [0, 1],
  [1, 0],
  [-1, 0],
  [0, -1],
] as const;

interface Way {
  cost: number;
  /** Where it comes from; whatever is lit comes from itself. */
  from: Place;
}
/** One search, down to a row. */
function searching(mine: Mine, { lit }: Light, last: number) {
  const met = new Map<number, Way>();
  const isOutside = ({ row, column }: Place) => row < mine.lowestY || row > last || column < 0 || column >= WIDTH;
  const search = (at: Place): number => {
    // Nothing above the window or below the goal's last row may serve as a detour.
    if (isOutside(at)) return NEVER;
    const known = met.get(keyOf(at));
    if (known) return known.cost;
    // Noted before the neighbours are asked: when the search comes back to a dark cell it meets
    // NEVER there and turns away, where it would otherwise run in circles.
    const way: Way = { cost: lit.has(keyOf(at)) ? hitsLeft(mine, at) : NEVER, from: at };
    met.set(keyOf(at), way);
    if (lit.has(keyOf(at))) return way.cost;
    let best = NEVER;
    for (const [x, y] of neighbours) {
      const from = { row: at.row + y, column: at.column + x };
      // If the neighbour costs 1 and this cell takes 2 hits, the way costs 3.
      const cost = search(from) + hitsLeft(mine, at);
      if (cost < best) [best, way.from] = [cost, from];
    }
    way.cost = best;
    return best;
  };
  return { search, from: (at: Place) => met.get(keyOf(at))!.from };
}

interface Goals {
  rows: [first: number, last: number];
  isGoal(at: Place): boolean;
  /** The goal belongs to the way. */
  ends(at: Place, isLit: boolean): boolean;
}
const isSame = (a: Place, b: Place): boolean => keyOf(a) === keyOf(b);

/** The next hits, one after the other; a place with somebody to meet is one, too. */
export function findNearstTreasure(mine: Mine, light: Light, events: readonly Event[]): Place[] {
  const top = mine.lowestY;
  const bottom = top + SHOWN - 1;
  const meets = (at: Place) => !!eventAt(events, at);
  const isWorth = (at: Place) => meets(at) || (hitsLeft(mine, at) > 0 && !!landOf(at)?.award);
  // Tried in this order, and a later one only if the earlier has no goal at all: finds and guests
  // above the last row, those in the last row, then any cell of the row beneath. That row can't be
  // hit yet, so its cell never belongs to the way.
  const all: Goals[] = [
    { rows: [top, bottom - 1], isGoal: isWorth, ends: (at, isLit) => !isLit || meets(at) },
    { rows: [bottom, bottom], isGoal: isWorth, ends: meets },
    { rows: [bottom + 1, bottom + 1], isGoal: () => true, ends: () => false },
  ];
  for (const { rows, isGoal, ends } of all) {
    const [first, last] = rows;
    let best = { cost: NEVER, path: [] as Place[] };
    let found = false;
    for (let row = first; row <= last; row++)
      for (let column = 0; column < WIDTH; column++) {
        const goal = { row, column };
        if (!isGoal(goal)) continue;
        found = true;
        // Each goal gets a memory of its own, since costs noted halfway depend on where a search
        // began.
        const { search, from } = searching(mine, light, last);
        const cost = search(goal);
        // Among equal costs the first stays: the upper row, then the left column.
        if (cost >= best.cost) continue;
        // The walk below starts where the goal comes from. A dark find is therefore entered here,
        // once, while a lit one is its own origin and gets its hits in the loop.
        const path = ends(goal, isSame(from(goal), goal)) ? [goal] : [];
        for (let at = from(goal); ; at = from(at)) {
          // A cell with two hits left stands in the path twice.
          for (let hit = hitsLeft(mine, at); hit > 0; hit--) path.push(at);
          if (isSame(from(at), at)) break;
        }
        // Collected from the goal back to the light, but dug from the light on.
        best = { cost, path: path.reverse() };
      }
    if (found) return best.path;
  }
  return [];
}
