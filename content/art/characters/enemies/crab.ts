/*
 * Draws a crab under whatever home it is given, so the cone and the lid share one body and one way
 * of moving. Strike lifts or pushes the arms and works the pincers, while stride moves the feet
 * and rocks the home. The side shifts the face and settles what covers what.
 */
import { type Creature, goggle, maw } from "../creature";
import { P } from "../palette";
import { at, box, flat, limb, shape, stroke } from "../shapes";

const red = "#E8506A";
/** The pincers open to strike. */
const claw = (x: number, y: number, turn: number, s: number, open: number) =>
  at(
    x,
    y,
    turn,
    at(0, 0, -open * 14, shape(`M0,8C${-24 * s},4 ${-26 * s},-26 ${-10 * s},-38Q${-8 * s},-22 ${2 * s},-18Z`, red)) +
      at(0, 0, open * 14, shape(`M0,8C${18 * s},6 ${26 * s},-18 ${16 * s},-38Q${4 * s},-34 ${1 * s},-20Z`, red)),
  );
/**
 * Its foot lies around y 0, because the home is placed and rocked from that point; another home
 * needs the same origin.
 */
const cone =
  shape("M-46,8L-14,-112Q0,-122 14,-112L46,8Z", P.orange, {
    dark: [9, 4],
    inside: flat("M-60,-36H60V-14H-60ZM-60,-78H60V-60H-60Z", P.white),
  }) + shape(box(-58, -2, 116, 18, 7), P.orange, { dark: [3, 3] });

const living = (home: string): Creature => ({
  shadow: 56,
  draw: (a, side) => {
    const back = side === "back";
    const t = side === "side" ? 9 : 0;
    // Each leg has its own i and so its own phase, which keeps the four out of step. They differ
    // even at stride 0: leg 0 gets 0 and leg 1 about 4.5.
    const scuttle = (i: number) => Math.sin(a.stride * 1.6 + i * 2) * 5;
    const foot = (x: number, s: number, i: number) => {
      // Only the knee's height and the foot's x change; the tip stays at y -4, on the ground.
      const d = `M${x},-26Q${x + s * 20},${-32 - scuttle(i)} ${x + s * 24 + scuttle(i)},-4`;
      return stroke(d, 14) + stroke(d, 6, red);
    };
    const feet = foot(-34, -1, 0) + foot(-18, -1, 1) + foot(36, 1, 2) + foot(20, 1, 3);
    const lift = a.strike < 0 ? -a.strike * 22 : 0;
    const push = Math.max(0, a.strike) * 18;
    // At rest this is 0.35, wound up 1.25. At full strike push is 18 and the result is -0.19, so
    // the halves turn slightly past closed and the pincers snap shut.
    const open = 0.35 + Math.max(0, -a.strike) * 0.9 - push * 0.03;
    const arm = (s: number, size: number) => {
      const x = s * (64 + push * 0.6);
      // Starts at -50, goes up to -72 when wound up and down to -32 in a full strike.
      const y = -50 - lift + push;
      return (
        limb(
          [
            [s * 36, -32],
            [s * 58, -32 - lift * 0.4],
            [x, y],
          ],
          13,
          red,
        ) + at(0, 0, 0, claw(x + s * 2, y - 6, s * 19, size, open))
      );
    };
    const stalks = `M${t - 12},-46V-66M${t + 16},-46V-66`;
    const shell = shape("M-38,-34C-38,-58 40,-58 42,-34C42,-12 26,-6 2,-6C-22,-6 -38,-12 -38,-34Z", red);
    const face =
      stroke(stalks, 12) +
      stroke(stalks, 5, red) +
      goggle(t - 14, -72, 14, 14, { lid: red, tilt: 16, look: [t / 3, 3], mood: a.mood }) +
      goggle(t + 18, -72, 13, 14, { lid: red, tilt: -16, look: [t / 3, 3], mood: a.mood }) +
      maw(t - 16, t + 22, -27, 16, a.open, 5);
    // Slides against the face: in the side view the face moves 9 right and the home 5.4 left.
    const house = at(-6 + t * -0.6, -34, -9 + a.stride * 4, home);
    // From behind, the home covers the shell and the face is left out. Otherwise the shell covers
    // the home's foot, and the larger left claw comes last, in front of the face.
    return at(
      0,
      0,
      a.lean,
      back ? feet + arm(-1, 1.15) + arm(1, 1) + shell + house : feet + house + arm(1, 1) + shell + face + arm(-1, 1.15),
    );
  },
});

/** A crab that moved into a traffic cone and now stops the traffic. */
export const crab = living(cone);

const lid =
  shape("M-88,2C-86,-66 -44,-92 0,-92C44,-92 86,-66 88,2Q0,16 -88,2Z", "#AEB9C9", {
    dark: [10, 5],
    light: [5, 4],
    inside: stroke("M-62,-18Q-54,-56 -22,-70", 9, "#E9EEF5"),
  }) +
  shape(box(-94, -6, 188, 15, 7), "#8793A6", { dark: [3, 3] }) +
  shape(box(-17, -114, 34, 24, 9), P.red, { dark: [4, 3], light: [2, 2] });
/** Under its lid there is room for many. */
export const lidCrab = living(lid);
