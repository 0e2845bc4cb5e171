/*
 * Describes one person who wears a boat as a hat, and exports the drawing of that boat for use
 * elsewhere. The boat takes half its length: only the ends move with it, the middle being fixed at
 * 50 and 56, so it needs a half well above 80 to keep its outline in order. The hat asks for 112
 * when yaw is above 40 in a front view, and for 100 otherwise.
 */
import { cap } from "../head";
import { P } from "../palette";
import type { Person } from "../person";
import { short } from "../props";
import { f, flat, oval, shape, stroke } from "../shapes";

const HULL = "#E8643C";

/** The boat, upside down over somebody's head; half its length. */
export const hull = (half: number) =>
  shape(
    `M${-half},-2C${-half + 8},-44 -56,-74 0,-76C56,-74 ${half - 8},-44 ${half},-2C${half - 24},-22 50,-34 0,-34C-50,-34 ${-half + 24},-22 ${-half},-2Z`,
    HULL,
    {
      dark: [6, 5],
      inside: stroke(`M${-half},-18C-60,-62 60,-62 ${half},-18`, 7, P.cream) + flat("M-5,-80h10v16h-10z", P.cream),
    },
  );

export const canoe: Person = {
  iris: "#3E7F5A",
  // Stubble that follows the chin: it rises by 0.12 for each degree from the middle, and every
  // second hair sits 2 lower. At -30 that gives 26.4, at -16 about 30.1.
  details: (v) =>
    [-30, -16, 0, 16, 30]
      .map((a, i) => stroke(`M${f(v.on(a).x)},${f(30 - Math.abs(a) * 0.12 + (i % 2) * 2)}l1,3`, 2, "#8A5A3A"))
      .join("") + flat(oval(v.on(-44).x, 12, 8, 4), P.white, 0.7),
  skin: P.tan,
  brow: "bold",
  mouth: "grin",
  body: { shoulders: 27, belly: 23, height: 56, colour: P.yellow, leg: 19, arm: 18 },
  legLength: 46,
  pants: P.blue,
  shoe: P.red,
  sleeve: 0,
  hair: (v) => cap(v.yaw, "#8A5638", short, { radius: 44, top: 42 }),
  /** The river was over there, he is quite sure. */
  hat: (v) => hull(v.yaw > 40 && !v.back ? 112 : 100) + stroke("M-30,-36V-26M30,-36V-26", 6),
  wear: (v) =>
    flat("M-60,-12H60V-4H-60Z", "#D98A0B") +
    flat("M-60,-32H60V-26H-60Z", "#D98A0B") +
    (v.back ? "" : flat("M0,-60h8v80h-8z", "#54465A") + flat("M-6,-34h20v8h-20z", P.white)),
  // Both blades come after the shaft and cover its ends at 62 and -76.
  tool: () =>
    stroke("M0,62V-76", 11) +
    stroke("M0,62V-76", 4, "#E8C58A") +
    shape("M-11,-70Q-15,-104 0,-110Q15,-104 11,-70Q0,-64 -11,-70Z", P.teal, { dark: [3, 3] }) +
    shape("M-11,56Q-15,90 0,96Q15,90 11,56Q0,50 -11,56Z", P.teal, { dark: [3, 3] }),
  stand: { near: [-58, -18], far: [150, 20], tool: -20, lean: 2, head: 0, nearLeg: [-18, 8], farLeg: [20, -10] },
};
