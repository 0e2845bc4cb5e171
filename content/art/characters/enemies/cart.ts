/*
 * Builds shopping carts from a set of colours and a load, so one drawing can serve several carts.
 * Each act gives the lean, the turn of the wheels and the opening of the mouth. The side picks one
 * of three stackings of much the same parts, since what lies nearest to the viewer has to be added
 * last.
 */
import { type Creature, glare, maw } from "../creature";
import { P } from "../palette";
import { wheel } from "../props";
import { at, box, flat, shape, stroke } from "../shapes";

/**
 * The white patch inside covers only y -20 to 20, so the stem turns white while the leaves above
 * keep the given colour.
 */
const leek = (x: number, turn: number, colour: string) =>
  at(
    x,
    -108,
    turn,
    shape("M-5,10L-6,-26Q-22,-44 -14,-54Q-4,-46 0,-34Q2,-52 14,-56Q18,-42 6,-26L5,10Z", colour, {
      dark: [3, 0],
      inside: flat("M-20,-20H20V20H-20Z", P.white),
    }),
  );
const bread = at(
  22,
  -112,
  14,
  shape(box(-11, -32, 22, 44, 8), "#E9A857", { inside: stroke("M-8,-18l12,-6M-8,-6l12,-6", 4, "#B97F3C") }),
);
/**
 * Placed around y -110, at the basket's rim. It has to be drawn before the basket, which then
 * hides the lower ends.
 */
const groceries = leek(-22, -16, P.green) + leek(-4, 4, "#7BD865") + bread;
/** The receipt that it never paid hangs out of its mouth. */
const receipt = (x: number) =>
  at(
    x,
    0,
    0,
    shape("M-10,-60Q0,-64 12,-60L16,-26L10,-30L4,-24L-2,-30L-8,-24Z", P.cream, {
      line: 4,
      dark: [3, 2],
      inside: stroke("M-4,-50H8M-3,-42H10M-2,-34H8", 2.5, "#9B8B76"),
    }),
  );

interface Looks {
  metal: string;
  grid: string;
  /**
   * Colours the handle and the rim, and also the eyelids, so the face always matches the cart.
   */
  trim: string;
  /**
   * Finished drawing in the cart's own coordinates, not a name or a colour; it is inserted as it
   * is in all three views.
   */
  load: string;
}
export const cartOf = ({ metal, grid, trim, load }: Looks): Creature => ({
  shadow: 54,
  draw: (a, side) => {
    // Stride goes from -1 to 1, so the wheels rock between -40 and 40 and never make a full round.
    const roll = a.stride * 40;
    // Only the wheel gets the turn; the fork above it stays upright. x and y are the hub, where
    // the fork ends.
    const caster = (x: number, y: number, r: number, turn: number) =>
      stroke(`M${x - 4},${y - 24}L${x},${y}`, 11) +
      stroke(`M${x - 4},${y - 24}L${x},${y}`, 4, metal) +
      at(x, y, turn, wheel(0, 0, r, P.yellow));
    const bar = (x: number, w: number, y = -134) => shape(box(x, y, w, 13, 6), trim, { dark: [1, 2], light: [1, 1] });
    // The side view has its own basket and returns early. The far wheels are drawn first and
    // higher up, the near ones last, lower and slightly larger, which gives the cart its depth.
    if (side === "side")
      return at(
        0,
        0,
        a.lean - 8,
        caster(-34, -16, 12, roll) +
          caster(44, -20, 12, roll) +
          stroke("M-62,-128L-40,-40H50", 14) +
          stroke("M-62,-128L-40,-40H50", 6, metal) +
          load +
          shape("M-58,-112H66L52,-46Q50,-40 44,-40H-34Q-41,-40 -43,-46Z", metal, {
            dark: [7, 5],
            inside:
              stroke(
                "M-44,-112L-32,-40M-28,-112L-20,-40M40,-112L32,-40M56,-112L46,-40M-60,-98H70M-60,-48H70",
                3.5,
                grid,
              ) + flat("M-60,-118H70V-104H-60Z", trim),
          }) +
          maw(-28, 52, -66, 32, a.open, 7) +
          receipt(14) +
          glare(16, -113, 19, 42, trim, a, side) +
          bar(-82, 40) +
          caster(-22, -4, 13, roll) +
          caster(28, -10, 13, roll),
      );
    const basket = shape("M-56,-112H56L44,-46Q43,-40 37,-40H-37Q-43,-40 -44,-46Z", metal, {
      dark: [7, 5],
      inside:
        stroke(
          "M-38,-112L-30,-40M-19,-112L-15,-40M0,-112V-40M19,-112L15,-40M38,-112L30,-40M-60,-92H60M-60,-70H60M-60,-50H60",
          3.5,
          grid,
        ) + flat("M-60,-118H60V-104H-60Z", trim),
    });
    const frame = (y: number) =>
      stroke(`M-46,${y}L-40,-40M46,${y}L40,-40`, 13) + stroke(`M-46,${y}L-40,-40M46,${y}L40,-40`, 5, metal);
    const wheels = caster(-34, -8, 12, roll) + caster(38, -8, 12, roll);
    // From the front the handle is behind the load, so bar and frame come first and the face last.
    // From behind the handle is nearest and closes the stack, and there is no face or receipt.
    return at(
      0,
      0,
      a.lean,
      side === "front"
        ? bar(-50, 100, -140) +
            frame(-130) +
            load +
            wheels +
            basket +
            maw(-38, 38, -66, 34, a.open, 7) +
            receipt(6) +
            glare(0, -113, 19, 44, trim, a, side)
        : wheels + load + basket + frame(-130) + bar(-54, 108, -138),
    );
  },
});

/** A shopping cart that ran away with the shopping. */
export const cart = cartOf({ metal: P.steel, grid: "#8C98A6", trim: P.red, load: groceries });
