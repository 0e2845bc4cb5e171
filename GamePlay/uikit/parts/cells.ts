// Cells and cards: items, heroes, skills.
import type { Place } from "#engine/data";
import { bar, box, col, holder, label, piece, row, sprite } from "#engine/prefab";
import { redDot, slip, stars } from "./marks";

/** Frames reach below their node by their shadow. */
const framed = { left: 0, right: 0, top: 0, bottom: -4 };
const around = { left: -9, right: -9, top: -9, bottom: -9 };

export const itemCellKids = {
  rareUnder: holder(),
  ring: sprite("", { ...around, hidden: true }),
  frame: sprite("tex/ui/cell/1", framed),
  rareBehind: holder({ y: 2 }),
  icon: sprite("", { y: 2 }),
  rareAbove: holder(),
  stars: stars({ bottom: 0, hidden: true }),
  level: label("", "onPicture", { left: 9, top: 2 }),
  veil: sprite("", { w: "fill", h: "fill", hidden: true }),
  mark: sprite("", { hidden: true, y: 2 }),
  claim: box(
    { pic: "tex/ui/cell/claimStrip", left: 4, right: 4, bottom: 4, h: 30, hidden: true },
    { claimText: label("可领取", "claim", { left: 2, right: 2, y: 2, fit: "shrink" }) },
  ),
  count: label("", "onPicture", { right: 8, bottom: 3 }),
  portrait: sprite("", { left: -8, top: -8, w: 52, h: 52, hidden: true }),
  badge: slip("red", "badgeText", "新", { left: -8, top: -10 }),
  flag: sprite("", { right: -6, top: -10, w: 40, h: 40, hidden: true }),
  red: redDot({ top: -11, right: -11 }),
};
/** An item with its count and state. */
export const itemCell = (o: Place = {}) => piece("ItemCell", { w: 120, h: 120, ...o }, itemCellKids);

export const heroFaceKids = {
  awake: sprite("tex/ui/cell/awake", { ...around, hidden: true }),
  frame: sprite("tex/ui/cell/1", framed),
  face: sprite("", { left: 4, right: 4, top: 4, bottom: 9 }),
  veil: sprite("tex/ui/cell/locked", { w: "fill", h: "fill", hidden: true }),
  _marks: col({ right: -8, top: 20 }, { camp: sprite("", { w: 34, h: 34 }), job: sprite("", { w: 34, h: 34 }) }),
  stars: stars({ bottom: 0 }),
  level: label("", "onPicture", { left: 9, top: 2 }),
  // Leaves the corner to the dot.
  tag: slip("green", "tagText", "上阵", { left: -8, top: -10 }),
  red: redDot({ top: -11, right: -11 }),
};
/** A hero's face on the colour of the quality. */
export const heroFace = (o: Place = {}) => piece("HeroFace", { w: 104, h: 104, ...o }, heroFaceKids);

export const heroCardKids = {
  frame: sprite("tex/ui/card/1", { ...framed, bottom: -5 }),
  bust: sprite("", { left: 10, right: 10, top: 10, bottom: 10 }),
  _strip: box(
    { pic: "tex/ui/card/name", left: 10, right: 10, bottom: 10, h: 42 },
    { name: label("", "light", { w: "fill", fit: "shrink" }) },
  ),
  stars: stars({ bottom: 43, size: "M" }),
  level: label("", "levelOnCard", { left: 16, top: 12 }),
  veil: sprite("tex/ui/card/veil", { w: "fill", h: "fill", hidden: true }),
  pieces: box(
    { w: 132, h: 34, hidden: true },
    {
      have: bar("tex/ui/bar/mainL", { w: "fill", h: "fill", back: "tex/ui/bar/troughL" }),
      haveText: label("", "onBar"),
    },
  ),
  tag: slip("green", "tagText", "上阵", { right: -8, top: -10 }),
  red: redDot({ top: -11, right: -11 }),
};
export const heroCard = (o: Place = {}) => piece("HeroCard", { w: 164, h: 224, ...o }, heroCardKids);

export const skillButtonKids = {
  ring: sprite("tex/ui/skill/ready", { left: -7, right: -7, top: -7, bottom: -7, hidden: true }),
  icon: sprite("", { w: "fill", h: "fill" }),
  shade: sprite("tex/ui/skill/cool", { w: "fill", h: "fill", hidden: true }),
  wedge: sprite("tex/ui/skill/wedge", { w: "fill", h: "fill", hidden: true, fill: "radial" }),
  seconds: label("", "cooldown"),
  lock: sprite("tex/ui/mark/lock", { hidden: true }),
  level: box(
    { pic: "tex/ui/pill/label", right: -8, bottom: -6, h: 32, hidden: true },
    { _pad: row({ pad: 12 }, { levelText: label("", "badge") }) },
  ),
};
export const skillButton = (o: Place = {}) => piece("SkillButton", { w: 112, h: 112, ...o }, skillButtonKids);

export const skillIconKids = {
  _col: col(
    { gap: 10 },
    {
      button: skillButton(),
      name: label("", "skillName", { w: 144, fit: "shrink" }),
    },
  ),
  awake: slip("purple", "_awakeText", "【觉醒】", { top: -22 }),
};
/** A skill with its level and name. */
export const skillIcon = (o: Place = {}) => piece("SkillIcon", { w: 144, h: 152, ...o }, skillIconKids);

export const playerHeadKids = {
  ground: sprite("tex/ui/cell/5", framed),
  face: sprite("", { left: 4, right: 4, top: 4, bottom: 9 }),
  worn: sprite("", { left: -10, right: -10, top: -10, bottom: -10, hidden: true }),
  title: sprite("", { bottom: -24, hidden: true }),
};
/** Another player, or oneself: picture, frame and title. */
export const playerHead = (o: Place = {}) => piece("PlayerHead", { w: 96, h: 96, ...o }, playerHeadKids);
