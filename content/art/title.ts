// The street in the morning: what lies behind the game's name while it loads and while the player logs in, and how it goes
// on beside the game where a window is wide.
import { scenery, signs } from "./battle/scenery";
import { C } from "./colours";
import type { Pictures } from "./pictures";
import { at, circle, path, rect } from "./svg";

/**
 * The size of the main picture. Inside house and street the name w is taken again, for the width
 * of one house and for the 1440 of the whole scene.
 */
const [w, h] = [720, 1624];
/** All of it, as far as anybody sees; then it begins again. */
const whole = { x: -360, y: 0, w: 1440, h };
/** What a wide window shows: the game is 1080 high there, and the login moves the street up by 120. */
const wide = { x: whole.x, y: (h - 1080) / 2 + 120, w: whole.w, h: 1080 };
/** Where the pavement begins. */
const ground = 960;

/**
 * Signs win over scenery when both know the name, and only the first frame is used, since this
 * street stands still.
 */
const drawn = (name: string): string => {
  // A name that neither table has throws here, when the street is drawn.
  const frame = (signs[name] ?? scenery[name])![0]!;
  return typeof frame === "string" ? frame : frame();
};
/**
 * From left to right, each house starts 10 units before the one before it ends, so no sky shows
 * between them. The row runs from -360 to 1080, exactly the width of the whole scene.
 */
const houses = [
  { x: -360, w: 180, top: 560, wall: "#F6D3C4", roof: "#D1675B" },
  { x: -190, w: 170, top: 372, wall: "#DCE7C4", roof: "#7FA65B" },
  { x: -30, w: 170, top: 470, wall: "#F2C9A0", roof: "#C98845" },
  { x: 130, w: 150, top: 560, wall: "#F7DFB2", roof: "#D98A0B" },
  { x: 270, w: 190, top: 500, wall: "#DCE7C4", roof: "#7FA65B" },
  { x: 450, w: 150, top: 580, wall: "#F6D3C4", roof: "#D1675B" },
  { x: 590, w: 170, top: 480, wall: "#D9D3EE", roof: "#8A7DB8" },
  { x: 750, w: 170, top: 372, wall: "#F7DFB2", roof: "#D98A0B" },
  { x: 910, w: 170, top: 500, wall: "#F2C9A0", roof: "#C98845" },
];
/**
 * The wall always reaches down to the pavement, so top alone sets a house's height.
 */
const house = ({ x, w, top, wall, roof }: (typeof houses)[number]) => {
  // Two windows to a row, rows 78 apart. A top of 372 gives 408 / 78, rounded up to 6 rows; 580
  // gives 3. The lowest row ends above y 870, leaving at least 90 free over the pavement.
  const windows = Array.from({ length: 2 * Math.ceil((ground - 180 - top) / 78) }, (_, i) => {
    // Even numbers stand left, odd ones right, 24 apart around the middle. Every third is yellow:
    // 0 left, 3 right, 6 left, 9 right.
    const [wx, wy] = [x + w / 2 + (i % 2 ? 12 : -48), top + 44 + Math.floor(i / 2) * 78];
    return rect(wx, wy, 36, 46, 6, C.white, 0.75) + rect(wx + 4, wy + 4, 28, 38, 4, i % 3 ? "#8FCDE8" : "#FFE9B0");
  });
  // The roof is painted after the wall to cover its upper edge, and juts out 8 on both sides.
  return rect(x, top, w, ground - top, 0, wall) + rect(x - 8, top - 14, w + 16, 22, 8, roof) + windows.join("");
};
/**
 * The alpha belongs to the group, so the overlaps of the circles do not show.
 */
const cloud = (x: number, y: number, scale: number) =>
  at(
    x,
    y,
    circle(-46, 4, 30, C.white) +
      circle(0, -14, 42, C.white) +
      circle(46, 2, 32, C.white) +
      rect(-76, 4, 154, 32, 16, C.white),
    {
      scale,
      alpha: 0.85,
    },
  );
/**
 * Made once when the module loads, then reused by both pictures.
 */
const lanterns = Array.from({ length: 9 }, (_, i) => {
  // Follows the cord drawn in street: both are at 408 at the ends and 454 in the middle, and less
  // than 3 apart between. Change one and the other has to follow.
  const [x, y] = [i * 90, 408 + 46 * Math.sin((i * Math.PI) / 8)];
  const colour = ["#F0433A", "#FFC629", "#5CC84B"][i % 3]!;
  return (
    path(`M${x} ${y}v14`, "none", { stroke: C.ink, "stroke-width": 3 }) +
    circle(x, y + 28, 17, C.ink) +
    circle(x, y + 28, 13, colour)
  );
}).join("");
/**
 * Joints fan out from 130 apart at the back to 330 apart at y 1240, where the pavement ends; the
 * middle one stays upright at 360.
 */
const slabs = Array.from({ length: 5 }, (_, i) =>
  path(`M${360 + (i - 2) * 130} ${ground}L${360 + (i - 2) * 330} 1240`, "none", {
    stroke: "#DFC692",
    "stroke-width": 4,
  }),
);

/**
 * Painted from back to front: sky, houses, cord, pavement, shops, kerb, road. Moving an entry
 * changes what hides what.
 */
const street = (): string => {
  const { x, w } = whole;
  return [
    rect(x, 0, w, h, 0, "#9FD8EE"),
    rect(x, 0, w, 300, 0, "#8CCDE8"),
    cloud(130, 240, 1.1),
    cloud(600, 330, 0.9),
    cloud(420, 130, 0.7),
    houses.map(house).join(""),
    path("M-40 386L0 408Q360 500 720 408L760 386", "none", { stroke: C.ink, "stroke-width": 4 }),
    lanterns,
    rect(x, ground, w, 280, 0, "#EED9AE"),
    slabs.join(""),
    rect(x, ground + 90, w, 4, 0, "#DFC692"),
    at(-204, ground + 20, drawn("shopNoodles"), { scale: 1.24 }),
    at(96, ground + 20, drawn("shopTea"), { scale: 1.24 }),
    at(624, ground + 20, drawn("shopNight"), { scale: 1.24 }),
    at(924, ground + 20, drawn("shopGrill"), { scale: 1.24 }),
    at(258, ground + 10, drawn("lamp"), { scale: 1.2 }),
    at(466, ground + 16, drawn("tree"), { scale: 1.25 }),
    rect(x, 1230, w, 26, 0, "#FFF6E2"),
    rect(x, 1250, w, 10, 0, "#D9BE8B"),
    rect(x, 1260, w, h, 0, "#A7B4C6"),
    rect(x, 1260, w, 14, 0, "#8D9BB0"),
    [-2, -1, 0, 1, 2, 3, 4, 5].map((i) => rect(-20 + i * 210, 1450, 130, 18, 9, "#F4F1E6", 0.85)).join(""),
  ].join("");
};
/** Nobody should look there. */
const dim = rect(whole.x, 0, whole.w, h, 0, "#2B1D14", 0.62);

/**
 * Keeps x 0 to 720, yet the first house ends at -180, wholly outside. That is why drawn has to
 * name the whole scene.
 */
export const title: Pictures = { "lc/street": () => ({ svg: street(), w, h, drawn: whole }) };
/**
 * Keeps y 392 to 1472 across the full width. The dimming goes on last, over everything.
 */
export const beside: Pictures = { "lc/beside": () => ({ svg: street() + dim, ...wide, drawn: whole }) };
