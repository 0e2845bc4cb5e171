// A slice a day: the pizza, the tub of ice, and who else would like a bite.
import { resting } from "../characters/creature";
import { drawCreature, drawPerson } from "../characters/draw";
import { pigeon } from "../characters/enemies/pigeon";
import type { Mood } from "../characters/head";
import { cook } from "../characters/heroes/cook";
import { courier } from "../characters/heroes/courier";
import { umbrella } from "../characters/heroes/umbrella";
import type { Person, Pose } from "../characters/person";
import { at, f, flat, oval, type Point, shape, stroke } from "../characters/shapes";
import { ice } from "../events/ice";
import { pizza } from "../events/pizza";
import type { Pictures } from "../pictures";
import type { Drawing } from "../svg";

const wheel = () =>
  stroke("M0,12V-30", 15) +
  stroke("M0,12V-30", 7, "#F0433A") +
  shape(oval(0, -56, 29), "#DCE7F0", { line: 6, dark: [5, 5] }) +
  shape(oval(0, -56, 6), "#F0433A", { line: 4, plain: true });
const FORK = "M0,10V-58M-11,-84V-68Q-11,-56 0,-56Q11,-56 11,-68V-84M0,-84V-58";
const fork = () => stroke(FORK, 13) + stroke(FORK, 5, "#DCE7F0");
const knife = () =>
  stroke("M0,10V-30", 13) +
  stroke("M0,10V-30", 5, "#DCE7F0") +
  shape("M-8,-30V-84Q12,-76 10,-30Z", "#DCE7F0", { line: 5, dark: [2, 2] });

/** Somebody at the table: the ground between the feet is at the middle of the lower edge. */
const guest =
  (who: Person, pose: Partial<Pose>, mood: Mood, size: number, yaw = 20, flip = 1) =>
  (): Drawing => ({
    svg: at(0, 0, 0, drawPerson(who, { pose, mood }, yaw, false, true), size, size * flip),
    x: -160,
    y: -330,
    w: 320,
    h: 330,
  });

/** A string of melted cheese from the slice to his beak; places are counted from the middle of the pizza. */
const string = (a: Point, b: Point) => {
  const d = `M${a.map(f)}Q${f((a[0] + b[0]) / 2)},${f((a[1] + b[1]) / 2 + 30)} ${b.map(f)}`;
  return stroke(d, 20) + stroke(d, 11, "#FFDF70") + flat(oval(...a, 12, 10), "#FFDF70");
};
const beak = (open: number) =>
  at(272, 508, 16, drawCreature(pigeon, { ...resting, strike: -0.4, open }, "side", true), 0.95, -0.95);
const greedy = (draw: () => string) => (): Drawing => ({ svg: draw(), x: 90, y: 330, w: 290, h: 220 });

export default {
  ...pizza,
  ...ice,
  "tex/week/cook": guest(
    { ...cook, tool: wheel, farTool: undefined },
    { near: [-118, -34], far: [40, 60], tool: -10, head: 4 },
    { mouth: "big" },
    1.36,
  ),
  "tex/week/umbrella": guest(
    { ...umbrella, tool: undefined, behind: undefined, holdsFar: false },
    { near: [-60, -96], far: [56, 100], head: -4 },
    { eyes: "happy", mouth: "big" },
    1.36,
    20,
    -1,
  ),
  "tex/week/courier": guest(
    { ...courier, tool: fork, farTool: knife, behind: undefined, before: undefined, holdsFar: false, fist: undefined },
    { near: [-128, -44], far: [118, 52], tool: -14, farTool: 16, head: -2 },
    { mouth: "big", brow: "up" },
    1.2,
    26,
  ),
  "tex/week/beak": greedy(() => beak(0)),
  "tex/week/beakPulls": greedy(() => string([118, 374], [222, 391]) + beak(0.3)),
} satisfies Pictures;
