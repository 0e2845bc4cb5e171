// Where things are found, and the medals of the first three.
import { heroes } from "../characters/cast";
import { resting } from "../characters/creature";
import { drawCreature } from "../characters/draw";
import { pigeon } from "../characters/enemies/pigeon";
import { near } from "../characters/portraits";
import { C, faces } from "../colours";
import type { Pictures } from "../pictures";
import { at, circle, clip, type Drawing, line, path, rect } from "../svg";
import { emoji } from "../symbols";
import { text } from "../text";

/**
 * Draws a signpost scene and three rank medals as SVG, stored under texture names as functions, so
 * a picture is built only when its function is called. The scene is painted back to front inside
 * one clip, and W and H set both that clip and the size it reports. The medals share one builder
 * that differs only in colours and number.
 */
const [W, H] = [602, 156];

/** A board that points to one side, with what is sold there. */
function board(w: number, way: 1 | -1, fill: string, what: string): string {
  // The sign of way flips both the body and the tip, so one path serves both directions: w 104
  // with way 1 gives x 52 and tip 70, w 96 with way -1 gives x -48 and tip -66. The icon is added
  // afterwards at the centre and is not mirrored.
  const [x, tip] = [(way * w) / 2, (way * (w + 36)) / 2];
  return (
    path(`M${-x},-19H${x}L${tip},0L${x},19H${-x}Z`, fill, {
      stroke: C.ink,
      "stroke-width": 5,
      "stroke-linejoin": "round",
    }) + at(0, 0, emoji(what, 30))
  );
}

/** Every sign of the post points somewhere else. Pip has turned the map around twice; the pigeon knows, and says nothing. */
function where(): Drawing {
  // Ink first, wood over it: the narrower wood leaves 4 of ink on each side as an outline. The
  // boards come last so they cover the pole.
  const post =
    rect(-9, -118, 18, 140, 5, C.ink) +
    rect(-5, -115, 10, 137, 3, C.wood) +
    at(6, -92, board(104, 1, "#F9C74F", "coin"), { turn: -5 }) +
    at(-8, -48, board(96, -1, "#7CC6F2", "package"), { turn: 4 }) +
    at(4, -6, board(88, 1, "#93DB9B", "puzzle-piece"), { turn: -2 });
  const map =
    rect(-42, -28, 84, 56, 6, C.ink) +
    rect(-38, -24, 76, 48, 4, "#FFFDF5") +
    line("M-28,-8Q-10,-20 2,-4T28,-10", 4, C.tan) +
    line("M18,8L28,18M28,8L18,18", 5, C.red);
  // The remainder of i by 3 lifts the roofs in turn, to y 56, 38 and 20. The sixth house ends at
  // 512 + 86 = 598, just inside W.
  const houses = [0, 1, 2, 3, 4, 5]
    .map((i) => rect(12 + i * 100, 56 - (i % 3) * 18, 86, 110, 8, i % 2 ? "#C4E2EC" : "#D3EBF2"))
    .join("");
  return {
    svg: clip(
      rect(0, 0, W, H, 20, "#000"),
      rect(0, 0, W, H, 0, "#E4F4F8") +
        houses +
        rect(0, H - 24, W, 24, 0, "#EBD6AC") +
        at(350, 138, post) +
        at(120, 190, near(heroes.courier), { scale: 0.92 }) +
        at(196, 118, map, { turn: -14 }) +
        at(226, 48, text("?", { size: 54, fill: C.white, outline: C.ink, width: 11 }), { turn: 12 }) +
        at(508, 140, drawCreature(pigeon, resting, "front"), { scale: 0.62 }),
    ),
    w: W,
    h: H,
    drawn: { x: 0, y: 0, w: W, h: H + 60 },
  };
}

/** Gold, silver and bronze, on a ribbon. */
const metals = [
  [faces.main.face, faces.main.lip],
  ["#DCE3E8", "#97A3AC"],
  ["#E8A56B", "#A9622B"],
] as const;
/**
 * Ranks count from 1 and metals from 0, hence the subtraction; the type of rank keeps the index in
 * range.
 */
const medal = (rank: 1 | 2 | 3) => (): Drawing => {
  const [face, lip] = metals[rank - 1]!;
  const ribbon = (turn: number) => at(40, 44, rect(-12, 0, 24, 38, 2, C.ink) + rect(-8, 0, 16, 34, 0, C.red), { turn });
  // The face sits 2 higher than the lip, so the lip shows 5 wide below and only 1 above, which
  // makes the coin look thick. Drawn after the ribbons, it hides where they meet.
  const coin = circle(40, 34, 32, C.ink) + circle(40, 34, 28, lip) + circle(40, 32, 25, face);
  return {
    svg:
      ribbon(24) +
      ribbon(-24) +
      coin +
      at(40, 32, text(String(rank), { size: 34, fill: C.white, outline: C.ink, width: 7 })),
    w: 80,
    h: 84,
  };
};

export default {
  "tex/scene/where": where,
  "tex/ui/rank/1": medal(1),
  "tex/ui/rank/2": medal(2),
  "tex/ui/rank/3": medal(3),
} satisfies Pictures;
