// The village of a guild: every house is a dish or a kitchen thing, drawn around the middle of its foot.
import { basket, bun, steam } from "../arena/steamers";
import { digger } from "../characters/bosses/digger";
import { goggle, resting } from "../characters/creature";
import { drawCreature } from "../characters/draw";
import { at, box, curls, flat, INK, oval, shape, spark, stroke } from "../characters/shapes";
import { mix } from "../colours";
import { cap, metals } from "../pieces/caps";
import { coinShape } from "../pieces/marks";
import { emoji } from "../symbols";
import { digit, text } from "../text";

/**
 * Draws the nine houses of the village, each as a string of SVG pieces with its foot at y 0 and
 * its shadow painted first. Small helpers supply doors, panes, coins and snow, and larger parts
 * are drawn around their own origin before being moved and tilted. Six houses pass cold on to the
 * snow, which is an empty string when it is false; the fort, the ranks and the piggy look the same
 * either way. The list at the end goes by position, so reordering it gives other houses to the
 * same numbers.
 */
const thing = (name: string, x: number, y: number, size: number, turn = 0, line = 4) =>
  at(x, y, turn, emoji(name, size, line));
/**
 * The outline grows with the figure, 0.28 of its size: a 22 gets one of about 6.2.
 */
const number = (n: number, size: number) =>
  text(String(n), { size, fill: "#FFFFFF", outline: INK, width: size * 0.28, face: digit });

/**
 * w is half the width, and the depth is a fifth of it: 142 gives an oval 28.4 up and down from the
 * ground line. It is see-through and would tint whatever was already painted, so it goes first.
 */
const shadow = (w: number) => flat(oval(4, 0, w, w * 0.2), "#5A5F9A", 0.3);
/**
 * x is the middle and y the threshold. The sides rise to y - h + w / 2 and a half circle closes
 * the top, so h must be at least w / 2. The fort's door, 44 by 54 at -4, has sides up to -36 and
 * its top at -58. The middle line is mixed from the door's own colour and follows it when c
 * changes.
 */
const door = (x: number, y: number, w = 40, h = 58, c = "#A9682F") =>
  shape(`M${x - w / 2},${y}V${y - h + w / 2}A${w / 2},${w / 2} 0 0,1 ${x + w / 2},${y - h + w / 2}V${y}Z`, c, {
    line: 5,
    dark: [3, 2],
    light: [2, 2],
    inside: stroke(`M${x},${y - h}V${y}`, 3, mix(c, "#3B2416", 0.4)),
  }) + flat(oval(x + 8, y - h * 0.38, 3.4), "#FFE483");
/**
 * The gleam sits half a radius from the centre and is half a radius big, so it just touches the
 * rim at every size: for 17 it is moved by 5.1 and 6.8 and measures 8.5. The bars are painted over
 * it.
 */
const pane = (x: number, y: number, r = 14) =>
  shape(oval(x, y, r), "#FFE483", {
    line: 5,
    plain: true,
    inside:
      flat(oval(x - r * 0.3, y - r * 0.4, r * 0.5), "#FFF9D0") +
      stroke(`M${x - r},${y}H${x + r}M${x},${y - r}V${y + r}`, 3.5),
  });
/** What the night has left on a roof. */
const snow = (cold: boolean, d: string) => (cold ? shape(d, "#FFFFFF", { line: 5, dark: [3, 5], light: [0, 0] }) : "");
/**
 * coinShape gets only a radius, so place and turn are added from outside.
 */
const coin = (x: number, y: number, r: number, turn = 0) => at(x, y, turn, coinShape(r));

/** Two steamers under a lid that buns push up. */
const hall = (cold = false) => {
  // The lid has its own origin at the foot, so the snow on it tilts along. The ribs gather at the
  // top: the one for 80 starts at x 16, swings out towards 80 and ends at 88, below the edge. The
  // knob follows the snow and stays uncovered.
  const lid =
    shape("M-112,0C-106,-44 -54,-66 0,-66C54,-66 106,-44 112,0Q56,18 0,18Q-56,18 -112,0Z", "#EBB573", {
      dark: [8, 8],
      light: [5, 5],
      inside:
        [-80, -40, 0, 40, 80].map((x) => stroke(`M${x * 0.2},-70Q${x},-40 ${x * 1.1},30`, 3.5, "#C98746")).join("") +
        stroke("M-96,-22Q0,6 96,-22M-70,-46Q0,-28 70,-46", 3.5, "#C98746"),
    }) +
    snow(
      cold,
      "M-94,-32C-80,-60 -44,-76 0,-76C44,-76 80,-60 94,-32Q84,-16 72,-30Q56,-8 38,-34Q18,-12 0,-36Q-20,-18 -38,-34Q-58,-8 -70,-30Q-86,-16 -94,-32Z",
    ) +
    shape("M-17,-64Q-17,-84 0,-84Q17,-84 17,-64", "#C98746", { line: 6, dark: [3, 3] });
  // The dark strip between basket and lid comes before the buns, so it shows only in the gaps.
  // Buns fan out by 5 a step, from -10 to 10, and every second one is 4 higher. The lid must
  // follow them, as it hides their tops and seems to be carried. The curtain is painted after the
  // doorway it hangs in.
  return (
    shadow(142) +
    at(0, -84, 0, basket(264, 84)) +
    at(0, -154, 0, basket(226, 74, "#F0C07C")) +
    flat("M-104,-154H104V-170H-104Z", INK) +
    [-78, -40, 0, 40, 78].map((x, i) => at(x, -160 - (i % 2) * 4, (i - 2) * 5, bun(0, 0, 0.92))).join("") +
    at(6, -182, -5, lid) +
    at(0, -122, 0, cap(metals.red, emoji("takeout-box", 56, 4)).svg, 0.6) +
    pane(-92, -42, 17) +
    pane(92, -42, 17) +
    shape("M-40,0V-52A40,40 0 0,1 40,-52V0Z", "#7C4519", {
      line: 6,
      plain: true,
      inside: flat("M-30,0V-50A30,30 0 0,1 30,-50V0Z", "#FFD873"),
    }) +
    shape("M-38,-54H38V-26Q28,-20 19,-26Q10,-20 0,-26Q-10,-20 -19,-26Q-28,-20 -38,-26Z", "#F0433A", {
      line: 5,
      dark: [0, 5],
      inside: stroke("M0,-60V-20", 4) + flat(oval(-19, -40, 6), "#FFF4DC") + flat(oval(19, -40, 6), "#FFF4DC"),
    })
  );
};
/** Something sits in the rice cooker and does not want to be rice. */
const boss = (cold = false) =>
  shadow(104) +
  shape("M-92,-86H92V-30Q92,-2 62,-2H-62Q-92,-2 -92,-30Z", "#E6EBF2", {
    dark: [9, 7],
    light: [5, 0],
    inside: flat("M-100,-26H100V0H-100Z", "#AEB9C8"),
  }) +
  shape("M-88,-84Q-88,-122 0,-122Q88,-122 88,-84Q0,-70 -88,-84Z", "#3A2030", { plain: true }) +
  goggle(-28, -98, 19, 17, { lid: "#8E1B14", tilt: 16, look: [2, 4], cover: 0.22 }) +
  goggle(24, -98, 19, 17, { lid: "#8E1B14", tilt: -16, look: [-2, 4], cover: 0.22 }) +
  at(
    0,
    -124,
    -7,
    shape("M-94,6C-90,-34 -44,-48 0,-48C44,-48 90,-34 94,6Q0,20 -94,6Z", "#F0584C", { dark: [7, 7], light: [5, 5] }) +
      snow(
        cold,
        "M-76,-26C-62,-50 -34,-58 0,-58C34,-58 62,-50 76,-26Q68,-10 58,-24Q44,-4 28,-26Q12,-10 -4,-28Q-24,-4 -38,-26Q-54,-10 -62,-24Q-72,-12 -76,-26Z",
      ) +
      shape(box(-20, -68, 40, 18, 8), "#5C5470", { line: 5, dark: [3, 3] }),
  ) +
  at(-94, -116, 0, steam(0, 0, 0.6)) +
  at(96, -122, 0, steam(0, 0, 0.55)) +
  shape(oval(0, -42, 21), "#5C5470", { line: 5, plain: true }) +
  flat(oval(0, -42, 12), "#FF5B4C") +
  flat(oval(-4, -46, 4), "#FFD0C4") +
  [-60, 60].map((x) => stroke(`M${x - 14},-50H${x + 14}M${x - 14},-38H${x + 14}`, 5, "#8D97A2")).join("");
/** A popcorn bucket with a moat would be too salty. */
const fort = () => {
  const d = "M-84,-118H84L66,-4H-66Z";
  // Each stripe is 24 wide at the rim and 18.8 at the ground, so it narrows with the bucket. Seven
  // such widths make up the rim of 168; the four red ones begin at -84, -36, 12 and 60, and the
  // three gaps keep the bucket's own colour. Another slant in the path above needs another 18.8
  // here.
  const stripes = [-3, -1, 1, 3]
    .map((i) => flat(`M${i * 24 - 12},-118H${i * 24 + 12}L${i * 18.8 + 9.4},0H${i * 18.8 - 9.4}Z`, "#F0433A"))
    .join("");
  // The popcorn is listed with the lower row first, so the upper one overlaps it, and the bucket
  // then hides what hangs below the rim. The rim is a 12 wide stroke with a pale 4 on top, which
  // leaves an edge of 4 on each side.
  return (
    shadow(92) +
    [
      [-62, -124],
      [-24, -132],
      [20, -132],
      [62, -124],
      [-44, -142],
      [0, -150],
      [42, -142],
    ]
      .map(([x, y]) =>
        shape(curls(x!, y!, 23, 20, 6, 0.58), "#FFF0C2", {
          line: 5,
          dark: [4, 5],
          light: [0, 0],
          inside: flat(oval(x! + 3, y! + 5, 7, 5), "#F6C65A"),
        }),
      )
      .join("") +
    shape(d, "#FFF9EA", { dark: [9, 6], light: [5, 4], inside: stripes }) +
    stroke("M-84,-118H84", 12) +
    stroke("M-83,-118H83", 4, "#FFFDF5") +
    door(0, -4, 44, 54, "#7C4519") +
    at(0, -84, 0, flat(oval(0, 0, 27), INK) + flat(oval(0, 0, 22), "#FFF4DC") + emoji("crossed-swords", 40, 2.5))
  );
};
/** The best stand on pancakes. */
const ranks = () => {
  // n pancakes of 22 each, built from the ground up, every second one pushed 3 to the right. Four
  // of them have their tops at -22, -44, -66 and -88, and the syrup starts at the last of these.
  // Its upper edge follows w, but the drips are fixed steps that add up to 56, so a pile of a very
  // different width needs them redrawn.
  const pile = (x: number, n: number, w: number) =>
    Array.from({ length: n }, (_, i) =>
      shape(box(x - w / 2 + (i % 2) * 3, -22 * (i + 1), w, 22, 11), "#EBA94B", {
        line: 5,
        dark: [3, 5],
        light: [2, 2],
        inside: flat(`M${x - w / 2 - 4},${-22 * i - 15}h${w + 8}v7h${-w - 8}Z`, "#FFDFA0"),
      }),
    ).join("") +
    shape(
      `M${x - w / 2 + 8},${-22 * n}Q${x},${-22 * n - 12} ${x + w / 2 - 8},${-22 * n}q-4,18 -12,16q-6,-2 -8,-8q-10,30 -20,4q-8,14 -16,2Z`,
      "#B4591C",
      { line: 4, dark: [2, 2], light: [2, 2] },
    );
  // The dark disc is 3.5 larger all round than the coloured one, and that is its outline.
  const disc = (x: number, y: number, n: number, c: string) =>
    flat(oval(x, y, 17), INK) + flat(oval(x, y, 13.5), c) + at(x, y, 0, number(n, 22));
  // What stands on a pile has its height written out by hand. Four pancakes reach -88 and two
  // reach -44, so changing a count also means moving the trophy or the fruit. These come after the
  // piles, to stand in front of the syrup.
  return (
    shadow(104) +
    pile(-66, 2, 66) +
    pile(66, 2, 66) +
    pile(0, 4, 74) +
    thing("trophy", 0, -132, 88, 0, 4.5) +
    thing("strawberry", -66, -64, 34, -14, 3.5) +
    thing("blueberries", 66, -62, 34, 8, 3.5) +
    disc(0, -30, 1, "#FFC629") +
    disc(-66, -20, 2, "#A9B7C4") +
    disc(66, -20, 3, "#D98A4E") +
    spark(-40, -150, 8, "#FFF9D0") +
    spark(46, -122, 6, "#FFF9D0")
  );
};
/** Half a burger; the crane has tried the other half. */
const site = (cold = false) =>
  shadow(118) +
  at(44, 2, 0, at(0, 0, 0, drawCreature(digger, { ...resting, open: 0.25 }, "side", false), 0.5), 1, -1) +
  at(
    -38,
    0,
    0,
    shape("M-66,-34H66V-16Q66,-2 48,-2H-48Q-66,-2 -66,-16Z", "#E9A650", { dark: [5, 5] }) +
      shape(
        "M-74,-38Q-64,-22 -52,-34Q-42,-20 -30,-34Q-18,-20 -6,-34Q6,-20 18,-34Q30,-20 42,-34Q54,-22 74,-38Q60,-50 0,-50T-74,-38Z",
        "#6DCB4E",
        { line: 5, dark: [2, 3] },
      ) +
      shape(box(-66, -66, 132, 24, 11), "#7C4519", { line: 5, dark: [4, 5] }) +
      shape("M-62,-68H62L30,-52L12,-64L-14,-50L-34,-64Z", "#FFC629", { line: 4, dark: [2, 2] }),
  ) +
  // What was bitten off is nobody's business.
  at(
    -46,
    -104,
    -12,
    shape(
      "M-64,8C-62,-34 -30,-50 0,-50C14,-50 26,-47 36,-41Q26,-32 34,-24Q26,-14 38,-8Q32,2 40,8Q0,16 -64,8Z",
      "#F0B05A",
      {
        dark: [5, 6],
        light: [4, 4],
        inside: [
          [-36, -14],
          [-20, -30],
          [-4, -14],
          [10, -34],
          [-46, -2],
          [16, -12],
        ]
          .map(([x, y], i) => at(x!, y!, i * 40, flat(oval(0, 0, 4.5, 2.6), "#FFF0C2")))
          .join(""),
      },
    ) +
      snow(
        cold,
        "M-52,-24C-42,-46 -20,-59 0,-59C12,-59 22,-57 30,-50Q26,-32 12,-40Q0,-22 -14,-38Q-26,-18 -36,-28Q-46,-12 -52,-24Z",
      ),
  );
/** Guild coins for noodles and other treasures. */
const shop = (cold = false) => {
  // Seven strips of 24 span -84 to 84. Even ones are green, so both ends of the awning are, and an
  // even number of strips would lose that. The snow is joined on here and so always lies over the
  // strips.
  const stripes =
    [0, 1, 2, 3, 4, 5, 6]
      .map((i) =>
        shape(
          `M${-84 + i * 24},-116H${-60 + i * 24}V-92Q${-72 + i * 24},-78 ${-84 + i * 24},-92Z`,
          i % 2 ? "#FFF9EA" : "#23A99B",
          { line: 5, dark: [0, 5], light: [0, 0] },
        ),
      )
      .join("") +
    snow(
      cold,
      "M-86,-110Q-92,-128 -66,-128H66Q92,-128 86,-110Q74,-96 62,-110Q46,-90 30,-110Q14,-98 0,-110Q-18,-90 -34,-110Q-50,-98 -62,-110Q-76,-96 -86,-110Z",
    );
  // The lower coins have their middles at -52 and -56 and a radius of 14, so they reach below the
  // counter's top at -44 and must be painted before it. The awning follows the counter and hangs
  // over the upper edge of the window. The sign is a dark disc of 30 under a coin of 28.
  return (
    shadow(100) +
    shape("M-78,-112L-62,-146H62L78,-112Z", "#EFE6D2", { line: 6, dark: [3, 3] }) +
    stroke("M-50,-140Q0,-196 50,-140", 12) +
    stroke("M-50,-140Q0,-196 50,-140", 4, "#C9D3DC") +
    shape("M-80,-114H80L66,-2H-66Z", "#FFFDF5", {
      dark: [8, 7],
      light: [4, 4],
      inside: flat("M-90,-16H90V0H-90Z", "#23A99B"),
    }) +
    shape(box(-56, -90, 112, 48, 8), "#5B3B26", {
      line: 5,
      plain: true,
      inside: flat("M-60,-90H60V-78H-60Z", INK, 0.4),
    }) +
    [-36, -12, 14, 38].map((x, i) => coin(x, -52 - (i % 2) * 4, 14)).join("") +
    coin(-22, -68, 14) +
    coin(26, -68, 14) +
    shape(box(-66, -44, 132, 14, 6), "#C98845", { line: 5, dark: [2, 3] }) +
    stripes +
    at(0, -150, 6, flat(oval(0, 0, 30), INK), 1) +
    coin(0, -150, 28, 8)
  );
};
/** Whatever goes in comes out stronger. */
const kitchen = (cold = false) =>
  shadow(82) +
  shape("M-58,-50H58L70,-2H-70Z", "#A45DE0", { dark: [7, 6], light: [4, 4] }) +
  [-30, 0, 30]
    .map((x, i) =>
      shape(oval(x, -24, 10), ["#FFC629", "#5CC84B", "#F0584C"][i]!, { line: 4.5, dark: [2, 2], light: [0, 0] }),
    )
    .join("") +
  shape("M-56,-146H56L44,-50H-44Z", "#D8F4F0", {
    dark: [5, 0],
    light: [4, 0],
    inside:
      flat("M-70,-118Q-40,-130 -14,-118T36,-118T70,-120V-40H-70Z", "#7BDB5A") +
      flat("M-70,-118Q-40,-130 -14,-118T36,-118T70,-120V-108Q40,-106 16,-106T-34,-106T-70,-108Z", "#B6F08C") +
      [
        [-20, -70, 8],
        [14, -62, 6],
        [26, -92, 9],
        [-4, -96, 5],
      ]
        .map(([x, y, r]) => flat(oval(x!, y!, r!), "#D6FFB8"))
        .join("") +
      at(-16, -88, 24, emoji("carrot", 40, 3)) +
      at(20, -74, -18, emoji("hot-pepper", 34, 3)) +
      stroke("M-44,-138L-36,-66", 7, "#FFFFFF", 0.7),
  }) +
  stroke("M54,-128Q92,-126 84,-92Q78,-70 48,-74", 15) +
  stroke("M54,-128Q92,-126 84,-92Q78,-70 48,-74", 5, "#C08AEF") +
  shape(box(-60, -162, 120, 20, 8), "#A45DE0", { line: 5, dark: [3, 4] }) +
  snow(
    cold,
    "M-60,-156Q-66,-176 -42,-176H42Q66,-176 60,-156Q50,-142 40,-156Q26,-138 12,-156Q-2,-144 -14,-156Q-30,-138 -42,-156Q-54,-144 -60,-156Z",
  ) +
  shape(box(-16, -188, 32, 16, 6), "#7A35BF", { line: 5, dark: [2, 2] }) +
  stroke("M-36,-186L-42,-200M38,-188L48,-202M0,-198V-208", 6, "#FFFFFF") +
  flat(oval(-54, -196, 7), "#B6F08C") +
  flat(oval(60, -194, 6), "#B6F08C");
/** A doughnut that floats: help for anybody who is stuck. */
const help = (cold = false) => {
  // One upright band turned to 45, 135, 225 and 315 about the middle of the ring. It begins 20
  // from the centre, where the hole of 33 covers its end, and runs past the icing, whose wavy edge
  // is meant to cut it.
  const bands = [0, 1, 2, 3].map((i) => at(0, -94, i * 90 + 45, flat("M-17,-90H17V-20H-17Z", "#F0584C"))).join("");
  // The ring reaches down to -16 and the crate begins at -36, so the crate comes first and the
  // ring rests in front of it. The icing is filled without a line and its edge stroked afterwards
  // in brown; both call curls with the same numbers, and these have to change together.
  return (
    shadow(96) +
    shape(box(-80, -36, 160, 34, 8), "#C98845", {
      dark: [5, 5],
      inside: stroke("M-40,-40V0M0,-40V0M40,-40V0", 3.5, "#9B6228"),
    }) +
    shape(oval(0, -94, 78), "#E9A650", { dark: [6, 8], light: [4, 4] }) +
    shape(curls(0, -97, 66, 64, 12, 0.55), "#FFF9EA", { line: 0, plain: true, inside: bands }) +
    stroke(curls(0, -97, 66, 64, 12, 0.55), 4, "#D9944A") +
    shape(oval(0, -92, 33), "#4A2F1E", {
      line: 6,
      plain: true,
      inside: flat("M-40,-70H40V-50H-40Z", "#FFD873") + at(0, -84, 0, emoji("red-heart", 46, 3)),
    }) +
    [
      [-46, -128, 20],
      [48, -124, -30],
      [-54, -64, 60],
      [54, -66, 10],
      [0, -150, 80],
    ]
      .map(([x, y, r], i) =>
        at(x!, y!, r!, stroke("M-5,0H5", 6, ["#5AA9F2", "#FFC629", "#5CC84B", "#A45DE0", "#FFC629"][i])),
      )
      .join("") +
    snow(
      cold,
      "M-58,-148C-42,-176 -20,-183 0,-183C20,-183 42,-176 58,-148Q46,-136 36,-152Q22,-132 8,-156Q-8,-140 -22,-154Q-36,-134 -46,-150Q-54,-140 -58,-148Z",
    )
  );
};
/** It eats coins only. */
const piggy = () => {
  // Legs and ears are mixed from this pink, so they follow when it changes; the snout and cheeks
  // have colours of their own.
  const p = "#FF9FB6";
  // Legs, tail and coin are painted before the body, which hides where they join it. The coin's
  // lower edge is at -143 and the back at -142, so they only just meet, and lowering the coin
  // would sink it behind the back. The tail is one path stroked twice, 9 and then 3.5 wide, which
  // leaves 2.75 of edge on either side. The door is last, as it sits on the flank.
  return (
    shadow(100) +
    [-46, 44]
      .map((x) => shape(box(x - 16, -30, 32, 30, 8), mix(p, "#C2476A", 0.25), { line: 6, dark: [3, 3] }))
      .join("") +
    stroke("M88,-84q22,-4 16,-20t-18,0t14,12", 9) +
    stroke("M88,-84q22,-4 16,-20t-18,0t14,12", 3.5, p) +
    coin(6, -164, 21, 12) +
    stroke("M-26,-172v-18M36,-176v-16", 5, "#FFFFFF") +
    shape("M-92,-74C-92,-124 -50,-142 2,-142C56,-142 94,-116 94,-74C94,-34 56,-14 2,-14C-50,-14 -92,-32 -92,-74Z", p, {
      dark: [10, 10],
      light: [6, 6],
    }) +
    shape("M-72,-110L-78,-148L-40,-132Z", mix(p, "#C2476A", 0.2), { line: 6, dark: [2, 2] }) +
    shape("M-4,-128L20,-156L34,-126Z", mix(p, "#C2476A", 0.2), { line: 6, dark: [2, 2] }) +
    stroke("M48,-130L66,-122", 11) +
    shape(oval(-34, -68, 27, 20), "#FFC4D2", { line: 5.5, dark: [3, 3], light: [2, 2] }) +
    flat(oval(-43, -68, 4.5, 7), INK) +
    flat(oval(-26, -68, 4.5, 7), INK) +
    stroke("M-70,-92q7,-10 14,0M-16,-94q7,-10 14,0", 5.5) +
    flat(oval(-74, -72, 9, 6), "#F0586E", 0.5) +
    flat(oval(6, -74, 9, 6), "#F0586E", 0.5) +
    stroke("M-42,-40q8,7 16,0", 4.5) +
    door(52, -16, 36, 50, "#C9406C")
  );
};

/** By their numbers. */
export const houses: readonly ((cold: boolean) => string)[] = [
  hall,
  boss,
  fort,
  ranks,
  site,
  shop,
  kitchen,
  help,
  piggy,
];
