// What the screens of the war share: the sky over both streets, and the stall of a post.
import type { Flow, Place } from "#engine/data";
import { box, col, label, mask, piece, row, sprite } from "#engine/prefab";
import { figure, several, unionBadge } from "#uikit/pieces";

// ---- the sky
export const SKY = 330;
/** What is kept free at the top of a screen: the sky begins above it. */
const EDGE = 48;
/** Below it, from there. */
export const STREET = SKY - EDGE;
/** A guild's name, power and spies. */
const guildCard = (side: "left" | "right") => {
  // The edge across from the card's own, so that one set of numbers serves both sides.
  const far = side === "left" ? "right" : "left";
  return {
    card: box(
      { pic: side === "left" ? "tex/war/ours" : "tex/war/theirs", [side]: 16, top: 48, w: 252, h: 92 },
      {
        badge: unionBadge(92, { [side]: -6, top: -2 }),
        nobody: sprite("tex/war/who", { [side]: 12, top: 28, w: 74, h: 37, hidden: true }),
        _about: col(
          { [side]: 84, [far]: 10, top: 8, bottom: 6, gap: 0 },
          {
            name: label("", "scene", { w: "fill", fit: "shrink" }),
            _power: row({ gap: 4 }, { _bolt: sprite("tex/ui/icon/power", { w: 34, h: 35 }), power: label("", "chip") }),
          },
        ),
      },
    ),
    seen: row(
      { pic: "tex/ui/pill/label", [side]: 168, top: 130, w: 96, h: 40, gap: 6 },
      { _eyes: sprite("tex/war/eyes", { w: 34, h: 34 }), spies: label("", "badge") },
    ),
  };
};
/**
 * The clash at home uses these same cards, so a change of names or places here shows there too.
 */
export const guildCardKids = { left: guildCard("left"), right: guildCard("right") } as const;
/** Both guilds pull at a noodle; the moon is the clock. */
const guild = (side: "left" | "right") => ({
  ...guildCardKids[side],
  crown: sprite("tex/ui/icon/crown", { [side]: 34, top: 10, w: 56, h: 56, hidden: true }),
  points: label("", "cooldown", { [side]: 132, top: 182, w: 160 }),
});
/**
 * The cards with a crown and points added, for the sky over the war's own street.
 */
export const warGuildKids = { left: guild("left"), right: guild("right") } as const;
/**
 * Each half spans the full width and the two overlap; only the offsets from the left or right edge
 * keep their contents apart.
 */
const half = (side: "left" | "right") => piece("WarGuild", { w: "fill", h: SKY }, warGuildKids[side]);
/**
 * `own` and `enemy` are pieces with names of their own inside, so both can have a `name` or a
 * `power` without a clash.
 */
export const warSkyKids = {
  _sky: sprite("tex/war/sky", { w: 720, h: SKY }),
  bun: sprite("tex/war/bun", { w: 88, h: 76, top: 222 }),
  own: half("left"),
  enemy: half("right"),
  _moon: col(
    { w: 176, h: 130, top: 78, gap: 2 },
    { phase: label("", "heading", { w: 172, fit: "shrink" }), ends: label("", "value") },
  ),
};
/**
 * Starts 48 above the screen's free edge and is 330 high, so it ends at 282, which is `STREET`.
 * Whatever `o` holds replaces these defaults.
 */
export const warSky = (o: Place = {}) => piece("WarSky", { w: 720, h: SKY, top: -EDGE, ...o }, warSkyKids);

// ---- a post
export const POST = { w: 236, h: 292 };
/**
 * The size of the pictures that make up a stall. It is 16 less than the height of `POST`, which
 * leaves room for the discs: they start at 248 and are 36 high, so they end at 284.
 */
const whole: Place = { left: 0, top: 0, w: 236, h: 276 };
/**
 * One small picture for each disc, empty until somebody sets it. `o` comes last and may replace
 * the gap.
 */
export const attackDiscs = (o: Place & Flow = {}) =>
  several({ gap: 2, ...o }, box({ w: 36, h: 36 }, { disc: sprite("", { w: 36, h: 36 }) }));
/**
 * Room, shutter and roof share one size and place, so their pictures line up by themselves. The
 * person is larger than the hole, 216 x 210 against 176 x 120, and the mask cuts off what is
 * outside. The counter covers 176 to 264, and the name at 186 and the power at 214 lie on it.
 * `asleep` and `stamp` start hidden and need to be switched on.
 */
export const warPostKids = {
  room: sprite("tex/war/room", whole),
  _hole: mask({ left: 30, top: 66, w: 176, h: 120 }, { who: figure({ w: 216, h: 210, top: -2 }) }),
  shutter: sprite("tex/war/shutter", whole),
  eyes: sprite("tex/war/who", { w: 80, h: 40, top: 120 }),
  roof: sprite("tex/war/roof/1", whole),
  post: label("", "scene", { w: 124, top: 4, fit: "shrink" }),
  asleep: sprite("tex/war/asleep", { right: 0, top: 30, w: 78, h: 76, hidden: true }),
  counter: sprite("tex/war/counter", { w: 220, h: 88, top: 176 }),
  name: label("", "body", { w: 192, top: 186, fit: "shrink" }),
  _power: row(
    { top: 214, h: 36, gap: 2 },
    { _bolt: sprite("tex/ui/icon/power", { w: 32, h: 33 }), power: label("", "value") },
  ),
  discs: attackDiscs({ top: 248 }),
  stamp: box(
    { w: 180, h: 56, top: 120, angle: 6, hidden: true },
    { _paper: sprite("tex/war/stamp", { w: 180, h: 56 }), word: label("", "warning", { w: 146, fit: "shrink" }) },
  ),
};
/** A stall of the street: `show` says who stands there. */
export const warPost = (o: Place = {}) => piece("WarPost", { ...POST, ...o }, warPostKids);

// ---- what the player has in it
const stat = (name: string, value: Parameters<typeof col>[1], gap = 8) =>
  col(
    { w: "fill", gap: 6 },
    { _name: label(name, "side", { w: "fill", fit: "shrink" }), _value: row({ h: 44, gap }, value) },
  );
/**
 * The titles are fixed here, while the values start empty. The first pair has a gap of 0 so that
 * what is left and its total read as one text; the others keep the default of 8. The pill's
 * picture is that of a Soldier's post until another is set.
 */
export const warStatsKids = {
  _line: row(
    { w: "fill", h: "fill", gap: 8 },
    {
      _left: stat("剩余挑战", { left: label("", "gain"), of: label("", "value") }, 0),
      _points: stat("我的积分", { points: label("", "value") }),
      _post: stat("我的据点", {
        pill: box({ pic: "tex/war/post/3", h: 44 }, { _pad: row({ pad: 12 }, { post: label("", "tinyLight") }) }),
        why: sprite("tex/ui/icon/info", { w: 44, h: 44 }),
      }),
    },
  ),
};
/** Attacks left, points, and the own post. */
export const warStats = (o: Place = {}) => piece("WarStats", { w: "fill", h: 88, ...o }, warStatsKids);
