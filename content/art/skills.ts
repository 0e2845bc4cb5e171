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
  // Heroes: parcels, noodles, repairs, neon, boxing, umbrellas, magic, coffee, steamed buns, haircuts, fish, dancing;
  // crossings, melons, sugar, tea, luck, bubble tea; then those from afar: a rocket, a diver, a horn, songs, a canoe, a camera.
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
  1131: ["stop-sign", control],
  1132: ["traffic-lights-green", growth],
  1133: ["notebook", control],
  1134: ["level-crossing", help],
  1141: ["apple-seeds", attack],
  1142: ["watermelon", attack],
  1143: ["orange-slice", help],
  1144: ["cherry", growth],
  1151: ["dragon-head", attack],
  1152: ["dripping-honey", control],
  1153: ["spiral-lollipop", help],
  1154: ["candy-canes", growth],
  1161: ["pouring-pot", attack],
  1162: ["coffee-mug", help],
  1163: ["body-balance", attack],
  1164: ["teapot-leaves", growth],
  1171: ["ship-wheel", attack],
  1172: ["rolling-dice-cup", growth],
  1173: ["clover", growth],
  1174: ["meeple-group", growth],
  1181: ["oyster-pearl", control],
  1182: ["frozen-block", help],
  1183: ["soda-can", help],
  1184: ["bubbles", growth],
  1191: ["rocket", attack],
  1192: ["astronaut-helmet", control],
  1193: ["satellite", help],
  1194: ["moon-orbit", growth],
  1201: ["anchor", control],
  1202: ["lungs", help],
  1203: ["big-wave", attack],
  1204: ["diving-helmet", help],
  1211: ["hunting-horn", attack],
  1212: ["echo-ripples", attack],
  1213: ["snowing", control],
  1214: ["mountaintop", growth],
  1221: ["microphone", help],
  1222: ["sound-waves", attack],
  1223: ["musical-notes", growth],
  1224: ["musical-score", growth],
  1231: ["canoe", attack],
  1232: ["paddles", attack],
  1233: ["river", growth],
  1234: ["wood-canoe", help],
  1241: ["photo-camera", control],
  1242: ["clapperboard", attack],
  1243: ["spectacle-lenses", attack],
  1244: ["light-backpack", growth],
  // A freed dove.
  1511: ["bread", help],
  // Main guns.
  10000: ["popcorn", attack],
  10001: ["bright-explosion", attack],
  10002: ["tavern-sign", growth],
  10010: ["magnet", control],
  10011: ["price-tag", growth],
  10012: ["soda-bottle", help],
  10020: ["toaster", attack],
  10021: ["bread-slice", attack],
  10022: ["butter-toast", help],
  10030: ["brain-freeze", control],
  10031: ["ice-cream-cone", attack],
  10032: ["ice-cream-scoop", help],
  // Mounts and gear.
  2001: ["scooter", help],
  2002: ["cycling", growth],
  2003: ["skateboard", help],
  2004: ["dutch-bike", attack],
  2005: ["syringe", growth],
  2006: ["share", help],
  2011: ["trojan-horse", help],
  2012: ["bathtub", growth],
  2013: ["ice-cream-scoop", help],
  2014: ["ufo", control],
  2015: ["drakkar-dragon", growth],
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
  2301: ["coffee-mug", growth],
  2302: ["sliced-bread", growth],
  2303: ["ice-cube", help],
  2304: ["cauldron", help],
  2305: ["fork-knife-spoon", growth],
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
  4203: ["knife-fork", growth],
  // What can be used for many: a kind that has no picture of its own.
  attack: ["crossed-swords", attack],
  heal: ["healing", help],
  shield: ["shield", help],
  control: ["knocked-out-stars", control],
  speed: ["running-shoe", growth],
};

/** A hero's own item keeps its picture when it learns more. */
for (let id = 2101; id <= 2109; id++) skills[id + 10] = skills[id + 20] = skills[id]!;

/** The symbols on them. */
export const skillSymbols: ReadonlySet<string> = new Set(Object.values(skills).map(([symbol]) => symbol));
export const skillTiles: Pictures = Object.fromEntries(
  Object.entries(skills).map(([id, [symbol, kind]]) => [id, () => tile(symbol, kind)]),
);
