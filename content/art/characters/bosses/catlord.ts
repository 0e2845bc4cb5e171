/*
 * Draws a big cat in a silk robe who holds up one thing and lets another hang from his other paw.
 * Coins, slippers, tail and skull are made outside the creature, and `landlord` takes what he
 * holds, so that other creatures can be built from the same body. Each frame works out its parts
 * from the act and the side, then joins them in an order that depends on whether he is seen from
 * behind. The head's outline is shared with other cats.
 */
import { type Creature, goggle } from "../creature";
import { P } from "../palette";
import { at, blob, box, flat, limb, oval, shape, stroke } from "../shapes";

const fur = "#F5A04A";
const stripe = "#D9702A";
const silk = "#8A4FC8";
/**
 * The square in each coin has the robe's colour and so looks like a hole; it has to change along
 * with the robe.
 */
const coins = [
  [-80, -60],
  [-64, -120],
  [84, -70],
  [70, -130],
  [-92, -96],
]
  .map(([x, y]) => flat(oval(x!, y!, 11), P.yellow) + flat(box(x! - 4, y! - 4, 8, 8, 1), silk))
  .join("");
const paw = blob([
  [-20, 2],
  [-12, -14],
  [6, -14],
  [18, 0],
  [10, 18],
  [-12, 18],
]);
const hand = shape(paw, fur) + stroke("M-5,-8v9M5,-8v9", 4);
/**
 * `lift` is taken off every height, so the slipper rises as a whole without changing its shape.
 */
const slipper = (x: number, lift: number) =>
  shape(
    `M${x - 26},${-14 - lift}Q${x - 30},${4 - lift} ${x - 16},${4 - lift}H${x + 24}Q${x + 36},${4 - lift} ${x + 28},${-10 - lift}Q${x},${-26 - lift} ${x - 26},${-14 - lift}Z`,
    P.pink,
    { dark: [4, 4] },
  );
/** What everybody owes him. */
const bill =
  shape("M-26,-74H30V18Q2,26 -26,18Z", P.white, {
    dark: [5, 3],
    inside: stroke("M-14,-56H18M-14,-42H10M-14,-28H18", 4, "#9B8B76") + flat("M-8,-14l8,10l8,-10v22h-16z", P.red),
  }) + shape(box(-32, -84, 68, 16, 8), P.cream, { dark: [2, 3] });
/**
 * The ring comes first and the keys hang over its lower edge. Each is moved aside by 0.7 of its
 * angle and turned the other way, which fans them out: -28 lies at -19.6, turned by 28.
 */
const keys =
  stroke(oval(0, 24, 22), 13) +
  stroke(oval(0, 24, 22), 6, P.yellow) +
  [-28, 0, 26]
    .map((a, i) =>
      at(
        a * 0.7,
        44,
        -a,
        shape("M-6,0H6V30H14V38H6V44H-6Z", [P.steel, P.yellow, P.steel][i]!, { line: 5, dark: [2, 1] }),
      ),
    )
    .join("");
/** A cat's head around 0, -232. */
export const skull =
  "M-78,-262Q-84,-300 -74,-326Q-48,-318 -28,-296Q4,-304 36,-296Q58,-318 82,-326Q92,-300 86,-262C96,-246 98,-232 98,-222L116,-212L100,-202L108,-188L88,-184C66,-168 36,-164 4,-164C-30,-164 -58,-168 -80,-184L-100,-188L-92,-202L-108,-212L-90,-222C-90,-232 -88,-246 -78,-262Z";
const tail = shape(
  "M-70,-60C-140,-50 -160,-110 -138,-160C-128,-182 -104,-172 -112,-152C-126,-112 -100,-98 -64,-112Z",
  fur,
  { inside: stroke("M-170,-130L-100,-120M-160,-90L-110,-106M-120,-50L-100,-104", 13, stripe) },
);

/** What he holds up, and what hangs from the other paw. `far`: it is held well away from him. */
interface Held {
  /**
   * Both are drawings around their own 0, 0, which lands close to the paw.
   */
  bill: string;
  keys: string;
  far?: boolean;
}
export const landlord = ({ bill, keys, far }: Held): Creature => ({
  shadow: 110,
  draw: (a, side) => {
    const back = side === "back";
    // From the side, face, collar and buckle move 16 over while skull and robe stay: that alone
    // makes him look aside.
    const t = side === "side" ? 16 : 0;
    const strike = Math.max(0, a.strike);
    const wound = Math.max(0, -a.strike);
    // Seen from behind, both arms change sides; each horizontal place in them is multiplied by
    // this.
    const s = back ? -1 : 1;
    // Its sign picks the foot: a stride of 1 lifts the left slipper by 9, -1 the right one, and 0
    // leaves both down.
    const step = a.stride * 9;
    const robe = shape("M-50,-190C-112,-170 -120,-60 -96,-22Q0,4 98,-22C122,-60 116,-168 52,-190Z", silk, {
      dark: [13, 9],
      inside: coins + (back ? flat(oval(0, -122, 34, 36), P.yellow) + flat(box(-11, -133, 22, 22, 4), silk) : ""),
    });
    const belt =
      shape("M-104,-84Q0,-58 106,-84V-62Q0,-36 -104,-62Z", P.yellow, { dark: [4, 4] }) +
      (back ? "" : shape(box(t - 14, -82, 34, 28, 7), "#FFDF7E", { dark: [3, 3] }));
    const collar = back ? "" : shape(`M-44,-190L${t + 4},-96L52,-190L36,-196H-30Z`, P.cream, { dark: [2, 2] });
    // The bill comes down on whoever stands before him.
    const slap = s * ((far ? 158 : 126) + strike * 26);
    // Rests at -186, comes down to -116 with a full strike and goes up to -230 with a full wound.
    // The paw and the end of the arm both use it, so they stay together.
    const slapY = -186 - wound * 44 + strike * 70;
    // Arm, then bill, then paw, so that the paw closes over what it holds. The bill tips from 8 to
    // 70 degrees in a full strike.
    const billArm =
      limb(
        [
          [s * 88, -150],
          [s * (far ? 146 : 122), (far ? -132 : -140) - wound * 20],
          [slap, slapY + 10],
        ],
        36,
        silk,
      ) +
      at(slap + s * 2, slapY - (far ? 4 : 10), s * (8 + strike * 62 - wound * 26), bill) +
      at(slap, slapY, 0, hand);
    // The paw lies over the ring here too. The keys swing with the stride, by up to 14 degrees at
    // 1.
    const keyArm =
      limb(
        [
          [s * -82, -150],
          [s * -116, -126],
          [s * -92, -96 - wound * 10],
        ],
        38,
        silk,
      ) +
      at(s * -84, -86 - wound * 10, a.stride * 14, keys) +
      at(s * -88, -92 - wound * 10, 0, hand);
    const stripes = stroke("M4,-300V-272M-16,-298L-12,-276M24,-298L20,-276", 10, stripe);
    const behind = stroke("M4,-300V-250M-22,-298L-16,-262M30,-298L24,-262M-90,-230h22M94,-230h-22", 10, stripe);
    // Goes into the skull's own shape. From behind there are only longer stripes; from the front,
    // pink ears, short stripes and the pale muzzle, which shifts with the face.
    const inside = back
      ? behind
      : flat("M-68,-312q18,8 28,20l-28,20zM76,-312q-18,8 -28,20l28,20z", "#F7B7B0") +
        stripes +
        flat(oval(t + 6, -194, 46, 26), P.cream);
    const eyes = { lid: fur, cover: 0.42, mood: a.mood };
    // The yellow ring has the size of the second eye and comes after it, as an eyeglass with its
    // cord. Mouth and tooth follow, the tooth last so that it shows over an open mouth.
    const face =
      goggle(t - 32, -232, 25, 24, { ...eyes, tilt: 12, look: [t / 4 + 3, 7] }) +
      goggle(t + 42, -232, 23, 24, { ...eyes, tilt: -12, look: [t / 4 + 2, 7] }) +
      stroke(oval(t + 42, -232, 23, 24), 7, P.yellow) +
      stroke(`M${t + 65},-226Q${t + 80},-200 ${t + 62},-176`, 4, P.yellow) +
      shape(`M${t - 4},-210H${t + 18}L${t + 7},-199Z`, "#F2705E", { line: 4, plain: true }) +
      (a.open > 0.3
        ? shape(
            `M${t - 20},-192Q${t + 7},-184 ${t + 36},-192Q${t + 34},${-176 + a.open * 12} ${t + 8},${-174 + a.open * 12}Q${t - 18},${-176 + a.open * 12} ${t - 20},-192Z`,
            P.mouth,
            { line: 5, plain: true },
          )
        : stroke(
            `M${t + 7},-199V-192M${t + 7},-192Q${t - 8},-180 ${t - 24},-190M${t + 7},-192Q${t + 22},-180 ${t + 40},-194`,
            5,
          )) +
      shape(`M${t + 24},-188l5,13l6,-15z`, "#FFE27A", { line: 3.5, plain: true }) +
      stroke("M-52,-200L-84,-196M-52,-192L-80,-184", 3.5);
    // Skull and face move as one, rising by 4 when the mouth is fully open. From behind the face
    // is left out.
    const head = at(0, a.open * -4, a.stride * 2, shape(skull, fur, { dark: [11, 8], inside }) + (back ? "" : face));
    const feet = slipper(-42, Math.max(0, step)) + slipper(44, Math.max(0, -step));
    // From behind, the robe covers the arms and the tail lies over the robe. From the front the
    // tail is at the very back, and the head comes between the arms: over the one with the bill,
    // under the one with the keys.
    const order = back
      ? [feet, billArm, keyArm, robe, belt, at(-22, -14, 0, tail, 1, -1), head]
      : [tail, feet, robe, collar, belt, billArm, head, keyArm];
    return at(0, 0, a.lean * 0.6, order.join(""));
  },
});

/** He owns the whole street and wants the rent for all of it. */
export const catlord = landlord({ bill, keys });
