// The float that carries gun and heroes, and what belongs to it.
import { C } from "../colours";
import { at, circle, clip, type Drawing, line, path, rect } from "../svg";
import { text } from "../text";
import type { Frame } from "./effects";

interface Float {
  /** Half the width and height of the deck. */
  w: number;
  h: number;
  skirt: string;
  sign?: string;
}
const floats: Record<number, Float> = {
  1: { w: 186, h: 100, skirt: "#C22D26", sign: "营业中" },
  2: { w: 200, h: 108, skirt: "#2E8B2B", sign: "生意旺" },
  3: { w: 214, h: 118, skirt: "#2A6DB5", sign: "老字号" },
  4: { w: 282, h: 104, skirt: "#8A62B5", sign: "摆摊啦" },
};
/** How far above the bunker's point the middle of its deck lies. */
const deckHeight = 116;

/** The float that carries the gun and the heroes; its wheels turn with the pictures. */
function bunker(n: number, frame: number, signed = true): string {
  const { w: W, h: H, skirt, sign } = floats[n]!;
  const deck = `M${-W} -20Q${-W + 6} ${-H} ${-W + 96} ${-H}H${W - 96}Q${W - 6} ${-H} ${W} -20V40Q${W - 6} ${H} ${W - 86} ${H}H${-W + 86}Q${-W + 6} ${H} ${-W} 40Z`;
  const edge = { stroke: C.ink, "stroke-width": 10, "stroke-linejoin": "round" };
  const wheel = (x: number) =>
    at(
      x,
      H + 32,
      circle(0, 0, 34, C.ink) +
        circle(0, 0, 26, "#5C5470") +
        circle(0, 0, 13, "#FFC629") +
        line("M0-9V9M-9 0H9", 4, C.ink),
      { turn: frame * 22.5 },
    );
  const count = Math.round((2 * W) / 44);
  const white = Array.from({ length: count }, (_, i) => rect(-W + (i * 2 * W) / count, 20, W / count, 160, 0, C.cream));
  const boards = Array.from({ length: 7 }, (_, i) => rect(-W, -H + i * 36, 2 * W, 5, 0, "#B8742F"));
  const ends = Array.from({ length: 12 }, (_, i) =>
    rect(-W + ((i * 97) % (2 * W - 30)) + 20, -H + (i % 7) * 36, 5, 36, 0, "#B8742F"),
  );
  const board =
    sign && signed
      ? rect(-74, H - 6, 148, 50, 12, C.ink) +
        rect(-69, H - 1, 138, 40, 8, "#54305F") +
        at(0, H + 18, text(sign, { size: 28, fill: "#FFE483", outline: "#F0433A", width: 5, room: 128 }))
      : "";
  return at(
    0,
    -deckHeight,
    wheel(-W * 0.65) +
      wheel(W * 0.65) +
      `<g transform="translate(0 46)">${path(deck, C.ink, edge)}${path(deck, skirt)}</g>` +
      clip(
        `<path transform="translate(0 46)" d="${deck}"/>`,
        white.join("") + rect(-W, H + 32, 2 * W, 20, 0, C.ink, 0.18),
      ) +
      path(deck, C.ink, edge) +
      path(deck, "#D9964F") +
      clip(
        `<path d="${deck}"/>`,
        boards.join("") + ends.join("") + path(deck, "none", { stroke: "#F0B873", "stroke-width": 14 }),
      ) +
      board,
  );
}
/** Standing still and without words, for screens; its deck is 260 above the lower edge. */
export const stall = (n: number): Drawing => ({
  svg: bunker(n, 0, false),
  x: -240,
  y: -250,
  w: 480,
  h: 300,
});
const under = (n: number) => {
  const w = floats[n]!.w + 10;
  return `<ellipse cy="${floats[n]!.h + 20 - deckHeight}" rx="${w}" ry="44" fill="${C.ink}"/>`;
};
const mats = ["#F0433A", "#5AA9F2", "#5CC84B", "#FFC629", "#A45DE0", "#FF8A2B"].map(
  (colour) =>
    `<ellipse rx="34" ry="13" fill="${C.ink}"/><ellipse rx="30" ry="10" fill="${colour}"/><ellipse rx="20" ry="6" fill="none" stroke="#fff" stroke-opacity=".7" stroke-width="3"/>`,
);
const rolling = (n: number) => Array.from({ length: 20 }, (_, i) => () => bunker(n, i % 4));
/** Each bunker with its shadow; the last with the mats that heroes stand on. */
export const bunkers: Record<string, Record<string, Frame[]>> = {
  bunker1: { bunker1: rolling(1), bs1: Array(20).fill(under(1)) },
  bunker2: { bunker2: rolling(2), bs2: Array(20).fill(under(2)) },
  // A wide one, for heroes in a row.
  bunker_zyb: { bunker_zyb: rolling(4), bs_zyb: Array(20).fill(under(4)) },
  bunker3: { bunker3: rolling(3), bs3: Array(20).fill(under(3)), bobj3: mats },
};

/** The bubble over a guarded bunker, and its shine: clear in the middle, where the heroes are. */
export const shields = {
  shield1: (): Drawing => ({
    svg: [
      [232, 208, 0.1, 10, 1],
      [214, 190, 0, 26, 0.25],
    ]
      .map(
        ([rx, ry, fill, wide, alpha]) =>
          `<ellipse cx="240" cy="216" rx="${rx}" ry="${ry}" fill="#9BE6FF" fill-opacity="${fill}" stroke="#C9F3FF" stroke-width="${wide}" stroke-opacity="${alpha}"/>`,
      )
      .join(""),
    w: 480,
    h: 432,
  }),
  shield2: (): Drawing => ({
    svg: line("M56 156Q86 66 190 38M400 330Q436 280 440 220M46 214v12", 14, "#FFFFFF"),
    w: 480,
    h: 432,
  }),
  /** A piece of the shutter before the tower's next floor. */
  shutter: (): Drawing => ({
    svg:
      rect(0, 0, 120, 60, 0, C.ink) +
      rect(0, 5, 120, 50, 0, "#C9D3DC") +
      rect(0, 5, 120, 8, 0, "#EEF3F7") +
      rect(0, 43, 120, 12, 0, "#98A7B6"),
    w: 120,
    h: 60,
  }),
};
