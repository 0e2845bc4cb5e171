/*
 * Draws a creature whose body is a pile of suitcases on a trolley, with arms, a tail and a fanged
 * head on top. The pile is built from the bottom up, and the height it reaches tells where the
 * head goes. Stride makes the pile sway, while strike moves arms and head: forward for a blow,
 * back for a wound.
 */
import { type Creature, goggle } from "../creature";
import { P } from "../palette";
import { at, box, dark, flat, oval, shape, stroke } from "../shapes";

const skin = "#8CC152";
interface Case {
  w: number;
  h: number;
  colour: string;
  /** How far it sticks out. */
  x: number;
}
/**
 * From bottom to top. The heights add up to 222, which puts the top of the pile at -250. The head
 * follows by itself when they change; the arms start at a fixed -214.
 */
const load: Case[] = [
  { w: 236, h: 62, colour: P.blue, x: 0 },
  { w: 178, h: 54, colour: P.red, x: 22 },
  { w: 212, h: 58, colour: P.yellow, x: -16 },
  { w: 138, h: 48, colour: P.purple, x: 20 },
];
const suitcase = ({ w, h, colour }: Case) =>
  shape(box(-w / 2, -h, w, h, 13), colour, {
    dark: [9, 6],
    inside:
      flat(`M${-w * 0.34},-100h14v120h-14zM${w * 0.26},-100h14v120h-14z`, dark(colour)) +
      flat(box(w * 0.02, -h * 0.7, 26, 17, 4), P.cream),
  }) + shape(box(-15, -h * 0.62, 30, 12, 5), P.cream, { line: 4.5, dark: [1, 1] });
const wheel = (x: number) => shape(oval(x, -10, 15), P.grey, { line: 5, dark: [3, 3] });

/** One piece of luggage each. He has one, and it has four storeys. */
export const cargosaur: Creature = {
  shadow: 130,
  draw: (a) => {
    const [strike, wound] = [Math.max(0, a.strike), Math.max(0, -a.strike)];
    let y = -28;
    const stack = load.map((one, i) => {
      // Sway grows with the index, so the lowest case keeps its place while the top one, at a
      // stride of 1, moves 15 further sideways and turns by 4.5 degrees more.
      const drawn = at(one.x + a.stride * 5 * i, y, (i % 2 ? 2 : -2) + a.stride * 1.5 * i, suitcase(one));
      // Only after drawing: a suitcase stands on y and reaches up from it, so the next one starts
      // at its top.
      y -= one.h;
      return drawn;
    });
    const eye = (s: number) =>
      goggle(s * 28, -42, 22, 22, { lid: "#5F9433", cover: 0.3, tilt: -s * 14, look: [0, 5], mood: a.mood });
    const fangs = "L46,14L34,32L22,12L9,30L-4,12L-17,30L-29,12L-41,32L-52,14";
    // The lower jaw comes first, so the fangs of the upper one hang over it; opening moves it down
    // by up to 18.
    const head =
      at(0, a.open * 18, 0, shape("M-54,10Q-48,54 0,56Q48,54 54,10Z", "#5F9433")) +
      shape("M-38,-70L-54,-108L-14,-84ZM38,-70L54,-108L14,-84ZM-12,-84L0,-118L14,-84Z", P.orange, { dark: [3, 3] }) +
      shape(`M-58,14C-72,-46 -44,-86 0,-86C44,-86 72,-46 58,14${fangs}Z`, skin, {
        dark: [10, 7],
        inside: flat(oval(-12, -6, 5, 4), "#3B2416") + flat(oval(14, -6, 5, 4), "#3B2416"),
      }) +
      eye(-1) +
      eye(1);
    const arm = (s: number) =>
      stroke(`M${s * 62},-214Q${s * 122},-214 ${s * 128},${-176 + strike * 40 - wound * 30}`, 30) +
      stroke(`M${s * 62},-214Q${s * 122},-214 ${s * 128},${-176 + strike * 40 - wound * 30}`, 18, skin);
    return at(
      0,
      0,
      a.lean * 0.6,
      stroke("M126,-20Q196,-24 176,-96", 34) +
        stroke("M126,-20Q196,-24 176,-96", 22, skin) +
        wheel(-86) +
        wheel(88) +
        shape(box(-132, -32, 264, 15, 6), P.steel, { dark: [3, 2] }) +
        stack.join("") +
        arm(-1) +
        arm(1) +
        at(26 + a.stride * 16, y - 44 + strike * 54 - wound * 12, a.stride * 4, head),
    );
  },
};
