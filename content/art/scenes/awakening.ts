// The stove on which heroes awake: dishes on one long noodle, a pot at its end, and flames in the colour of the stage.
import { recipes } from "../../tables/heroes/heroHang";
import { box, flat, oval, shape, starPath, stroke } from "../characters/shapes";
import type { Pictures } from "../pictures";
import type { Drawing } from "../svg";
import { emoji, picture } from "../symbols";

/** Of the stages: the outer tongue of the flame and its heart. */
const fires = [
  ["#4FBF45", "#D2F7B4"],
  ["#35A7E8", "#BDEBFF"],
  ["#A45DE0", "#EBCBFF"],
  ["#FF8A2B", "#FFE483"],
  ["#F0433A", "#FFC98A"],
] as const;
const [NOODLE, METAL] = ["#FFD768", "#54465A"];

const flame = ([outer, inner]: (typeof fires)[number]): Drawing => ({
  svg:
    shape(
      "M0,2C-22,2 -30,-14 -24,-30C-22,-24 -18,-22 -15,-24C-18,-42 -8,-56 4,-66C2,-52 10,-46 15,-36C18,-40 19,-44 18,-48C30,-34 32,2 0,2Z",
      outer,
      { line: 5, plain: true },
    ) + flat("M0,0C-12,0 -16,-10 -10,-20C-6,-18 -4,-24 1,-34C4,-24 12,-20 12,-10C12,-4 8,0 0,0Z", inner),
  x: -34,
  y: -72,
  w: 68,
  h: 80,
});

/** Fire on both sides of whoever is awake. */
const blaze = (fire: (typeof fires)[number]): Drawing => ({
  svg: [
    [50, 1.3],
    [102, 1.9],
    [390, 1.9],
    [442, 1.4],
  ]
    .map(([x, k]) => `<g transform="translate(${x} 146) scale(${k})">${flame(fire).svg}</g>`)
    .join(""),
  w: 492,
  h: 152,
});

// ---- the stove, with the places of dishes and pot
const [W, H, HOB] = [664, 232, 150];
const places = [58, 156, 254, 352, 450];
const POT = 578;
const hob = (x: number, w: number) =>
  shape(box(x - w / 2, HOB + 2, w, 16, 6), METAL, { line: 4, dark: [0, 3], light: [0, 2] });
const tiles = () =>
  `M0,62H${W}M0,124H${W}${Array.from({ length: 11 }, (_, i) => `M${i * 62 + 10},0V${HOB + 18}`).join("")}`;
const stove = (): Drawing => ({
  svg:
    shape(box(2, 2, W - 4, H - 4, 28), "#8CC9E8", {
      line: 4,
      dark: [0, 8],
      light: [0, 4],
      inside:
        stroke(tiles(), 3, "#79BBDD") +
        flat(`M0,${HOB + 18}H${W}V${H}H0Z`, "#C9D3DC") +
        flat(`M0,${HOB + 18}H${W}v6H0Z`, "#F2F6F9"),
    }) +
    stroke(`M4,${HOB + 18}H${W - 4}`, 4) +
    flat(starPath(POT, HOB - 62, 84, 14, 0.8), "#FFF3C4") +
    stroke(`M${places[0]},${HOB - 66}H${POT}`, 20) +
    stroke(`M${places[0]},${HOB - 66}H${POT}`, 12, "#C4BCAE") +
    places.map((x) => hob(x, 76)).join("") +
    hob(POT, 116),
  w: W,
  h: H,
});
/** What of the noodle is done, from the first dish to the pot. */
const noodle = (): Drawing => ({
  svg: flat("M0,0H520V12H0Z", NOODLE) + flat("M0,2H520V5H0Z", "#FFF0B4"),
  w: 520,
  h: 12,
});

/** A plate's rim, to be tinted; `full` is what fills it step by step. */
const rim = (): Drawing => ({
  svg: shape(oval(50, 50, 44), "#FFFFFF", { line: 5, dark: [2, 4], light: [2, 2] }),
  w: 100,
  h: 100,
});
const full = (): Drawing => ({ svg: stroke(oval(50, 50, 38), 10, "#FFC629"), w: 100, h: 100 });
const plate = (): Drawing => ({ svg: shape(oval(50, 50, 34), "#FFF4DC", { line: 3, plain: true }), w: 100, h: 100 });

/** Light falls out under the lid. */
const pot = ([body, lid]: readonly [string, string]): Drawing => {
  const eye = (x: number) => flat(oval(x, -40, 7, 9), "#3B2416") + flat(oval(x - 2, -44, 3), "#FFF");
  const handle = (x: number) => shape(box(x, -66, 22, 20, 8), METAL, { line: 5 });
  return {
    svg:
      shape("M-58,-78H58L50,-8Q48,2 36,2H-36Q-48,2 -50,-8Z", body, { dark: [8, 6], light: [5, 4] }) +
      handle(-76) +
      handle(54) +
      flat("M-56,-92L60,-104L58,-78H-58Z", "#FFF3A8") +
      `<g transform="translate(2 -92) rotate(-6)">${
        shape("M-66,0C-60,-34 -30,-42 0,-42C30,-42 60,-34 66,0Q0,10 -66,0Z", lid, { dark: [6, 5], light: [4, 4] }) +
        shape(oval(0, -46, 12, 10), "#FFC629", { line: 5 })
      }</g>` +
      eye(-16) +
      eye(16) +
      stroke("M-7,-26Q0,-18 7,-26", 4),
    x: -84,
    y: -160,
    w: 168,
    h: 170,
  };
};
/** Each in the colour of the stage that comes out of it; the last is of gold. */
const pots = [
  ["#5AA9F2", "#A5D5FF"],
  ["#A45DE0", "#CF9DF7"],
  ["#FF8A2B", "#FFC07A"],
  ["#F0584C", "#FF9C8A"],
  ["#FFC629", "#FFE483"],
] as const;

/** The large stove with a burner for each stage. The last knob is red for a reason. */
const range = (): Drawing => {
  const knob = (x: number, i: number) =>
    shape(oval(x, 92, 20), i === 4 ? "#F0433A" : "#F2F6F9", { line: 5, dark: [2, 3] }) + stroke(`M${x},78V90`, 5);
  const burner = (x: number) => shape(box(x - 46, 8, 92, 20, 8), METAL, { line: 5, dark: [0, 4], light: [0, 2] });
  const all = [70, 195, 320, 445, 570];
  return {
    svg:
      all.map(burner).join("") +
      shape(box(4, 26, 632, 40, 10), "#F2F6F9", { line: 5, dark: [0, 6] }) +
      shape(box(14, 62, 612, 66, 10), "#C9D3DC", { line: 5, dark: [0, 8] }) +
      all.map(knob).join(""),
    w: 640,
    h: 136,
  };
};

const below = (pictures: Pictures): Pictures =>
  Object.fromEntries(Object.entries(pictures).map(([name, draw]) => [`tex/ui/heroHang/${name}`, draw]));
const numbered = <T>(name: string, of: readonly T[], draw: (one: T) => Drawing): Pictures =>
  Object.fromEntries(of.map((one, i) => [`${name}${i + 1}`, () => draw(one)]));

export default below({
  stove,
  noodle,
  range,
  rim,
  full,
  plate,
  ...numbered("flame", fires, flame),
  ...numbered("blaze", fires, blaze),
  ...numbered("pot", pots, pot),
  ...Object.fromEntries(
    recipes.flatMap(([dishes]) => dishes.map(([name]) => [name, () => picture(emoji(name, 60, 3), 60)])),
  ),
});
