import type { Table } from "#content/tab";
import { table } from "#content/table";

/** How a unit looks and strikes. */
export interface HeroArt {
  /** Animation, a row of role_fc. */
  art: string;
  /** Frame, or frames, of the attack at which it hits. */
  df: number | number[];
  /** 1 strikes by hand, 2 from afar. */
  aT: 1 | 2;
  /** Speed of its bullets in cells a second; none when absent. */
  fs?: number;
  /** Its bullets, one for each hit frame. */
  fe?: number[];
  /** Radius of the body in cells, 0.5 when absent. */
  tj?: number;
  /** 1 on foot, 2 flying, 3 the treasure chest. */
  fx?: 1 | 2 | 3;
  /** Diameter in cells that others keep clear of on screen. */
  avoid?: number;
  /** Damage of a hero's normal attack in percent, 100 when absent. */
  da?: number;
  /** Height in cells from which its flying props start. */
  py?: number;
  /** Size of the figure and of its shadow in percent. */
  sc?: number;
  sd?: number;
  /** Effect of its appearing, "chuxian" when absent. */
  cx?: string;
  /** Effect of its blows, "hit" when absent, its size in percent and its place: 1 head, 2 body, 3 feet. */
  hitE?: string;
  hitb?: number;
  hitP?: number;
}

declare module "#content/tab" {
  interface Tables {
    heroArt: Table<HeroArt>;
  }
}

/** Strikes with the third of five frames. */
const strike = { df: 3 };
const large = (percent: number): Pick<HeroArt, "sc" | "sd"> => ({ sc: percent, sd: percent });
const hero = (art: string, aT: 1 | 2, bullet: number): HeroArt => ({
  art,
  aT,
  ...strike,
  fs: 22,
  fe: [bullet],
  ...large(112),
});
const walker = (art: string): HeroArt => ({ art, aT: 1, ...strike, fx: 1, ...large(115) });
const flyer = (art: string): HeroArt => ({ ...walker(art), fx: 2 });
const shooter = (art: string, bullet: number): HeroArt => ({ ...walker(art), aT: 2, fs: 14, fe: [bullet] });
const wide = { tj: 0.9, avoid: 2 };
const boss = { tj: 1.5, avoid: 4, ...large(135) };

/** Heroes, main guns and enemies have the art row of their own number. */
export default table<HeroArt>({
  101: hero("courier", 2, 1011),
  102: hero("cook", 1, 1021),
  103: hero("fixer", 2, 1031),
  104: hero("neon", 2, 1041),
  // Left, right.
  105: { ...hero("boxer", 1, 1051), df: [2, 4], fe: [1051, 1052], da: 55 },
  106: hero("umbrella", 2, 1061),
  // Whichever balloon comes first.
  107: { ...hero("magician", 2, 1071), fe: [1071, 1072, 1073] },
  108: hero("student", 2, 1081),
  109: hero("granny", 2, 1091),
  110: hero("barber", 1, 1101),
  111: { ...hero("fish", 1, 1111), da: 60 },
  112: hero("dancer", 1, 1121),
  // What heroes call.
  151: hero("pigeon", 2, 1511),
  152: hero("cart", 2, 1521),
  153: hero("catlord", 2, 1521),

  1000: { art: "gun", aT: 2, df: 1, fs: 18, fe: [10001], tj: 1, ...large(106) },
  1001: { art: "gun2", aT: 2, df: 1, fs: 24, fe: [10011], tj: 1, ...large(106) },

  201: walker("cart"),
  202: flyer("pigeon"),
  203: shooter("vending", 2031),
  204: shooter("clock", 2041),
  205: walker("raccoon"),
  206: walker("sock"),
  207: flyer("bag"),
  208: walker("crab"),
  209: walker("durian"),
  210: { ...walker("sock"), tj: 0.4, ...large(82) },
  211: { ...flyer("pigeon"), tj: 0.4, ...large(82) },
  212: { ...flyer("pigeon"), ...wide },
  213: { ...walker("sock"), ...wide },
  214: { ...walker("cart"), ...wide },
  215: { ...walker("crab"), ...wide },
  216: { ...walker("raccoon"), ...wide },
  217: { ...flyer("bag"), ...wide },
  218: { ...walker("durian"), ...wide },
  219: { ...shooter("vending", 2031), ...wide },
  220: { ...shooter("clock", 2041), ...wide },
  221: { ...walker("catlord"), ...boss },
  222: { ...shooter("claw", 2221), ...boss },
  223: { ...walker("digger"), ...boss },
  224: { ...walker("vending"), ...boss },
  231: { ...shooter("vending", 2031), tj: 1 },
  232: { ...walker("clock"), tj: 1 },
  // The shopping cart that got away without paying.
  60900: { art: "cart", aT: 1, ...strike, fx: 3, tj: 1 },
});
