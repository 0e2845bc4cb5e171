// Flossie: cotton candy all the way.
import { P } from "../characters/palette";
import type { Person } from "../characters/person";
import { at, curls, flat, shape, stroke } from "../characters/shapes";

export const flossie: Person = {
  skin: P.pale,
  eyes: "wink",
  brow: "up",
  mouth: "smile",
  browColour: "#C76CA6",
  iris: "#4A90E2",
  noEars: true,
  body: { shoulders: 19, belly: 27, height: 52, colour: "#7BD8E8", hem: 14, leg: 15 },
  pants: P.pale,
  shoe: P.white,
  sleeveColour: "#7BD8E8",
  hairBack: () => shape(curls(0, -34, 62, 54, 11), "#FF9EC8", { dark: [8, 8] }),
  hair: () =>
    shape(
      "M-46,14A14,14 0 0,1 -58,-8A16,16 0 0,1 -56,-38A18,18 0 0,1 -38,-64A20,20 0 0,1 -6,-82A20,20 0 0,1 28,-76A19,19 0 0,1 52,-54A17,17 0 0,1 60,-24A15,15 0 0,1 48,12A11,11 0 0,1 36,-8A13,13 0 0,1 14,-15A13,13 0 0,1 -8,-16A13,13 0 0,1 -30,-10A13,13 0 0,1 -46,14Z",
      "#FFB3D6",
      { dark: [7, 6], inside: stroke("M-34,-34q4,-20 24,-24M0,-34q14,-14 30,-2M-14,-64q14,-8 26,0", 5, "#FFE0EF") },
    ),
  hat: () => at(34, -66, 14, stroke("M0,0V-36", 9) + stroke("M0,0V-36", 4, P.cream)),
  wear: (v) => (v.back ? "" : flat("M-20,-30H26V30H-20Z", P.white)),
  tool: () =>
    stroke("M0,14V-26", 9) +
    stroke("M0,14V-26", 3.5, P.cream) +
    shape(curls(0, -44, 22, 24, 8), "#B9E4FF", { dark: [4, 4] }),
  stand: { near: [-70, -50], far: [56, 84], tool: -12, head: -4 },
};
