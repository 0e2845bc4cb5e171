// Pictures of items: id (an item's "icon") -> symbol. Drawn at 84, to lie on a cell of 120: tex/ui/item/<id>.

import { bun } from "./arena/steamers";
import { fixer } from "./characters/heroes/fixer";
import { view } from "./characters/person";
import { chestItems } from "./chests/boxes";
import { C } from "./colours";
import { tickets } from "./draws/tickets";
import { bean, jar, tip } from "./events/small";
import { toolItems } from "./mine/tools";
import type { Pictures } from "./pictures";
import { type Currency, coinShape, currency } from "./pieces/marks";
import { chiliOil, rideItem, rides } from "./rides";
import { slipScraps, threadEnds } from "./scraps";
import { at, circle, rect } from "./svg";
import { emoji, picture } from "./symbols";
import { wonderItem, wonders } from "./treasures/wonders";
import { envelopeItems } from "./union/envelopes";

const size = 84;
const symbols: Record<string, string> = {
  // Materials
  bolt: "nut-and-bolt",
  hammer: "hammer",
  wood: "wood",
  gear: "gear",
  tube: "test-tube",
  herb: "herb",
  honeyPot: "honey-pot",
  // Food
  tea: "bubble-tea",
  burger: "hamburger",
  bento: "bento-box",
  skewer: "oden",
  cake: "shortcake",
  cookie: "cookie",
  candy: "candy",
  icecream: "soft-ice-cream",
  melon: "watermelon",
  // Keys, tickets, boxes
  key: "key",
  ticket: "ticket",
  pass: "admission-tickets",
  jobTicket: "identification-card",
  campTicket: "card-index",
  box: "package",
  gift: "wrapped-gift",
  basket: "basket",
  envelope: "red-envelope",
  letter: "love-letter",
  slip: "receipt",
  resumes: "card-file-box",
  // Growth
  notes: "notebook-with-decorative-cover",
  scroll: "scroll",
  wand: "magic-wand",
  crown: "crown",
  trophy: "trophy",
  puzzle: "puzzle-piece",
  star: "star",
  fire: "fire",
  wheel: "wheel",
  // Gear
  glove: "boxing-glove",
  helmet: "rescue-workers-helmet",
  shoe: "running-shoe",
  // For fun and for the union
  megaphone: "megaphone",
  lantern: "red-paper-lantern",
  teddy: "teddy-bear",
  plane: "small-airplane",
  house: "house",
  flower: "bouquet",
  guildCoin: "coin",
  camera: "camera",
  pick: "pick",
  chocolate: "chocolate-bar",
  popper: "party-popper",
  hands: "handshake",
};

const stamp = (ink: string): string =>
  at(
    0,
    0,
    circle(0, 0, 38, C.ink) + circle(0, 0, 33.5, C.cream) + circle(0, 0, 28, ink) + emoji("crescent-moon", 44, 3),
    {
      turn: -10,
    },
  );
const corner = (symbol: string): string => at(21, 19, emoji(symbol, 42));
const own: Record<string, () => string> = {
  thread: () => emoji("thread", size).replaceAll("#00a6ed", "#FFC629").replaceAll("#3f5fff", "#C77D0A"),
  bricks: () => at(-17, 16, emoji("brick", 50)) + at(19, 18, emoji("brick", 50)) + at(2, -16, emoji("brick", 54)),
  feast: () => emoji("bento-box", size) + at(18, -19, emoji("poultry-leg", 44)),
  bestResumes: () => emoji("card-file-box", size) + corner("star"),
  winnersBox: () => emoji("wrapped-gift", size) + corner("trophy"),
  challenge: () => emoji("envelope", size) + corner("crossed-swords"),
  losersBox: () => emoji("package", size) + corner("candy"),
  slipScraps,
  threadEnds,
  polish: () => emoji("lotion-bottle", size) + at(20, -18, emoji("sparkles", 34)),
  ...Object.fromEntries(
    (Object.keys(wonders) as (keyof typeof wonders)[]).map((name) => [name, () => wonderItem(name, size + 2)]),
  ),
  bun: () => bun(0, 2, 1.35),
  cupCoin: () =>
    circle(0, 0, 40, C.ink) + circle(0, 0, 34, "#2A6DB5") + circle(0, -2, 31, "#5AA9F2") + emoji("trophy", 44, 3),
  duelCoin: () =>
    circle(0, 0, 40, C.ink) +
    circle(0, 0, 34, "#8E1B14") +
    circle(0, -2, 31, "#F0584C") +
    emoji("crossed-swords", 44, 3),
  nightCoin: () =>
    circle(0, 0, 40, C.ink) +
    circle(0, 0, 34, "#E8930C") +
    circle(0, -2, 31, "#FFC629") +
    circle(0, -2, 24, "#3B3A8C") +
    emoji("crescent-moon", 38, 3),
  betBun: () =>
    circle(0, 0, 40, C.ink) +
    circle(0, 0, 35, "#A45DE0") +
    [0, 60, 120].map((turn) => at(0, 0, rect(-9, -35, 18, 70, 0, "#FFFFFF"), { turn })).join("") +
    circle(0, 0, 27, C.ink) +
    circle(0, 0, 23, "#E9DBFA") +
    bun(0, 3, 0.74),
  purse: () => emoji("money-bag", size) + at(0, 11, coinShape(16)),
  stamp: () => stamp("#A45DE0"),
  goldenStamp: () => stamp("#F2A01F"),
  // The drill of whoever repairs everything here.
  chocoDrill: () => at(-8, 16, fixer.tool!(view(fixer, 0)), { turn: 48, scale: 0.7 }),
  bean,
  tip: () => tip(0, 0, 1.6),
  jar,
  ...toolItems,
  ...envelopeItems,
  chiliOil,
  ...tickets,
  ...Object.fromEntries(
    (Object.keys(rides) as (keyof typeof rides)[]).map((name) => [name, () => rideItem(name, size + 6)]),
  ),
};

export const items: Pictures = {
  ...Object.fromEntries(Object.keys(symbols).map((id) => [id, () => picture(emoji(symbols[id]!, size), size)])),
  ...Object.fromEntries((["gold", "diamond", "medal"] as Currency[]).map((c) => [c, () => currency(c, size)])),
  ...chestItems,
  ...Object.fromEntries(Object.keys(own).map((id) => [id, () => picture(own[id]!(), size)])),
};
