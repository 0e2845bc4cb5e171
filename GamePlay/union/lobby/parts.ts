// Tables of the canteen, and the form of whoever opens their own.
import type { Place } from "#engine/data";
import { box, col, edit, label, piece, row, sprite } from "#engine/prefab";
import { button, costButton, squareButton, unionBadge } from "#uikit/pieces";
import { areaTiles } from "../settings/areas";
import { arrows } from "../settings/arrows";

/** A guild with its cloth, its badge on a plate, and what one can do. */
export const guildRow = (w = 688) =>
  box(
    { w, h: 152 },
    {
      card: box({ pic: "tex/ui/panel/card", w: "fill", top: 0, h: 144 }, {}),
      cloth: sprite("tex/canteen/cloth", { left: 6, top: 5, w: 110, h: 130 }),
      _plate: sprite("tex/canteen/plate", { left: 6, top: 14, w: 112, h: 116 }),
      badge: unionBadge(94, { left: 15, top: 20 }),
      _seen: box({ left: 0, top: 0, w: 128, h: 144 }, { look: box({ w: "fill", h: "fill" }, {}) }),
      _about: col(
        { left: 134, top: 8, w: w - 322, gap: 0, align: "start" },
        {
          name: label("", "heading", { w: "fill", align: "left", fit: "shrink" }),
          _head: row(
            { w: "fill", h: 38, gap: 8 },
            {
              level: label("", "sideValue"),
              _crown: sprite("tex/ui/icon/crown", { w: 32, h: 32 }),
              leader: label("", "side", { w: "fill", align: "left", fit: "shrink" }),
            },
          ),
          _counts: row(
            { h: 44, gap: 6 },
            {
              _bolt: sprite("tex/ui/icon/power", { w: 36, h: 36 }),
              power: label("", "value"),
              _friends: sprite("tex/ui/icon/friends", { w: 38, h: 38, x: 8 }),
              people: label("", "gain", { x: 8 }),
            },
          ),
        },
      ),
      _limit: row(
        { right: 12, top: 10, w: 176, h: 36, gap: 2 },
        {
          limit: label("", "side", { fit: "shrink" }),
          bolt: sprite("tex/ui/icon/power", { w: 30, h: 30 }),
          least: label("", "sideValue"),
        },
      ),
      go: button("", { size: "S", right: 14, top: 54, w: 172 }),
      own: label("我的商会", "gain", { right: 14, top: 54, w: 172, fit: "shrink", hidden: true }),
    },
  );

/**
 * What stands inside the founding form, kept apart from foundingForm below, which only adds a kind
 * and a place. Named parts are reached directly however deep they are nested, as showGuild does
 * with `level` in `_head` in `_about`, so a name should occur once in the form. The sign is 688
 * wide: the notice takes 688 - 18 - 110 = 560 of it, and the letter count, 84 wide and 18 from the
 * right edge, begins 8 after the notice ends. Whoever widens one has to move the other.
 */
export const foundingFormKids = {
  _all: col(
    { w: 688, gap: 8 },
    {
      _board: box(
        { pic: "tex/ui/panel/sign", w: "fill", h: 108 },
        {
          notice: edit("给大家写句话", { left: 18, right: 110, top: 14, h: 76, max: 200, lines: true }),
          letters: label("", "chip", { right: 18, w: 84, fit: "shrink" }),
        },
      ),
      _card: col(
        { pic: "tex/ui/panel/card", w: "fill", pad: 20, gap: 8 },
        {
          _where: label("想在哪儿开火？", "heading", { w: "fill", align: "left", fit: "shrink" }),
          areas: areaTiles(),
          _who: arrows("who", "谁能加入"),
          _least: arrows("least", "最低战力"),
        },
      ),
      found: costButton({ w: 420 }),
    },
  ),
};
/**
 * The string has to be the key under which pieces.ts registers the class, since that is what ties
 * this layout to its code. `o` is spread after the width, so a caller's own `w` wins: { top: 20 }
 * keeps 688, { w: 600 } replaces it. The column inside has its own fixed 688, though, and doesn't
 * shrink along with the form.
 */
export const foundingForm = (o: Place = {}) => piece("FoundingForm", { w: 688, ...o }, foundingFormKids);

/** The guild's name stands on the cart's sign, and its badge on the counter. */
export const cartKids = {
  _sign: box(
    { pic: "tex/ui/panel/sign", top: 112, w: 440, h: 88 },
    {
      name: edit("商会的名字", { left: 14, right: 84, top: 10, h: 62, max: 40 }),
      _pencil: sprite("tex/ui/icon/pencil", { right: 22, top: 16, w: 48, h: 48 }),
    },
  ),
  badge: unionBadge(124, { top: 300 }),
  change: squareButton("tex/ui/icon/pencil", { color: "second", small: true, left: 396, top: 346 }),
};
