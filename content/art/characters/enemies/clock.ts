/*
 * Draws an alarm clock on two legs, with a face in front and a winding key behind. Strike moves
 * the arms, stride swings the hammer, the key and the body, and an open mouth or a blow tilts the
 * bells. Legs and ringing marks stay outside the leaning group, so only the clock itself tips.
 */
import { boot, type Creature, glare, leg } from "../creature";
import { P } from "../palette";
import { at, box, flat, limb, oval, shape, stroke } from "../shapes";

const bell = (x: number, turn: number) =>
  at(
    x,
    -132,
    turn,
    shape("M-20,6C-20,-22 20,-22 20,6Z", P.yellow, { dark: [4, 2] }) +
      shape(oval(0, -18, 5), P.red, { line: 4, plain: true }),
  );
const fist = (x: number, y: number) => shape(oval(x, y, 10), P.white, { dark: [2, 2] });

/** An alarm clock that wants nobody to sleep. */
export const clock: Creature = {
  shadow: 40,
  draw: (a, side) => {
    const back = side === "back";
    // Ringing is on or off, not gradual: any forward strike, or a mouth open beyond 0.2, adds 8 to
    // both bells. Their turns go from -32 and 32 to -24 and 40, so they tilt the same way.
    const shake = a.strike > 0 || a.open > 0.2 ? 8 : 0;
    const turned = side === "side" ? 12 : 0;
    const foot = boot("#B7E3F5");
    // Arms go up before a strike and forward with it.
    const up = a.strike < 0 ? -22 * a.strike : 0;
    // Never above zero together with the raise, as the two need opposite signs of strike.
    const out = a.strike > 0 ? 16 * a.strike : 0;
    // s is -1 for the left arm and 1 for the right. The right hand rests at 72, -100, goes up to y
    // -122 when wound up, and at full strike reaches 88, -68. The fist repeats these offsets, so
    // change both together.
    const arm = (s: number) =>
      limb(
        [
          [s * 46, -76],
          [s * (64 + out), -76 + up * 0.2],
          [s * (72 + out), -100 - up + out * 2],
        ],
        11,
        P.steel,
      ) + fist(s * (73 + out), -105 - up + out * 2);
    // Seen from the side the dial moves 12 to the right and narrows from 39 to 33, which makes it
    // look turned away.
    const face =
      shape(oval(turned + 2, -79, 39 - turned * 0.5, 37), P.cream, {
        plain: true,
        line: 5,
        inside: stroke(
          `M${turned + 2},-116v8M${turned + 2},-42v-8M${turned - 36},-79h7M${turned + 40},-79h-7`,
          4,
          "#B9A88C",
        ),
      }) +
      glare(turned + 4, -92, 14, 31, P.cream, a, side) +
      shape(
        `M${turned - 15},-70Q${turned + 4},-78 ${turned + 23},-70Q${turned + 23},${-48 + a.open * 9} ${turned + 4},${-47 + a.open * 9}Q${turned - 15},${-48 + a.open * 9} ${turned - 15},-70Z`,
        P.mouth,
        {
          line: 4.5,
          plain: true,
          inside: flat("M-30,-82H50V-66H-30Z", "#FFF") + flat(oval(turned + 6, -46 + a.open * 8, 11, 8), P.tongue),
        },
      );
    const works =
      shape(oval(0, -79, 36, 34), "#1F9488", { line: 4, plain: true }) +
      stroke("M0,-79V-96", 9) +
      at(
        0,
        -98,
        a.stride * 50,
        shape("M-20,-8Q-28,0 -20,8L0,3L20,8Q28,0 20,-8L0,-3Z", P.yellow, { line: 5, dark: [1, 2] }),
      ) +
      shape(box(-16, -66, 32, 14, 4), P.cream, { line: 4, plain: true });
    const rings = `M-66,-142l-12,-8M-58,-156l-8,-12M66,-140l12,-6M60,-156l10,-10`;
    const body = shape(oval(0, -80, 52, 50), P.teal, { dark: [7, 6] });
    // The shift by -40 and the inner one by 40 cancel out, leaving only a turn around a point 40
    // above the ground. Without the pair the body would swing around its feet and slide off the
    // legs. From the front one arm goes behind the body and one before it.
    return (
      leg(16, -34, a.far, 34, 12, P.steel, foot) +
      leg(-18, -34, a.near, 34, 12, P.steel, foot) +
      at(
        0,
        -40,
        a.lean + a.stride * 3,
        at(
          0,
          40,
          0,
          stroke("M0,-128V-150", 11) +
            stroke("M0,-128V-150", 4, P.steel) +
            shape(oval(a.stride * 4, -152, 8, 7), P.red, { dark: [2, 2] }) +
            bell(-34, -32 + shake) +
            bell(34, 32 + shake) +
            (back ? arm(-1) + arm(1) : arm(1)) +
            body +
            (back ? works : face + arm(-1)),
        ),
      ) +
      (a.mood === "out" ? "" : stroke(rings, 5, P.red))
    );
  },
};
