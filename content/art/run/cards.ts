// The cards of an adventure: what their windows show, the stock they are printed on, and the signs in their corners.
import { C, mix } from "../colours";
import { rays } from "../pieces/cells";
import { coinShape } from "../pieces/marks";
import { stripes } from "../pieces/surfaces";
import { at, circle, type Drawing, line, path, rect } from "../svg";
import { emoji, picture } from "../symbols";
import { foe, hero, slab } from "../windows";

/** Of a window, and of the large one. */
const [W, H] = [280, 150];
const [WIDE, HIGH] = [608, 340];

const sunny = (ground: string, light: string, w = W, h = H): string =>
  rect(0, 0, w, h, 0, ground) + rays(w / 2, h * 0.6, w, light, { count: 14, alpha: 0.55 });
const view = (svg: string, w = W, h = H): Drawing => ({
  svg,
  w,
  h,
  drawn: { x: 0, y: 0, w, h },
});
const foot = H + 4;

const fight = () => view(sunny("#F0584C", "#FF8F7F"));
const elite = () => view(sunny("#8B5FD0", "#B48CF0", WIDE, HIGH), WIDE, HIGH);
const boss = () =>
  view(
    sunny("#C8322B", "#F0584C", WIDE, HIGH) +
      [90, 518].map((x) => at(x, 96, emoji("red-paper-lantern", 84, 4), { turn: x < 300 ? -6 : 6 })).join(""),
    WIDE,
    HIGH,
  );

/** Somebody is hungry, and it may not be you. */
const event = () =>
  view(
    sunny("#A45DE0", "#C894F5") +
      foe("raccoon", 92, foot, 0.86) +
      at(206, 104, rect(-5, -6, 10, 70, 3, C.ink) + slab(-52, -52, 104, 52, 12, C.cream, 4)) +
      at(206, 76, emoji("red-question-mark", 44, 3), { turn: 8 }),
  );
const flame = (x: number) => at(x, 126, emoji("fire", 44, 3));
const rest = () =>
  view(
    rect(0, 0, W, H, 0, "#3F6FA8") +
      circle(242, 36, 16, "#FFF3CF") +
      [40, 110, 168, 206].map((x, i) => circle(x, 24 + ((i * 17) % 30), 2.5, C.white)).join("") +
      rect(0, 124, W, 40, 0, "#6DBB49") +
      `<ellipse cx="104" cy="134" rx="88" ry="20" fill="#FFE483" fill-opacity=".5"/>` +
      [70, 104, 138].map(flame).join("") +
      at(104, 88, emoji("hot-beverage", 92, 4)) +
      hero("student", 212, foot - 6, 0.62),
  );
const roof = (x: number, y: number, count: number) =>
  at(
    x,
    y,
    stripes(
      0,
      Array.from({ length: count }, (_, i) => (i % 2 ? "white" : "red")),
      24,
      4,
    ),
  );
const stall = (x: number, w: number, wall: string) =>
  slab(x, 60, w, 96, 8, wall) + slab(x - 8, 116, w + 16, 16, 6, "#E2A45E", 3);
const store = () =>
  view(
    sunny("#5AA9F2", "#9CCFFF") +
      stall(66, 148, "#EADCF7") +
      slab(84, 72, 112, 42, 6, "#FFE9A8", 2) +
      at(140, 92, emoji("owl", 46, 3)) +
      roof(56, 36, 7) +
      at(32, 106, emoji("umbrella", 50, 3), { turn: -14 }) +
      at(250, 108, emoji("old-key", 48, 3), { turn: 12 }),
  );
const market = () =>
  view(
    sunny("#2BB7A8", "#7FDCD0") +
      hero("granny", 84, foot - 2, 0.8) +
      stall(140, 124, "#FBE3C0") +
      [164, 200, 236].map((x, i) => at(x, 100, emoji(["dumpling", "pie", "popcorn"][i]!, 40, 3))).join("") +
      roof(130, 40, 6),
  );
const byroad = () =>
  view(
    rect(0, 0, W, H, 0, "#8ED4F5") +
      path("M0 78Q70 52 150 74T280 66V150H0Z", "#7CCB6A") +
      line("M140 160C140 120 60 120 40 78", 34, C.ink) +
      line("M140 160C140 120 60 120 40 78", 26, "#EED9AE") +
      line("M140 160C150 120 230 120 236 78", 34, C.ink) +
      line("M140 160C150 120 230 120 236 78", 26, "#EED9AE") +
      at(140, 106, rect(-6, -66, 12, 90, 4, C.ink) + rect(-3, -64, 6, 86, 2, C.woodLight)) +
      at(
        140,
        52,
        path("M-52 -14H30L46 0L30 14H-52Z", C.cream, { stroke: C.ink, "stroke-width": 7, "stroke-linejoin": "round" }),
        { turn: -5 },
      ) +
      at(
        140,
        86,
        path("M52 -13H-30L-46 0L-30 13H52Z", "#FFC629", {
          stroke: C.ink,
          "stroke-width": 7,
          "stroke-linejoin": "round",
        }),
        { turn: 4 },
      ),
  );

// ---- the card itself
const stock = (edge: string, face: string) => (): Drawing => ({
  svg:
    rect(0, 8, 96, 92, 28, C.ink, 0.28) +
    rect(0, 0, 96, 94, 28, C.ink) +
    rect(4, 4, 88, 86, 24, edge) +
    rect(4, 4, 88, 80, 24, face),
  w: 96,
  h: 102,
  slice: [34, 34, 34, 42],
});
const ring = (): Drawing => ({
  svg:
    rect(0, 0, 120, 122, 42, C.ink) +
    rect(4, 4, 112, 114, 38, "#D98A0B") +
    rect(4, 4, 112, 106, 38, "#FFE483") +
    rect(4, 9, 112, 101, 36, "#FFC629"),
  w: 120,
  h: 122,
  slice: [46, 46, 46, 50],
});
const rim = (): Drawing => ({
  svg: `<rect x="2" y="2" width="60" height="60" rx="18" fill="none" stroke="${C.ink}" stroke-width="4"/>`,
  w: 64,
  h: 64,
  slice: [24, 24, 24, 24],
});
/** What a window is cut out with. */
const hole = (w: number, h: number) => (): Drawing => ({ svg: rect(1, 1, w - 2, h - 2, 17, C.white), w, h });
const emblem = (): Drawing => ({
  svg: at(
    70,
    84,
    path("M0 -78L62 0L0 78L-62 0Z", "#FFC629", { stroke: C.ink, "stroke-width": 8, "stroke-linejoin": "round" }) +
      path("M0 -56L44 0L0 56L-44 0Z", mix("#FFC629", C.white, 0.45)) +
      emoji("crown", 66, 4),
  ),
  w: 140,
  h: 168,
});
const sign = (symbol: string) => () =>
  picture(circle(0, 0, 31, C.ink) + circle(0, 0, 27, "#FFFDF5") + emoji(symbol, 42, 3), 62);
/** Flies to the shop's button, which stays open for a while. */
const token = () => picture(circle(0, 3, 40, C.ink) + coinShape(38) + emoji("shopping-bags", 44, 3), 86);

export const cards = {
  fight,
  elite,
  boss,
  event,
  rest,
  store,
  market,
  byroad,
  stock: stock(C.edge, "#FFFDF5"),
  back: stock("#B52A22", "#F0584C"),
  ring,
  rim,
  emblem,
  token,
  hole: hole(280, 130),
  holeL: hole(612, 376),
  "sign/fight": sign("crossed-swords"),
  "sign/event": sign("red-question-mark"),
  "sign/rest": sign("hot-beverage"),
  "sign/store": sign("shopping-bags"),
  "sign/market": sign("dumpling"),
  "sign/byroad": sign("footprints"),
  "sign/boss": sign("crown"),
};
