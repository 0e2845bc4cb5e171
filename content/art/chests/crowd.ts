// Who stands around when a chest is opened: Pip, his cat on the lid, and Dot, whose umbrella catches what falls.
import { drawPerson, yaws } from "../characters/draw";
import { courier } from "../characters/heroes/courier";
import { umbrella } from "../characters/heroes/umbrella";
import { P } from "../characters/palette";
import { at, box, flat, INK, oval, shape, stroke } from "../characters/shapes";
import { corn } from "./popcorn";

const [FUR, STRIPE] = ["#FFA94D", "#E27F22"];
/**
 * This is the outline of the whole head, with both ears in it. Looks, nose and whiskers are placed
 * around its x = 0.
 */
const ears = "M-42,4C-44,-16 -42,-34 -40,-52L-20,-38Q0,-44 20,-38L40,-52C42,-34 44,-16 42,4C36,34 -36,34 -42,4Z";
/**
 * Only the path; each cat that uses it strokes it 23 wide and then 12 wide in fur, which leaves
 * 5.5 of rim on either side. It goes before the body, which hides its root.
 */
const tail = "M34,-18C60,-24 50,-62 72,-78";
/**
 * Here x is the middle of the paw, and two short lines mark the toes.
 */
const paw = (x: number) =>
  shape(box(x - 10, -14, 20, 34, 10), FUR, { line: 5, dark: [3, 3] }) + stroke(`M${x - 3},12v5M${x + 4},12v5`, 2.5);

/**
 * Each look holds the eyes and the mouth only. The eyes stand at 18 to either side, with s as -1
 * for the left and 1 for the right. The offsets of the lights are not multiplied by s, so they sit
 * on the same side in both eyes instead of mirroring.
 */
const looks = {
  asleep:
    [-1, 1].map((s) => stroke(`M${s * 18 - 9},-3q9,8 18,0`, 4.5)).join("") + stroke("M-7,16q4,4 7,0q3,4 7,0", 3.5),
  shocked:
    [-1, 1]
      .map(
        (s) =>
          shape(oval(s * 18, -4, 13, 15), "#FFF", { line: 4.5, plain: true }) +
          flat(oval(s * 18, -3, 4.6, 6), INK) +
          flat(oval(s * 18 - 1.5, -6, 1.8), "#FFF"),
      )
      .join("") + shape(oval(0, 20, 6, 7.5), P.mouth, { line: 4, plain: true }),
  strict:
    [-1, 1]
      .map(
        (s) =>
          flat(oval(s * 18, -4, 8.5, 11), INK) +
          flat(oval(s * 18 - 1, -9, 4.4, 4.6), "#FFD95E") +
          flat(oval(s * 18 + 3, 1, 2.4), "#FFF") +
          stroke(oval(s * 18, -3, 15), 4, "#5A3020"),
      )
      .join("") +
    stroke("M-4,-4Q0,-7 4,-4", 4, "#5A3020") +
    stroke("M-9,15q5,6 9,0q4,6 9,0", 3.5),
};
/**
 * The look is laid over the fur, and the nose and whiskers over the look. A new entry in looks can
 * be used here at once, as the type follows the table.
 */
const head = (look: keyof typeof looks) =>
  shape(ears, FUR, {
    inside:
      flat("M-37,-46l12,10l-11,9zM37,-46l-12,10l11,9z", "#FF9DA8") +
      stroke("M-8,-46V-30M0,-46V-26M8,-46V-30", 5, STRIPE) +
      flat(oval(0, 18, 20, 13), "#FFF1DC"),
  }) +
  looks[look] +
  flat("M-5,9h10l-5,5z", "#E0605A") +
  stroke("M-30,12l-20,-3M-30,18l-19,4M30,12l20,-3M30,18l19,4", 3);

/**
 * The same body serves all three cats. In flyingCat the lid is drawn after it but before head and
 * paws, so the cat seems to hold on to the lid.
 */
const body = shape("M-36,4Q-44,-40 0,-42Q44,-40 38,4Z", FUR, {
  dark: [6, 4],
  inside: stroke("M14,-46L10,-26M26,-42L20,-22", 6, STRIPE),
});
/** Lies on 0, 0. */
export const sleepingCat = (): string =>
  stroke("M30,-8C62,0 66,-22 48,-26", 21) +
  stroke("M30,-8C62,0 66,-22 48,-26", 10, FUR) +
  at(10, 4, 0, body, 0.82) +
  at(-24, -18, 8, head("asleep"), 0.72);
/** What flies through the air takes the cat along. */
export const flyingCat = (lid: string): string =>
  stroke(tail, 23) + stroke(tail, 12, FUR) + body + lid + at(-10, -58, -6, head("shocked")) + paw(-44) + paw(30);
/** Behind a desk, with glasses and a tie: applicants go past this one first. */
export const strictCat = (): string =>
  stroke(tail, 23) +
  stroke(tail, 12, FUR) +
  body +
  at(-10, -52, -6, head("strict")) +
  shape("M-16,-26H4L6,-18L-6,2L-18,-18Z", "#4A90E2", { line: 4, dark: [2, 2] }) +
  paw(-36) +
  paw(24);

/**
 * The spread copies all that courier has, so what he must not bring along is overwritten here. The
 * courier himself stays as he is.
 */
const pip = { ...courier, behind: undefined, before: undefined, farTool: undefined, holdsNear: false };
/** Turned inside out, it is a bowl. */
const bowl = () =>
  stroke("M0,14V-70", 10) +
  stroke("M0,14V-70", 3, P.steel) +
  [-46, -18, 14, 44].map((x, i) => corn(x, -132 - (i % 2) * 6, 0.85, 40 * i)).join("") +
  [-30, 0, 30].map((x, i) => corn(x, -154 - (i % 2) * 8, 0.8, 70 * i)).join("") +
  shape(
    "M0,-62C-40,-64 -74,-92 -86,-136Q-70,-122 -58,-132Q-44,-116 -28,-128Q-14,-114 0,-126Q14,-114 28,-128Q44,-116 58,-132Q70,-122 86,-136C74,-92 40,-64 0,-62Z",
    P.red,
    {
      dark: [8, 5],
      inside: flat(
        "M0,-60C-16,-80 -28,-110 -28,-134H-58C-54,-100 -30,-66 0,-60ZM0,-60C16,-80 28,-110 28,-134H58C54,-100 30,-66 0,-60Z",
        P.white,
      ),
    },
  );

const stands = { yaw: yaws.stand, shadow: true };
/**
 * Without a third argument the figure has the usual yaw; pipShocked passes 8 instead. The moment's
 * type is taken from drawPerson, so the two can't drift apart.
 */
const draw = (c: typeof pip | typeof umbrella, moment: Parameters<typeof drawPerson>[1], yaw = stands.yaw) =>
  drawPerson(c, moment, yaw, stands.shadow, true);
/**
 * Every entry is a function, so nothing is drawn until it is asked for. In a pose, a hand is given
 * either as a pair of numbers or as a point to reach with a side.
 */
export const crowd = {
  pip: () => draw(pip, { pose: { near: [-24, 60], far: [30, 96], lean: 3 } }),
  pipShocked: () =>
    draw(
      pip,
      {
        pose: { near: { to: [-52, -94], side: -1 }, far: { to: [54, -94], side: 1 }, lean: 2, head: -7 },
        mood: { eyes: "wide", mouth: "o", brow: "worry" },
      },
      8,
    ),
  // No pose and no mood are given, so she is drawn as drawPerson does by default. Below, a copy of
  // her gets the bowl as its tool, whose popcorn is drawn before the bowl so that the rim covers
  // the lower pieces.
  dot: () => draw(umbrella, {}),
  dotHappy: () =>
    draw(
      { ...umbrella, tool: bowl },
      {
        pose: { near: { to: [-50, -58], side: -1 }, far: [150, -20], tool: -3 },
        mood: { eyes: "happy", mouth: "big" },
      },
    ),
};
