// The events and the treats: their room, and what happens there.
import { resting } from "../characters/creature";
import { drawCreature, drawPerson } from "../characters/draw";
import { raccoon } from "../characters/enemies/raccoon";
import { fixer } from "../characters/heroes/fixer";
import { view } from "../characters/person";
import { dome } from "../characters/props";
import { at, box, flat, INK, oval, shape, starPath, stroke } from "../characters/shapes";
import { room } from "../events/room";
import type { Pictures } from "../pictures";
import type { Drawing } from "../svg";

/**
 * The fixer's own tool, so a change to it shows up here as well. The crate fans out six of them:
 * the first stands at x = -93, turned by -31, and every second one is 18 higher. The crate's front
 * is painted after them and hides their lower ends, and a small one at 0.52 goes on its label.
 */
const drill = (x: number, y: number, turn: number, scale = 0.9) => at(x, y, turn, fixer.tool!(view(fixer, 0)), scale);
/**
 * The front of the crate. The lines between its boards and the posts at both sides have darker
 * browns of their own, which need to follow if this one changes.
 */
const PLANK = "#D39A5B";
/** Payday: as many as one can carry. */
const crate = () =>
  [-62, -38, -12, 14, 40, 62].map((turn, i) => drill(turn * 1.5, -118 - (i % 2) * 18, turn * 0.5, 1.05)).join("") +
  shape(box(-132, -124, 264, 134, 12), PLANK, {
    line: 7,
    dark: [10, 8],
    inside:
      stroke("M-140,-82H140M-140,-38H140", 5, "#A86A3A") +
      flat(box(-132, -124, 26, 134, 0), "#B9793F") +
      flat(box(106, -124, 26, 134, 0), "#B9793F") +
      [-119, 119].map((x) => [-104, -60, -16].map((y) => flat(oval(x, y, 5), INK, 0.6)).join("")).join(""),
  }) +
  shape(box(-62, -96, 124, 74, 10), "#FFF4DC", { line: 5, plain: true }) +
  drill(-2, -46, 62, 0.52);
/** Greedy for wages, too. He has never worked here. */
const worker = () =>
  drawCreature(raccoon, { ...resting, open: 0.2 }, "front", false) +
  at(0, -118, 0, dome("#FFC629", -16, { inside: flat("M-8,-60h16v60h-16z", "#FFE48A") }, 12)) +
  at(0, -94, 0, shape("M0,-2C-10,-12 -30,-10 -38,6C-26,10 -8,12 0,4C8,12 26,10 38,6C30,-10 10,-12 0,-2Z", "#5B3B26"));

const payday = (): Drawing => ({
  svg:
    at(360, 250, 0, flat(starPath(0, 0, 236, 16, 0.78), "#FFF3A8", 0.55)) +
    at(360, 372, 0, crate()) +
    at(
      146,
      446,
      0,
      drawPerson(
        fixer,
        { pose: { near: [-104, -62], far: [120, 40], tool: -22, head: 6, lean: -2 }, mood: { mouth: "big" } },
        24,
        false,
        true,
      ),
      1.24,
    ) +
    at(594, 400, 0, worker(), 1.25, -1.25),
  w: 720,
  h: 380,
  drawn: { x: -40, y: -60, w: 800, h: 440 },
});

/**
 * Payday is added after the room, so it would win over an entry of the same name. It is passed as
 * a function and isn't drawn here.
 */
export default { ...room, "tex/event/payday": payday } satisfies Pictures;
