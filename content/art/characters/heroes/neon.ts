/*
 * Describes a character with lopsided two-coloured hair and a glowing sign on a pole. The pink
 * half of the hair is laid inside the cap, and the two locks in `hat` repeat both colours on top.
 * Wear swaps a plain chevron on the back for a shirt front, a zip and two badges.
 */
import { cap } from "../head";
import { P } from "../palette";
import type { Person } from "../person";
import { tube } from "../props";
import { at, flat, oval, shape, starPath, stroke } from "../shapes";

export const neon: Person = {
  iris: "#2BB7A8",
  details: (v) =>
    shape(starPath(v.on(-44).x, 18, 7, 5, 0.5), "#43E0D0", { line: 2.2, plain: true }) +
    flat(oval(v.on(-56).x, 10, 2), "#FF6FC8"),
  noEars: true,
  skin: P.pale,
  brow: "sly",
  mouth: "smirk",
  browColour: "#5A3A9A",
  body: { shoulders: 20, belly: 21, colour: P.black },
  pants: "#6A4FB8",
  shoe: "#43E0D0",
  sleeveColour: P.black,
  // Unlike a mirrored cut, the two sides have different numbers: 40 at -130 but 20 at 130. Angles
  // run upwards from -180, so a new point goes between its neighbours and not at the end.
  hair: (v) =>
    cap(
      v.yaw,
      "#7B4FE0",
      [
        [-180, 34],
        [-130, 40],
        [-104, 30],
        [-90, 40],
        [-72, 14],
        [-50, -4],
        [-20, -14],
        [10, 2],
        [30, 10],
        [48, -2],
        [66, 6],
        [84, -8],
        [100, 8],
        [130, 20],
      ],
      { radius: 47, top: 52, inside: flat("M-60,-60H-8L-30,60H-60Z", "#FF6FC8") },
    ),
  hat: () =>
    shape("M-6,-48Q-26,-72 -40,-58Q-28,-56 -24,-44Z", "#FF6FC8", { dark: [2, 2] }) +
    shape("M12,-48Q6,-76 -14,-76Q-6,-66 -8,-48Z", "#7B4FE0", { dark: [2, 2] }),
  wear: (v) =>
    v.back
      ? stroke("M-12,-34L0,-16L12,-34", 6, "#43E0D0")
      : flat("M-9,-60L3,-20L15,-60Z", P.yellow) +
        stroke("M3,-22V20", 3, "#2E2433") +
        flat(oval(-11, -14, 4), "#FF6FC8") +
        flat(oval(13, -4, 3.5), "#43E0D0"),
  // The pole ends at -40 and the sign is centred higher, at -78; the bolt's lower tip reaches 38
  // below that centre, back to the top of the pole.
  tool: () =>
    stroke("M0,40V-40", 11) +
    stroke("M0,40V-40", 3, P.steel) +
    at(0, -78, 0, tube("M10,-48L-22,-4H14L-10,38", "#FF5FC0") + tube("M-32,-24a46,46 0 0,0 0,44", "#43E0D0")),
  stand: { near: [-70, 24], far: [34, -78], tool: -20, head: 5, lean: 3, nearLeg: [-14, 4], farLeg: [18, -8] },
};
