import type { Table } from "#content/tab";
import { table } from "#content/table";

/** Cells. */
export type Place = readonly [x: number, y: number];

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
  /**
   * A height: from there its flying props set out. A place, or one for each direction from 1: where its shots are seen
   * to leave, counted from the middle of its body.
   */
  py?: number | Place | readonly Place[];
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

/** The places of the directions that are drawn; the others show the same from the other side. */
const muzzles = (down: Place, downRight: Place, right: Place, upRight: Place, up: Place): readonly Place[] => {
  const mirrored = ([x, y]: Place): Place => [-x, y];
  return [down, mirrored(downRight), mirrored(right), mirrored(upRight), up, upRight, right, downRight];
};
/** People look the same in all directions but straight down and up; enemies turn their backs as soon as they go up. */
const hands = (front: Place, side: Place, back: Place) => ({ py: muzzles(front, side, side, side, back) });
const slot = (front: Place, side: Place, back: Place) => ({ py: muzzles(front, side, side, back, back) });
/** Whoever is drawn from the front only. */
const face = (place: Place) => ({ py: muzzles(place, place, place, place, place) });
const barrel = { py: muzzles([0.8, -1.3], [2, -0.1], [2.2, 1.1], [1.6, 2.3], [0.5, 2.8]) };

const hero = (art: string, aT: 1 | 2, bullet: number): HeroArt => ({
  art,
  aT,
  ...strike,
  fs: 22,
  fe: [bullet],
  ...large(112),
});
/** People in other clothes strike as before. */
const people = {
  101: { ...hero("courier", 2, 1011), ...hands([0.6, -0.3], [1.1, 0.5], [-0.4, 1.6]) },
  102: hero("cook", 1, 1021),
  // Left, right.
  105: { ...hero("boxer", 1, 1051), df: [2, 4], fe: [1051, 1052], da: 55 },
  109: { ...hero("granny", 2, 1091), ...hands([0, 1.8], [0.8, 1.8], [0.1, 1.8]) },
};
const walker = (art: string): HeroArt => ({ art, aT: 1, ...strike, fx: 1, ...large(115) });
const flyer = (art: string): HeroArt => ({ ...walker(art), fx: 2 });
const shooter = (art: string, bullet: number): HeroArt => ({ ...walker(art), aT: 2, fs: 14, fe: [bullet] });
const vending: HeroArt = { ...shooter("vending", 2031), ...slot([0.3, -0.6], [1.1, -0.6], [0, 0.1]) };
const clock: HeroArt = { ...shooter("clock", 2041), ...slot([0, 0.9], [0.4, 0.9], [0, 0.9]) };
const wide = { tj: 0.9, avoid: 2 };
const boss = { tj: 1.5, avoid: 4, ...large(135) };

/** Heroes, main guns, enemies and skins have the art row of their own number. */
export default table<HeroArt>({
  ...people,
  103: { ...hero("fixer", 2, 1031), ...hands([1.5, 0], [1.6, -0.1], [-1.3, 0.1]) },
  104: { ...hero("neon", 2, 1041), ...hands([0, -1.3], [1.9, -0.6], [1.6, 1.5]) },
  106: { ...hero("umbrella", 2, 1061), ...hands([-0.2, 1.8], [0.2, 1.8], [0.7, 1.8]) },
  // Whichever balloon comes first.
  107: { ...hero("magician", 2, 1071), fe: [1071, 1072, 1073], ...hands([0.1, -1.2], [1.7, -0.5], [1.4, 1.5]) },
  108: { ...hero("student", 2, 1081), ...hands([0.2, -0.4], [1.1, 0], [0, 0.3]) },
  110: hero("barber", 1, 1101),
  111: { ...hero("fish", 1, 1111), da: 60 },
  112: hero("dancer", 1, 1121),
  113: hero("lollipop", 1, 1131),
  114: { ...hero("melon", 2, 1141), ...hands([0.1, 0.2], [0.8, 0.2], [0, 0.2]) },
  115: { ...hero("sugar", 2, 1151), ...hands([0, -1.3], [1.9, -0.6], [1.6, 1.5]) },
  116: hero("tea", 1, 1161),
  117: { ...hero("luck", 2, 1171), ...hands([0.6, -0.3], [1.1, 0.5], [-0.4, 1.6]) },
  118: hero("boba", 1, 1181),
  119: { ...hero("rocket", 2, 1191), ...hands([0.6, -0.3], [1.1, 0.5], [-0.4, 1.6]) },
  120: hero("diver", 1, 1201),
  121: { ...hero("horn", 2, 1211), ...hands([1.8, -0.4], [2.2, -0.4], [0.8, -0.8]) },
  122: { ...hero("singer", 2, 1221), ...hands([0.9, 0.8], [1.2, 0.8], [0, 0.8]) },
  123: hero("canoe", 1, 1231),
  124: { ...hero("camera", 2, 1241), ...hands([1.6, 0.3], [1.9, 0.3], [0.8, 0.1]) },
  115001: { ...people[101], art: "nightCourier" },
  115002: { ...people[102], art: "goldenCook" },
  115003: { ...people[105], art: "dinoBoxer" },
  115004: { ...people[109], art: "lionGranny" },
  // What heroes call.
  151: hero("pigeon", 2, 1511),
  152: hero("cart", 2, 1521),
  153: hero("catlord", 2, 1521),

  1000: { art: "gun", aT: 2, df: 1, fs: 18, fe: [10001], tj: 1, ...large(106), ...barrel },
  1001: { art: "gun2", aT: 2, df: 1, fs: 24, fe: [10011], tj: 1, ...large(106), ...barrel },
  1002: { art: "gun3", aT: 2, df: 1, fs: 20, fe: [10021], tj: 1, ...large(106), ...barrel },
  1003: { art: "gun4", aT: 2, df: 1, fs: 20, fe: [10031], tj: 1, ...large(106), ...barrel },

  201: walker("cart"),
  202: flyer("pigeon"),
  203: vending,
  204: clock,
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
  219: { ...vending, ...wide },
  220: { ...clock, ...wide },
  221: { ...walker("catlord"), ...boss },
  222: { ...shooter("claw", 2221), ...slot([-1.9, -1.3], [-1.7, -1.1], [1.5, -1.4]), ...boss },
  223: { ...walker("digger"), ...boss },
  224: { ...walker("freezer"), ...boss },
  311: { ...walker("queueCat"), ...boss },
  312: { ...shooter("crumbs", 2221), ...face([-0.4, -0.8]), ...boss },
  313: { ...walker("lastTrain"), ...boss },
  314: { ...shooter("gloom", 2221), ...face([1.9, -1.4]), ...boss },
  315: { ...walker("closingCat"), ...boss },
  316: { ...walker("cargosaur"), ...boss },
  317: { ...walker("picnicCat"), ...boss },
  318: { ...shooter("kingTwice", 2221), ...face([-1.2, 0.2]), ...boss },
  319: { ...walker("dockosaur"), ...boss },
  331: { ...flyer("cookPigeon"), ...wide },
  332: { ...walker("lidCrab"), ...wide },
  335: { ...vending, art: "darkVending", tj: 1 },
  337: { ...flyer("picnicPigeon"), ...wide },
  231: { ...vending, tj: 1 },
  232: { ...walker("clock"), tj: 1 },
  // The shopping cart that got away without paying.
  60900: { art: "goldCart", aT: 1, ...strike, fx: 3, tj: 1, ...large(170) },
});
