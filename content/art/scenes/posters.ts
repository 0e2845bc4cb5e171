// What hangs on the street's board: small scenes with whoever is behind the news.
import { chests as boxes, closed } from "../chests/boxes";
import { C } from "../colours";
import { jar as smallJar } from "../events/small";
import type { Pictures } from "../pictures";
import { rays } from "../pieces/cells";
import { at, circle, clip, type Drawing, path, rect } from "../svg";
import { emoji } from "../symbols";
import { foe, foeLeft, heap, hero, slab } from "../windows";

/**
 * FLOOR is where feet stand. The floor's band starts 20 above it, so figures stand on the floor
 * and not on its back edge.
 */
const [W, H, FLOOR] = [602, 300, 268];

/**
 * Wall, floor and scene come as finished markup, put together when the module loads; the function
 * given back only frames them. The scene is last and covers the floor, and `clip` keeps it all
 * inside the ink rim of 4.
 */
const poster = (wall: string, floor: string, scene: string) => (): Drawing => ({
  svg:
    rect(0, 0, W, H, 24, C.ink) +
    clip(
      rect(4, 4, W - 8, H - 8, 20, "#000"),
      wall + rect(0, FLOOR - 20, W, 60, 0, floor) + rect(0, FLOOR - 20, W, 4, 0, C.ink, 0.25) + scene,
    ),
  w: W,
  h: H,
  drawn: { x: 0, y: 0, w: W, h: H + 40 },
});
const beams = (ground: string, light: string) => rect(0, 0, W, H, 0, ground) + rays(W / 2, 150, 420, light);
const sleep = at(396, 54, emoji("zzz", 54, 3));

/** Whoever sleeps in there has been asked to come out. */
const chests = poster(
  beams("#54B8D1", "#6CC7DD"),
  "#EED9AE",
  at(302, FLOOR, closed(boxes.tin, "sleep"), { scale: 1.7 }) +
    sleep +
    hero("courier", 118, FLOOR, 1.05) +
    foeLeft("raccoon", 488, FLOOR, 0.95),
);
/**
 * x, y is the middle of the foot. The upper part overlaps the lower by 8, so no gap shows.
 */
const counter = (x: number, y: number) =>
  slab(x - 90, y - 74, 180, 74, 12, "#F0433A", 8) +
  slab(x - 70, y - 122, 140, 56, 10, "#F3DDB3") +
  at(x, y - 96, emoji("money-bag", 60, 3));
/** The pigeon says that it only helps. */
const cashBox = poster(
  rect(0, 0, W, H, 0, "#3A4A7A") + circle(500, 66, 34, "#FFF3C0"),
  "#8E9BB5",
  counter(300, FLOOR) +
    heap(372, FLOOR - 6, 7, 3, 4) +
    hero("student", 116, FLOOR, 1.05) +
    foeLeft("pigeon", 508, FLOOR, 0.9),
);
const outline = { stroke: C.ink, "stroke-width": 4, "stroke-linejoin": "round" };
/**
 * The paper gets narrower towards its torn foot, so each line is 14 shorter than the one above:
 * 76, 62, 48 and 34. The last ends at x 310, inside the edge.
 */
const list =
  path("M226 40h150v96l-16 12l8 22l-26 8l4 24l-26 6v22h-94Z", "#FFF9EA", outline) +
  [0, 1, 2, 3]
    .map(
      (i) =>
        at(252, 78 + i * 38, emoji("check-mark-button", 28, 2)) + rect(276, 72 + i * 38, 76 - i * 14, 10, 5, C.tan),
    )
    .join("");
/** One corner of the list is missing already. */
const tasks = poster(
  beams("#F2A64A", "#F7B765"),
  "#D98A4A",
  list + hero("fixer", 120, FLOOR, 1.05) + foe("pigeon", 430, FLOOR, 0.9, [3, 2, 1]),
);

/**
 * Built once and used by two posters. The second pigeon is 64 further right and smaller, 0.58
 * against 0.66, so it seems to stand behind.
 */
const queue = [456, 520].map((x, i) => foeLeft("pigeon", x, FLOOR, 0.66 - i * 0.08)).join("");
/** Still shut; the first guests wait already. */
const factory = poster(
  beams("#F28FA8", "#F7A7BA"),
  "#8C4C2C",
  at(312, 150, emoji("chocolate-bar", 190, 5), { turn: -12 }) + hero("horn", 112, FLOOR, 1.05) + queue,
);
const jar = poster(
  beams("#3D976E", "#4BA57C"),
  "#F2B8A6",
  at(318, 168, smallJar(), { scale: 2.3 }) + hero("singer", 128, FLOOR, 1.1) + queue,
);

export default {
  "tex/poster/factory": factory,
  "tex/poster/jar": jar,
  "tex/poster/chests": chests,
  "tex/poster/cashBox": cashBox,
  "tex/poster/tasks": tasks,
} satisfies Pictures;
