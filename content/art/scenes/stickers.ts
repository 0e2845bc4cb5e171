// Stickers for the chat: the cast leans out of a round picture, cut out in white.
import { heroes } from "../characters/cast";
import { type Act, type Creature, resting } from "../characters/creature";
import { drawCreature, drawPerson, yaws } from "../characters/draw";
import { clock } from "../characters/enemies/clock";
import { durian } from "../characters/enemies/durian";
import { pigeon } from "../characters/enemies/pigeon";
import { raccoon } from "../characters/enemies/raccoon";
import { sock } from "../characters/enemies/sock";
import { vending } from "../characters/enemies/vending";
import type { Mood } from "../characters/head";
import type { Person, Pose } from "../characters/person";
import { at, INK, oval, shape, starPath, stroke } from "../characters/shapes";
import { mix } from "../colours";
import type { Pictures } from "../pictures";
import { rays } from "../pieces/cells";
import { clip, type Drawing, path } from "../svg";
import { emoji } from "../symbols";
import { text } from "../text";

/** Follows the edge of whatever is drawn. */
const white =
  '<filter id="white" x="-30%" y="-30%" width="160%" height="160%"><feGaussianBlur in="SourceAlpha" stdDeviation="3.2"/><feComponentTransfer><feFuncA type="linear" slope="24" intercept="-1.4"/></feComponentTransfer><feColorMatrix values="0 0 0 0 1  0 0 0 0 1  0 0 0 0 1  0 0 0 1 0"/><feMerge><feMergeNode/><feMergeNode in="SourceGraphic"/></feMerge></filter>';
/**
 * Radius of the round picture, whose middle is 0, 0. The sticker's box reaches 62 above its edge
 * for heads and hands but only 10 below it, for the line and the white border.
 */
const R = 50;
/** `over` lies before the picture's edge; `wide`: how far somebody may lean out. */
const sticker = (colour: string, who: string, over = "", wide = 90): Drawing => {
  const disc = shape(oval(0, 0, R), colour, {
    line: 5,
    dark: [5, 6],
    light: [3, 3],
    inside: rays(0, 0, 80, mix(colour, "#FFFFFF", 0.3), { count: 9 }),
  });
  // Where somebody may be seen: above the middle line a rectangle `wide` to both sides, below it
  // only the lower half of the disc, 2 inside its edge. That makes a figure stand in the picture
  // with its legs cut off round, yet lean out at the top and sides. With a `wide` of 56 it can
  // pass the edge by 6 at the sides.
  const room = path(`M${-wide},-160H${wide}V0H${R - 2}A${R - 2},${R - 2} 0 0 1 ${2 - R},0H${-wide}Z`, "#000");
  // Only the lower half of the edge is drawn again, over the figure. The upper half stays behind
  // it, which is what makes it seem to lean out.
  const rim = stroke(`M${R},0A${R},${R} 0 0 1 ${-R},0`, 5);
  // The filter sits on the whole group, so the white border runs around disc, figure and `over` as
  // one outline. It turns a blurred alpha a into 24a - 1.4: nothing up to about 0.06, solid from
  // 0.1. `over` is outside the clip and may lie anywhere in the box.
  return {
    svg: `${white}<g filter="url(#white)">${disc}${clip(room, who)}${rim}${over}</g>`,
    x: -88,
    y: -112,
    w: 176,
    h: 172,
  };
};

const thing = (name: string, x: number, y: number, size: number, turn = 0) => at(x, y, turn, emoji(name, size, 3.5));
/**
 * The outline grows with the letter: 34 gives about 9.5, 24 about 6.7.
 */
const letter = (word: string, x: number, y: number, size: number, turn: number) =>
  at(x, y, turn, text(word, { size, fill: "#FFFFFF", outline: INK, width: size * 0.28 }));
const bang = (x: number, y: number, r: number) => shape(starPath(x, y, r, 9, 0.6), "#FFE483", { line: 4, plain: true });

/**
 * All of it may be left out; `hero` then draws at 0.86, not lowered, with nothing in front.
 */
interface Look {
  pose?: Partial<Pose>;
  mood?: Mood;
  over?: string;
  /** Size, and how much lower than usual. */
  size?: number;
  /**
   * Added to y after the size has been reckoned in, so a positive number sinks the figure deeper
   * into the disc.
   */
  low?: number;
  /**
   * Laid over the hero last, so it wins over the hero's own fields and even over the cleared
   * `behind` and `before`.
   */
  change?: Partial<Person>;
}
/**
 * The keys have to be there with undefined in them: spread over a hero, they take the tools out of
 * both hands, while missing keys would leave them in.
 */
const empty = { tool: undefined, farTool: undefined };
const hero =
  (name: keyof typeof heroes, colour: string, look: Look = {}) =>
  () => {
    const { pose, mood, over, size = 0.86, low = 0, change } = look;
    // A fresh object, so the hero shared with other pictures keeps what is taken away here.
    const who = { ...heroes[name], behind: undefined, before: undefined, ...change } as Person;
    const drawn = drawPerson(who, { pose, mood }, yaws.stand, false, true);
    // The shift goes with the size so that the point 122 above the figure's origin lands at y =
    // -2, however big it is drawn. At 0.86 the origin is at about 102.9, at 0.66 at about 78.5;
    // `low` comes on top.
    return sticker(colour, at(0, 122 * size - 2 + low, 0, drawn, size), over);
  };
/**
 * Unlike in `hero`, `low` is here the plain y of the origin and does not follow the size, so a new
 * size usually needs a new `low`: the vending machine has 0.74 with 66. The narrower 56 keeps
 * creatures closer to the disc than people.
 */
const beast =
  (who: Creature, colour: string, act: Partial<Act> = {}, over = "", size = 0.92, low = 106) =>
  () =>
    sticker(colour, at(0, low, 0, drawCreature(who, { ...resting, ...act }, "front", false), size), over, 56);

/**
 * Names and colours are matched by position, so both lists have to be changed together. `peg` uses
 * YELLOW as soon as it is built, so this has to come before it.
 */
const [YELLOW, RED, GREEN, BLUE, PINK, VIOLET, ORANGE] = [
  "#FFC629",
  "#F0584C",
  "#5CC84B",
  "#5AA9F2",
  "#FF8FC4",
  "#A98BEE",
  "#FFB07A",
];
/**
 * Poses shared by several stickers. They are spread into new objects where something is added, as
 * `go` does with `lean`, so the shared ones are not altered.
 */
const up: Partial<Pose> = { near: [-150, -24], far: [150, 24] };
const fists: Partial<Pose> = { far: { to: [44, -62], side: -1 }, near: { to: [-40, -30], side: 1 }, head: 4 };
/**
 * Both hands go to the same height, 18 apart near the middle, where they meet before the chest.
 */
const together: Partial<Pose> = { near: { to: [-8, -24], side: 1 }, far: { to: [10, -24], side: -1 }, head: 6 };
const waving: Partial<Pose> = { near: [-20, 40], far: [150, 20], head: -4 };

/**
 * A clothes peg for the nose and two wisps of smell beside the head. It is passed as `over`, so
 * the wisps at -62 and 64 may stand outside the disc, whose edge is at 50. In their path `t`
 * mirrors the bend before it, which makes the second half curve the other way.
 */
const peg =
  at(
    11,
    4,
    6,
    shape("M-15,-6L-11,34Q-6,40 -3,32L-1,6L1,6L3,32Q6,40 11,34L15,-6Q0,-16 -15,-6Z", YELLOW, {
      line: 5,
      dark: [3, 2],
      light: [2, 1],
    }) +
      stroke("M-11,8H11", 9) +
      stroke("M-11,8H11", 4, "#D6DEE6"),
  ) +
  [-62, 64]
    .map((x) => `M${x},-22q9,-9 0,-18t0,-18`)
    .map((d) => stroke(d, 11) + stroke(d, 5.5, "#A8D84E"))
    .join("");

/**
 * A hero without `change: empty` keeps the tools: `party` even turns both of them. In `over`, what
 * is added later covers what came before.
 */
const pictures = {
  yum: hero("cook", YELLOW, {
    pose: { near: [-20, 70], far: [40, 30], head: -5 },
    mood: { mouth: "big", eyes: "happy" },
    over: thing("steaming-bowl", 26, 32, 56, -8),
    change: empty,
  }),
  love: hero("umbrella", ORANGE, {
    pose: together,
    mood: { mouth: "smile", eyes: "happy" },
    over: thing("red-heart", 42, -36, 38, 12) + thing("red-heart", -44, -46, 28, -12),
    size: 0.78,
    change: empty,
  }),
  bam: hero("boxer", RED, { pose: fists, over: bang(42, -44, 22) + bang(-46, 30, 15), low: 4 }),
  mine: beast(pigeon, GREEN, {}, thing("french-fries", 4, 34, 52, -6)),
  sleepy: hero("student", "#8FA5EE", {
    pose: { head: -10 },
    mood: { mouth: "yawn", eyes: "happy" },
    over: letter("Z", 44, -44, 34, 8) + letter("z", 60, -68, 24, 14),
  }),
  party: hero("dancer", PINK, {
    pose: { ...up, tool: -20, farTool: 20, head: 4 },
    mood: { mouth: "big" },
    size: 0.66,
    low: 18,
  }),
  phew: hero("barber", PINK, {
    pose: { near: [-30, 60], far: [30, -60], head: -4 },
    mood: { eyes: "hurt", mouth: "none", brow: "worry" },
    over: peg,
    change: { ...empty, skin: "#CFE38A" },
  }),
  hello: hero("granny", YELLOW, {
    pose: waving,
    mood: { mouth: "big", eyes: "happy" },
    size: 0.72,
    low: 10,
    change: empty,
  }),
  go: hero("rocket", RED, { pose: { ...fists, lean: 8 }, mood: { mouth: "shout", brow: "bold" }, size: 0.78 }),
  cheers: hero("boba", VIOLET, {
    pose: waving,
    mood: { mouth: "big", eyes: "happy" },
    over: thing("bubble-tea", 34, 26, 56, 12),
    size: 0.8,
    change: empty,
  }),
  laugh: beast(vending, YELLOW, { open: 1, lean: -6 }, "", 0.74, 66),
  cry: hero("sugar", BLUE, {
    pose: { head: 6 },
    mood: { eyes: "hurt", mouth: "o", brow: "worry" },
    over: thing("droplet", -34, 4, 26, 10) + thing("droplet", 36, 8, 30, -10),
    size: 0.8,
    change: empty,
  }),
  sing: hero("singer", PINK, {
    pose: { head: -6 },
    mood: { mouth: "shout", eyes: "happy" },
    over: thing("musical-notes", 50, -48, 40, 10),
    size: 0.8,
  }),
  cheese: hero("camera", GREEN, { mood: { mouth: "grin" }, over: bang(46, -40, 20), size: 0.8 }),
  oops: hero("fixer", ORANGE, {
    pose: { ...together, head: -6 },
    mood: { mouth: "o", brow: "worry" },
    over: thing("broken-heart", 40, 28, 34, 10),
    size: 0.8,
    change: empty,
  }),
  tada: hero("magician", VIOLET, {
    pose: { ...up, head: 4 },
    mood: { mouth: "big", eyes: "happy" },
    over: thing("sparkles", 52, -44, 42),
    size: 0.7,
    low: 14,
  }),
  onIt: hero("courier", YELLOW, {
    pose: { near: [-20, 40], far: [140, 30] },
    mood: { mouth: "grin" },
    over: thing("thumbs-up", 38, 24, 50, 8),
    change: empty,
  }),
  luck: hero("luck", RED, {
    pose: together,
    mood: { mouth: "smile", eyes: "happy" },
    over: thing("four-leaf-clover", 38, 28, 46, 12),
    size: 0.78,
    change: empty,
  }),
  angry: beast(durian, RED, { open: 0.8, lean: 4 }, thing("anger-symbol", 46, -46, 38)),
  shock: beast(sock, BLUE, { open: 1, mood: "hurt" }),
  cool: hero("melon", GREEN, { pose: { head: 4 }, mood: { mouth: "grin" }, over: thing("sunglasses", 2, 2, 62) }),
  rich: beast(raccoon, YELLOW, { open: 0.6 }, thing("money-bag", 30, 28, 52, 8)),
  wait: beast(clock, ORANGE, { strike: 1, open: 1, lean: -8 }),
  bye: hero("diver", BLUE, { pose: waving, mood: { mouth: "smile", eyes: "happy" }, size: 0.78, change: empty }),
};
/**
 * The key is the last part of the name: `yum` becomes tex/chat/sticker/yum.
 */
export default Object.fromEntries(
  Object.entries(pictures).map(([name, draw]) => [`tex/chat/sticker/${name}`, draw]),
) satisfies Pictures;
