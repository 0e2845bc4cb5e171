// The guild's test kitchen: five ingredients, one blender, and everybody of a job drinks what comes out.

import { raccoon } from "../characters/enemies/raccoon";
import { barber } from "../characters/heroes/barber";
import { boba } from "../characters/heroes/boba";
import { canoe } from "../characters/heroes/canoe";
import { cook } from "../characters/heroes/cook";
import { courier } from "../characters/heroes/courier";
import { dancer } from "../characters/heroes/dancer";
import { fish } from "../characters/heroes/fish";
import { fixer } from "../characters/heroes/fixer";
import { granny } from "../characters/heroes/granny";
import { lollipop } from "../characters/heroes/lollipop";
import { melon } from "../characters/heroes/melon";
import { umbrella } from "../characters/heroes/umbrella";
import type { Person } from "../characters/person";
import { at, box, flat, INK, oval, shape, stroke } from "../characters/shapes";
import { mix } from "../colours";
import { beast, rays, who } from "../offers/people";
import type { Pictures } from "../pictures";
import { counterTop, scene } from "../stall";
import type { Drawing } from "../svg";
import { emoji, picture } from "../symbols";

const thing = (name: string, x: number, y: number, size: number, turn = 0) => at(x, y, turn, emoji(name, size, 4));

// ---- the room
const tiles = (): Drawing => ({
  svg:
    flat("M0,0H192V160H0Z", "#F6C6D8") +
    [0, 1]
      .map((row) =>
        [-1, 0, 1, 2]
          .map((i) =>
            flat(box(i * 96 + (row ? 48 : 0) + 4, row * 80 + 4, 88, 72, 10), i + row === 1 ? "#F4BBD0" : "#FAD4E2"),
          )
          .join(""),
      )
      .join(""),
  w: 192,
  h: 160,
});
const light = (): Drawing => ({
  svg: flat(oval(320, 320, 318), "#FFE9EF") + rays(320, 320, 18, "#FFF6F0", 1, 318),
  w: 640,
  h: 640,
});
/** As high as the lower half of the screen. */
const counter = (): Drawing => ({
  svg: flat("M0,0H16V800H0Z", "#8D5FB8") + flat("M0,0H16V18H0Z", "#B388DA") + flat("M0,0H16V6H0Z", INK),
  w: 16,
  h: 800,
});

// ---- the blender; its foot stands at 0, 0
const JAR = "M-150,-520H150L118,-152H-118Z";
/**
 * The bounds of JAR, typed out by hand: 150 to both sides, and from -520 to -152. Change the two
 * together.
 */
const jarBox = { x: -150, y: -520, w: 300, h: 368 };
/**
 * The handle is drawn before the jar, which covers its ends, and the purple base after it, hiding
 * the jar's lower edge: the base begins at -160, the jar ends at -152.
 */
const blender = (): Drawing => ({
  svg:
    flat(oval(4, 2, 190, 26), "#5A3A7A", 0.3) +
    stroke("M142,-474Q250,-470 226,-368Q208,-292 130,-300", 36) +
    stroke("M142,-474Q250,-470 226,-368Q208,-292 130,-300", 22, "#A45DE0") +
    stroke("M150,-480Q238,-474 224,-400", 6, "#CF9DF7") +
    shape(JAR, "#DDF4F6", { line: 8, dark: [10, 0], light: [8, 0] }) +
    shape("M-132,-160H132L166,-6H-166Z", "#A45DE0", { line: 7, dark: [12, 9], light: [7, 7] }) +
    shape(oval(0, -76, 50), "#FFF9EA", { line: 6, dark: [4, 5], light: [3, 3] }),
  x: -194,
  y: -540,
  w: 450,
  h: 570,
});
/**
 * The hollow of the jar, 6 narrower at the top and 5 at the bottom on both sides. It takes the
 * jar's own box, so the two line up when laid at the same place. `bench` fills its small blender
 * down to the same lower corners.
 */
const inside = (): Drawing => ({ svg: flat("M-144,-520H144L113,-156H-113Z", "#FFFFFF"), ...jarBox });
/**
 * What lies before the juice: gleam, marks, the jar's line once more, and the rim. The line is
 * repeated because the contents would otherwise cover the one in `blender`. The four marks are 76
 * apart and step in by 6, from 126 to 108, which follows the slant of the glass.
 */
const front = (): Drawing => ({
  svg:
    stroke("M-126,-480L-98,-190", 15, "#FFFFFF", 0.75) +
    [0, 1, 2, 3].map((i) => stroke(`M${126 - i * 6},${-450 + i * 76}h-34`, 6, "#FFFFFF", 0.8)).join("") +
    stroke(JAR, 8) +
    stroke("M-156,-522H156", 24) +
    stroke("M-154,-523H154", 12, "#CF9DF7"),
  x: -170,
  y: -540,
  w: 340,
  h: 396,
});
/** Full to the brim; the jar cuts off what has not been earned. */
const juice = (colour: string) => (): Drawing => {
  // T mirrors the bend before it, so crest and trough take turns, 100 wide. The control point is
  // 16 off, which lifts the curve by 8. The lighter wave at 12 shows above the coloured one at 28
  // as a band of foam. The shape is wider than the box, -170 to 230 against -160 to 160, so its
  // sides are not seen.
  const wave = (y: number) => `M-170,${y}Q-120,${y - 16} -70,${y}T30,${y}T130,${y}T230,${y}V400H-170Z`;
  return {
    svg:
      flat(wave(12), mix(colour, "#FFFFFF", 0.4)) +
      flat(wave(28), colour) +
      [
        [-70, 266, 13],
        [52, 276, 9],
        [88, 166, 14],
        [-98, 136, 10],
        [10, 216, 8],
        [-20, 56, 9],
        [60, 66, 12],
      ]
        .map(([x, y, r]) => flat(oval(x!, y!, r!), mix(colour, "#FFFFFF", 0.55), 0.9))
        .join("") +
      thing("carrot", -58, 232, 84, 24) +
      thing("garlic", 56, 254, 70, -18) +
      thing("hot-pepper", -72, 92, 78, -14) +
      thing("mushroom", 72, 112, 66, 16) +
      thing("hiking-boot", 4, 156, 104, -22),
    x: -160,
    y: 0,
    w: 320,
    h: 396,
  };
};

// ---- who drinks it: everybody brought a cup
const cup = () =>
  shape("M-16,-40H16L11,2H-11Z", "#FFFDF5", { line: 5, dark: [3, 3], inside: flat("M-20,-26H20V-14H-20Z", "#F0433A") });
/**
 * Whoever it is gets a cup for a tool and loses the rest, in a copy, so the hero stays as it is
 * elsewhere. `holdsFar` has to go along with `farTool`, since that hand is now empty. The pose is
 * the same for all of them; `flip` is for those who face the other way.
 */
const thirsty = (person: Person, x: number, y: number, flip = false): string =>
  who(
    { ...person, tool: cup, farTool: undefined, behind: undefined, before: undefined, holdsFar: false },
    [x, y, 1.04],
    { near: [-158, -14], far: [24, 30], tool: 0 },
    { mouth: "big" },
    { flip, shadow: true },
  );
/** A cook like any other, if nobody looks down. */
const hat = shape("M-36,-24C-66,-48 -52,-86 -28,-78C-18,-98 20,-98 28,-80C54,-84 62,-48 36,-24Z", "#FFFFFF", {
  inside: stroke("M-14,-30V-52M12,-30V-54", 4, "#D8C7D6"),
});
/**
 * Laid over the hat's lower edge in `newCook`, so it has to come after the hat.
 */
const band = shape("M-38,-34Q0,-42 38,-34V-18Q0,-27 -38,-18Z", "#F0433A", { dark: [2, 2] });
const moustache = shape(
  "M0,0Q14,-10 34,-2Q42,0 46,-10Q50,14 22,16Q8,16 0,8Q-8,16 -22,16Q-50,14 -46,-10Q-42,0 -34,-2Q-14,-10 0,0Z",
  "#7C4519",
  { line: 5, dark: [2, 3] },
);
/**
 * Hat and moustache hang in one group that moves with the raccoon. The group's 1.24 also stretches
 * their distances: the hat sits 124 above the feet, the moustache about 95, at real sizes of about
 * 0.99 and 0.74. If the raccoon's 0.96 changes, 1.24 has to change in step.
 */
const newCook = (x: number, y: number): string =>
  beast(raccoon, [x, y, 0.96], {}, "front") +
  at(x, y, 0, at(2, -100, -4, hat + band, 0.8) + at(1, -77, 3, moustache, 0.6), 1.24);

/** The kitchen as dialogs show it: what it is about lies between the blender and the new cook. */
const bench = (): Drawing =>
  scene({
    wall: "#F7BBD3",
    seam: "#EFA6C4",
    behind: newCook(560, 74),
    table: counterTop,
    on: at(
      130,
      10,
      0,
      blender().svg + flat("M-132,-420Q-60,-440 0,-420T132,-420L113,-156H-113Z", "#FF8A4C") + front().svg,
      0.3,
    ),
  });

/**
 * Three people and not four: the raccoon in disguise takes the second place on the right.
 */
interface Crew {
  juice: string;
  left: [Person, Person];
  right: Person;
}
/**
 * The place in the list, counted from 1, ends up in three names, so the first crew has juice/1,
 * left/1 and right/1. Moving a row changes juice and drinkers together.
 */
const crews: Crew[] = [
  { juice: "#FF8A4C", left: [fish, lollipop], right: boba },
  { juice: "#B06BE8", left: [barber, canoe], right: dancer },
  { juice: "#F7BE35", left: [fixer, courier], right: melon },
  { juice: "#4FC3A8", left: [cook, umbrella], right: granny },
];
/**
 * The second person is drawn later and stands 16 lower, and so appears nearer than the first.
 */
const leftSide =
  ({ left: [one, two] }: Crew) =>
  (): Drawing => ({ svg: thirsty(one, 58, 226) + thirsty(two, 156, 242), w: 226, h: 264 });
/**
 * The person is flipped to face the blender. The boot is drawn last, so it lies before the new
 * cook.
 */
const rightSide =
  ({ right }: Crew) =>
  (): Drawing => ({
    svg: thirsty(right, 76, 242, true) + newCook(186, 234) + thing("hiking-boot", 222, 224, 70, -4),
    w: 262,
    h: 264,
  });

// ---- what is cooked with
const ingredients = { carrot: "carrot", garlic: "garlic", pepper: "hot-pepper", mushroom: "mushroom", lemon: "lemon" };
/**
 * Lit, two discs of 82 and 78 go underneath, which leaves an orange edge of 4 around the glow. The
 * box is the same either way, so changing one picture for the other moves nothing.
 */
const plate = (lit: boolean) => (): Drawing => ({
  svg:
    (lit ? flat(oval(84, 84, 82), "#FF8A2B") + flat(oval(84, 84, 78), "#FFE483") : "") +
    flat(oval(84, 90, 64), INK, 0.25) +
    shape(oval(84, 84, 62), lit ? "#FFF0C2" : "#FFF9EA", { line: 5, dark: [5, 6], light: [3, 3] }),
  w: 168,
  h: 168,
});

// ---- the shelf of spices
const spices = {
  salt: "salt",
  pepper: "beans",
  leaf: "leafy-green",
  onion: "onion",
  ginger: "ginger-root",
  nut: "chestnut",
  olive: "olive",
  sprout: "seedling",
  clover: "four-leaf-clover",
  star: "sheaf-of-rice",
};
/**
 * `size` scales the jar around 75, 84 while the box stays 150 by 168, so small and large ones take
 * the same room on the shelf. At 1.1 the jar reaches from about 9 to 152. The lid lies over the
 * top of the glass.
 */
const jar = (size: number, lit: boolean) => (): Drawing => ({
  svg: at(
    75,
    84,
    0,
    (lit ? flat(oval(0, 4, 74, 76), "#FFE483", 0.85) : "") +
      shape(box(-48, -46, 96, 108, 22), lit ? "#FFFBEA" : "#DCE9EE", { line: 6, dark: [7, 6], light: [6, 4] }) +
      shape(box(-42, -68, 84, 26, 9), lit ? "#F0584C" : "#9A8CA8", { line: 6, dark: [4, 5], light: [3, 3] }),
    size,
  ),
  w: 150,
  h: 168,
});
/**
 * The wood is 680 wide; the box adds 4 on both sides, since half of the 6 wide line lies outside
 * the shape.
 */
const board = (): Drawing => ({
  svg: shape("M0,3H680V33H0Z", "#A9682F", { line: 6, dark: [0, 8], light: [0, 5] }),
  x: -4,
  y: 0,
  w: 688,
  h: 40,
});
/**
 * The cord hangs from 12 at both ends to 18 in the middle, the height of the bulbs. Lighting
 * changes only the bulbs and their glow, so the two pictures can be exchanged in place.
 */
const string = (lit: boolean) => (): Drawing => ({
  svg:
    stroke("M0,12Q105,24 210,12", 6, "#5A3A7A") +
    [30, 80, 130, 180]
      .map(
        (x) =>
          (lit ? flat(oval(x, 18, 15), "#FFE483", 0.5) : "") +
          shape(oval(x, 18, 8), lit ? "#FFC629" : "#9A8CA8", { line: 4, plain: true }),
      )
      .join(""),
  w: 210,
  h: 36,
});

/**
 * The spices have a path of their own, and need it: `pepper` is in both lists, a hot pepper as an
 * ingredient and beans as a spice. Ingredients go straight under tex/kitchen and are spread in
 * after the fixed names, so one called `board` would replace the shelf. Symbols get a picture 2
 * larger than themselves, such as 88 in 90.
 */
export default {
  "tex/kitchen/wall": tiles,
  "tex/kitchen/bench": bench,
  "tex/kitchen/light": light,
  "tex/kitchen/counter": counter,
  "tex/kitchen/blender": blender,
  "tex/kitchen/inside": inside,
  "tex/kitchen/front": front,
  "tex/kitchen/plate": plate(false),
  "tex/kitchen/plateLit": plate(true),
  "tex/kitchen/jar1": jar(0.86, false),
  "tex/kitchen/jar1Lit": jar(0.86, true),
  "tex/kitchen/jar2": jar(1.1, false),
  "tex/kitchen/jar2Lit": jar(1.1, true),
  "tex/kitchen/board": board,
  "tex/kitchen/string": string(false),
  "tex/kitchen/stringLit": string(true),
  "tex/kitchen/drink": () => picture(emoji("tropical-drink", 82, 4), 84),
  ...Object.fromEntries(
    crews.flatMap((crew, i) => [
      [`tex/kitchen/juice/${i + 1}`, juice(crew.juice)],
      [`tex/kitchen/left/${i + 1}`, leftSide(crew)],
      [`tex/kitchen/right/${i + 1}`, rightSide(crew)],
    ]),
  ),
  ...Object.fromEntries(
    Object.entries(ingredients).map(([name, symbol]) => [
      `tex/kitchen/${name}`,
      () => picture(emoji(symbol, 88, 4), 90),
    ]),
  ),
  ...Object.fromEntries(
    Object.entries(spices).map(([name, symbol]) => [
      `tex/kitchen/spice/${name}`,
      () => picture(emoji(symbol, 62, 3), 64),
    ]),
  ),
} satisfies Pictures;
