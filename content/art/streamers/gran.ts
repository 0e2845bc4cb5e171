// Gamer Gran: cat ears, a bun, and nerves of steel.
import { silver } from "../characters/heroes/granny";
import { P } from "../characters/palette";
import type { Person } from "../characters/person";
import { at, curls, oval, shape, stroke } from "../characters/shapes";
import { emoji } from "../symbols";
import { phones } from "./phones";

export const gran: Person = {
  skin: "#F6C79E",
  eyes: "open",
  brow: "bold",
  browColour: "#BDB5C0",
  mouth: "grin",
  iris: "#6B4A2E",
  noEars: true,
  details: (v) => [-26, 26].map((a) => stroke(oval(v.on(a).x, 4, 14 * v.on(a).k + 2, 14), 3.6, P.red)).join(""),
  body: { shoulders: 20, belly: 29, height: 46, colour: P.purple, hem: 14, leg: 16 },
  legLength: 24,
  pants: "#5B6B96",
  shoe: P.black,
  sleeveColour: P.purple,
  hair: silver,
  hat: (v) =>
    shape(curls(0, -62, 24, 19, 9), "#E4DEE6", { dark: [4, 4] }) +
    shape("M-44,-34L-48,-70L-18,-50Z", "#5CF08A", { dark: [2, 2] }) +
    shape("M44,-34L48,-70L18,-50Z", "#5CF08A", { dark: [2, 2] }) +
    phones(v, "#5CF08A"),
  tool: () => at(8, -8, 6, emoji("video-game", 60, 4)),
  stand: { near: { to: [-16, -16], side: 1 }, far: { to: [30, -14], side: -1 }, tool: 6, head: 4 },
};
