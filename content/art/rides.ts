// What heroes ride to work. Every ride has a face and a will of its own. All stand on 0, 0 and drive to the right.

import { at, box, flat, oval, type Point, rod, shape, stroke } from "./characters/shapes";
import { face } from "./chests/faces";
import { C } from "./colours";
import { at as placed } from "./svg";

/**
 * Names take their colours by position, so a new one goes into the same place in both lists. A
 * change here reaches several rides: SKY is in the tractor and in the ice cream van.
 */
const [STEEL, RUBBER, GOLD, RED, SKY] = ["#D5DEE6", "#5B4A44", "#FFC629", "#F0433A", "#9BDDF2"];

/**
 * Up is negative, so a middle at -r puts the lowest point of the tyre on the ground at 0, whatever
 * the radius: with r 17 it reaches from -34 to 0.
 */
const wheel = (x: number, r: number, hub = STEEL): string =>
  shape(oval(x, -r, r), RUBBER, { dark: [3, 3], light: [2, 2] }) +
  shape(oval(x, -r, 0.5 * r), hub, { line: 4, dark: [2, 2] });
/**
 * Has no filled tyre, so what is drawn before it shows between the spokes. The ring runs at r - 4
 * and is 13 wide, so its outer edge lies 2.5 beyond r.
 */
const spoked = (x: number, r: number, rim = RUBBER): string => {
  // Four lines through the middle, each turned 45 degrees further, look like eight spokes. They
  // are as long as the wheel is wide, and their ends vanish under the ring.
  const spokes = [0, 45, 90, 135].map((turn) => at(x, -r, turn, stroke(`M${-r},0H${r}`, 2.5, C.soft))).join("");
  // Later parts cover earlier ones. The same circle is stroked 13 wide and then 5.5 wide in the
  // rim's colour, which leaves an outline of 3.75 on both sides; the hub comes last and hides
  // where the spokes cross.
  return `${spokes}${stroke(oval(x, -r, r - 4), 13)}${stroke(oval(x, -r, r - 4), 5.5, rim)}${shape(oval(x, -r, 7), STEEL, { line: 4 })}`;
};
/** Looks where it drives. */
const looks = (x: number, y: number, size = 0.8): string => at(x, y, 0, face("awake", 0, 17), size);
/**
 * Smoke for the tractor and foam for the tub.
 */
const puff = (x: number, y: number, r: number): string => shape(oval(x, y, r), "#FFFFFF", { line: 5, dark: [3, 3] });
/**
 * Red bars 12 wide with gaps of 12. The count is rounded up: from -92 to 0 gives 92 / 24, so four
 * bars, the last from -20 to -8. A last piece shorter than 12 would make a bar run past the end.
 */
const stripes = (from: number, to: number, y: number, h: number): string =>
  Array.from({ length: Math.ceil((to - from) / 24) }, (_, i) => flat(`M${from + 24 * i},${y}h12v${h}h-12Z`, RED)).join(
    "",
  );

/**
 * The golden frame starts and ends in the middles of the wheels, at -37 because their radius is
 * 37. Whoever moves or resizes a wheel has to change these points of the path too.
 */
const rentalBike = (): string =>
  spoked(-58, 37, "#5CC84B") +
  spoked(60, 37, "#5CC84B") +
  rod("M-58,-37L-30,-84L40,-84L4,-37ZM-30,-84L4,-37M60,-37L40,-100", 15, GOLD) +
  rod("M-30,-84L-34,-102", 13, STEEL) +
  shape("M-58,-116Q-34,-122 -12,-110Q-14,-100 -30,-100H-48Q-60,-102 -58,-116Z", "#8A5CC9", { dark: [3, 3] }) +
  rod("M40,-100L36,-122L18,-126", 12, STEEL) +
  shape("M36,-114H96L88,-66H46Z", "#F3CB90", {
    inside: stroke("M30,-98H100M30,-82H100M52,-120V-60M80,-120V-60", 3, C.tan, 0.7),
  }) +
  looks(66, -97, 0.66);

/**
 * The axle rods end at -36, inside the board, which is drawn after them and covers their upper
 * ends.
 */
const skateboard = (): string =>
  wheel(-50, 17, GOLD) +
  wheel(50, 17, GOLD) +
  rod("M-50,-26V-36M50,-26V-36", 14, STEEL) +
  shape(
    "M-104,-68Q-92,-46 -66,-46H66Q92,-46 104,-68Q114,-64 108,-52Q94,-28 66,-28H-66Q-94,-28 -108,-52Q-114,-64 -104,-68Z",
    "#37C9B4",
    {
      inside: flat("M-40,-60H-20L-34,-20H-54ZM-6,-60H14L0,-20H-20ZM28,-60H48L34,-20H14Z", "#FFE483"),
    },
  ) +
  // Whoever rides it wears this, most of the time.
  shape("M-44,-50Q-46,-112 4,-114Q52,-112 52,-50Z", "#F0584C", {
    dark: [7, 5],
    inside: flat("M-6,-120H16V-84H-6Z", "#FFFFFF", 0.85),
  }) +
  looks(4, -76, 0.84);

/**
 * The order gives the depth: the rear wheel lies under the frame, the two front wheels over the
 * box. The parcels end at -92, 2 below the box's upper edge, so they seem to stand on it.
 */
const trike = (): string =>
  spoked(-64, 34) +
  rod("M-64,-34L-36,-82L14,-44M-36,-82L-42,-96", 15, "#F0584C") +
  shape("M-66,-110Q-42,-116 -20,-104Q-22,-94 -38,-94H-56Q-68,-96 -66,-110Z", C.wood, { dark: [3, 3] }) +
  rod("M4,-60L-4,-104L-22,-108", 12, STEEL) +
  shape(box(4, -94, 100, 62, 8), "#5AA9F2", { dark: [7, 6], inside: flat("M0,-46H110V-36H0Z", "#FFFFFF", 0.7) }) +
  looks(54, -74, 0.86) +
  wheel(30, 22) +
  wheel(82, 22) +
  shape(box(18, -124, 38, 32, 4), "#DDA867", { dark: [4, 4], inside: flat("M32,-130h10v40h-10Z", "#B97F3C") }) +
  shape(box(58, -116, 30, 24, 4), "#EBC085", { dark: [4, 3] });

/**
 * The legs are drawn over the rocker but before the body. They reach up to -48 and the body down
 * to -40, so their ends are hidden. The tail is one line stroked twice, the wider one being its
 * outline, and the body covers its root.
 */
const rockingHorse = (): string =>
  shape("M-96,-26Q0,26 96,-26Q106,-22 102,-12Q0,36 -102,-12Q-106,-22 -96,-26Z", GOLD, { dark: [3, 4] }) +
  rod("M-40,-6L-30,-48M38,-6L30,-48", 18, "#F5D9A8") +
  stroke("M-58,-78Q-92,-78 -88,-42", 22) +
  stroke("M-58,-78Q-92,-78 -88,-42", 12, "#F58FB2") +
  shape(
    "M-62,-60Q-66,-92 -30,-92H18Q16,-134 54,-140Q96,-140 104,-104Q104,-88 88,-88Q72,-88 64,-84Q64,-40 30,-40H-40Q-60,-42 -62,-60Z",
    "#FFF1D6",
    { dark: [7, 6] },
  ) +
  shape("M50,-142Q48,-160 62,-158Q72,-152 68,-138Z", "#FFF1D6", { line: 5, dark: [3, 3] }) +
  shape("M56,-146Q28,-146 20,-118Q14,-100 22,-84Q36,-92 34,-108Q48,-112 46,-128Q60,-134 56,-146Z", "#F58FB2", {
    dark: [4, 4],
  }) +
  looks(72, -118, 0.62) +
  shape("M-36,-96H10Q14,-70 4,-62H-28Q-40,-70 -36,-96Z", RED, {
    dark: [4, 4],
    inside: flat("M-50,-74H20V-66H-50Z", GOLD),
  });

/**
 * The rod of the neck and both ears come before the head, which hides their ends. The tuft and the
 * face have to follow the head, or it would cover them.
 */
const zapDonkey = (): string =>
  wheel(-58, 27) +
  wheel(64, 27) +
  shape(
    "M-102,-58Q-98,-94 -58,-94H-22Q-10,-92 -8,-76L-4,-46H26L44,-104Q48,-114 58,-112Q72,-110 72,-92L78,-54Q92,-50 92,-38H-90Q-104,-40 -102,-58Z",
    "#E0559B",
    {
      dark: [7, 6],
    },
  ) +
  shape("M-92,-92Q-86,-108 -62,-108H-28Q-10,-106 -12,-92Z", C.night, { dark: [3, 3] }) +
  flat("M-52,-88L-74,-62H-58L-66,-42L-38,-70H-54L-44,-88Z", GOLD) +
  rod("M56,-108L46,-134", 13, STEEL) +
  // Ears, to hear whether there is a socket.
  shape("M40,-146Q14,-158 12,-188Q36,-186 52,-156Z", "#8E7F82", {
    dark: [4, 4],
    inside: flat(oval(32, -168, 6, 16), "#E9C3BC"),
  }) +
  shape("M66,-152Q64,-182 86,-194Q98,-170 84,-146Z", "#8E7F82", {
    dark: [4, 4],
    inside: flat(oval(80, -170, 6, 16), "#E9C3BC"),
  }) +
  shape("M30,-128Q30,-160 62,-160Q96,-160 98,-130Q114,-124 112,-108Q108,-92 76,-92Q34,-92 30,-128Z", "#A79A9C", {
    dark: [5, 5],
    inside: flat(oval(84, -100, 36, 17), "#F3E6DD"),
  }) +
  shape("M46,-160Q50,-174 62,-172Q76,-170 74,-158Q72,-146 60,-148Q46,-148 46,-160Z", C.night, {
    line: 5,
    dark: [2, 3],
  }) +
  looks(70, -132, 0.76);

/**
 * The exhaust pipe starts at -96, below the bonnet's upper edge at -104, and is drawn first so
 * that its foot disappears. The wheels come late to lie over the body; both stand on the ground
 * though their radii are 46 and 26.
 */
const tractor = (): string =>
  rod("M64,-96V-136", 16, C.soft) +
  puff(74, -152, 13) +
  puff(52, -168, 9) +
  shape("M-70,-146H6Q16,-146 16,-136V-70H-74V-138Q-74,-146 -70,-146Z", SKY, { dark: [5, 4], light: [6, 6] }) +
  shape(box(-86, -160, 116, 20, 8), RED, { dark: [3, 4] }) +
  shape("M-80,-74H10V-104H92Q108,-104 108,-88V-36H-80Z", RED, {
    dark: [7, 6],
    inside: flat("M-90,-54H120V-46H-90Z", GOLD),
  }) +
  looks(74, -84, 0.74) +
  wheel(-42, 46, GOLD) +
  wheel(76, 26, GOLD);

/**
 * Foam and bird are drawn before the tub. The puffs have their middles at -106, just under the rim
 * at -108, so only about their upper halves look out. The tub also covers the upper third of its
 * wheels.
 */
const rocketTub = (): string =>
  shape("M-104,-92L-148,-106L-134,-84L-160,-72L-134,-62L-148,-40L-104,-54Z", "#FF8A2B", {
    dark: [3, 3],
    inside: flat(oval(-110, -73, 22, 13), "#FFE483"),
  }) +
  shape("M-112,-96H-84V-50H-112Q-104,-73 -112,-96Z", "#8C97A3", { dark: [3, 4] }) +
  [
    [-52, 22],
    [-20, 27],
    [16, 23],
    [46, 26],
  ]
    .map(([x, r]) => puff(x!, -106, r!))
    .join("") +
  shape(oval(-10, -142, 17, 16), GOLD, { dark: [3, 3] }) +
  shape("M2,-142L18,-138L3,-131Z", "#FF8A2B", { line: 4, plain: true }) +
  flat(oval(-4, -146, 2.8, 3.6), C.ink) +
  wheel(-48, 15, GOLD) +
  wheel(50, 15, GOLD) +
  shape(
    "M-98,-108H104Q114,-108 112,-96L104,-62Q92,-20 52,-20H-46Q-84,-20 -92,-62L-102,-96Q-106,-108 -98,-108Z",
    "#FFFDF6",
    {
      dark: [9, 8],
      inside: flat("M-110,-66H120V-56H-110Z", "#5AA9F2", 0.8),
    },
  ) +
  looks(50, -84, 0.9);

/**
 * The cone's tip at -100 lies behind the roof at -126, so the cone seems stuck into the van. The
 * scoops follow the cone to cover its opening, and the cherry follows the scoops.
 */
const iceCreamVan = (): string =>
  shape("M-44,-156L-20,-100L4,-156Z", "#DDA45E", {
    dark: [4, 3],
    inside: stroke("M-44,-140L4,-120M4,-140L-44,-120", 3, "#B97F3C"),
  }) +
  shape(oval(-38, -166, 20), "#F58FB2", { dark: [4, 4] }) +
  shape(oval(-2, -166, 20), "#B7EBD0", { dark: [4, 4] }) +
  shape(oval(-20, -186, 20), "#FFF1D6", { dark: [4, 4] }) +
  shape(oval(-14, -208, 9), RED, { line: 5, dark: [2, 2] }) +
  shape("M-100,-116Q-100,-126 -90,-126H46Q60,-126 68,-112L84,-78Q106,-74 106,-56V-22H-100Z", "#FFF4DC", {
    dark: [7, 6],
    inside: flat("M-110,-50H120V-16H-110Z", "#F58FB2"),
  }) +
  shape(box(-84, -96, 74, 38, 4), SKY, { line: 5, dark: [3, 3] }) +
  shape(
    "M-92,-112H-2V-96Q-9,-86 -17,-94Q-24,-86 -32,-94Q-39,-86 -47,-94Q-54,-86 -62,-94Q-69,-86 -77,-94Q-84,-86 -92,-96Z",
    "#FFFFFF",
    {
      line: 5,
      plain: true,
      inside: stripes(-92, 0, -116, 40),
    },
  ) +
  looks(46, -78, 0.86) +
  wheel(-60, 23) +
  wheel(62, 23);

/** What falls out of it lands on the right doorstep. */
const flyingSaucer = (): string =>
  flat("M-46,-52H46L74,0H-74Z", "#FFF3A6", 0.75) +
  shape("M-52,-108Q-54,-172 0,-174Q54,-172 52,-108Z", "#C9F2E6", { dark: [6, 5], light: [6, 6] }) +
  shape(box(-26, -134, 52, 34, 5), "#FFFFFF", { line: 5, dark: [4, 4], inside: flat("M-30,-122H30V-114H-30Z", RED) }) +
  shape("M-16,-134Q0,-154 16,-134", "#FFFFFF", { line: 5, plain: true }) +
  shape("M-114,-84Q-112,-112 0,-114Q112,-112 114,-84Q108,-46 0,-44Q-108,-46 -114,-84Z", "#A45DE0", {
    dark: [8, 8],
    inside: flat("M-120,-120H120V-98Q0,-84 -120,-98Z", "#CF9DF7"),
  }) +
  [-84, 84].map((x) => shape(oval(x, -76, 9), GOLD, { line: 4.5, dark: [2, 2] })).join("") +
  looks(0, -78, 0.96);

/**
 * A row of hanging arcs, each 24 wide and 7 deep, starting where the last one ended. Eight from
 * -98 reach 94.
 */
const scales = (from: Point, count: number): string =>
  Array.from({ length: count }, (_, i) => stroke(`M${from[0] + 24 * i},${from[1]}q12,14 24,0`, 4, "#B52A22", 0.8)).join(
    "",
  );
/**
 * The oars come first, so that the hull hides their upper ends and only the blades show below it.
 * Horns go before the head, which covers their roots; mane and face go after it.
 */
const dragonBoat = (): string =>
  [-50, -8, 34]
    .map(
      (x) =>
        rod(`M${x + 14},-78L${x - 16},-8`, 12, "#DDA867") +
        shape(oval(x - 18, -8, 10, 15), "#EBC085", { line: 5, dark: [2, 3] }),
    )
    .join("") +
  shape("M-104,-82Q-132,-92 -128,-132Q-112,-122 -106,-108Q-100,-124 -84,-126Q-88,-100 -78,-80Z", "#37C9B4", {
    dark: [4, 4],
  }) +
  shape("M-36,-104H8V-74H-36Z", RED, { dark: [4, 3] }) +
  shape(oval(-14, -104, 23, 9), "#FFF1D6", { line: 5, dark: [0, 2] }) +
  shape("M-108,-84H50Q66,-92 64,-124L100,-116Q108,-72 78,-44Q64,-28 34,-28H-58Q-96,-30 -108,-84Z", "#F0584C", {
    dark: [8, 7],
    inside: flat("M-120,-90H120V-72H-120Z", GOLD) + scales([-98, -56], 8),
  }) +
  shape("M52,-156L36,-186L62,-172ZM86,-168L98,-196L104,-164Z", GOLD, { line: 5, dark: [3, 3] }) +
  shape("M42,-138Q40,-172 78,-174Q116,-172 122,-142Q136,-138 134,-122Q130,-104 92,-104Q46,-104 42,-138Z", "#37C9B4", {
    dark: [6, 6],
    inside: flat(oval(98, -106, 36, 14), "#FFF1D6"),
  }) +
  shape("M48,-150Q26,-148 22,-124Q34,-128 38,-122Q36,-108 46,-100Q58,-112 54,-128Z", GOLD, { line: 5, dark: [3, 3] }) +
  looks(88, -144, 0.82);

/** How it is drawn, and the room that it takes: left edge, width, height. */
type Ride = [draw: () => string, left: number, width: number, height: number];
/**
 * The sizes are written by hand and nothing measures the drawing, so they must be changed along
 * with it, outlines included. The tractor's upper puff reaches -177, for example, and its height
 * is 184. The check by "satisfies" keeps the names of the rides as literal keys.
 */
export const rides = {
  rentalBike: [rentalBike, -102, 206, 136],
  skateboard: [skateboard, -116, 232, 122],
  trike: [trike, -104, 214, 130],
  rockingHorse: [rockingHorse, -112, 224, 166],
  zapDonkey: [zapDonkey, -108, 224, 198],
  tractor: [tractor, -94, 206, 184],
  rocketTub: [rocketTub, -164, 282, 166],
  iceCreamVan: [iceCreamVan, -106, 216, 222],
  flyingSaucer: [flyingSaucer, -120, 240, 180],
  dragonBoat: [dragonBoat, -134, 274, 202],
} satisfies Record<string, Ride>;
/**
 * Follows the table, so a new ride there is a valid name at once.
 */
type RideName = keyof typeof rides;

/** In a cell, as large as fits. */
export function rideItem(name: RideName, size: number): string {
  const [draw, left, width, height] = rides[name];
  // The longer side fills the cell and the proportions stay: the tractor, 206 by 184, gets 0.5 in
  // a cell of 103.
  const scale = size / Math.max(width, height);
  // Moves the ride's middle to 0, since the drawings are not centred themselves. The tractor's
  // middle is at -94 + 103 = 9, so at 0.5 it moves 4.5 to the left. Its ground goes to 46 - 1 =
  // 45, one unit higher than exact centring would put it.
  return placed(-scale * (left + width / 2), (scale * height) / 2 - 1, draw(), { scale });
}

/** What they drink: keep away from noodles. */
export const chiliOil = (): string =>
  shape(box(-9, -40, 18, 18, 4), "#C98845", { line: 4, dark: [3, 3] }) +
  shape("M-10,-26H10V-16Q24,-10 24,4V32Q24,40 16,40H-16Q-24,40 -24,32V4Q-24,-10 -10,-16Z", "#E8472F", {
    line: 4,
    dark: [5, 4],
    inside: flat("M-30,-30H30V-8H-30Z", "#FFE1B8"),
  }) +
  shape(box(-17, 2, 34, 24, 5), C.cream, { line: 3, plain: true }) +
  shape("M-10,8Q-6,22 12,19Q4,14 1,7Q-4,4 -10,8Z", RED, { line: 3, plain: true }) +
  stroke("M-8,7L-12,4", 4, "#2E8B2B");
