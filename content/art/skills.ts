// Tiles of skills: a near-white symbol on a coloured button. tex/ui/iconSkill/<id of the skill>
import { C, type FaceName, faces } from "./colours";
import type { Pictures } from "./pictures";
import { at, type Drawing, rect } from "./svg";
import { glyph } from "./symbols";

/** The colour says what a skill does. */
const attack = "danger";
const help = "good";
const control = "second";
const growth = "main";

function tile(symbol: string, kind: FaceName): Drawing {
  const s = 112;
  const r = 34;
  const c = faces[kind];
  return {
    svg:
      rect(0, 0, s, s, r, C.ink) +
      rect(5, 5, s - 10, s - 10, r - 5, c.lip) +
      rect(5, 5, s - 10, s - 16, r - 5, c.rim) +
      rect(5, 10, s - 10, s - 21, r - 5, c.face) +
      at(s / 2, s / 2 - 2, glyph(symbol, s * 0.64)),
    w: s,
    h: s,
  };
}

const skills: Record<string | number, [symbol: string, kind: FaceName]> = {
  // Heroes: parcels, noodles, repairs, neon, boxing, umbrellas, magic, coffee, steamed buns, haircuts, fish, dancing.
  1011: ["cardboard-box-closed", attack],
  1012: ["round-star", growth],
  1013: ["hand-truck", help],
  1014: ["treasure-map", growth],
  1015: ["washing-machine", attack],
  1021: ["hot-meal", help],
  1022: ["noodles", attack],
  1023: ["cooking-pot", help],
  1024: ["bowl-of-rice", growth],
  1031: ["drill", attack],
  1032: ["auto-repair", control],
  1033: ["armor-vest", help],
  1034: ["gears", growth],
  1041: ["laser-blast", attack],
  1042: ["sun-radiations", control],
  1043: ["hanging-sign", attack],
  1044: ["electrical-socket", control],
  1051: ["boxing-glove", attack],
  1052: ["heart-beats", help],
  1053: ["alarm-clock", growth],
  1054: ["shield-reflect", help],
  1061: ["umbrella", help],
  1062: ["sun-cloud", help],
  1063: ["drop", help],
  1064: ["hooded-figure", growth],
  1071: ["magic-hat", control],
  1072: ["mirror-mirror", control],
  1073: ["balloons", growth],
  1074: ["party-popper", growth],
  1081: ["coffee-cup", help],
  1082: ["open-book", growth],
  1083: ["night-sleep", help],
  1084: ["coffee-beans", growth],
  1091: ["dumpling-bao", help],
  1092: ["steam", help],
  1093: ["hot-spices", help],
  1094: ["meal", growth],
  1101: ["scissors", attack],
  1102: ["comb", growth],
  1103: ["paint-roller", control],
  1104: ["ticket", growth],
  1111: ["fish-corpse", attack],
  1112: ["snowflake-1", control],
  1113: ["shop", help],
  1114: ["frozen-block", control],
  1121: ["handheld-fan", attack],
  1122: ["speaker", attack],
  1123: ["anticlockwise-rotation", growth],
  1124: ["party-flags", control],
  // Main guns.
  10000: ["popcorn", attack],
  10001: ["bright-explosion", attack],
  10002: ["tavern-sign", growth],
  10010: ["magnet", control],
  10011: ["price-tag", growth],
  10012: ["soda-bottle", help],
  // Mounts and gear.
  2001: ["scooter", help],
  2002: ["cycling", growth],
  2003: ["skateboard", help],
  2004: ["dutch-bike", attack],
  2005: ["syringe", growth],
  2006: ["share", help],
  2101: ["backpack", growth],
  2102: ["ladle", help],
  2103: ["wrench", attack],
  2104: ["electric", attack],
  2105: ["belt", help],
  2106: ["umbrella-bayonet", attack],
  2107: ["top-hat", help],
  2108: ["coffee-mug", help],
  2109: ["coffee-pot", help],
  // What the lord's stages teach everybody.
  2201: ["shop", growth],
  2202: ["trumpet-flag", growth],
  // Enemies and bosses.
  3011: ["trash-can", attack],
  3012: ["socks", control],
  3013: ["jump-across", attack],
  3014: ["ringing-alarm", control],
  3015: ["crab", help],
  3016: ["soda-can", attack],
  3021: ["pay-money", control],
  3022: ["claw", control],
  3023: ["wrecking-ball", attack],
  // What the boss does himself.
  4001: ["popcorn", attack],
  4002: ["megaphone", control],
  4003: ["home-garage", help],
  4004: ["hourglass", growth],
  4005: ["meal", help],
  4006: ["cash", growth],
  4007: ["person", help],
  4008: ["tow-truck", attack],
  4101: ["delivery-drone", attack],
  4103: ["broom", control],
  4106: ["coffee-pot", help],
  4107: ["billed-cap", help],
  4108: ["truck", attack],
  4109: ["sliced-bread", attack],
  4201: ["firework-rocket", growth],
  4202: ["gems", growth],
  // What can be used for many: a kind that has no picture of its own.
  attack: ["crossed-swords", attack],
  heal: ["healing", help],
  shield: ["shield", help],
  control: ["knocked-out-stars", control],
  speed: ["running-shoe", growth],
};

/** The symbols on them. */
export const skillSymbols: ReadonlySet<string> = new Set(Object.values(skills).map(([symbol]) => symbol));
export const skillTiles: Pictures = Object.fromEntries(
  Object.entries(skills).map(([id, [symbol, kind]]) => [id, () => tile(symbol, kind)]),
);
