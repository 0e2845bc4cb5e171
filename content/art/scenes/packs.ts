// Packs are lunch boxes. Cod Todd fills them, and lunch objects.
import { heroes } from "../characters/cast";
import { crab } from "../characters/enemies/crab";
import { at, box, flat, INK, shape, spark, stroke } from "../characters/shapes";
import { beast, rays, who } from "../offers/people";
import type { Pictures } from "../pictures";
import type { Drawing } from "../svg";
import { emoji, picture } from "../symbols";

/** Wider than any screen. */
const [LEFT, W, H] = [-140, 1000, 496];
/**
 * The top edge of the counter. The things on it are placed relative to this height, so they move
 * along when it changes. From here the counter fills the remaining 44 down to the picture's bottom
 * at 496.
 */
const BAR = 452;
/**
 * Comes to 860, so the usual 0 to 720 stays in the middle, with 140 to spare on either side.
 */
const RIGHT = LEFT + W;

/** Waves, as on every good fish shop. */
const waves = () =>
  [0, 1]
    .flatMap((row) =>
      Array.from({ length: 14 }, (_, i) =>
        stroke(`M${LEFT + 72 * i + 36 * row},${376 + 36 * row}a18,18 0 0,1 36,0a18,18 0 0,1 36,0`, 6, "#7FD0D8", 0.6),
      ),
    )
    .join("");
/**
 * The y is the flat base and w half the width. The grain marks sit at fixed offsets of up to 34
 * from the middle, so they fit a w of 46 but would reach the edge of a much narrower heap.
 */
const rice = (x: number, y: number, w: number) =>
  shape(
    `M${x - w},${y}C${x - w},${y - 44} ${x - w / 2},${y - 54} ${x},${y - 50}C${x + w / 2},${y - 54} ${x + w},${y - 44} ${x + w},${y}Z`,
    "#FFFDF5",
    {
      line: 7,
      dark: [6, 6],
      inside: stroke(
        `M${x - 34},${y - 26}l8,-5M${x - 6},${y - 34}l8,4M${x + 24},${y - 24}l8,-6M${x - 12},${y - 14}l8,4`,
        4,
        "#D9CDB4",
      ),
    },
  );
/** Rice, an egg, and somebody with rights. */
const bowl = (x: number, y: number) =>
  at(
    x,
    y,
    0,
    shape("M-150,-58H150L138,0Q136,8 128,8H-128Q-136,8 -138,0Z", "#B52A22", {
      line: 8,
      dark: [8, 8],
      light: [5, 5],
      inside: flat("M-160,-40H160V-30H-160Z", "#FFC629"),
    }) + shape(box(-160, -72, 320, 22, 9), "#4E343C", { line: 7, dark: [0, 5], light: [0, 4] }),
  );
/**
 * Painted from back to front. The bowl comes after the rice and the crab, so its rim, from y 382
 * to 404, hides the base of the rice at 386. The counter comes after the cook and the bowl and
 * covers whatever reaches below 452. It runs 20 past both sides, which keeps its end outlines out
 * of the picture.
 */
const kitchen = (): Drawing => ({
  x: LEFT,
  y: 0,
  w: W,
  h: H,
  svg: [
    flat(`M${LEFT},0H${RIGHT}V${BAR}H${LEFT}Z`, "#2E8BA0"),
    rays(420, 330, 22, "#56B4C4", 0.55, 700, 0.2),
    waves(),
    who(
      heroes.fish,
      [130, BAR + 62, 1.72],
      { near: [-40, -30], far: { to: [62, -84], side: -1 }, tool: -10, head: 6, lean: 2 },
      { mouth: "shout", eyes: "hurt", brow: "worry" },
      { yaw: 26 },
    ),
    rice(258, BAR - 66, 46),
    at(446, BAR - 84, 10, emoji("cooking", 84, 5)),
    beast(crab, [350, BAR - 54, 1.34], { strike: -0.5, open: 0.7 }, "front"),
    bowl(354, BAR + 2),
    shape(`M${LEFT - 20},${BAR}H${RIGHT + 20}V${BAR + 44}H${LEFT - 20}Z`, "#C98845", {
      line: 7,
      dark: [0, 10],
      light: [0, 6],
    }),
    spark(242, 236, 14, "#FFE483"),
  ].join(""),
});
/**
 * Both colours run the full width and the grain line stops 60 short of either side, so copies set
 * side by side join without a seam.
 */
const wood = (): Drawing => ({
  w: 240,
  h: 84,
  svg: flat("M0,0H240V84H0Z", "#E3B273") + flat("M0,0H240V4H0Z", "#C98F4E") + stroke("M60,44h120", 4, "#D29D5C"),
});

/** Lacquer outside, a tray for the showpiece, room for the rest. */
const lunchBox = (lacquer: string, tray: string) => (): Drawing => {
  // The tray spans x 22 to 208 and the large compartment 220 to 674, which leaves 22 at both ends
  // and 12 between them. The tray is 186 wide, the same as the podium picture, so a change to one
  // needs the other.
  const [w, h] = [696, 256];
  return {
    w,
    h,
    svg:
      flat(box(6, 12, w - 12, h - 12, 30), INK, 0.2) +
      shape(box(6, 6, w - 12, h - 18, 30), lacquer, { line: 6, dark: [6, 8], light: [4, 5] }) +
      shape(box(22, 21, 186, h - 50, 18), tray, {
        line: 5,
        plain: true,
        inside: rays(115, 120, 14, "#FFFFFF", 0.22, 200, 0.2) + flat("M0,21H220V32H0Z", INK, 0.18),
      }) +
      shape(box(220, 21, w - 242, h - 50, 18), "#FFF9EA", {
        line: 5,
        plain: true,
        inside: flat(`M200,21H${w}V30H200Z`, "#E2B879", 0.6),
      }),
  };
};
/** For three treasures. */
const podium = (): Drawing => ({
  w: 186,
  h: 120,
  svg: [
    [16, 50],
    [106, 50],
    [61, 8],
  ]
    .map(([x, y]) => shape(box(x!, y!, 64, 130, 6), "#E6DAF4", { line: 5, dark: [5, 0] }))
    .join(""),
});

/** On one plate, whoever eats it. */
const meal = (name: string) => (): Drawing => {
  // An ellipse made of two half arcs, because an SVG arc that ends where it starts is not drawn.
  // The height is 0.62 of the width, so a radius of 76 gives a plate about 94 high.
  const plate = (r: number, fill: string, line: number) =>
    shape(`M${-r},0a${r},${r * 0.62} 0 1 0 ${2 * r},0a${r},${r * 0.62} 0 1 0 ${-2 * r},0Z`, fill, {
      line,
      dark: [0, 6],
    });
  // The order stacks plate, well and food. The food sits 30 higher than the plate and is painted
  // last, so it lies on top.
  return picture(
    at(0, 26, 0, plate(76, "#FFFDF5", 5)) +
      at(0, 24, 0, flat("M-50,0a50,29 0 1 0 100,0a50,29 0 1 0 -100,0Z", "#E6DCC6")) +
      at(0, -4, 0, emoji(name, 118, 5)),
    164,
  );
};

/**
 * The meals and lunch boxes are called here just to fix their food or colours; what they return is
 * still a function that draws later.
 */
export default {
  "tex/packs/breakfast": meal("croissant"),
  "tex/packs/lunch": meal("curry-rice"),
  "tex/packs/tea": meal("teapot"),
  "tex/packs/dinner": meal("spaghetti"),
  "tex/packs/brunch": meal("waffle"),
  "tex/packs/feast": meal("poultry-leg"),
  "tex/packs/kitchen": kitchen,
  "tex/packs/wood": wood,
  "tex/packs/podium": podium,
  "tex/packs/red": lunchBox("#C9433A", "#FFC04D"),
  "tex/packs/teal": lunchBox("#2F7F74", "#8EC2FA"),
  "tex/packs/purple": lunchBox("#6D4FA0", "#CF9DF7"),
  "tex/packs/off": lunchBox("#8A7B70", "#C9BFB2"),
} satisfies Pictures;
