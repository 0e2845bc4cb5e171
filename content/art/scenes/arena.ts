// The arena: a ring of noodle ropes in the street, steamers for its best three, and order slips for who is next.
import { eaten, stack, steam, bun as steamed } from "../arena/steamers";
import { resting } from "../characters/creature";
import { drawCreature } from "../characters/draw";
import { bag } from "../characters/enemies/bag";
import { raccoon } from "../characters/enemies/raccoon";
import { sock } from "../characters/enemies/sock";
import { box, f, flat, INK, oval, shape, stroke, at as turned } from "../characters/shapes";
import { C, mix } from "../colours";
import type { Pictures } from "../pictures";
import { cap, type Metal, metals } from "../pieces/caps";
import { rays } from "../pieces/cells";
import { at, circle, type Drawing, rect } from "../svg";
import { emoji } from "../symbols";
import { hero, lookout, widths } from "../windows";

// ---- the ring; everything stands 80 lower than the horizon of the street
const [W, H, GROUND] = [720, 800, 640];
const houses = [
  [-20, 410, 130, "#8AB3E3"],
  [96, 370, 110, "#80AADD"],
  [520, 380, 110, "#80AADD"],
  [620, 420, 130, "#8AB3E3"],
  [196, 450, 70, "#8FB8E7"],
  [450, 446, 80, "#8FB8E7"],
] as const;
const panes = (x: number, y: number, w: number): string =>
  [0, 1, 2]
    .flatMap((i) =>
      [0, 1, 2, 3].map((j) =>
        (i * 7 + j * 3 + x) % 4
          ? flat(box(x + 14 + (i * (w - 28)) / 3, y + 22 + j * 44, 18, 24, 4), (i + j) % 3 ? "#A9CBF0" : "#FFE9A8")
          : "",
      ),
    )
    .join("");
const rope = (y: number): string =>
  [16, 8].map((width, i) => stroke(`M-10,${y}Q360,${y + 36} 730,${y}`, width, i ? "#FFE08A" : INK)).join("");
const crowd = (x: number, y: number, scale: number, who: string, flip = false): string =>
  `<g transform="translate(${x} ${y}) scale(${flip ? -scale : scale} ${scale})">${who}</g>`;
const cheering = { ...resting, strike: 1, open: 1 };
const TILE = 80;
const tiles = (rows: number): string =>
  Array.from({ length: rows * 9 }, (_, i) => {
    const [row, column] = [Math.floor(i / 9), i % 9];
    return (row + column) % 2 ? rect(column * TILE, row * TILE, TILE, TILE, 0, "#AFC0D6") : "";
  }).join("");

const ring = (): Drawing => ({
  svg:
    rect(0, 0, W, H, 0, "#97C0ED") +
    rays(360, 430, 1000, "#ACD0F5", { count: 14 }) +
    circle(360, 430, 206, "#CBE4FA") +
    circle(360, 430, 160, "#E6F3FE") +
    houses.map(([x, y, w, wall]) => flat(box(x, y, w, 400, 10), wall) + panes(x, y, w)).join("") +
    rect(0, GROUND, W, H - GROUND, 0, "#B9C8DC") +
    at(0, GROUND, tiles(2)) +
    rect(0, GROUND - 3, W, 6, 0, C.ink) +
    crowd(246, 626, 0.98, drawCreature(raccoon, { ...cheering, open: 0.6 }, "front", false)) +
    crowd(40, 640, 0.82, drawCreature(sock, cheering, "front", false)) +
    crowd(690, 640, 0.8, drawCreature(bag, cheering, "front", false), true) +
    rope(532) +
    rope(578),
  w: W,
  h: H,
  drawn: { x: -700, y: -700, w: 2200, h: 2200 },
});
const floor = (): Drawing => ({ svg: rect(0, 0, W, 2 * TILE, 0, "#B9C8DC") + tiles(2), w: W, h: 2 * TILE });

const bulbs = ["#FFE483", "#FF8F7F", "#A2EB84", "#A5D5FF"];
/** Between two nails and a third one. */
function lights(): Drawing {
  const at = (half: number, t: number) => [half * 360 + 360 * t, 6 + 88 * t * (1 - t)] as const;
  const wire = [0, 1].map((half) => `M${Array.from({ length: 25 }, (_, i) => at(half, i / 24).map(f)).join("L")}`);
  const hung = [0, 1].flatMap((half) =>
    Array.from({ length: 6 }, (_, i) => {
      const [x, y] = at(half, (i + 0.5) / 6);
      const colour = bulbs[i % bulbs.length]!;
      return (
        flat(oval(x, y + 17, 24), colour, 0.22) +
        shape(oval(x, y + 17, 11, 13), colour, { line: 4, dark: [2, 3] }) +
        stroke(`M${f(x - 4)},${f(y + 4)}h8`, 7)
      );
    }),
  );
  return { svg: stroke(wire.join(""), 5) + hung.join(""), w: W, h: 76 };
}
const tower = (): Drawing => ({ svg: stack(228, 6), x: -120, y: -32, w: 240, h: 430 });

// ---- what hangs there
const plate =
  ([face, lip, rim]: Metal) =>
  (): Drawing => ({
    svg:
      rect(0, 4, 64, 64, 18, C.ink, 0.2) +
      rect(0, 0, 64, 64, 18, C.ink) +
      rect(4, 4, 56, 56, 14, lip) +
      rect(4, 4, 56, 51, 14, rim) +
      rect(4, 8, 56, 47, 13, mix(face, "#FFFFFF", 0.18)),
    w: 64,
    h: 68,
    slice: [22, 24, 22, 26],
  });
function slip(): Drawing {
  const [w, h, teeth] = [208, 344, 7];
  const tooth = (w - 12) / teeth / 2;
  const torn = `l${f(-tooth)},10l${f(-tooth)},-10`.repeat(teeth);
  const paper = `M6,12Q6,6 12,6H${w - 12}Q${w - 6},6 ${w - 6},12V${h - 14}${torn}Z`;
  return {
    svg: turned(0, 6, 0, flat(paper, INK, 0.2)) + shape(paper, "#FFFDF5", { line: 4, plain: true }),
    w,
    h: h + 6,
  };
}
const peg = (): Drawing => ({
  svg:
    shape(box(14, 4, 44, 30, 8), C.red, { line: 4, dark: [3, 4] }) +
    shape(box(24, 26, 24, 16, 4), "#C3CCD3", { line: 4, plain: true }) +
    flat(oval(26, 13, 5, 3), C.white, 0.7),
  w: 72,
  h: 46,
});
const rail = (): Drawing => ({
  svg: rect(0, 0, 64, 20, 10, C.ink) + rect(4, 4, 56, 12, 6, "#AAB6C0") + rect(6, 5, 52, 4, 2, "#E6EDF2"),
  w: 64,
  h: 20,
  slice: [14, 9, 14, 9],
});
/** Behind a rival, in a light or an angry colour. */
const ground = (colour: string) => (): Drawing => ({
  svg:
    rect(0, 0, 184, 128, 20, C.ink) +
    rect(4, 4, 176, 120, 16, colour) +
    circle(92, 74, 58, mix(colour, "#FFFFFF", 0.25)),
  w: 184,
  h: 128,
});
const taste = (dish: string) => (): Drawing => ({ svg: at(24, 24, emoji(dish, 44, 3.5)), w: 48, h: 48 });
const steaming = (svg: string) => (): Drawing => ({ svg: at(28, 30, svg), w: 56, h: 50 });

// ---- leagues, from below; small ones have a thicker outline around a larger dish
const leagues: { [icon: string]: [metal: keyof typeof metals, dish: string] } = {
  rice: ["tin", "rice-ball"],
  dumpling: ["bronze", "dumpling"],
  noodles: ["silver", "steaming-bowl"],
  chili: ["gold", "hot-pepper"],
  ace: ["green", "smiling-face-with-sunglasses"],
  hotpot: ["red", "pot-of-food"],
  cake: ["blue", "birthday-cake"],
  star: ["purple", "glowing-star"],
  crown: ["gold", "crown"],
  legend: ["red", "trophy"],
};
const badges = Object.fromEntries(
  Object.entries(leagues).flatMap(([icon, [metal, dish]]) => [
    [`tex/ui/arena/${icon}`, () => large(cap(metals[metal], emoji(dish, 56, 3.5)), 2)],
    [`tex/ui/arena/${icon}s`, () => cap(metals[metal], emoji(dish, 60, 5))],
  ]),
);
const large = ({ svg, x = 0, y = 0, w, h }: Drawing, scale: number): Drawing => ({
  svg: at(0, 0, svg, { scale }),
  x: scale * x,
  y: scale * y,
  w: scale * w,
  h: scale * h,
});

// ---- from outside
const door = (): Drawing =>
  lookout(
    widths.wide,
    rect(0, 0, 688, 200, 0, "#97C0ED") +
      rays(344, 150, 500, "#ACD0F5", { count: 14 }) +
      circle(344, 150, 120, "#E6F3FE") +
      crowd(196, 150, 0.72, drawCreature(raccoon, { ...cheering, open: 0.6 }, "front", false)) +
      crowd(486, 150, 0.7, drawCreature(bag, cheering, "front", false), true) +
      crowd(624, 158, 0.6, drawCreature(sock, cheering, "front", false), true) +
      turned(0, 86, 0, rope(0) + rope(34)),
    turned(344, 104, 0, stack(190, 1, 60)) +
      turned(140, 126, 0, stack(160, 1, 60)) +
      turned(548, 126, 0, stack(160, 1, 60)) +
      steam(236, 112, 0.6) +
      hero("barber", 140, 132, 0.72, { side: "side" }) +
      hero("fish", 548, 132, 0.74, { side: "side", flip: true }) +
      hero("granny", 344, 112, 0.63),
  );

export default {
  "tex/arena/ring": ring,
  "tex/arena/floor": floor,
  "tex/arena/lights": lights,
  "tex/arena/steamers": tower,
  "tex/hub/arena": door,
  "tex/ui/arena/plate1": plate(metals.gold),
  "tex/ui/arena/plate2": plate(metals.silver),
  "tex/ui/arena/plate3": plate(metals.bronze),
  "tex/ui/arena/medal1": () => cap(metals.gold),
  "tex/ui/arena/medal2": () => cap(metals.silver),
  "tex/ui/arena/medal3": () => cap(metals.bronze),
  "tex/ui/arena/place": () => cap(metals.tin),
  "tex/ui/arena/slip": slip,
  "tex/ui/arena/peg": peg,
  "tex/ui/arena/rail": rail,
  "tex/ui/arena/weaker": ground("#58B368"),
  "tex/ui/arena/equal": ground("#35AFA0"),
  "tex/ui/arena/stronger": ground("#F0584C"),
  "tex/ui/arena/leaf": taste("leafy-green"),
  "tex/ui/arena/chilli": taste("hot-pepper"),
  "tex/ui/arena/bun": steaming(steamed()),
  "tex/ui/arena/eaten": steaming(eaten()),
  ...badges,
} satisfies Pictures;
