// Houses are what they sell: a ground floor, floors that are stacked on it, and what lies on top. The foot of each is 0, 0.
import { at, box, flat, oval, shape, stroke } from "../characters/shapes";
import { awning, door, pane, panes, thing } from "./parts";
import { band, block, drip, entrance, face, inShade } from "./stack";

/** So much higher with every floor, and with the ground floor. */
export const FLOOR = 44;
/**
 * A house with three floors has its top at 84 + 3 * 44 = 216 above the ground. The drawings below
 * are built from both numbers, so a change here changes the shapes as well as the stacking.
 */
export const GROUND = 84;

/**
 * Each part is drawn on its own 0, 0 and rises into negative y, so it knows nothing of the floors
 * below it.
 */
export interface House {
  /** The sky behind it, on its card. */
  sky: string;
  /**
   * In every house this has gone through inShade, with a width that suits the house.
   */
  foot: string;
  /** They take turns. */
  floors: readonly string[];
  /**
   * It may reach a little below its own 0, as on the rice ball or the fries, to cover the joint.
   */
  top: string;
}

/**
 * At 46 it is 2 higher than the step from floor to floor, so that bowls overlap when stacked. The
 * rim, at 96, stands out past the bowl's wider half width of 92.
 */
const bowl = (inside: string): string =>
  block(70, 92, FLOOR + 2, "#F0433A", flat(`M-100,${-FLOOR + 8}H100v7H-100Z`, "#FFF4DC") + inside, 10) +
  band(96, -FLOOR - 6, 13, "#FFF4DC");
/**
 * The top is laid like a dish: noodles, the lines on them, egg, shrimp, and the chopsticks last so
 * that they lie in front. These are stroked 12 and then 6 wide, which leaves a rim of 3 on either
 * side.
 */
const noodles: House = {
  sky: "#FFC2A6",
  foot: inShade(
    84,
    block(84, 84, GROUND, "#FFE3AE") + entrance("#2BA99B") + at(0, -GROUND + 4, 0, awning(150, "#F0433A")),
  ),
  floors: [bowl(panes(-17, -42, 0, 42))],
  top:
    shape("M-84,0Q-80,-44 -42,-38Q-22,-62 8,-48Q44,-62 56,-36Q86,-40 84,0Z", "#FFD766", { line: 6 }) +
    stroke(
      "M-66,-6q4,-22 20,-18q14,6 10,18M-28,-4q0,-32 26,-30q22,2 18,30M40,-6q6,-20 20,-14q12,6 10,14",
      4.5,
      "#D99A1F",
    ) +
    shape(oval(-40, -28, 25, 16), "#FFFFFF", { line: 5, plain: true }) +
    flat(oval(-40, -29, 10), "#FFB020") +
    thing("shrimp", 30, -38, 50, -20) +
    stroke("M58,-28L104,-104M74,-20L126,-92", 12) +
    stroke("M58,-28L104,-104M74,-20L126,-92", 6, "#E0673C"),
};

/**
 * The ribs stand at fractions of the half width, so they fit any size: the outermost is at 79 for
 * a half width of 92 and at 76 for 88. What is passed as inside covers the ribs, and the two bands
 * are laid over both.
 */
const basket = (half: number, h: number, inside: string): string =>
  block(
    half,
    half,
    h,
    "#EDBC6B",
    [-0.86, -0.62, -0.36, -0.12, 0.12, 0.36, 0.62, 0.86]
      .map((k) => stroke(`M${half * k},${-h}V0`, 4.5, "#D39A45"))
      .join(""),
  ) +
  inside +
  band(half + 6, -h - 5, 12, "#D99A45") +
  band(half + 6, -9, 12, "#C4822F");
/**
 * Foot and floors are the same basket in two sizes. The awning is part of the inside, so the upper
 * band is drawn over it.
 */
const buns: House = {
  sky: "#FFE08A",
  foot: inShade(92, basket(92, GROUND, entrance("#E8544A") + at(0, -GROUND + 10, 0, awning(120, "#F0433A")))),
  floors: [basket(88, FLOOR, panes(-21, -46, 0, 46))],
  top:
    shape("M-90,0Q-86,-44 0,-48Q86,-44 90,0Z", "#E9B45F", {
      line: 6,
      inside: stroke("M-60,0Q-48,-40 0,-48M60,0Q48,-40 0,-48M-24,0Q-18,-40 0,-48M24,0Q18,-40 0,-48", 4.5, "#C98A35"),
    }) +
    band(96, -8, 13, "#D99A45") +
    shape(oval(0, -52, 13, 11), "#C4822F", { line: 5 }),
};

/**
 * Places are written out and not drawn by chance, so the picture is the same each time. The small
 * light lies 3 up and 3 to the left of each middle.
 */
const pearls = (...places: readonly (readonly [x: number, y: number])[]): string =>
  places.map(([x, y]) => flat(oval(x, y, 9), "#5B3524") + flat(oval(x - 3, y - 3, 2.6), "#C79A7C")).join("");
/**
 * The two floors differ in colour and in the corners where their pearls lie, so that a stack does
 * not look copied. In the top, straw and ears come before the dome, which hides their lower parts.
 * The straw's red marks are short dashes along its own slope, as wide as the straw itself, and so
 * look like rings.
 */
const tea: House = {
  sky: "#C9B4F2",
  foot: inShade(
    72,
    block(68, 74, GROUND, "#E9BE8C", pearls([-56, -14], [-50, -40], [54, -14], [50, -44], [-34, -20], [36, -22])) +
      door(0, 46, 64, "#7A4FC0") +
      at(0, -GROUND + 6, 0, awning(104, "#F06A9B", 5, 14)),
  ),
  floors: [
    block(75, 77, FLOOR, "#FBE6C6", pearls([-62, -12], [62, -28])) + panes(-21, -30, 30),
    block(75, 77, FLOOR, "#F6D3A4", pearls([-60, -30], [60, -12])) + panes(-21, -30, 30),
  ],
  top:
    stroke("M30,-66L54,-138", 24) +
    stroke("M30,-66L54,-138", 15, "#FFFFFF") +
    stroke("M36,-84l2,-6M42,-102l2,-6M48,-120l2,-6", 15, "#F06A9B") +
    [-52, 34].map((x) => shape(oval(x, -66, 20), "#D99A5E", { line: 5 }) + flat(oval(x, -64, 9), "#FFC9B8")).join("") +
    shape("M-78,0Q-78,-80 0,-82Q78,-80 78,0Z", "#E4AB70", { line: 6 }) +
    face(-38) +
    band(84, -8, 15, "#F06A9B"),
};

/**
 * Four stripes of 24 with gaps of 24, even on both sides: they start at -84, -36, 12 and 60. The
 * height has to be that of the block they are put in.
 */
const stripes = (colour: string, h: number): string =>
  [-3, -1, 1, 3].map((i) => flat(`M${i * 24 - 12},0h24V${-h}h-24Z`, colour)).join("");
/**
 * One shape makes all eight pieces of popcorn; each is turned 40 degrees further than the one
 * before, so that they look different. The red band comes last and covers the lowest ones.
 */
const popcorn: House = {
  sky: "#A5D5FF",
  foot: inShade(74, block(74, 80, GROUND, "#FFF9EA", stripes("#5AA9F2", GROUND)) + entrance("#F0433A")),
  floors: [block(80, 84, FLOOR, "#FFF9EA", stripes("#5AA9F2", FLOOR)) + panes(-21, -48, 0, 48)],
  top:
    (
      [
        [-58, -14],
        [-28, -34],
        [6, -42],
        [40, -32],
        [64, -12],
        [-34, -8],
        [2, -14],
        [36, -6],
      ] as const
    )
      .map(([x, y], i) =>
        at(
          x,
          y,
          i * 40,
          shape(
            "M-20,8q-14,-6 -8,-18q2,-12 16,-12q6,-14 20,-8q14,2 12,16q12,6 6,18q-6,12 -20,8q-12,6 -26,-4Z",
            "#FFF1C4",
            {
              line: 4.5,
            },
          ) + flat(oval(3, 0, 5), "#FFC629"),
        ),
      )
      .join("") + band(88, -7, 13, "#F0433A"),
};

/**
 * The windows stand right of the middle, at -34, 6 and 46, which leaves the left side to the
 * streak of light.
 */
const ice = (colour: string, light: string): string =>
  block(80, 80, FLOOR, colour, flat("M-62,-50h14l-22,60h-14Z", light, 0.8), 14) + panes(-21, -34, 6, 46);
/**
 * The foot stands on two sticks, with the door in the gap between them. In the top, the curves
 * from 8, -76 down to 80, -24 cut a bite out of the upper right corner.
 */
const lollies: House = {
  sky: "#C8F2DF",
  foot: inShade(
    78,
    [-56, 56].map((x) => shape(box(x - 13, -GROUND, 26, GROUND, 8), "#E9B97A", { line: 6 })).join("") +
      door(0, 50, 70, "#F06A9B") +
      band(84, -GROUND - 4, 14, "#FFFFFF"),
  ),
  floors: [ice("#FF8FB5", "#FFD6E4"), ice("#FFC94D", "#FFECB0"), ice("#7FD3F0", "#D4F2FC")],
  top:
    shape("M-80,0V-26Q-80,-76 -26,-76H8Q4,-60 18,-56Q16,-42 32,-42Q34,-26 50,-30Q60,-16 80,-24V0Z", "#8ED36B", {
      line: 6,
      inside: flat("M-56,-80h14l-22,90h-14Z", "#DDF7C8", 0.8),
    }) + stroke("M-46,-14h18M10,-18h14", 4, "#5FA544"),
};

/**
 * The dark sheet on each floor is 8 lower than the floor and starts 4 below its upper edge, so a
 * white line of 4 stays free above and below.
 */
const rice: House = {
  sky: "#FFE0C8",
  foot: inShade(86, block(86, 86, GROUND, "#FFFFFF", "", 20) + door(0, 58, 66, "#35604C") + panes(-38, -60, 60)),
  floors: [
    block(82, 82, FLOOR, "#FFFFFF", "", 18) +
      shape(box(-54, -FLOOR + 4, 108, FLOOR - 8, 4), "#35604C", { line: 5 }) +
      panes(-21, -30, 0, 30),
  ],
  top: shape("M-80,-14Q-92,2 -62,2H62Q92,2 80,-14L24,-98Q0,-128 -24,-98Z", "#FFFFFF", { line: 6 }) + face(-50, 20),
};

/**
 * Only the start of the path takes y; all that follows is relative or runs level, so the leaf
 * moves as a whole. Its wavy edge hangs down, and the upper one is straight.
 */
const leaf = (colour: string, y: number): string =>
  shape(
    `M-94,${y}q10,-12 24,-10H70q14,-2 24,10q-8,12 -20,4q-12,10 -24,0q-12,10 -24,0q-14,10 -26,0q-12,10 -26,0q-12,10 -24,0q-12,8 -22,-4Z`,
    colour,
    { line: 5, dark: [0, 3] },
  );
/**
 * The patties are 36 high where a floor is 44, and the 8 left over make room for what lies on
 * them: a leaf on the one floor, melted cheese on the other.
 */
const burger: House = {
  sky: "#FFD98A",
  foot: inShade(88, block(84, 88, GROUND, "#E9A550", "", 18) + entrance("#2E8B2B") + leaf("#7CC84F", -GROUND - 2)),
  floors: [
    block(88, 88, FLOOR - 8, "#8A4B2B", "", 16) + panes(-17, -48, 0, 48) + leaf("#7CC84F", -FLOOR + 6),
    block(88, 88, FLOOR - 8, "#8A4B2B", "", 16) + panes(-17, -48, 0, 48) + drip(88, -FLOOR + 9, "#FFC629"),
  ],
  top:
    shape("M-90,0Q-92,-66 0,-70Q92,-66 90,0Z", "#EFAE58", { line: 6 }) +
    [
      [-44, -38],
      [-12, -52],
      [22, -44],
      [50, -26],
      [-20, -26],
    ]
      .map(([x, y]) => flat(oval(x!, y!, 6, 4), "#FFF0C8"))
      .join("") +
    stroke("M0,-68V-112", 8) +
    shape("M2,-112L40,-100L2,-86Z", "#F0433A", { line: 5 }),
};

/**
 * The remainder of i * 23 by 34 gives the fries uneven heights that never change between drawings:
 * 62, 85, 74, 63, 86, 75 and 64. They fan out from -15 to 15 degrees, and the front of the box is
 * drawn over them.
 */
const fries: House = {
  sky: "#FFC9B8",
  foot: inShade(
    74,
    block(70, 76, GROUND, "#F0433A") +
      door(0, 46, 62, "#FFC629") +
      panes(-36, -50, 50) +
      band(80, -GROUND - 2, 10, "#FFF4DC"),
  ),
  floors: [
    block(77, 80, FLOOR, "#F0433A", flat("M-100,-26H100v10H-100Z", "#FFF4DC")) + panes(-21, -44, 0, 44),
    block(77, 80, FLOOR, "#D9342B", flat("M-100,-26H100v10H-100Z", "#FFF4DC")) + panes(-21, -44, 0, 44),
  ],
  top:
    [-60, -40, -20, 0, 20, 40, 60]
      .map((x, i) => at(x, 0, (i - 3) * 5, shape(box(-9, -62 - ((i * 23) % 34), 18, 96, 4), "#FFD04D", { line: 5 })))
      .join("") + shape("M-84,8V-18Q0,8 84,-18V8Z", "#F0433A", { line: 6 }),
};

/**
 * Each t mirrors the curve before it, so a single q is enough for a wave that goes up and down.
 * Eight bows of 20 take it from -82 to 78, well inside the sausage's ends.
 */
const sausage = (): string =>
  shape(box(-98, -24, 196, 26, 13), "#C9503A", { line: 5.5 }) +
  stroke("M-82,-10q10,-12 20,0t20,0t20,0t20,0t20,0t20,0t20,0t20,0", 6, "#FFC629");
/**
 * The height is left open because the foot needs 84 and a floor only 38.
 */
const bread = (h: number): string => block(88, 88, h, "#EBB066", "", 16);
/**
 * On a floor the sausage is drawn after the bread and lies over its upper edge. In the top it is
 * the other way round: the bun comes later, and its edge dips in the middle to let the sausage be
 * seen.
 */
const hotdog: House = {
  sky: "#FFF0A8",
  foot: inShade(88, bread(GROUND) + entrance("#C9503A") + at(0, -GROUND + 6, 0, awning(130, "#FFC629"))),
  floors: [bread(FLOOR - 6) + panes(-19, -48, 0, 48) + at(0, -FLOOR + 14, 0, sausage())],
  top:
    at(0, -16, 0, sausage()) +
    shape("M-88,2Q-92,-22 -70,-16Q0,4 70,-16Q92,-22 88,2Z", "#EBB066", { line: 6 }) +
    thing("crown", 0, -46, 48),
};

/**
 * The two darker edges, each 9 high, are measured from the top and the bottom, so they keep their
 * size whatever the height.
 */
const cake = (h: number, colour: string): string =>
  block(90, 90, h, colour, flat(`M-100,${-h}H100v9H-100ZM-100,-9H100v9H-100Z`, "#B9702E", 0.7), 14);
/**
 * The plate takes up 8 at the bottom: the cake is lifted by 8 and made 8 lower, so 76 + 8 still
 * comes to GROUND. The foot of a house must keep that height, or the floors would not meet it.
 */
const pancakes: House = {
  sky: "#FFE9B0",
  foot: inShade(96, band(104, -10, 16, "#FFFFFF") + at(0, -8, 0, cake(GROUND - 8, "#F2C471") + entrance("#C9803F"))),
  floors: [cake(FLOOR, "#F2C471") + panes(-21, -50, 0, 50), cake(FLOOR, "#EDB75C") + panes(-21, -30, 30)],
  top:
    drip(90, 4, "#C9702B") +
    shape("M-34,-12L0,-26L34,-12V-34L0,-48L-34,-34Z", "#FFE483", { line: 5 }) +
    stroke("M-34,-34L0,-22L34,-34M0,-22V-6", 4),
};

/**
 * The crust is what the lighter crumb leaves free: 8 at the sides and 6 above and below.
 */
const slice = (colour: string): string =>
  block(82, 82, FLOOR, "#C98845", flat(box(-74, -FLOOR + 6, 148, FLOOR - 12, 8), colour), 12) + panes(-21, -42, 0, 42);
/**
 * The lever on the right sticks out to 100, past the walls, and is stroked twice for its rim. In
 * the top the same outline is used again, smaller, for the crumb within the crust.
 */
const toast: House = {
  sky: "#D5F4FF",
  foot: inShade(
    92,
    block(94, 90, GROUND, "#B9C6D4", flat("M-70,-90h18l-30,100h-18Z", "#FFFFFF", 0.5), 22) +
      entrance("#5AA9F2") +
      stroke("M78,-58h22", 12) +
      stroke("M78,-58h22", 5, "#F0433A"),
  ),
  floors: [slice("#FFE0A3"), slice("#FFD08A")],
  top:
    shape("M-82,0V-40Q-104,-84 -54,-84Q0,-96 54,-84Q104,-84 82,-40V0Z", "#C98845", {
      line: 6,
      inside: flat("M-70,-2V-40Q-88,-72 -52,-72Q0,-84 52,-72Q88,-72 70,-40V-2Z", "#FFE0A3"),
    }) + face(-46),
};

/**
 * The lighter bumps get the same height as the block, so one function makes both the foot of 84
 * and the low tray of 20 on the floors.
 */
const carton = (h: number): string =>
  block(
    92,
    92,
    h,
    "#A99BC9",
    [-60, -20, 20, 60].map((x) => flat(`M${x - 14},${-h}h28v${h}h-28Z`, "#BFB3DB")).join(""),
    10,
  );
/**
 * It stands on y = 0 with x as its middle, 34 wide at the foot and 36 high.
 */
const egg = (x: number, lit: string): string => shape(`M${x - 17},0q-2,-34 17,-36q19,2 17,36Z`, lit, { line: 5 });
/**
 * The eggs are lifted by 16 and drawn before the tray of 20, so their lowest 4 are hidden in it.
 * Their tips reach 16 + 36 = 52, which is 8 into the next floor.
 */
const eggs: House = {
  sky: "#E9DBFA",
  foot: inShade(92, carton(GROUND) + entrance("#FFC629")),
  floors: [at(0, -16, 0, egg(-56, "#FFFDF3") + egg(0, "#FFE0C2") + egg(56, "#FFFDF3")) + carton(20)],
  top:
    thing("front-facing-baby-chick", 0, -62, 104) +
    shape("M-66,2Q-74,-24 -62,-40L-40,-26L-20,-42L0,-26L20,-42L40,-26L62,-40Q74,-24 66,2Z", "#FFFDF3", { line: 6 }),
};

/**
 * With 1 the handle is on the right, with -1 on the left, as every x in its path is multiplied by
 * it. It is drawn before the cup, so that the wall covers its ends; the strokes of 17 and 8 leave
 * a rim of 4.5.
 */
const mug = (colour: string, handle: 1 | -1): string =>
  stroke(`M${handle * 72},-34q${handle * 36},-2 ${handle * 34},14q${handle * -2},14 ${handle * -34},10`, 17) +
  stroke(`M${handle * 72},-34q${handle * 36},-2 ${handle * 34},14q${handle * -2},14 ${handle * -34},10`, 8, colour) +
  block(72, 78, FLOOR, colour, "", 8) +
  panes(-21, -40, 0, 40) +
  band(80, -FLOOR - 3, 9, "#6B3A1F");
/**
 * The two mugs turn their handles to opposite sides, so these change from floor to floor. Each
 * line of steam bends one way for 26 and then, by its t, the other way for another 26.
 */
const coffee: House = {
  sky: "#F3DDB3",
  foot: inShade(
    76,
    block(76, 72, GROUND, "#2BA99B") + entrance("#8A4B2B") + at(0, -GROUND + 6, 0, awning(116, "#8A4B2B")),
  ),
  floors: [mug("#FFFFFF", 1), mug("#8ED6CC", -1)],
  top:
    shape("M-78,0q-10,-24 14,-28q6,-26 34,-18q18,-24 42,-4q28,-6 32,20q34,4 34,30Z", "#FFF9EA", { line: 6 }) +
    stroke("M-20,-62q-12,-14 0,-26t0,-26M22,-60q-12,-14 0,-26t0,-26", 8, "#FFFFFF"),
};

/**
 * The windows sit at -15, lower than the -21 of many other houses, to leave room for the icing
 * that runs down from above.
 */
const tier = (colour: string, icing: string): string =>
  block(88, 88, FLOOR, colour, "", 8) + panes(-15, -48, 0, 48) + drip(88, -FLOOR + 8, icing);
/**
 * The cake stands on a plate of 8 that is taken off its height, as with the pancakes. The name
 * cake is already taken in this module by their function.
 */
const gateau: House = {
  sky: "#FFD6E4",
  foot: inShade(
    98,
    band(106, -10, 16, "#FFFFFF") + at(0, -8, 0, block(94, 94, GROUND - 8, "#FFE3AE") + entrance("#F06A9B")),
  ),
  floors: [tier("#FFE3AE", "#FF8FB5"), tier("#FFC2D6", "#FFFFFF")],
  top:
    drip(88, 2, "#FF8FB5") +
    thing("strawberry", -44, -30, 52, -8) +
    thing("strawberry", 44, -30, 52, 8) +
    thing("cherries", 0, -44, 62),
};

/**
 * Heights, turns and colours all follow from i: every second one lies 7 lower, each is turned 50
 * degrees further, and the three colours repeat. The index is a remainder by 3, so it can't miss
 * the list.
 */
const sprinkles = (y: number): string =>
  [-70, -48, -22, 20, 46, 72]
    .map((x, i) =>
      at(x, y + ((i * 7) % 14), i * 50, flat(box(-6, -2, 12, 4.5, 2), ["#FFE483", "#7FD3F0", "#FFFFFF"][i % 3]!)),
    )
    .join("");
/**
 * The icing begins 8 above the dough and ends at -18, so it colours only the upper part. The
 * window comes last and takes the place of the hole.
 */
const ring = (icing: string): string =>
  shape(box(-92, -FLOOR, 184, FLOOR + 2, 22), "#E9A550", {
    line: 6,
    inside: flat(box(-94, -FLOOR - 8, 188, 34, 18), icing) + sprinkles(-36),
  }) + pane(0, -21, 34, 26);
/**
 * The hole in the top is no hole but an oval painted in the colour of the sky. Whoever changes sky
 * has to change that colour too, or the hole will show as a spot.
 */
const donuts: House = {
  sky: "#FFC9E0",
  foot: inShade(90, block(90, 90, GROUND, "#FFF9EA", stripes("#FF8FB5", GROUND)) + entrance("#8A4B2B")),
  floors: [ring("#FF8FB5"), ring("#6B3A1F"), ring("#FFFFFF")],
  top: at(
    0,
    -50,
    0,
    shape(`${oval(0, 0, 58, 56)}`, "#E9A550", {
      line: 6,
      inside: flat(oval(0, -3, 50, 46), "#7FD3F0") + sprinkles(-26) + sprinkles(20),
    }) + shape(oval(0, 0, 18, 17), "#FFC9E0", { line: 5, plain: true }),
  ),
};

/**
 * It rises to -50, which is 6 more than a floor, so that scoops press into each other. The wavy
 * lower edge comes back to its starting point, as its steps add up to the full width of 168.
 */
const scoop = (colour: string): string =>
  shape(
    "M-84,-6Q-86,-50 -40,-50H40Q86,-50 84,-6q-12,14 -24,2q-14,14 -28,0q-16,12 -32,0q-16,12 -32,0q-14,14 -28,0q-12,12 -24,-2Z",
    colour,
    {
      line: 6,
    },
  ) + panes(-24, -44, 0, 44);
/**
 * The waffle is made of five crosses, 40 apart; their lines run from 4 to -90, past both ends of
 * the foot, so that the pattern does not stop short of an edge. In the top the wafer is drawn
 * first and stands behind the ice.
 */
const icecream: House = {
  sky: "#BFEBFF",
  foot: inShade(
    60,
    block(
      58,
      82,
      GROUND,
      "#E9A550",
      [-80, -40, 0, 40, 80]
        .map((x) => stroke(`M${x - 40},4L${x + 40},-90M${x + 40},4L${x - 40},-90`, 4, "#B9702E"))
        .join(""),
    ) + door(0, 46, 64, "#FFF4DC"),
  ),
  floors: [scoop("#FFF4DC"), scoop("#FF9FC0"), scoop("#9BE0C4")],
  top:
    at(44, -36, 20, shape(box(-8, -70, 16, 84, 5), "#C98845", { line: 5 })) +
    shape(
      "M-70,0Q-72,-66 0,-70Q72,-66 70,0q-12,10 -24,0q-14,12 -28,0q-18,10 -36,0q-14,12 -28,0q-14,10 -24,0Z",
      "#C79A7C",
      { line: 6 },
    ) +
    thing("cherries", -6, -80, 52),
};

/**
 * Both floors have the same streak of light and differ only in colour.
 */
const jelly = (colour: string): string =>
  block(84, 80, FLOOR, colour, flat("M-58,-50h14l-18,60h-14Z", "#FFFFFF", 0.45), 12) + panes(-21, -42, 0, 42);
/**
 * The foot is lifted by 8 for its plate and lowered by as much, so that it still ends at GROUND.
 * The top is a block that gets narrower, from 80 to 70, and bears the face.
 */
const pudding: House = {
  sky: "#FFF3C0",
  foot: inShade(
    92,
    band(100, -10, 16, "#FFFFFF") + at(0, -8, 0, block(90, 86, GROUND - 8, "#FFD766", "", 12) + entrance("#A9682F")),
  ),
  floors: [jelly("#FFD766"), jelly("#FFC94D")],
  top: block(80, 70, 40, "#8A4B2B", "", 14) + face(-22, 22) + thing("cherries", 0, -62, 50),
};

/**
 * Other code finds a house by its key, which need not be the name of its constant: gateau is
 * listed as cake. A new house has to be added here to be found.
 */
export const houses: { [art: string]: House } = {
  noodles,
  buns,
  tea,
  popcorn,
  lollies,
  rice,
  burger,
  fries,
  hotdog,
  pancakes,
  toast,
  eggs,
  coffee,
  cake: gateau,
  donuts,
  icecream,
  pudding,
};
