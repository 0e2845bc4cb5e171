// The shop as it is seen under a dialog's awning, 674 wide: somebody behind a counter or a belt, and what lies on it.
import { resting } from "./characters/creature";
import { drawCreature } from "./characters/draw";
import { pigeon } from "./characters/enemies/pigeon";
import { raccoon } from "./characters/enemies/raccoon";
import { cook } from "./characters/heroes/cook";
import { sugar } from "./characters/heroes/sugar";
import { P } from "./characters/palette";
import { at, flat, INK, oval, shape, stroke } from "./characters/shapes";
import { someone } from "./hosts";
import type { Pictures } from "./pictures";
import { rays } from "./pieces/cells";
import { clip, type Drawing, rect, times } from "./svg";
import { emoji } from "./symbols";

const W = 674;
/** From the table to the lower edge, and the height of the usual one. */
const [FRONT, H] = [66, 262];

interface Scene {
  h?: number;
  wall: string;
  seam: string;
  /** From the left end of the table's top: what is behind it, the table, and what stands on it. */
  behind?: string;
  table: string;
  on?: string;
}
export const scene = ({ h = H, wall, seam, behind = "", table, on = "" }: Scene): Drawing => ({
  svg:
    clip(
      rect(0, 0, W, h, 0, "#000"),
      rect(0, 0, W, h, 0, wall) +
        times(15, (i) => rect(i * 46 + 20, 0, 4, h, 0, seam)) +
        rect(0, 40, W, 40, 0, "#5A1646", 0.16) +
        at(0, h - FRONT, 0, behind + table + on),
    ) + rect(0, h - 4, W, 4, 0, INK),
  w: W,
  h,
  drawn: { x: -200, y: -200, w: 1100, h: 700 },
});
export const counterTop =
  rect(0, -4, W, 70, 0, INK) +
  rect(0, 0, W, 22, 0, "#EDB878") +
  rect(0, 0, W, 5, 0, "#FFFFFF", 0.35) +
  rect(0, 22, W, 4, 0, INK) +
  rect(0, 26, W, 40, 0, "#C98845");
const beltTop =
  rect(0, -4, W, 70, 0, INK) +
  rect(0, 0, W, 34, 0, "#6A5A78") +
  rect(0, 0, W, 5, 0, "#9C8BAA") +
  times(18, (i) => stroke(`M${i * 40 + 6},6l-10,26`, 4, "#57486A")) +
  rect(0, 34, W, 4, 0, INK) +
  rect(0, 38, W, 30, 0, "#C9D2DA") +
  times(15, (i) => flat(oval(i * 48 + 12, 50, 5), "#8D97A2"));

const jar = (x: number, y: number, colour: string, symbol: string) =>
  at(
    x,
    y,
    0,
    shape("M-20,-40H20Q26,-36 26,-28V0H-26V-28Q-26,-36 -20,-40Z", colour, { line: 5, dark: [4, 3] }) +
      shape("M-21,-50H21V-40H-21Z", "#C98845", { line: 5, plain: true }) +
      at(0, -18, 0, emoji(symbol, 30, 3)),
  );
const paw = (x: number) =>
  at(
    x,
    4,
    0,
    shape("M-13,-8Q-13,-16 0,-16Q13,-16 13,-8V6Q13,12 0,12Q-13,12 -13,6Z", "#4A4152", { line: 5, dark: [2, 2] }) +
      stroke("M-4,3v8M4,3v8", 3),
  );
/** Whoever sells stands on the left; the goods come on the counter. Somebody else shops without money. */
const counter = () =>
  scene({
    wall: "#8FD0C4",
    seam: "#7CC0B4",
    behind:
      rect(430, -60, 260, 14, 0, INK) +
      rect(430, -56, 260, 7, 0, "#C98845") +
      jar(560, -60, "#FFE1A6", "cookie") +
      jar(630, -60, "#F7B7C8", "candy") +
      someone(sugar, 168, 80, 1.14, { near: [-70, -50] }, { eyes: "happy", mouth: "big", brow: "up" }, 24),
    table: counterTop,
    on:
      at(
        610,
        8,
        0,
        clip(
          rect(-70, -140, 140, 136, 0, "#000"),
          at(0, 76, 0, drawCreature(raccoon, resting, "front", false), 0.96, -0.96),
        ),
      ) +
      paw(582) +
      paw(636),
  });

const lamp = (x: number) =>
  stroke(`M${x},-200V-130`, 4) +
  at(
    x,
    -112,
    0,
    shape(oval(0, 0, 24, 20), P.red, {
      line: 5,
      dark: [4, 4],
      inside: stroke("M-10,-24V24M10,-24V24", 3, "#C22D26"),
    }) + shape("M-9,-24H9V-18H-9Z", P.yellow, { line: 3, plain: true }),
  );
const belt = () => scene({ wall: "#F5B56B", seam: "#EBA558", behind: lamp(214) + lamp(460), table: beltTop });
/** Whoever stands behind the belt, in a picture as large as it. */
const behindBelt = (who: () => string) => (): Drawing => ({
  svg: clip(rect(0, 0, W, H - FRONT - 4, 0, "#000"), at(0, H - FRONT, 0, who())),
  w: W,
  h: H,
  drawn: { x: -200, y: -200, w: 1100, h: 700 },
});
const plate = (): Drawing => ({
  svg:
    flat(oval(70, 26, 64, 9), INK, 0.25) +
    shape("M6,10Q8,26 40,28H100Q132,26 134,10Z", "#FFFFFF", {
      line: 5,
      dark: [6, 4],
      inside: rect(0, 13, 140, 4, 0, "#4A90E2"),
    }),
  w: 140,
  h: 36,
});

/** Of the stage's floor; whoever stands there stands 40 above its lower edge. */
const BOARDS = 70;
/** A stage for the people a dialog is about: light falls on its middle. */
const stage = (wall: string, beam: string, behind = "", h = H): Drawing => ({
  svg:
    clip(
      rect(0, 0, W, h, 0, "#000"),
      rect(0, 0, W, h, 0, wall) +
        rays(W / 2, 170, 460, beam, { count: 14 }) +
        rect(0, 40, W, 34, 0, "#5A1646", 0.16) +
        behind +
        rect(0, h - BOARDS, W, BOARDS, 0, INK) +
        rect(0, h - BOARDS + 4, W, BOARDS, 0, "#DE9C55") +
        rect(0, h - BOARDS + 4, W, 5, 0, "#F6C88C") +
        times(8, (i) =>
          stroke(`M${337 + (i - 3.5) * 84},${h - BOARDS + 10}L${337 + (i - 3.5) * 112},${h}`, 4, "#C07C36"),
        ) +
        flat(oval(W / 2, h - 34, 290, 22), "#FFE9B0", 0.4),
    ) + rect(0, h - 4, W, 4, 0, INK),
  w: W,
  h,
  drawn: { x: -200, y: -200, w: 1100, h: 700 },
});
const bulbs = () =>
  stroke(`M0,74Q${W / 2},124 ${W},74`, 4) +
  times(9, (i) => {
    const x = 38 + i * 75;
    const y = 90 + 25 * (1 - ((x - W / 2) / (W / 2)) ** 2);
    return (
      flat(oval(x, y, 19), "#FFF3A8", 0.4) +
      shape(oval(x, y, 9, 10), i % 2 ? "#FFE483" : "#FF9C8A", { line: 4, plain: true })
    );
  });
/** Where a whole team stands, in two rows. */
const RING = 356;
const ropes = () => {
  const floor = RING - BOARDS;
  const rope = (y: number, colour: string) =>
    stroke(`M-10,${y}H${W + 10}`, 13) + stroke(`M-10,${y}H${W + 10}`, 6, colour);
  return (
    rope(104, "#FFF4DC") +
    rope(150, "#F0433A") +
    [30, W - 30]
      .map((x) => shape(`M${x - 13},80H${x + 13}V${floor}H${x - 13}Z`, "#4A90E2", { line: 5, dark: [4, 0] }))
      .join("") +
    flat(`M0,${floor - 74}H${W}V${floor}H0Z`, INK) +
    flat(`M0,${floor - 70}H${W}V${floor}H0Z`, "#C98845") +
    flat(`M0,${floor - 70}H${W}v5H0Z`, "#E9B06E")
  );
};

/** The board outside a snack bar; what matters most is written on it. */
const chalk = (): Drawing => ({
  svg:
    rect(0, 5, 120, 115, 18, INK, 0.22) +
    rect(0, 0, 120, 115, 18, INK) +
    rect(4, 4, 112, 107, 14, "#A9682F") +
    rect(16, 4, 88, 4, 2, "#D9A066") +
    rect(12, 13, 96, 89, 8, INK) +
    rect(15, 16, 90, 83, 6, "#35564C") +
    rect(15, 16, 90, 6, 3, "#27423A"),
  w: 120,
  h: 120,
  slice: [30, 30, 30, 34],
});

export const underAwning: Pictures = {
  "tex/ui/host/counter": counter,
  // Everything comes by on plates; at its end somebody waits for what is left.
  "tex/ui/host/belt": belt,
  "tex/ui/host/atBelt/cook": behindBelt(() =>
    someone(cook, 86, 54, 0.84, { near: [-46, 20], far: [86, 50], tool: 12 }, {}, 30),
  ),
  "tex/ui/host/atBelt/pigeon": behindBelt(() =>
    at(606, 10, 0, drawCreature(pigeon, resting, "front", false), 0.78, -0.78),
  ),
  "tex/ui/host/plate": plate,
  "tex/ui/host/chalk": chalk,
  "tex/ui/host/stage": () => stage("#8B5FD0", "#A07ADF", bulbs()),
  "tex/ui/host/ring": () => stage("#5E86C9", "#7CA0DC", ropes(), RING),
};
