/*
 * Describes one person as colours, measures and functions that return markup, with a tool for each
 * hand. Marks on the face and the moustache take their places from the view, so they follow the
 * turning head. Tools are drawn upwards from a grip near 0,0, and stand leans them apart by -24
 * and 24.
 */
import { cap } from "../head";
import { P } from "../palette";
import type { Person } from "../person";
import { short } from "../props";
import { at, f, flat, oval, shape, stroke } from "../shapes";

export const cook: Person = {
  iris: "#6B4A2E",
  details: (v) =>
    flat(oval(v.on(-48).x, 13, 7, 4), P.white, 0.8) +
    flat(oval(v.on(-40).x, 20, 3, 2), P.white, 0.8) +
    stroke(`M${f(v.on(42).x)},-2l5,-3M${f(v.on(42).x)},3l6,1`, 2.2, "#B5734A"),
  skin: "#FFC79A",
  brow: "up",
  nose: "big",
  mouth: "big",
  body: { shoulders: 27, belly: 40, height: 56, colour: P.white, leg: 21, arm: 18 },
  pants: "#6B7FA8",
  shoe: P.black,
  hips: 1.3,
  hair: (v) => cap(v.yaw, "#6B4A52", short, { radius: 44, top: 42 }),
  // Every point hangs on m.x, so the moustache slides sideways as one piece and keeps its width of
  // 50. Its middle ends at y 23, where face() centres the mouth, so the lower half of the mouth
  // stays clear.
  beard: (v) => {
    const m = v.on(0, 40);
    return shape(
      `M${f(m.x)},18Q${f(m.x + 12)},12 ${f(m.x + 25)},17Q${f(m.x + 13)},30 ${f(m.x)},23Q${f(m.x - 13)},30 ${f(m.x - 25)},17Q${f(m.x - 12)},12 ${f(m.x)},18Z`,
      "#4E343C",
      { line: 3, plain: true },
    );
  },
  // The band goes on after the puff to cover its lower edge at -24.
  hat: () =>
    shape("M-36,-24C-66,-48 -52,-86 -28,-78C-18,-98 20,-98 28,-80C54,-84 62,-48 36,-24Z", P.white, {
      inside: stroke("M-14,-30V-52M12,-30V-54", 4, "#D8C7D6"),
    }) + shape("M-38,-34Q0,-42 38,-34V-18Q0,-27 -38,-18Z", P.red, { dark: [2, 2] }),
  wear: (v) =>
    v.back
      ? ""
      : flat("M-28,-34H34V30H-28Z", P.red) +
        flat(oval(4, -14, 11, 9), P.cream) +
        stroke("M-2,-16q3,-4 6,0t6,0M-2,-11q3,-4 6,0t6,0", 2.5, P.red),
  // The pan is drawn around its own middle and then moved to -50. Its rim reaches down to -23 and
  // so covers the handle's end at -26.
  tool: () =>
    stroke("M0,8V-26", 11) +
    stroke("M0,8V-26", 3, P.wood) +
    at(
      0,
      -50,
      0,
      shape(oval(0, 0, 31, 27), P.black, { dark: [5, 5] }) +
        shape(oval(2, -2, 22, 18), "#7A6A82", { line: 0, plain: true }) +
        stroke("M-14,-4q6,-12 13,-2t14,-2M-12,6q6,-10 12,-2t14,-3", 5, P.yellow) +
        flat(oval(-8, -8, 4), P.green) +
        flat(oval(9, 7, 4), P.red),
    ),
  farTool: () =>
    stroke("M0,8V-34", 9) + stroke("M0,8V-34", 3, P.steel) + shape(oval(0, -40, 12, 9), P.steel, { dark: [2, 3] }),
  stand: { near: [-62, -50], far: [60, 70], tool: -24, farTool: 24 },
};
