// Old television sets: the case has the color of the streamer's quality.

import { rays, thing, who } from "../characters/placed";
import { at, box, flat, INK, oval, shape, stroke } from "../characters/shapes";
import type { Pictures } from "../pictures";
import { clip, type Drawing } from "../svg";
import { picture } from "../symbols";
import { type Name, people } from "./people";

const STEEL = "#C9D3DC";
const off = { case: "#8C93A8", glass: "#4C5578", ray: "#566089" };
const colours: { [kind: string]: { case: string; glass: string; ray: string } } = {
  2: { case: "#58B368", glass: "#B4EDB0", ray: "#FFFFFF" },
  3: { case: "#4A90E2", glass: "#A9D6FF", ray: "#FFFFFF" },
  4: { case: "#A45DE0", glass: "#DDB8FF", ray: "#FFFFFF" },
  5: { case: "#F2A01F", glass: "#FFE08A", ray: "#FFFFFF" },
  off,
};
const each = (name: string, draw: (kind: string) => Drawing): Pictures =>
  Object.fromEntries(Object.keys(colours).map((kind) => [`tex/streamers/${name}/${kind}`, () => draw(kind)]));

const antenna = (x: number, y: number, size: number): string => {
  const rods = `M${x - 4},${y + 4}L${x - 30 * size},${y - 26 * size}M${x + 4},${y + 4}L${x + 34 * size},${y - 22 * size}`;
  return (
    stroke(rods, 8) +
    stroke(rods, 3, STEEL) +
    flat(oval(x - 30 * size, y - 26 * size, 6), INK) +
    flat(oval(x + 34 * size, y - 22 * size, 6), INK)
  );
};
const feet = (x: number, y: number, w: number): string =>
  stroke(`M${x + 34},${y - 6}l-7,14M${x + w - 34},${y - 6}l7,14`, 11);

// ---- in the window: 216 x 204, a screen of 192 x 122
const [W, H] = [216, 204];
const GLASS = box(12, 12, W - 24, 122, 24);
const small = (kind: string): Drawing => {
  const c = colours[kind]!;
  return {
    svg:
      feet(0, H, W) +
      antenna(W / 2, 0, 0.76) +
      shape(`M${W / 2 - 20},8Q${W / 2 - 18},-8 ${W / 2},-8Q${W / 2 + 18},-8 ${W / 2 + 20},8Z`, "#54465A", {
        line: 5,
        dark: [2, 2],
      }) +
      shape(box(0, 0, W, H, 28), c.case, { line: 7, dark: [0, 9], light: [0, 5] }) +
      clip(`<path d="${GLASS}"/>`, flat(GLASS, c.glass) + rays(W / 2, 92, 12, c.ray, c === off ? 1 : 0.4, 240, 0.2)) +
      stroke(GLASS, 6),
    x: -6,
    y: -34,
    w: W + 12,
    h: H + 46,
  };
};
/** Where each of them sits best on a small screen. */
const seats: { [name in Name]?: [x: number, y: number, size: number] } = {
  nate: [-10, 0, 1.06],
  max: [4, -2, 1],
  sid: [10, -4, 0.96],
  flossie: [4, 0, 1.06],
  gran: [2, -26, 1.06],
  fox: [4, 0, 1.06],
};
const onScreen = (name: Name) => (): Drawing => {
  const [x, y, size] = seats[name] ?? [0, 0, 1.06];
  const glass = box(3, 3, W - 30, 116, 21);
  return {
    svg: clip(`<path d="${glass}"/>`, who(people[name], 96 + x, 222 + y, size)),
    w: W - 24,
    h: 122,
    drawn: { x: -160, y: -120, w: 520, h: 400 },
  };
};
/** Nobody is on yet: a dark picture over whoever it will be. */
const dark = (): Drawing => {
  const glass = box(3, 3, W - 30, 116, 21);
  const lines = Array.from({ length: 12 }, (_, i) => flat(box(0, i * 11, W - 24, 4, 0), "#9FB0E0", 0.13)).join("");
  return { svg: clip(`<path d="${glass}"/>`, flat(glass, "#2B3157", 0.55) + lines), w: W - 24, h: 122 };
};
const shine = (): Drawing => ({
  svg: flat("M2,26Q4,4 32,3L22,14Q12,16 10,28Z", "#FFFFFF", 0.75),
  w: 34,
  h: 30,
});

// ---- of any size
const caseOf = (kind: string): Drawing => ({
  svg: shape(box(5, 5, 150, 150, 52), colours[kind]!.case, { line: 9, dark: [0, 14], light: [0, 8] }),
  w: 160,
  h: 160,
  slice: [66, 66, 66, 66],
});
const screen = (w: number, h: number, r: number, glass: string, ray: string, alpha: number): Drawing => {
  const d = box(5, 5, w - 10, h - 10, r);
  return {
    svg: clip(`<path d="${d}"/>`, flat(d, glass) + rays(w / 2, h * 0.6, 16, ray, alpha, w, 0.3)) + stroke(d, 9),
    w,
    h,
  };
};
const glow = (): Drawing => ({
  svg: stroke(box(16, 16, 168, 168, 60), 30, "#FFF3A8", 0.6),
  w: 200,
  h: 200,
  slice: [84, 84, 84, 84],
});
const rods = (): Drawing => {
  const d = "M110,70L42,22M170,70L250,28";
  return {
    svg: stroke(d, 15) + stroke(d, 6, STEEL) + flat(oval(42, 22, 11), INK) + flat(oval(250, 28, 11), INK),
    w: 290,
    h: 76,
  };
};
/** The level stands on it. */
const knob = (r: number, colour: string, pointer: boolean) => (): Drawing => ({
  svg: at(
    r + 6,
    r + 12,
    0,
    shape(oval(0, 0, r), colour, { line: 6, dark: [2, 4], light: [2, 2] }) +
      (pointer ? stroke(`M0,${-r - 6}v6`, 7) : ""),
  ),
  w: 2 * r + 12,
  h: 2 * r + 20,
});
/** A breakthrough each: behind us, next, later. */
const key =
  (colour: string, lit = false) =>
  (): Drawing => ({
    svg:
      (lit ? flat(oval(50, 50, 49), "#FFF3A8", 0.6) : "") +
      flat(oval(50, 54, 41), INK) +
      shape(oval(50, 50, 37), colour, { line: 5, dark: [3, 6], light: [3, 3] }),
    w: 100,
    h: 100,
  });
const arrow = (): Drawing => {
  const d = "M10,22H40M28,10L42,22L28,34";
  return { svg: stroke(d, 15) + stroke(d, 7, "#5CC84B"), w: 54, h: 44 };
};
/** Why the player should look: in the corner of a set. */
const corner = (symbol: string) => (): Drawing => ({
  svg: flat(oval(36, 36, 35), "#FFF3A8", 0.6) + thing(symbol, 36, 35, 58, 8),
  w: 72,
  h: 72,
});

export const sets: Pictures = {
  ...each("set", small),
  ...each("case", caseOf),
  ...each("page", (kind) => {
    const { glass, ray } = colours[kind]!;
    return screen(516, 392, 40, glass, ray, kind === "off" ? 1 : 0.42);
  }),
  ...Object.fromEntries(Object.keys(people).map((name) => [`tex/streamers/bust/${name}`, onScreen(name as Name)])),
  "tex/streamers/dark": dark,
  "tex/streamers/shine": shine,
  "tex/streamers/glow": glow,
  "tex/streamers/antenna": rods,
  "tex/streamers/warm": () => screen(372, 168, 30, "#FFF0A6", "#FFFFFF", 0.75),
  "tex/streamers/feastScreen": () => screen(396, 420, 44, "#FFF0A6", "#FFFFFF", 0.75),
  "tex/streamers/knob": knob(25, "#FFF4DC", true),
  "tex/streamers/knobOff": knob(25, "#5B6384", false),
  "tex/streamers/knobBig": knob(48, "#FFF4DC", true),
  "tex/streamers/key/done": key("#5CC84B"),
  "tex/streamers/key/next": key("#FFC629", true),
  "tex/streamers/key/later": key("#6F9CCB"),
  "tex/streamers/mark/flowers": corner("bouquet"),
  "tex/streamers/mark/bear": corner("teddy-bear"),
  "tex/streamers/mark/star": corner("glowing-star"),
  "tex/streamers/mark/letter": corner("love-letter"),
  "tex/streamers/mark/box": corner("wrapped-gift"),
  "tex/streamers/arrow": arrow,
  "tex/streamers/tv": () => picture(thing("television", 0, 0, 84, 0, 4), 92),
  "tex/streamers/mic": () => picture(thing("studio-microphone", 0, 0, 84, 0, 4), 92),
  "tex/streamers/tasks": () => picture(thing("clipboard", 0, 0, 34, 0, 3), 38),
};
