// An adventure: Catlord's table in the evening, the cards on it, and the team that stands before it.
import { C, mix } from "../colours";
import type { Pictures } from "../pictures";
import { cards } from "../run/cards";
import { blink, dealer } from "../run/dealer";
import { at, circle, clip, type Drawing, line, path, rect } from "../svg";
import { emoji, picture } from "../symbols";

/**
 * Paints town, table and street as backdrops of one width, and small signs for health, stars and
 * talents. Windows, felt and paving are worked out from row and column without any chance, so each
 * picture comes out the same every time. The export joins these pictures with the cards and the
 * talents, whose keys become the ends of texture names.
 */
const W = 720;
type House = readonly [x: number, w: number, top: number, wall: string, roof: string];
const houses: readonly House[] = [
  [-20, 150, 300, "#8FA9D8", "#7B94C6"],
  [120, 120, 360, "#9DB5E0", "#849ECF"],
  [236, 150, 344, "#93ADDB", "#7E97C9"],
  [384, 120, 340, "#9DB5E0", "#849ECF"],
  [496, 130, 300, "#8FA9D8", "#7B94C6"],
  [618, 130, 350, "#9DB5E0", "#849ECF"],
];
/**
 * `lit` is the index that `map` hands over as its second argument, and it shifts the pattern of
 * lit windows from house to house.
 */
function house([x, w, top, wall, roof]: House, lit: number): string {
  // Whole columns of 50 after leaving 16 for the sides: 150, 130 and 120 all give 2.
  const columns = Math.floor((w - 16) / 50);
  const panes = Array.from({ length: 5 * columns }, (_, i) => {
    const [row, column] = [Math.floor(i / columns), i % columns];
    // Within a column every third row is lit, because 7 leaves 1 when divided by 3. In the first
    // house, column 0 has light in rows 0 and 3, and column 1 in rows 1 and 4.
    const on = (row * 7 + column * 5 + lit) % 3 === 0;
    // Centres the columns, and 9 on either side centres a pane of 32 in its 50. At x -20 and width
    // 150 the first pane starts at 14.
    const left = x + (w - columns * 50) / 2 + column * 50 + 9;
    return rect(left, top + 32 + row * 64, 32, 40, 5, on ? "#FFE9A8" : mix(wall, "#5E78B4", 0.28));
  });
  return rect(x, top, w, 700 - top, 0, wall) + rect(x - 8, top - 12, w + 16, 20, 8, roof) + panes.join("");
}
/**
 * The cord is near 293 and 289 where the lanterns hang, and their centres are about half of 54
 * lower, so their tops touch it. Moving one sideways means working out its height again.
 */
const town = (): Drawing => ({
  svg:
    rect(0, 0, W, 700, 0, "#A9C3EC") +
    rect(0, 330, W, 370, 0, "#BFD3F2") +
    circle(600, 190, 62, "#FFF3CF", 0.5) +
    circle(600, 190, 46, "#FFF6DC") +
    houses.map(house).join("") +
    line("M-10 262Q360 330 730 262", 4, C.ink) +
    [
      [252, 320],
      [528, 318],
    ]
      .map(([x, y]) => at(x!, y!, emoji("red-paper-lantern", 54, 3.5), { turn: -4 }))
      .join(""),
  w: W,
  h: 700,
  drawn: { x: -20, y: 0, w: W + 60, h: 700 },
});

/** Green felt with a seam; what lies on it hides most. */
const CLOTH = "M28 8H692L748 640H-28Z";
const table = (): Drawing => {
  // Nineteen columns run from -1 to 17, with column 8 in the middle at 360. The step grows from 40
  // at the back to 48 in front, as the cloth widens towards the viewer, and odd rows move by half
  // a step. Marks that go beyond the cloth are cut by the clip.
  const dots = Array.from({ length: 15 * 19 }, (_, i) => {
    const [row, column] = [Math.floor(i / 19), (i % 19) - 1];
    const x = 360 + (column - 8 + (row % 2) / 2) * (40 + (row / 14) * 8);
    return path(`M${x.toFixed(1)} ${18 + row * 42}l7 8l-7 8l-7-8Z`, "#5CB89E");
  });
  // The outline is painted first and 10 wide; the clipped felt then covers its inner half, and the
  // seam goes on top.
  return {
    svg:
      path(CLOTH, C.ink, { stroke: C.ink, "stroke-width": 10, "stroke-linejoin": "round" }) +
      clip(
        path(CLOTH, "#000"),
        rect(-30, 0, 800, 660, 0, "#45A58C") + dots.join("") + rect(-30, 8, 800, 10, 0, "#7FD0B7"),
      ) +
      path("M44 22H676L732 640H-12Z", "none", {
        stroke: "#FFE9B0",
        "stroke-width": 4,
        "stroke-dasharray": "2 12",
        "stroke-linecap": "round",
      }),
    w: W,
    h: 640,
    drawn: { x: 0, y: 0, w: W, h: 640 },
  };
};
/** The edge of the table, and the street before it. */
const street = (): Drawing => {
  const joints = [0, 1, 2, 3].flatMap((row) =>
    [0, 1, 2, 3, 4].map((i) => rect(i * 180 - (row % 2 ? 90 : 0) + 40, 64 + row * 108, 4, 108, 0, "#DFC692")),
  );
  // The shadow spans 60 to 74 and is painted before the table's edge, which ends at 64, so 10 of
  // it show on the street.
  return {
    svg:
      rect(0, 0, W, 382, 0, "#EED9AE") +
      joints.join("") +
      [172, 280, 388].map((y) => rect(0, y, W, 4, 0, "#DFC692")).join("") +
      rect(0, 60, W, 14, 0, C.ink, 0.16) +
      rect(0, 0, W, 64, 0, C.ink) +
      rect(0, 6, W, 52, 0, C.wood) +
      rect(0, 6, W, 8, 0, "#D9964F") +
      rect(0, 50, W, 8, 0, C.woodDark) +
      line("M60 28H170M250 38H330M420 26H540M600 38H680", 4, "#8E5523"),
    w: W,
    h: 382,
    drawn: { x: 0, y: 0, w: W, h: 382 },
  };
};

// ---- who is hurt
const bandage = () =>
  picture(
    at(
      0,
      0,
      rect(-29, -14, 58, 28, 11, C.ink) + rect(-25, -10, 50, 20, 8, "#F7D9B8") + rect(-11, -10, 22, 20, 2, "#FFFDF5"),
      {
        turn: -18,
      },
    ) + at(0, 0, rect(-2.5, -7, 5, 14, 1, C.red) + rect(-7, -2.5, 14, 5, 1, C.red), { turn: -18 }),
    64,
  );
const stretcher = (): Drawing => ({
  svg:
    line("M12 20H128", 20, C.ink) +
    line("M12 19H128", 11, "#E0A96A") +
    line("M16 16H124", 3, "#F6D3A0") +
    rect(30, 12, 80, 16, 5, C.ink) +
    rect(33, 14, 74, 10, 3, "#FFFDF5"),
  w: 140,
  h: 36,
});
/**
 * The middle star is bigger and higher, and the turns are -20, 0 and 20, which makes a small arch.
 */
const stars = (): Drawing => ({
  svg: [
    [16, 24, 20],
    [44, 14, 24],
    [72, 24, 20],
  ]
    .map(([x, y, size], i) => at(x!, y!, emoji("star", size!, 2.5), { turn: i * 20 - 20 }))
    .join(""),
  w: 88,
  h: 38,
});

/**
 * The key becomes part of the texture's name, the value is the name of the emoji.
 */
const talents: { [name: string]: string } = {
  attack: "flexed-biceps",
  health: "cooked-rice",
  guard: "lab-coat",
  coins: "coin",
  start: "croissant",
  rest: "hot-beverage",
};

/**
 * Cards share the prefix of the pictures above and are spread in later, so a card called town or
 * table would replace one of them.
 */
export default {
  "tex/run/town": town,
  "tex/run/dealer": dealer,
  "tex/run/blink": blink,
  "tex/run/table": table,
  "tex/run/street": street,
  "tex/run/bandage": bandage,
  "tex/run/stretcher": stretcher,
  "tex/run/stars": stars,
  ...Object.fromEntries(Object.entries(cards).map(([name, draw]) => [`tex/run/${name}`, draw])),
  ...Object.fromEntries(
    Object.entries(talents).map(([name, symbol]) => [`tex/run/talent/${name}`, () => picture(emoji(symbol, 76), 76)]),
  ),
} satisfies Pictures;
