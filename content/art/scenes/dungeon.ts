// The dungeons: a vault with a rich guest in it, and the shop on the day when somebody looks under the counter.
import { C } from "../colours";
import type { Pictures } from "../pictures";
import { rays } from "../pieces/cells";
import { at, circle, type Drawing, line, path, rect } from "../svg";
import { emoji } from "../symbols";
import { foe, heap, hero, slab } from "../windows";

/**
 * Figures, floor and shelves in both scenes are placed by plain numbers made for this size, so
 * changing it alone won't rearrange them.
 */
const [W, H] = [720, 320];
/**
 * The drawn area goes past the picture by 60 at the sides, 40 above and 80 below.
 */
const scene = (svg: string): Drawing => ({ svg, w: W, h: H, drawn: { x: -60, y: -40, w: W + 120, h: H + 120 } });

/**
 * Five doors of 36, one every 44, fill 50 to 262 of a cabinet that spans 40 to 280. Each knob sits
 * at half the height of its door, 18 below its upper edge.
 */
const lockers = (x: number): string =>
  rect(x, 40, 104, 240, 8, "#4A3A73") +
  [0, 1, 2, 3, 4]
    .map((i) => rect(x + 8, 50 + i * 44, 88, 36, 5, "#7B68B0") + circle(x + 52, 68 + i * 44, 5, "#FFD873"))
    .join("");
/** Somebody has forgotten to close the door. */
const door =
  circle(360, 130, 140, C.ink) +
  circle(360, 130, 133, "#9AA3B8") +
  circle(360, 130, 112, C.ink) +
  circle(360, 130, 107, "#FFE08A") +
  rays(360, 130, 107, "#FFF3C4", { count: 12 });
/**
 * The cabinets leave 20 at either side: the right one spans 596 to 700. The round door, from 220
 * to 500, fits between them, and its top at -10 goes above the picture. Heap, raccoon and granny
 * come later and so stand in front of it.
 */
const vault = () =>
  scene(
    rect(0, 0, W, H, 0, "#5D4A8C") +
      rays(360, 150, 520, "#6E5AA3", { count: 14 }) +
      lockers(20) +
      lockers(596) +
      door +
      heap(20, 300, 28, 4, 5) +
      foe("raccoon", 96, 292, 0.78) +
      hero("granny", 628, 292, 0.86, { motion: "walk", frame: 1, side: "side", flip: true }) +
      at(560, 262, emoji("money-bag", 82, 3.6), { turn: 10 }),
  );

/**
 * x, y is the upper left corner of the board. Things are centred 50 apart from 34 on, so three of
 * them, at 34, 84 and 134, fill the 170; a fourth would be centred at 184, past its end.
 */
const shelf = (x: number, y: number, things: string[]): string =>
  slab(x, y, 170, 16, 5, "#C98845", 4) +
  things.map((name, i) => at(x + 34 + i * 50, y - 22, emoji(name, 46, 3))).join("");
/** All stand straight. What lies under the counter does not belong there. */
const inspection = () =>
  scene(
    rect(0, 0, W, H, 0, "#BFE0E6") +
      Array.from({ length: 9 }, (_, i) => rect(i * 84 - 10, 0, 42, 236, 0, "#B2D8E0")).join("") +
      rect(0, 236, W, 90, 0, "#EED9AE") +
      rect(0, 230, W, 8, 0, C.ink) +
      shelf(22, 84, ["teapot", "bento-box", "bubble-tea"]) +
      shelf(528, 84, ["popcorn", "steaming-bowl", "dumpling"]) +
      slab(292, 22, 136, 96, 10, "#FFF9EA", 4) +
      line("M312 50h60M312 70h60M312 90h44", 6, C.soft) +
      path("M386 56l10 10l20 -24M386 88l10 10l20 -24", "none", {
        stroke: "#2E8B2B",
        "stroke-width": 8,
        "stroke-linecap": "round",
        "stroke-linejoin": "round",
      }) +
      hero("courier", 92, 292, 0.84) +
      hero("cook", 196, 296, 0.84) +
      hero("fixer", 548, 296, 0.84) +
      hero("boxer", 646, 292, 0.84),
  );

export default { "tex/dungeon/vault": vault, "tex/dungeon/inspection": inspection } satisfies Pictures;
