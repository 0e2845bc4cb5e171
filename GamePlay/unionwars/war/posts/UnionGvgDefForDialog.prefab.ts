/*
 * Lays out the dialog for setting up the defence: a legend of the kinds of post, the stalls, the
 * team of one member, the rules, and the members to choose from. Apart from the title it contains
 * no text, and its lists hold only the pattern of one entry, to be repeated for the data they are
 * given.
 */
import { box, col, holder, label, list, row, sprite } from "#engine/prefab";
import { dialog, heroFace, playerHead, several } from "#uikit/pieces";

/**
 * The street's stall of 236 x 276 at about 0.82 of its size. At 227 high it reaches 13 below the
 * box of 214 around it.
 */
const stall = { left: 0, top: 0, w: 194, h: 227 } as const;
/** A stall in small: who works there has their head over the counter. */
const post = box(
  { w: 194, h: 214 },
  {
    place: box(
      { w: 194, h: 214 },
      {
        _room: sprite("tex/war/room", stall),
        head: playerHead({ w: 92, h: 92, top: 52 }),
        roof: sprite("tex/war/roof/1", stall),
        kind: label("", "tinyScene", { w: 104, top: 3, fit: "shrink" }),
        counter: sprite("tex/war/counter", { w: 184, h: 74, top: 142 }),
        name: label("", "tiny", { w: 160, top: 148, fit: "shrink" }),
        act: label("", "side", { w: 160, top: 174, fit: "shrink" }),
      },
    ),
  },
);
/**
 * The pill starts at 80 and the head ends at 98, so the post lies over the lower part of the
 * picture. `chosen` is a panel around all of it, 4 smaller than the cell each way.
 */
const member = box(
  { w: 150, h: 146 },
  {
    chosen: box({ pic: "tex/ui/panel/lord", w: 146, h: 142, top: 0 }, {}),
    head: playerHead({ w: 88, h: 88, top: 10 }),
    pill: box({ pic: "tex/war/post/3", h: 32, top: 80 }, { _pad: row({ pad: 6 }, { post: label("", "tinyLight") }) }),
    name: label("", "tiny", { w: 140, top: 110, fit: "shrink" }),
  },
);

/**
 * Three stalls of 194 with two gaps of 8 take 598 in width, and four members of 150 take 600, so
 * wider cells would need fewer columns. `flying` has no size of its own and takes up no room.
 */
export default dialog("unionGvg", "布防", {
  legend: several(
    { dir: "col", w: "fill", gap: 4 },
    row(
      { w: 602, h: 34, gap: 10, align: "start" },
      {
        pill: box({ pic: "tex/war/post/3", w: 108, h: 34 }, { kind: label("", "tinyLight", { w: 92, fit: "shrink" }) }),
        about: label("", "tiny", { w: "fill", align: "left", fit: "shrink" }),
      },
    ),
  ),
  posts: several({ columns: 3, gap: 8 }, post),
  team: col(
    { pic: "tex/ui/panel/inset", w: "fill", pad: 12, gap: 6 },
    {
      _who: row(
        { w: "fill", h: 32, gap: 10 },
        { name: label("", "body", { w: "fill", align: "left", fit: "shrink" }), power: label("", "sideValue") },
      ),
      heroes: list(
        { w: "fill", h: 92, dir: "row", gap: 9 },
        box({ w: 88, h: 92 }, { face: heroFace({ scale: 0.82 }) }),
      ),
    },
  ),
  rules: label("", "side", { w: "fill" }),
  members: list({ w: "fill", h: 300, columns: 4 }, member),
  flying: holder({ w: 0, h: 0 }),
});
