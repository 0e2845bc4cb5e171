/*
 * Describes one person whose hair, glasses and fans are drawn here instead of by the shared head
 * code. The curls behind the head are used in every view and serve again as the hair when she is
 * seen from the back, where they get a lighter colour and highlights. The eyes are switched off
 * because the hat function puts dark glasses in their place. One fan function serves both hands.
 */
import { P } from "../palette";
import type { Person, View } from "../person";
import { curls, f, flat, oval, rad, shape, stroke } from "../shapes";

const curlsBehind = (v: View) =>
  shape(curls(0, -19, 53, 43, 11), v.back ? "#A34A82" : "#8A3A6E", {
    inside: v.back ? stroke("M-30,-30q8,-10 14,0M0,-42q8,-8 14,0M20,-14q8,-8 12,2M-20,4q8,-10 14,0", 4, "#C76CA6") : "",
  });

/** Her fans, opened to nearly a half circle. */
function fan(): string {
  // Six ribs run from -120 to -60 in steps of 12; y points down, so -90 is straight up. The first
  // ends at x -31, y -49.7.
  const ribs = Array.from({ length: 6 }, (_, i) => {
    const a = rad(-120 + 12 * i);
    return stroke(`M0,4L${f(Math.cos(a) * 62)},${f(4 + Math.sin(a) * 62)}`, 3);
  });
  return (
    shape("M0,6L-46,-36Q-30,-66 0,-68Q30,-66 46,-36Z", P.red, {
      inside: flat("M-60,-80H60V-52Q0,-76 -60,-40Z", P.yellow),
    }) + ribs.join("")
  );
}

export const dancer: Person = {
  // Lies at y 17, level with the corners of the big mouth: 3 + 20 - 6.
  details: (v) => stroke(`M${f(v.on(2).x - 13)},17Q${f(v.on(2).x)},13 ${f(v.on(2).x + 14)},17`, 3, "#E0346A"),
  skin: "#FBCBA0",
  brow: "up",
  eyes: "none",
  mouth: "big",
  browColour: "#7A2E5A",
  body: { shoulders: 23, belly: 31, height: 52, colour: "#F0539A", leg: 19 },
  pants: "#5A2F8A",
  shoe: P.white,
  sleeveColour: "#F0539A",
  hairBack: curlsBehind,
  noEars: true,
  hair: (v) =>
    v.back
      ? curlsBehind(v)
      : shape(
          "M-44,14A13,13 0 0,1 -54,-8A14,14 0 0,1 -49,-33A15,15 0 0,1 -28,-52A16,16 0 0,1 0,-60A16,16 0 0,1 28,-52A15,15 0 0,1 49,-33A14,14 0 0,1 54,-8A11,11 0 0,1 44,8A11,11 0 0,1 34,-9A12,12 0 0,1 14,-14A12,12 0 0,1 -8,-15A12,12 0 0,1 -28,-9A12,12 0 0,1 -44,14Z",
          "#A34A82",
          { inside: stroke("M-34,-30q8,-10 14,0M-6,-42q8,-8 14,0M20,-34q8,-8 12,2", 4, "#C76CA6") },
        ),
  hat: (v) => {
    if (v.back) return "";
    // The same 26 to either side that face() uses for eyes, so the glasses sit where the eyes
    // would be.
    const a = v.on(-26);
    const b = v.on(26);
    const pearl = (angle: number) => shape(oval(v.on(angle).x, 22, 5), P.white, { line: 3, dark: [1, 2] });
    // The right glass narrows with its k, from about 13 at yaw 0 to 8 at yaw 40, as it nears the
    // edge; the left one stays at 14. Earrings appear only in a close view.
    return (
      (v.close ? pearl(-76) + pearl(70) : "") +
      shape(oval(a.x, 4, 14, 11), P.black, {
        line: 4,
        plain: true,
        inside: flat("M-30,-20L10,-20L-20,20Z", "#FFFFFF", 0.25),
      }) +
      shape(oval(b.x, 4, 4 + 10 * b.k, 11), P.black, { line: 4, plain: true }) +
      stroke(`M${f(a.x + 13)},1h4`, 4)
    );
  },
  wear: () => flat("M-50,-6H50V0H-50Z", P.yellow),
  tool: fan,
  farTool: fan,
  stand: { near: [-60, -60], far: [64, 60], tool: -34, farTool: 34, nearLeg: [-10, 4], farLeg: [26, -50] },
};
