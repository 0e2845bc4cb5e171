// The chat: two tins, a noodle for a line, and somebody who eats it. What is said stands on the tiles below.
import { heroes } from "../characters/cast";
import { resting } from "../characters/creature";
import { drawCreature, drawPerson, yaws } from "../characters/draw";
import { pigeon } from "../characters/enemies/pigeon";
import type { Moment } from "../characters/motions";
import type { Person } from "../characters/person";
import { at, box, flat, INK, oval, shape, starPath, stroke } from "../characters/shapes";
import { mix } from "../colours";
import type { Pictures } from "../pictures";
import { rays } from "../pieces/cells";
import { clip, type Drawing, path, type Slice } from "../svg";
import { emoji } from "../symbols";

/**
 * Draws the chat's pictures: a night with two people on tins, the eater of the line between them,
 * tiles and woodwork, bubbles, tabs and an invitation. Scenes are strings painted from back to
 * front. The line and its eater are a picture apart from `night`, so they can move while the
 * street stands still. `talk` and `can` return the function for one look, and `cans` makes a pair
 * of names from each channel. The bubble carries slices, as its middle can grow while corners and
 * tail keep their form.
 */
const [W, NIGHT] = [720, 320];
const thing = (name: string, x: number, y: number, size: number, turn = 0) => at(x, y, turn, emoji(name, size, 3));

// ---- outside
/** Its open end at the left, a hole for the line at the right. */
const tin = () =>
  shape("M-16,-19H16Q22,0 16,19H-16Q-9,0 -16,-19Z", "#D6DEE6", {
    line: 5,
    dark: [2, 5],
    light: [0, 3],
    inside: flat("M-4,-30H10V30H-4Z", "#F0433A"),
  }) + shape(oval(-16, 0, 6, 19), "#7C8796", { line: 5, plain: true });
/**
 * The same path twice, 13 and 6.5 wide, so an edge of 3.25 shows on either side all along the
 * curve.
 */
const noodle = (d: string) => stroke(d, 13) + stroke(d, 6.5, "#FFD77A");

/**
 * `lit` names windows in rows of three, counted from 0, and dark ones are not drawn at all. Window
 * 4 is the second of the second row: 50 to the right of the wall and 56 below the eaves. Walls go
 * down to 420, past the picture's end at 320.
 */
const house = (x: number, y: number, w: number, lit: readonly number[]) =>
  flat(`M${x},${y}l${w / 2},-34l${w / 2},34V420H${x}Z`, "#12394A") +
  lit
    .map((i) => {
      const window = box(x + 16 + (i % 3) * 34, y + 16 + Math.floor(i / 3) * 40, 20, 24, 4);
      // `i` is the window's number, not its place in the list, so a window keeps its colour when
      // others are switched on.
      return flat(window, i % 2 ? "#FFB45E" : "#FFD98A");
    })
    .join("");
/**
 * Nothing stands between 300 and 428, which leaves the middle of the moon free. The third window
 * of a row ends 104 from the left wall, so a house has to be at least that wide to light it; the
 * one of 96 lights only window 1.
 */
const street = () =>
  house(-30, 168, 130, [1, 2, 4]) +
  house(92, 210, 116, [0, 2]) +
  house(204, 178, 96, [1]) +
  house(428, 196, 104, [0, 1]) +
  house(524, 160, 130, [0, 1, 5]) +
  house(640, 204, 120, [0, 1]);
/**
 * x and y take turns, two numbers for each star. A single one left at the end would be ignored, as
 * the length of the list below is rounded down.
 */
const stars = [40, 76, 128, 36, 232, 66, 300, 28, 452, 40, 574, 30, 668, 84, 620, 56, 180, 112];
const sky = () =>
  Array.from({ length: stars.length / 2 }, (_, i) =>
    flat(starPath(stars[2 * i]!, stars[2 * i + 1]!, 5 + (i % 3) * 2, 4, 0.36), "#FFF3C4"),
  ).join("");
const moon = () =>
  flat(oval(360, 158, 148), "#2B6A78") +
  flat(oval(360, 158, 120), "#FFE9A8") +
  flat(oval(312, 116, 16) + oval(418, 196, 22) + oval(424, 112, 10), "#F7D684");

/**
 * The tin goes in as a function, not as its drawing. Both people are copies, so the heroes used
 * elsewhere keep their own tools and arms.
 */
const caller: Person = { ...heroes.courier, farTool: tin, toolUnder: false, armLength: 24 };
const listener: Person = { ...heroes.granny, farTool: tin, holdsFar: true, farArmInFront: true, armLength: 28 };
const calls: Moment = {
  pose: { far: { to: [46, -58], side: -1 }, farTool: 0, lean: 4, head: -2 },
  mood: { mouth: "shout", brow: "up" },
};
/**
 * Written as if she faced the same way as the caller, with the hand to the right and `side` at -1.
 * `night` mirrors her with a negative last scale, and hand and tin turn along.
 */
const listens: Moment = {
  pose: { far: { to: [56, -66], side: -1 }, farTool: 0, near: [-26, 60], lean: -2, head: 6 },
  mood: { mouth: "o", eyes: "open", brow: "up" },
};
/**
 * Both stand below the lower edge, at 388 and 344 of 320, so their feet lie outside the picture.
 * The street has to come after the moon to stand before it.
 */
const night = (): Drawing => ({
  svg:
    flat(`M0,0H${W}V${NIGHT}H0Z`, "#1B5062") +
    rays(360, 168, 900, "#215B6E") +
    sky() +
    moon() +
    street() +
    at(126, 388, 0, drawPerson(caller, calls, yaws.stand, false, true), 1.3) +
    at(604, 344, 0, drawPerson(listener, listens, 2, false, true), 1.3, -1.3),
  w: W,
  h: NIGHT,
  drawn: { x: -1000, y: -1000, w: 2700, h: 2700 },
});
/** It slurps, so the line moves with it. */
const eater = (): Drawing => ({
  svg:
    at(154, 236, 0, drawCreature(pigeon, { ...resting, mood: "hurt", open: 0.5 }, "front", false), 0.98) +
    noodle("M2,220C38,274 98,210 144,140") +
    noodle("M166,140C214,224 264,242 306,196") +
    at(
      155,
      134,
      0,
      shape("M-14,-6Q0,-16 15,-7Q24,0 18,7Q6,2 -10,3Q-16,-1 -14,-6Z", "#FFA63D", {
        line: 5,
        dark: [1, 2],
        light: [1, 1],
      }),
    ),
  x: -6,
  y: 56,
  w: 320,
  h: 200,
});

// ---- inside
const tile = (x: number, y: number) => flat(box(x + 3, y + 3, 86, 54, 8), "#337C88");
/**
 * One piece of a pattern that repeats. The second row is shifted by half: its left tile shows 43
 * at the left edge, its right one 43 at the right edge, and side by side they make one tile of 86.
 */
const tiles = (): Drawing => ({
  svg: flat("M0,0H92V120H0Z", "#2F7480") + tile(0, 0) + tile(-46, 60) + tile(46, 60),
  w: 92,
  h: 120,
  drawn: { x: -50, y: -10, w: 200, h: 140 },
});
/** Today's soup has found a guest. */
const chalk = (): Drawing => {
  const c = "#5FA6B0";
  const lines =
    "M-60,4H60Q56,52 20,54H-20Q-56,52 -60,4ZM-36,-12q8,-10 0,-20t0,-20M0,-12q8,-10 0,-20t0,-20M36,-12q8,-10 0,-20t0,-20";
  // Three footprints, each 24 further right and 26 higher: 82,52, 106,26 and 130,0. The `m` steps
  // go back to the heel, so all three toes start from the same point.
  const prints = [0, 1, 2].map((i) => `M${82 + i * 24},${52 - i * 26}l-8,-14m8,14v-18m0,18l8,-14`).join("");
  return {
    svg: at(
      136,
      76,
      -4,
      stroke(box(-124, -66, 260, 136, 14), 4, c, 0.7) + stroke(lines, 5, c) + stroke(prints, 4, c, 0.8),
    ),
    w: 280,
    h: 160,
  };
};
const plank = (): Drawing => ({
  svg: flat("M0,0H64V66H0Z", "#8A5226") + flat("M0,0H64V4H0Z", "#7C4519"),
  w: 64,
  h: 66,
});
/**
 * Later bands cover earlier ones. The ink is left open from 0 to 5 and from 26 to 30, which draws
 * both lines without a stroke.
 */
const edge = (): Drawing => ({
  svg:
    flat("M0,0H64V42H0Z", INK) +
    flat("M0,5H64V26H0Z", "#E0A259") +
    flat("M0,10H64V26H0Z", "#C98845") +
    flat("M0,30H64V42H0Z", "#6B3F1C"),
  w: 64,
  h: 42,
});
const post = (): Drawing => ({
  svg: flat("M0,0H14V64H0Z", "#A9682F") + flat("M10,0H14V64H10Z", INK),
  w: 14,
  h: 64,
});

// ---- what is said
const talk = (mine: boolean) => (): Drawing => {
  const [fill, lip] = mine ? ["#FFE08A", "#E9B63E"] : ["#FFFFFF", "#D9E3E6"];
  const tail = mine ? "M86,16L108,20L88,40Z" : "M22,16L0,20L20,40Z";
  // The tail lies between 16 and 40, inside the 44, and so is not stretched. 42 and 42 leave 24 of
  // the width to grow, 44 and 18 leave 2 of the height.
  const slice: Slice = [42, 44, 42, 18];
  // The order joins the tail to the body: its outline goes below everything, its filling over the
  // body's ink, so no line remains between them. The face ends 5 above the lip.
  return {
    svg:
      stroke(tail, 8) +
      flat(box(12, 0, 84, 64, 24), INK) +
      flat(box(16, 4, 76, 56, 20), lip) +
      flat(tail, fill) +
      flat(box(16, 4, 76, 51, 20), fill),
    w: 108,
    h: 64,
    slice,
  };
};

// ---- tins for tabs
const channels = {
  news: ["#F0584C", "bell"],
  world: ["#FFC629", "globe-showing-asia-australia"],
  private: ["#FF8FC4", "love-letter"],
  guild: ["#5CC84B", "convenience-store"],
  streets: ["#5AA9F2", "houses"],
} as const;
/** As on the line, its channel's mark leans out. */
const can = (name: keyof typeof channels, lit: boolean) => (): Drawing => {
  const [w, h] = lit ? [138, 104] : [124, 92];
  const [colour, icon] = channels[name];
  const [from, to] = [lit ? 38 : 34, h - 20];
  // The label's edges bend like the tin's. A control point 20 lower brings the middle down by 10,
  // half of it.
  const paper = `M-4,${from}Q${w / 2},${from + 20} ${w + 4},${from}V${to}Q${w / 2},${to + 18} -4,${to}Z`;
  // Both sizes share a box of 148 by 160 with its lower edge 8 below the tin: `x` is -12 or -5 and
  // `y` is -60 or -48. So a tab that lights up grows from its foot and stays centred. The icon
  // comes before the tin's front, which hides its lower part.
  return {
    svg:
      flat(oval(w / 2, h - 4, w / 2 + 4, 12), INK, 0.3) +
      shape(oval(w / 2, 14, w / 2, 12), "#6E7A88", { line: 5, plain: true }) +
      thing(icon, w / 2, lit ? 0 : 4, lit ? 56 : 46) +
      shape(`M0,14Q${w / 2},36 ${w},14V${h - 14}Q${w / 2},${h + 4} 0,${h - 14}Z`, "#D6DEE6", {
        line: 5,
        dark: [6, 0],
        light: [3, 0],
        inside: flat(paper, lit ? colour : mix(colour, "#FFF4DC", 0.5)),
      }),
    x: -(148 - w) / 2,
    y: h - 152,
    w: 148,
    h: 160,
  };
};
/**
 * A new entry in `channels` brings both of its pictures along. The cast is needed because
 * `Object.keys` returns plain strings.
 */
const cans = Object.fromEntries(
  (Object.keys(channels) as (keyof typeof channels)[]).flatMap((name) => [
    [`tex/chat/tin/${name}`, can(name, false)],
    [`tex/chat/tin/${name}On`, can(name, true)],
  ]),
);

// ---- an invitation: a small bar with seats to fill
const bowl = (x: number) =>
  at(
    x,
    122,
    0,
    shape(oval(0, -30, 34, 10), "#FFD77A", {
      line: 5,
      plain: true,
      inside: stroke("M-28,-30q8,-8 16,0t16,0t16,0", 3.5, "#E3A63F"),
    }) +
      shape("M-36,-30Q0,-16 36,-30Q34,0 14,0H-14Q-34,0 -36,-30Z", "#F0433A", {
        line: 5,
        dark: [4, 4],
        inside: stroke("M-40,-14Q0,0 40,-14", 5, "#FFF4DC"),
      }),
    0.62,
  );
/** Nobody there yet. */
const seat = (x: number) =>
  at(
    x,
    112,
    0,
    `<g stroke-dasharray="11 9">${flat("M-34,8V-14Q-34,-34 -14,-36A25,25 0 1 1 14,-36Q34,-34 34,-14V8Z", "#FFF9EA", 0.75)}${stroke("M-34,0V-14Q-34,-34 -14,-36A25,25 0 1 1 14,-36Q34,-34 34,-14V0", 5, "#A9682F")}</g>` +
      stroke("M-9,-58H9M0,-67V-49", 13, "#17501A") +
      stroke("M-9,-58H9M0,-67V-49", 6.5, "#5CC84B"),
  );
const invitation = (): Drawing => {
  const [w, h] = [568, 224];
  const body = box(4, 8, w - 8, h - 16, 26);
  // Guests stand at 176, though the counter starts at 112. It is painted after them and hides the
  // rest, so they seem to sit behind it.
  const guest = (who: Person, x: number, moment: Moment) =>
    at(x, 176, 0, drawPerson(who, moment, yaws.stand, false, true), 0.84);
  // The two wide strokes go first and glow around the body: 26 reaches 13 beyond it, within the
  // margin of 16. The bowls come last, on the counter, and share their x of 404 and 496 with the
  // empty seats, so each pair has to move together.
  return {
    svg:
      stroke(body, 26, "#FFB03A") +
      stroke(body, 17, "#FFE483") +
      shape(body, "#FFF4DC", {
        line: 5,
        plain: true,
        inside:
          flat(`M0,0H${w}V126H0Z`, "#FFC95A") +
          rays(350, 130, 500, "#FFDE8C", { count: 18 }) +
          guest(heroes.fixer, 196, {
            pose: { near: [-20, 40], far: [150, 20], head: -4 },
            mood: { mouth: "big", eyes: "happy" },
          }) +
          guest(heroes.fish, 300, { pose: { near: [-20, 30], far: [40, 60], head: 5 }, mood: { mouth: "big" } }) +
          seat(404) +
          seat(496) +
          flat(`M0,112H${w}V${h}H0Z`, "#FFF4DC") +
          flat(`M0,112H${w}V132H0Z`, INK) +
          flat(`M0,116H${w}V128H0Z`, "#C98845") +
          flat(`M0,116H${w}V120H0Z`, "#E9B06A") +
          flat(`M0,${h - 20}H${w}V${h}H0Z`, "#E2B879"),
      }) +
      bowl(404) +
      bowl(496),
    x: -16,
    y: -16,
    w: w + 32,
    h: h + 32,
    drawn: { x: -300, y: -300, w: 1200, h: 900 },
  };
};
/** From the pictures down to their button. */
const tail = (): Drawing => ({
  svg: flat("M4,-4L10,32L44,-4Z", INK) + stroke("M4,-4L10,32L44,-4", 8) + flat("M4,-6L10,32L44,-6Z", "#FFF4DC"),
  x: -4,
  y: -4,
  w: 56,
  h: 44,
});
/** The face of the street's news. */
const crier = (): Drawing => ({
  svg: clip(
    path(box(0, 0, 96, 96, 16), "#000"),
    flat(box(0, 0, 96, 96, 16), "#F0584C") +
      rays(48, 48, 90, "#F7887E", { count: 12 }) +
      thing("megaphone", 48, 50, 76),
  ),
  w: 96,
  h: 96,
});

export default {
  "tex/chat/night": night,
  "tex/chat/eater": eater,
  "tex/chat/tiles": tiles,
  "tex/chat/chalk": chalk,
  "tex/chat/plank": plank,
  "tex/chat/edge": edge,
  "tex/chat/post": post,
  "tex/chat/talk": talk(false),
  "tex/chat/talkMine": talk(true),
  "tex/chat/invitation": invitation,
  "tex/chat/tail": tail,
  "tex/chat/crier": crier,
  ...cans,
} satisfies Pictures;
