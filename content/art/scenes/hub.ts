// Every game is a door: a shop window with whoever lives there, or a shutter with somebody behind it.
import { corn } from "../chests/popcorn";
import { GROUND, houses, FLOOR as STOREY } from "../city/houses";
import { C, mix, outline } from "../colours";
import type { Pictures } from "../pictures";
import { rays } from "../pieces/cells";
import { at, circle, clip, type Drawing, line, path, rect } from "../svg";
import { emoji } from "../symbols";
import { text } from "../text";
import { cloud, eyes, foe, foeLeft, heap, hero, lookout, slab, widths } from "../windows";

/**
 * Draws the textures for the doors of the hub: coloured frames, sills, shutters and one scene for
 * each game. A scene hands lookout its width, a backdrop and the figures in front, and most
 * figures stand on the ground line set here. Later pieces cover earlier ones, so the order in each
 * sum decides who stands before whom. The backdrops of 336 and 688 are written out by hand and
 * have to follow if the shared widths change.
 */
const FLOOR = 158;

// ---- the door itself
const frames = {
  blue: "#4A90E2",
  red: "#F0433A",
  teal: "#2BB7A8",
  gold: "#F2A01F",
  brown: "#C9803F",
  purple: "#8B5FD0",
  gray: "#8D97A2",
};
/**
 * Four boxes lie on a shadow that is 7 lower, which makes the height 261. The plain colour starts
 * 5 below the light layer and ends 8 above the dark one, so a bright edge remains on top and a
 * dark one at the bottom. The slice margins are larger than the corner radius of 30, which keeps
 * the round corners out of the part that stretches.
 */
const frame = (colour: string) => (): Drawing => ({
  svg:
    rect(0, 7, 120, 254, 30, C.ink, 0.22) +
    rect(0, 0, 120, 254, 30, C.ink) +
    rect(4, 4, 112, 246, 26, mix(colour, "#3B1030", 0.35)) +
    rect(4, 4, 112, 238, 26, mix(colour, "#FFFFFF", 0.45)) +
    rect(4, 9, 112, 233, 26, colour),
  w: 120,
  h: 261,
  slice: [34, 40, 34, 46],
});
const ring = (): Drawing => ({
  svg: rect(0, 0, 140, 140, 40, "#FF8A2B") + rect(4, 4, 132, 132, 36, "#FFE483"),
  w: 140,
  h: 140,
  slice: [44, 44, 44, 44],
});
/**
 * The same layering as the frame, without a shadow. Margins of 22 take in the whole corner radius
 * of 18, so the corners keep their shape when the sill is stretched.
 */
const sill = (colour: string) => (): Drawing => ({
  svg:
    rect(0, 0, 80, 88, 18, C.ink) +
    rect(4, 4, 72, 80, 14, mix(colour, C.soft, 0.25)) +
    rect(4, 4, 72, 74, 14, colour) +
    rect(12, 4, 56, 4, 2, C.white, 0.8),
  w: 80,
  h: 88,
  slice: [22, 22, 22, 22],
});

// ---- closed
const links = (x: number, y: number, [dx, dy]: [number, number], count: number) =>
  Array.from({ length: count }, (_, i) => {
    // Links sit in the middle of their share of the way, so none lies right on an end: four links
    // stand at 0.125, 0.375, 0.625 and 0.875.
    const t = (i + 0.5) / count;
    // Odd links are narrow bars, as if seen from the edge, and even ones are open rings. Each is
    // painted over the one before, which makes them look threaded together.
    const link =
      i % 2
        ? rect(-13, -4, 26, 8, 4, C.ink) + rect(-10, -1.5, 20, 3, 1.5, "#E8E2D6")
        : `<rect x="-14" y="-8" width="28" height="16" rx="8" fill="none" stroke="${C.ink}" stroke-width="10"/>` +
          `<rect x="-14" y="-8" width="28" height="16" rx="8" fill="none" stroke="#B7C0C9" stroke-width="4"/>`;
    // atan2 gives radians and the turn is in degrees, hence the factor. The chain from the right
    // runs leftwards, so its links are turned by more than 90 degrees, which doesn't show because
    // they are symmetrical.
    return at(x + dx * t, y + dy * t, link, { turn: (Math.atan2(dy, dx) * 180) / Math.PI });
  }).join("");
/** Those behind it are not patient. */
const shutter = (w: number) => (): Drawing => {
  // Eight slats of 13 reach from y 18 to 122, each with a dark line along its lowest 3. The bar
  // drawn over them at 118 covers the end and leaves the dark gap below it free for the eyes.
  const slats = Array.from(
    { length: 8 },
    (_, i) => rect(0, 18 + i * 13, w, 13, 0, i % 2 ? "#B4BEC8" : "#C6CFD8") + rect(0, 28 + i * 13, w, 3, 0, "#8D97A2"),
  );
  // One pair of eyes for each full 92 of width, after 60 are taken off for the margins. The small
  // shift breaks the even spacing, and the sign of the last number changes halfway across. A width
  // of 336 gives three pairs, at 48, 151 and 234, the last of them with -3.
  const crowd = Array.from({ length: Math.floor((w - 60) / 92) }, (_, i) =>
    eyes(48 + i * 92 + ((i * 31) % 20), 142, 6 + ((i * 3) % 5), i * 92 < w / 2 ? 3 : -3),
  );
  // Each chain starts 18 from its side and runs this far inwards, so the two ends stay 44 apart at
  // any width, with the middle left free between them.
  const half = w / 2 - 40;
  return lookout(
    w,
    rect(0, 0, w, 200, 0, "#2B1B3A") +
      crowd.join("") +
      slats.join("") +
      rect(0, 118, w, 11, 0, C.ink) +
      rect(0, 118, w, 7, 0, "#7F8993"),
    links(18, 24, [half, 48], Math.round(half / 30)) + links(w - 18, 24, [-half, 48], Math.round(half / 30)),
  );
};
const paw = (): Drawing => ({
  svg: at(
    26,
    38,
    path("M-13 -34Q-16 -6 -20 4Q-20 16 -8 15Q0 20 8 15Q20 16 20 4Q16 -6 13 -34Z", "#8C8AA0", outline()) +
      line("M-8 14v-7M1 17v-8M10 14v-7", 3.5, C.ink) +
      path("M-10 -14h20v7h-22ZM-12 -28h24v6h-24Z", "#54465A") +
      corn(34, 18),
  ),
  w: 88,
  h: 84,
});
/**
 * The paper starts at y 9 so that the strip of tape can stick out above its edge and still lie
 * inside the box.
 */
const note = (): Drawing => ({
  svg:
    rect(2, 14, 172, 70, 6, C.ink, 0.25) +
    rect(0, 9, 172, 70, 6, C.ink) +
    rect(4, 13, 164, 62, 3, "#FFF9EA") +
    rect(4, 69, 164, 6, 2, "#E2D3B4") +
    rect(70, 2, 32, 14, 2, "#FFE483", 0.95),
  w: 176,
  h: 86,
});

// ---- whoever lives there
const stage = (w: number, ground: string, beams: string, alpha = 1) =>
  rect(0, 0, w, 200, 0, ground) + rays(w / 2, 100, w * 0.8, beams, { alpha, count: 12 });
/**
 * Even points lie at the full radius and odd ones at 0.58 of it, 22.5 degrees apart, which makes a
 * star with eight tips. With a radius of 42 the path starts M42.0 0.0L22.5 9.3.
 */
const bang = (x: number, y: number, r: number) => {
  const points = Array.from({ length: 16 }, (_, i) => {
    const far = i % 2 ? r * 0.58 : r;
    return `${(far * Math.cos((i * Math.PI) / 8)).toFixed(1)} ${(far * Math.sin((i * Math.PI) / 8)).toFixed(1)}`;
  });
  const star = `M${points.join("L")}Z`;
  // The pale star is the same path at 0.62 of the size and without an outline. It is nested in the
  // turned group, so both turn together.
  return at(x, y, path(star, "#FF9A3C", outline()) + at(0, 0, path(star, "#FFF3D6"), { scale: 0.62 }), { turn: 10 });
};

/**
 * Six rungs in one path, from y 158 up to 18. They end just inside the uprights at 146 and 192,
 * whose strokes cover the joints.
 */
const rungs = [0, 1, 2, 3, 4, 5].map((i) => `M148 ${FLOOR - i * 28}h42`).join("");
/**
 * The duel strokes uprights and rungs in ink first and in wood afterwards. Doing one part
 * completely before the other would draw black lines across the joints.
 */
const [UPRIGHTS, WOOD] = ["M146 176V0M192 176V0", "#E2A45E"];
/** The last rung is for one. */
const duel = () =>
  lookout(
    widths.half,
    stage(336, "#8ED4F5", "#B7E6FA") + cloud(66, 170, 0.9) + cloud(284, 176, 1),
    line(UPRIGHTS, 15, C.ink) +
      line(rungs, 13, C.ink) +
      line(UPRIGHTS, 7, WOOD) +
      line(rungs, 5, "#FFD9A0") +
      at(169, -8, emoji("crown", 62, 3.5), { turn: -6 }) +
      hero("fish", 84, FLOOR, 0.7, { motion: "attack", frame: 1, side: "side" }) +
      hero("barber", 266, FLOOR, 0.68, { motion: "attack", frame: 1, side: "side", flip: true }) +
      bang(169, 96, 42) +
      at(169, 96, text("VS", { size: 28, fill: C.red, outline: C.ink, width: 7 })),
  );

/**
 * Drawn around its own origin and built once, then placed three times in the cup scene. The
 * upright one comes after the two tilted ones to stand in front, and the trophy follows last so
 * that the rolls seem to stick out of it.
 */
const roll =
  rect(-15, -70, 30, 90, 12, C.ink) +
  rect(-11, -66, 22, 82, 9, "#E9A23B") +
  rect(-11, -66, 9, 82, 5, "#FFD073") +
  `<ellipse cy="-62" rx="13" ry="8" fill="#FFF0C2" stroke="${C.ink}" stroke-width="4"/>` +
  circle(-4, -62, 3, "#5CC84B") +
  circle(4, -61, 3, "#F0584C") +
  line("M-9 -30l18 -8M-9 -12l18 -8", 3.5, "#B9701F");
/** One of the two is here for the cup, the other for what is in it. */
const cup = () =>
  lookout(
    widths.half,
    stage(336, "#7A3FC0", "#9B5FE0") + circle(168, 84, 80, "#FFE08A", 0.35),
    hero("dancer", 70, FLOOR, 0.66, { motion: "idle", frame: 2 }) +
      at(150, 44, roll, { scale: 0.95, turn: -16 }) +
      at(190, 42, roll, { scale: 0.95, turn: 14 }) +
      at(170, 36, roll) +
      at(170, 100, emoji("trophy", 138, 4)) +
      foeLeft("pigeon", 276, FLOOR, 0.62, [3, 2]),
  );

/**
 * The tenant is given in the coordinates of the scene, not of the pane: a pane from 178 to 282
 * needs somebody at about 230. The clip cuts off what reaches below the glass, and the ledge is
 * drawn afterwards to cover that cut.
 */
const pane = (x: number, w: number, tenant: string, glass: string) =>
  rect(x, 42, w, 92, 8, C.ink) +
  clip(
    rect(x + 4, 46, w - 8, 84, 5, "#000"),
    rect(x, 42, w, 92, 0, glass) + path(`M${x + 12} 42h22l-30 92h-22Z`, C.white, { "fill-opacity": 0.4 }) + tenant,
  ) +
  slab(x - 6, 128, w + 12, 14, 5, "#E7EEF5", 3);
/**
 * Both ropes end at y 118, behind the cabin that starts at 108. The cabin has to be drawn after
 * ropes and crew, since it hides the rope ends and the legs.
 */
const ROPES = "M318 4V118M520 4V118";
/** The window cleaners' lift: the only one that works. */
const tower = () =>
  lookout(
    widths.wide,
    rect(0, 0, 688, 200, 0, "#9ADCF2") +
      circle(66, 62, 26, "#FFF3C0") +
      cloud(120, 96, 0.7) +
      rect(22, 100, 46, 70, 4, "#7FB6D6") +
      rect(70, 124, 54, 46, 4, "#6CA5C9") +
      rect(136, 0, 560, 200, 0, C.ink) +
      rect(141, 0, 560, 200, 0, "#6C86C9") +
      rect(141, 0, 12, 200, 0, "#9DB2E8") +
      pane(178, 104, foe("vending", 232, 144, 0.58), "#FFE9A8") +
      pane(560, 96, foe("clock", 608, 142, 0.56, [3, 2, 1]), "#FFD9B8"),
    line(ROPES, 8, C.ink) +
      line(ROPES, 3, "#E8E2D6") +
      slab(306, -8, 24, 18, 6, "#9AA3AD", 3) +
      slab(508, -8, 24, 18, 6, "#9AA3AD", 3) +
      hero("courier", 386, 138, 0.66) +
      hero("cook", 470, 138, 0.64, { motion: "attack", frame: 1 }) +
      slab(296, 108, 246, 50, 12, "#FFC629", 8) +
      line("M396 136l22 -14l22 14M396 146l22 -14l22 14", 7, "#6B3A05"),
  );

/**
 * Only the x can be chosen. Four drawers, 30 apart, fill a cabinet that ends at y 170, so one more
 * would stick out below.
 */
const lockers = (x: number) =>
  rect(x, 40, 70, 130, 6, "#4A3A73") +
  [0, 1, 2, 3]
    .map((i) => rect(x + 6, 46 + i * 30, 58, 24, 4, "#7B68B0") + circle(x + 35, 58 + i * 30, 4, "#FFD873"))
    .join("");
/** Granny Bun is only looking for her purse. */
const vault = () =>
  lookout(
    widths.wide,
    stage(688, "#5D4A8C", "#6E5AA3") +
      circle(330, 100, 130, "#FFD873", 0.28) +
      lockers(40) +
      lockers(600) +
      heap(110, 160, 18, 4, 5),
    foe("claw", 336, FLOOR + 4, 0.52, [3, 2, 1]) +
      heap(214, 162, 11, 2, 4) +
      hero("granny", 560, FLOOR, 0.7, { motion: "walk", frame: 1, side: "side" }) +
      at(512, 120, emoji("money-bag", 74, 3.6), { turn: -14 }) +
      foe("raccoon", 110, FLOOR, 0.6),
  );

/** Somebody's lunch has been down here for a while. */
const dig = () =>
  lookout(
    widths.wide,
    rect(0, 0, 688, 200, 0, "#A9744C") +
      path("M0 70Q120 40 260 66T520 56T700 76V200H0Z", "#8A5A3C") +
      path("M0 120Q160 96 320 122T700 112V200H0Z", "#6F4430") +
      at(110, 130, emoji("bone", 54, 3), { turn: 30 }) +
      at(620, 126, emoji("gem-stone", 48, 3), { turn: 10 }) +
      at(250, 70, emoji("steaming-bowl", 50, 3), { turn: -20 }),
    hero("fixer", 370, FLOOR, 0.74, { motion: "attack", frame: 2, side: "side" }) +
      at(506, 110, emoji("gem-stone", 104, 4), { turn: 8 }) +
      bang(452, 108, 26),
  );

/**
 * Card and symbol are drawn around the middle of the card, so the turn tilts it in place and x and
 * y name its centre.
 */
const playing = (x: number, y: number, turn: number, symbol: string) =>
  at(x, y, slab(-26, -36, 52, 72, 9, "#FFFDF5", 4) + emoji(symbol, 38, 3), { turn });
/** Pick a card. He always wins, he says. */
const adventure = () =>
  lookout(
    widths.wide,
    stage(688, "#2F7F6E", "#45A58C") +
      at(90, 40, emoji("red-paper-lantern", 58, 3)) +
      at(598, 40, emoji("red-paper-lantern", 58, 3)),
    foe("catlord", 344, FLOOR + 26, 0.56) +
      slab(0, 130, 688, 28, 0, "#45A58C", 4) +
      playing(196, 110, -12, "crossed-swords") +
      playing(262, 118, -4, "red-question-mark") +
      playing(426, 118, 5, "hot-beverage") +
      playing(492, 110, 12, "crown") +
      hero("umbrella", 92, FLOOR, 0.66) +
      hero("courier", 600, FLOOR, 0.66),
  );

const house = (name: string, x: number, count: number, size: number): string => {
  // The exclamation mark only quiets the compiler: a name that is not in houses makes this line
  // throw.
  const { foot, floors, top } = houses[name]!;
  // Floors start again from the first when count exceeds them. STOREY is the height of a floor in
  // the city, renamed on import because FLOOR here is the ground line.
  const storeys = Array.from({ length: count }, (_, i) => at(0, -GROUND - i * STOREY, floors[i % floors.length]!));
  // Stacking happens at full size and the scale is applied to the whole, so houses of different
  // scale still stand on the same ground. The cake shop has a count of 0, which puts its top
  // straight on the foot.
  return at(x, FLOOR, foot + storeys.join("") + at(0, -GROUND - count * STOREY, top), { scale: size });
};
/** One more floor. He asked for a lift, she had him. */
const city = (): Drawing => ({
  ...lookout(
    widths.wide,
    stage(688, "#FFC9A6", "#FFDDC4") +
      cloud(300, 64, 0.8) +
      cloud(590, 50, 0.7) +
      path("M0 150Q170 96 344 132T700 120V200H0Z", "#A5D68A"),
    house("popcorn", 72, 1, 0.5) +
      house("noodles", 188, 1, 0.56) +
      house("cake", 470, 0, 0.56) +
      house("buns", 322, 1, 0.52) +
      hero("granny", 322, 70, 0.36) +
      foeLeft("digger", 600, FLOOR + 2, 0.5) +
      at(512, 46, emoji("brick", 40, 3), { turn: -10 }) +
      hero("boxer", 412, FLOOR, 0.6, { motion: "attack", frame: 2, side: "side", flip: true }),
  ),
  // Roofs reach out of it.
  drawn: { x: -300, y: -300, w: 1300, h: 760 },
});

/**
 * Frames and shutters get their keys from the names in their tables, so a new colour or width
 * brings its own texture. The keys written out below come later and would win over a frame of the
 * same name.
 */
export default {
  ...Object.fromEntries(Object.entries(frames).map(([name, colour]) => [`tex/hub/${name}`, frame(colour)])),
  ...Object.fromEntries(Object.entries(widths).map(([name, w]) => [`tex/hub/shutter/${name}`, shutter(w)])),
  "tex/hub/ring": ring,
  "tex/hub/sill": sill(C.cream),
  "tex/hub/sillClosed": sill("#E4DED2"),
  "tex/hub/paw": paw,
  "tex/hub/note": note,
  "tex/hub/duel": duel,
  "tex/hub/cup": cup,
  "tex/hub/tower": tower,
  "tex/hub/vault": vault,
  "tex/hub/dig": dig,
  "tex/hub/city": city,
  "tex/hub/adventure": adventure,
} satisfies Pictures;
