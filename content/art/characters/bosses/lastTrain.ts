/*
 * Draws a train from the front, with a face on it and passengers leaning out at both sides. The
 * mouth's opening also drives the doors, and the doors carry the sleepers with them. The strike
 * moves the current collector on the roof instead of an arm. Doors are painted before the body, so
 * they seem to slide out from behind it.
 */
import { type Creature, goggle, maw } from "../creature";
import { P } from "../palette";
import { at, box, flat, oval, shape, stroke } from "../shapes";

const paint = "#3FA9A0";
const wheel = (x: number) => shape(oval(x, -12, 22), P.grey, { dark: [5, 4], inside: flat(oval(x, -12, 8), P.black) });
const lamp = (x: number) =>
  shape(oval(x, -84, 19), "#FFE98F", { line: 5, dark: [4, 3], inside: flat(oval(x - 6, -90, 6), "#FFF") });
/** Who leans out has missed his stop. */
const sleeper = (x: number, y: number, colour: string) =>
  shape(oval(x, y, 15), colour, { line: 4, plain: true }) + stroke(`M${x - 8},${y}q4,4 7,0M${x + 2},${y}q4,4 7,0`, 3);

/** Whoever misses it walks home. Whoever catches it does, too. */
export const lastTrain: Creature = {
  shadow: 122,
  draw: (a) => {
    const [strike, wound] = [Math.max(0, a.strike), Math.max(0, -a.strike)];
    const bob = Math.abs(a.stride) * 4;
    // Shut doors still stand out by 6; an open mouth adds up to 26 and winding up another 10.
    const door = 6 + a.open * 26 + wound * 10;
    const eye = (s: number) =>
      goggle(s * 42, -196, 30, 29, { lid: "#2C7F79", cover: 0.4, tilt: -s * 12, look: [0, 7], mood: a.mood });
    // Added to the collector's upper points, whose feet stay on the roof at -296. The top bar lies
    // at -388 at rest, shoots up to -404 at full strike and ducks to -374 when wound up.
    const bow = -18 - strike * 16 + wound * 14;
    // The inner edge stays at 96, hidden by the body, and the outer one moves with door. The
    // window's centre, 112 + door / 2, is the middle between both; subtracting 12, half its width,
    // works for either sign of s.
    const leaf = (s: number) =>
      shape(`M${s * 96},-222H${s * (128 + door)}V-46H${s * 96}Z`, "#2C7F79", {
        dark: [5, 4],
        inside: flat(box(s * (112 + door / 2) - 12, -204, 24, 62, 6), "#BDEBFA"),
      });
    // The sleepers go out by half the door's travel: with door growing from 6 to 32 the right one
    // moves from 135 to 148. Painted last, they lie over the door's edge.
    return at(
      0,
      -bob,
      a.lean * 0.5,
      stroke("M-140,10H140M-100,4V16M-50,4V16M0,4V16M50,4V16M100,4V16", 9, P.wood) +
        wheel(-62) +
        wheel(62) +
        stroke(`M-44,-296L-78,${-330 + bow}L0,${-364 + bow}L78,${-330 + bow}L44,-296M-66,${-370 + bow}H66`, 17) +
        stroke(
          `M-44,-296L-78,${-330 + bow}L0,${-364 + bow}L78,${-330 + bow}L44,-296M-66,${-370 + bow}H66`,
          8,
          P.steel,
        ) +
        leaf(-1) +
        leaf(1) +
        shape("M-106,-30V-214Q-102,-296 0,-300Q102,-296 106,-214V-30Q0,-14 -106,-30Z", paint, {
          dark: [13, 8],
          inside: flat("M-120,-120H120V-104H-120Z", P.yellow) + flat("M-120,-46H120V0H-120Z", P.black),
        }) +
        shape("M-84,-150V-218Q-78,-262 0,-266Q78,-262 84,-218V-150Q0,-138 -84,-150Z", "#BDEBFA", {
          plain: true,
          inside: flat("M-84,-150L-20,-270H16L-44,-150Z", "#FFF", 0.5),
        }) +
        eye(-1) +
        eye(1) +
        shape(box(-44, -292, 88, 26, 8), P.black, {
          line: 5,
          plain: true,
          inside: stroke("M-26,-279H-8M2,-279H26", 7, P.yellow),
        }) +
        lamp(-78) +
        lamp(78) +
        maw(-50, 50, -76, 36, a.open, 6) +
        sleeper(-130 - door / 2, -172, "#F5A04A") +
        sleeper(132 + door / 2, -168, "#9AD86B"),
    );
  },
};
