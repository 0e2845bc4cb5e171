// Drill Jill works on chocolate, and Bin Bandit was there first.
import { resting } from "../characters/creature";
import { drawCreature, drawPerson } from "../characters/draw";
import { raccoon } from "../characters/enemies/raccoon";
import type { Mood } from "../characters/head";
import { fixer } from "../characters/heroes/fixer";
import type { Pose } from "../characters/person";
import { at, flat, oval, shape, stroke } from "../characters/shapes";
import { chocolate } from "../events/chocolate";
import type { Pictures } from "../pictures";
import { clip, type Drawing } from "../svg";

/** The ground between her feet is at the middle of the lower edge. */
const jill = (pose: Partial<Pose>, mood: Mood) => (): Drawing => ({
  svg: at(0, 0, 0, drawPerson(fixer, { pose, mood }, 38, true, true), 1.34),
  x: -110,
  y: -270,
  w: 270,
  h: 290,
});

/** He looks out of a square that is open already. */
const bandit = (): Drawing => {
  // What may be seen of him: the upper end at -160 is far beyond the picture's top at -66, so this
  // cuts him at the sides and below, not over his head.
  const window = "M-56,-160H56V12Q0,42 -56,12Z";
  // Drawn after him to hide where he is cut off: in the middle the cut is at 27, and the rim
  // already starts at 24.
  const rim = "M-60,16Q-44,12 -30,22Q-14,14 0,24Q14,14 30,22Q44,12 58,16Q58,44 40,45H-40Q-60,44 -60,16Z";
  // Paws come after the rim, so they seem to hold on to it; each reaches from 10 to 30, across the
  // rim's upper edge.
  const paw = (x: number) =>
    shape(oval(x, 20, 12, 10), "#4A4152", { line: 4, plain: true }) + stroke(`M${x - 4},23v5M${x + 4},23v5`, 2.5);
  return {
    svg:
      clip(
        `<path d="${window}"/>`,
        at(-2, 128, 0, drawCreature(raccoon, { ...resting, open: 0.2 }, "front", false), 1.14),
      ) +
      flat(oval(-13, 9, 7, 5) + oval(13, 9, 7, 5) + oval(0, 13, 9, 5), "#8C4C2C") +
      shape(rim, "#A9623B", { line: 5, dark: [0, 6], light: [0, 4] }) +
      paw(-36) +
      paw(34),
    x: -66,
    y: -66,
    w: 132,
    h: 118,
  };
};

/**
 * Both pictures of her share one frame, so drilling can replace standing without moving her.
 * `chocolate` is spread first, so a name given here wins over the same name there.
 */
export default {
  ...chocolate,
  "tex/dig/jill": jill({ lean: 4, near: [-40, -30], far: [46, 10], tool: 40 }, { mouth: "big" }),
  "tex/dig/jillDrills": jill(
    { lean: 12, tool: 76, x: 4, nearLeg: [-26, 4], farLeg: [28, -22] },
    { mouth: "shout", brow: "bold" },
  ),
  "tex/dig/bandit": bandit,
} satisfies Pictures;
