/*
 * Draws a crowned dumpling living in a cooking pot, who strikes with a ladle. The opening of the
 * mouth also lifts the lid, and the eyes follow it part of the way. The striking hand is one
 * point, shared by arm, ladle and glove, so they cannot come apart.
 */
import { type Creature, goggle, maw } from "../creature";
import { P } from "../palette";
import { at, box, flat, limb, oval, shape, stroke } from "../shapes";
import { crown } from "./claw";

const pot = "#E9583F";
const ladle =
  shape(box(-6, -78, 12, 100, 6), P.steel, { dark: [3, 2] }) +
  shape("M-44,-104H44C42,-64 20,-54 0,-54C-20,-54 -42,-64 -44,-104Z", P.steel, { dark: [7, 6] }) +
  shape("M-40,-104Q-22,-126 0,-112Q22,-128 40,-104Z", P.cream, { dark: [3, 2] });
/**
 * The sign s multiplies the horizontal values alone, so one outline serves both sides. It runs
 * around a bar and back along its inner edge, which leaves the gap for the grip.
 */
const handle = (s: number) =>
  shape(`M${s * 124},-150h${s * 34}v44h${s * -34}v-14h${s * 18}v-16h${s * -18}Z`, P.black, { dark: [3, 3] });
const boot = (x: number, lift: number) =>
  at(x, -lift, 0, shape("M-26,-20H26Q36,4 22,4H-22Q-36,4 -26,-20Z", P.yellow, { dark: [4, 4] }));

/** Others try a bite. He tries the pot, and lives in it since. */
export const crumbs: Creature = {
  shadow: 136,
  draw: (a) => {
    const [strike, wound] = [Math.max(0, a.strike), Math.max(0, -a.strike)];
    // The lid floats 10 above the pot when the mouth is shut and 32 when it is wide open. The eyes
    // rise by 0.4 of that, from -190 to about -199.
    const lid = 10 + a.open * 22;
    const eye = (s: number) =>
      goggle(s * 44, -186 - lid * 0.4, 27, 26, {
        lid: "#F7C873",
        cover: 0.3,
        tilt: -s * 14,
        look: [0, 6],
        mood: a.mood,
      });
    // The t command mirrors the first curve, so the wisp bends left and then right over a height
    // of 56.
    const steam = (x: number, y: number) => `M${x},${y}q-14,-14 0,-28t0,-28`;
    // From (172, -176) the hand rises to -208 when wound up, and lands at (150, -80) at full
    // strike.
    const hit = { x: 172 - strike * 22, y: -176 - wound * 32 + strike * 96 };
    // Eyes are painted before pot and lid, so both can cover their edges. The crown belongs to the
    // lid's group and tilts with it: scaled by 0.62 and moved by -112, its base of -262 lands near
    // -274, at the top of the lid.
    return at(
      0,
      0,
      a.lean * 0.5,
      boot(-66, Math.max(0, a.stride) * 9) +
        boot(68, Math.max(0, -a.stride) * 9) +
        stroke(steam(-134, -206) + steam(140, -210), 9, "#FFF", 0.8) +
        handle(-1) +
        handle(1) +
        shape(oval(0, -186, 118, 34), "#F7C873", { dark: [5, 5] }) +
        eye(-1) +
        eye(1) +
        shape("M-132,-172Q0,-140 132,-172C136,-60 108,-10 0,-10C-108,-10 -136,-60 -132,-172Z", pot, {
          dark: [15, 11],
          inside: flat("M-140,-172Q0,-134 140,-172V-190H-140Z", P.cream) + flat(oval(-92, -96, 10, 30), "#FFF", 0.5),
        }) +
        maw(-78, 78, -82, 56, a.open, 7) +
        at(
          0,
          -lid,
          a.stride * 4 - a.open * 5,
          shape("M-122,-214Q-104,-274 0,-276Q104,-274 122,-214Q0,-186 -122,-214Z", pot, {
            dark: [9, 6],
            inside: flat("M-130,-224Q0,-196 130,-224V-190H-130Z", P.cream),
          }) + at(0, -112, 0, crown, 0.62),
        ) +
        limb(
          [
            [-118, -96],
            [-166, -84],
            [-158, -44],
          ],
          26,
          pot,
        ) +
        shape(oval(-156, -38, 18), P.white) +
        limb(
          [
            [118, -96],
            [166, -110],
            [hit.x, hit.y],
          ],
          26,
          pot,
        ) +
        at(hit.x, hit.y, 10 + strike * 62 - wound * 16, ladle) +
        shape(oval(hit.x, hit.y + 2, 18), P.white),
    );
  },
};
