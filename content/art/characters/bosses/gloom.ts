/*
 * Draws a crowned light bulb who strikes with his own plug. Pose values move the feet, the wire
 * that forms his mouth and one hand; the rest of the body stands still apart from the lean and a
 * slight tilt of the crown. Limb, plug and glove share the hand's position, and the glove is
 * painted last so that it closes over the plug.
 */
import { type Creature, goggle } from "../creature";
import { P } from "../palette";
import { at, box, flat, limb, oval, shape, stroke } from "../shapes";
import { crown } from "./claw";

const glass = "#7566B8";
const shoe = (x: number, lift: number) =>
  at(x, -lift, 0, shape("M-22,-16H22Q32,4 20,4H-20Q-32,4 -22,-16Z", P.purple, { dark: [4, 4] }));
/**
 * The prongs point down from the origin, so the turn given later decides where they aim.
 */
const plug =
  shape(box(-20, -12, 40, 34, 9), P.cream, { dark: [4, 4] }) +
  shape(box(-14, 22, 9, 20, 3), P.steel, { line: 5, dark: [1, 1] }) +
  shape(box(6, 22, 9, 20, 3), P.steel, { line: 5, dark: [1, 1] });
const glove = (x: number, y: number) => shape(oval(x, y, 18), P.white);

/** He has turned off every lamp of the street, himself first. */
export const gloom: Creature = {
  shadow: 92,
  draw: (a) => {
    const [strike, wound] = [Math.max(0, a.strike), Math.max(0, -a.strike)];
    const eye = (s: number) =>
      goggle(s * 42, -206, 30, 30, { lid: "#55478F", cover: 0.34, tilt: -s * 16, look: [0, 6], mood: a.mood });
    // A glowing wire for a mouth.
    const jaw = 8 + a.open * 16;
    // The upper points stay near -145 while every other one drops by jaw, from -136 with the mouth
    // shut to -120 wide open. The zigzag gets deeper, not wider.
    const wire = `M-58,-144L-42,${-144 + jaw}L-26,-146L-10,${-144 + jaw}L6,-146L22,${-144 + jaw}L38,-146L56,${-144 + jaw}`;
    // The hand goes from -172 up to -216 when wound up, then down to -80 at full strike. Winding
    // up also turns the plug by -150, so its prongs point upward before the blow.
    const hit = { x: 152 - strike * 10, y: -172 - wound * 44 + strike * 92 };
    // The cord is painted before the socket, which hides where it starts. The wire glows yellow
    // just while a.mood is unset or empty. Scaled by 0.66, the crown's base lands near -303, a
    // little below the top of the glass at -312, so it sits on the head without a gap.
    return at(
      0,
      0,
      a.lean * 0.5,
      shoe(-30, Math.max(0, a.stride) * 9) +
        shoe(32, Math.max(0, -a.stride) * 9) +
        stroke(`M-20,-34C-150,10 -190,-80 -140,-120`, 15) +
        stroke(`M-20,-34C-150,10 -190,-80 -140,-120`, 7, P.cream) +
        shape(box(-44, -76, 88, 60, 14), P.steel, {
          dark: [8, 5],
          inside: stroke("M-60,-58L60,-64M-60,-40L60,-46", 7, P.grey),
        }) +
        shape(
          "M-46,-76C-50,-112 -128,-136 -128,-206C-128,-272 -72,-312 0,-312C72,-312 128,-272 128,-206C128,-136 50,-112 46,-76Z",
          glass,
          {
            dark: [15, 10],
            inside:
              flat(oval(-74, -262, 15, 30), "#FFF", 0.4) + stroke("M-22,-76L-34,-132M22,-76L34,-132", 5, "#A99BE0"),
          },
        ) +
        eye(-1) +
        eye(1) +
        stroke(wire, 15) +
        stroke(wire, 7, a.mood ? P.steel : P.yellow) +
        at(0, -130, a.stride * 3, crown, 0.66) +
        limb(
          [
            [-104, -150],
            [-150, -156],
            [-140, -120],
          ],
          22,
          glass,
        ) +
        glove(-140, -118) +
        limb(
          [
            [104, -150],
            [150, -140],
            [hit.x, hit.y],
          ],
          22,
          glass,
        ) +
        at(hit.x + 2, hit.y + 14, strike * 20 - wound * 150, plug) +
        glove(hit.x, hit.y),
    );
  },
};
