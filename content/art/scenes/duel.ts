// Duels: two pigeons carry a banner for each round, and bottle caps name the leagues.
import { resting } from "../characters/creature";
import { drawCreature } from "../characters/draw";
import { pigeon } from "../characters/enemies/pigeon";
import { flat, shape, at as turned } from "../characters/shapes";
import { C, faces, outline } from "../colours";
import type { Pictures } from "../pictures";
import { cap, type Metal, metals } from "../pieces/caps";
import { at, type Drawing, line, num, path } from "../svg";
import { emoji } from "../symbols";

// ---- the banner
const [BURST_W, BURST_H] = [600, 300];
/**
 * rx and ry are stretched apart, so the star is a flat one. Without an edge, or with 0, it gets no
 * outline.
 */
const star = (rx: number, ry: number, fill: string, edge = 0): string => {
  // Points stand 10 degrees apart. Odd ones are pulled in to 0.74; even ones take 0.9, 1 and 1.1
  // in turn, so the tips look uneven. No tip is farther out than 1.1 times the radius: for 268 by
  // 130 that is at most 294.8 by 143, inside the half picture of 300 by 150.
  const points = Array.from({ length: 36 }, (_, i) => {
    const reach = i % 2 ? 0.74 : 0.9 + 0.1 * ((i * 5) % 3);
    const angle = (i * Math.PI) / 18;
    return `${num(Math.cos(angle) * rx * reach)} ${num(Math.sin(angle) * ry * reach)}`;
  });
  return path(`M${points.join("L")}Z`, fill, edge ? outline(edge) : {});
};
/**
 * The largest star comes first, or it would cover the others.
 */
const burst = (): Drawing => ({
  svg: star(268, 130, "#FF8A2B", 10) + star(228, 108, "#FFC629") + star(186, 86, "#FFF3A8"),
  x: -BURST_W / 2,
  y: -BURST_H / 2,
  w: BURST_W,
  h: BURST_H,
});

/**
 * The tails start at 186, behind the cloth's end at 216, so no gap opens between them.
 */
const HALF = 216;
/** Cloth with a wave in it, between two tails. */
function cloth(): Drawing {
  // 24 steps of 18, from -216 to 216.
  const xs = Array.from({ length: 25 }, (_, i) => num(-HALF + (i * 2 * HALF) / 24));
  // One full wave over the width: no shift at the ends and in the middle, 9 up at -108 and 9 down
  // at 108. The lower edge runs backwards so that the outline closes without crossing itself; it
  // reverses a copy because reverse() would turn xs for the seams too.
  const edge = (y: number, list = xs) =>
    list.map((x) => `${x} ${num(y + 9 * Math.sin((x / HALF) * Math.PI))}`).join("L");
  // side is -1 or 1 and mirrors all the points.
  const tail = (side: number) =>
    path(
      `M${side * 186} -20L${side * 262} -8L${side * 238} 32L${side * 262} 74L${side * 186} 62Z`,
      "#B52A22",
      outline(8),
    );
  return {
    svg:
      tail(-1) +
      tail(1) +
      path(`M${edge(-54)}L${edge(54, [...xs].reverse())}Z`, C.red, outline(9)) +
      line(`M${edge(-44)}`, 5, "#FF9C8A") +
      line(`M${edge(44)}`, 7, faces.main.face),
    x: -272,
    y: -76,
    w: 544,
    h: 160,
  };
}

/**
 * flying() draws one wing before the body and a lighter one after it, which puts the pigeon
 * between them.
 */
const wing = (colour: string) =>
  shape(
    "M14,4C-10,8 -34,-10 -44,-42Q-58,-58 -62,-96Q-48,-92 -42,-80Q-42,-100 -36,-112Q-22,-100 -20,-84Q-14,-98 -4,-104Q6,-84 8,-60C22,-40 26,-14 14,4Z",
    colour,
    { inside: flat("M-70,-120H20V-74H-70Z", "#4C5678") },
  );
/** In the air, its claws stretched out for what it carries. */
const flying = (): Drawing => ({
  svg: at(
    0,
    0,
    turned(24, -84, 30, wing("#8E9BB8")) +
      drawCreature(pigeon, { ...resting, near: [30, 20], far: [40, 20] }, "side", false) +
      turned(-6, -66, -6, wing("#A9B5D0")),
    { scale: 0.64, turn: 8 },
  ),
  x: -80,
  y: -150,
  w: 190,
  h: 170,
});

// ---- leagues
const badge = (metal: Metal, dish: string) => () => cap(metal, at(0, 2, emoji(dish, 54, 3)));
/**
 * The key is both the step within a league and the digit in the picture's name.
 */
const rising = { 1: metals.bronze, 2: metals.silver, 3: metals.gold };
const dishes = {
  dumpling: "dumpling",
  noodles: "steaming-bowl",
  chili: "hot-pepper",
  hotpot: "pot-of-food",
  cake: "birthday-cake",
  doughnut: "doughnut",
};
/**
 * Six dishes in three metals make 18 caps: tex/ui/duel/cap/chili2 is the hot pepper on silver. The
 * names use the left side of dishes, the symbols its right side.
 */
const caps = Object.fromEntries(
  Object.entries(dishes).flatMap(([dish, symbol]) =>
    ([1, 2, 3] as const).map((n) => [`tex/ui/duel/cap/${dish}${n}`, badge(rising[n], symbol)]),
  ),
);

export default {
  "tex/ui/duel/burst": burst,
  "tex/ui/duel/cloth": cloth,
  "tex/ui/duel/pigeon": flying,
  ...caps,
  "tex/ui/duel/cap/crown": badge(metals.purple, "crown"),
  "tex/ui/duel/cap/legend": badge(metals.red, "trophy"),
} satisfies Pictures;
