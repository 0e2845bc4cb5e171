/*
 * Describes one person as data, with functions that draw hair, coat and the big tool as SVG. Hair
 * and details ask the view where an angle lies, so they shift when the head turns. The tool is
 * drawn around the grip at 0,0, which is why its shaft runs up to -78 and its hook hangs below.
 */
import { cap } from "../head";
import { P } from "../palette";
import type { Person } from "../person";
import { f, flat, oval, shape, stroke } from "../shapes";

export const umbrella: Person = {
  iris: "#5FA83F",
  details: (v) =>
    stroke(
      `M${f(v.on(-50).x)},19l3,-5M${f(v.on(-44).x)},20l3,-5M${f(v.on(30).x)},20l3,-5M${f(v.on(36).x)},19l3,-5`,
      2.2,
      "#E0605A",
    ),
  attack: "thrust",
  noEars: true,
  skin: P.pale,
  eyes: "lash",
  brow: "calm",
  mouth: "smile",
  body: { shoulders: 19, belly: 34, height: 52, colour: P.yellow, hem: 14, leg: 15 },
  pants: P.pale,
  shoe: P.green,
  sleeveColour: P.yellow,
  shoeWidth: 12,
  // The two buns sit at 118 degrees to either side, and just their x follows the view; the height
  // stays 22.
  hairBack: (v) =>
    [-1, 1]
      .map((t) => {
        const b = v.on(t * 118, 50);
        return shape(oval(b.x, 22, 15, 17), "#8A5078");
      })
      .join(""),
  hair: (v) =>
    cap(
      v.yaw,
      "#8A5078",
      [
        [-180, 26],
        [-110, 30],
        [-84, 22],
        [-70, -4],
        [-46, -12],
        [-20, -13],
        [0, -14],
        [20, -13],
        [46, -12],
        [70, -4],
        [84, 22],
        [110, 30],
      ],
      { radius: 45, top: 48, round: true },
    ),
  // The brackets around the choice are needed: without them the white band would belong to the
  // front alone and be lost from behind.
  wear: (v) =>
    (v.back
      ? ""
      : stroke("M4,-54V20", 3, "#C77D0A") + [-36, -22, -8].map((y) => flat(oval(10, y, 3.4), P.white)).join("")) +
    flat("M-50,2H50V6H-50Z", P.white, 0.8),
  // The canopy comes after the shaft and hides its upper end. The white panels run down to -60,
  // past the scalloped edge, and are cut off there because they are drawn inside the shape.
  tool: () =>
    stroke("M0,14V-78", 10) +
    stroke("M0,14V-78", 3, P.steel) +
    stroke("M0,14q0,10 9,8", 9) +
    stroke("M0,14q0,10 9,8", 3, P.wood) +
    shape(
      "M-84,-66C-80,-112 -44,-134 0,-134C44,-134 80,-112 84,-66Q70,-78 56,-66Q42,-80 28,-66Q14,-80 0,-66Q-14,-80 -28,-66Q-42,-80 -56,-66Q-70,-78 -84,-66Z",
      P.red,
      {
        dark: [9, 0],
        inside: flat(
          "M0,-134C-30,-120 -30,-80 -28,-60H-58C-58,-90 -40,-122 0,-134ZM0,-134C30,-120 30,-80 28,-60H58C58,-90 40,-122 0,-134Z",
          P.white,
        ),
      },
    ) +
    shape(oval(0, -137, 5), P.yellow, { plain: true }),
  stand: { near: [-52, 130], far: [50, 62], tool: -14, lean: 2, head: 3, nearLeg: [-8, 2], farLeg: [17, -12] },
  toolUnder: true,
};
