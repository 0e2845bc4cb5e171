// The set of pieces that screens are put together from: path below "tex/ui/" -> how it is drawn.
// A picture's box includes its shadow. What has a slice stretches; awnings, dashes and grounds are tiled.
import { C, type FaceName, qualities } from "./colours";
import * as button from "./pieces/buttons";
import * as cat from "./pieces/cat";
import * as cell from "./pieces/cells";
import * as control from "./pieces/controls";
import * as mark from "./pieces/marks";
import * as podium from "./pieces/podium";
import * as shine from "./pieces/shine";
import * as steam from "./pieces/steamer";
import * as surface from "./pieces/surfaces";
import * as worn from "./pieces/worn";
import { at, type Drawing } from "./svg";
import { emoji, picture } from "./symbols";

/**
 * Gathers the drawing functions of the piece modules under path-like keys and joins them into the
 * one table ui, from which shop.ts and parts.ts take pieces by name. The values are functions, so
 * a piece is drawn when somebody calls its entry and not when the table is made. Groups are built
 * first, many of them by running each over a list of kinds, levels or sizes, and then spread into
 * ui, where a later key replaces an equal earlier one. Pieces with words on them stay in wordedUi,
 * which is not part of ui.
 */
export type Pictures = Record<string, () => Drawing>;

/**
 * Joins the rows of all names into one new object; an empty list gives an empty object, and if two
 * rows share a key the later one wins. T keeps the literal names, so a row gets "main" or 36 and
 * not just any string or number, and can pass it on to functions that accept only those.
 */
const each = <T extends string | number>(names: readonly T[], row: (name: T) => Pictures): Pictures =>
  Object.assign({}, ...names.map(row));
/**
 * The order matters: controls takes the first four for the bars, so "off" has to stay last. A kind
 * put in before it would push "danger" out of the bars.
 */
const kinds: FaceName[] = ["main", "good", "second", "danger", "off"];
/**
 * Levels count from 1 while qualities counts from 0; cell and heroCard subtract the 1 again. They
 * also treat level 7 as the rainbow one, so the order of qualities must not change without them.
 */
const levels = qualities.map((_, i) => i + 1);

/**
 * Pieces made by signed have no slice and are drawn at their full 88 or 72, because their sign
 * must not be stretched. The blank ones above them carry a slice and grow to the size they are
 * needed in.
 */
const buttons: Pictures = {
  // btn/main, btn/mainS (heights up to 80), btn/mainDown; likewise good, second, danger, off. sq…: square, to put a symbol on.
  ...each(kinds, (k) => ({
    [`btn/${k}`]: () => button.button(k),
    [`btn/${k}S`]: () => button.button(k, "small"),
    // Pressed, the top sinks by 4 and the shadow goes, but the foot stays at 70 and the box at 96
    // by 75, so changing from one look to the other moves nothing around it.
    [`btn/${k}Down`]: () => button.button(k, "pressed"),
    // The 88 only picks the corner radius of 26. The piece itself is 2 * 26 + 16 = 68 wide, and
    // with borders of 30 on both sides 8 are left in the middle to stretch.
    [`btn/sq/${k}`]: () => button.square(k),
    // With 72 the radius is 22, which makes a piece 60 wide with borders of 26, again with 8
    // between them.
    [`btn/sq/${k}S`]: () => button.square(k, 72),
    // The 88 is the default, written out only to reach the third argument.
    [`btn/sq/${k}Down`]: () => button.square(k, 88, true),
  })),
  "btn/back": () => button.signed("second", 88, button.signs.back, 11),
  "btn/close": () => button.signed("danger", 72, button.signs.cross, 9),
  "btn/plus": () => button.signed("second", 72, button.signs.plus, 9, false),
  "btn/minus": () => button.signed("second", 72, button.signs.minus, 9, false),
  "btn/get": button.roundPlus,
  "btn/left": () => control.arrow("M10-26L-14 0L10 26", 88),
  "btn/right": () => control.arrow("M-10-26L14 0L-10 26", 88),
};

/**
 * One shape serves several entries through its colours: card and lord, or the three strips, change
 * together when their function does. shop.ts lays eight awnings at a fixed step of 92, so a new
 * awning width needs a new step there. The shade is solid black; how much shows through is up to
 * whoever places it.
 */
const surfaces: Pictures = {
  "panel/panel": () => surface.panel(),
  "panel/card": () => surface.card(),
  "panel/lord": () => surface.card("#FFF0C2", "#D98A0B"),
  "panel/light": surface.light,
  "panel/strip": () => surface.strip(),
  "panel/stripDone": () => surface.strip("#FFF0C2", "#D98A0B"),
  "panel/stripBoss": () => surface.strip("#FFE6DF", "#C8302B"),
  "panel/inset": () => surface.inset(),
  "panel/window": surface.frame,
  "panel/awning": surface.awning,
  "panel/eaves": surface.eaves,
  "panel/awningL": () => surface.awningEnd("left"),
  "panel/awningR": () => surface.awningEnd("right"),
  "panel/sign": surface.sign,
  "panel/receipt": surface.receipt,
  "panel/receiptFoot": surface.receiptFoot,
  "panel/dash": surface.dash,
  "panel/slip": surface.slip,
  "panel/barcode": surface.barcode,
  "panel/bubble": surface.bubble,
  "panel/bubbleTail": () => surface.bubbleTail(),
  "panel/bubbleTailUp": () => surface.bubbleTail(true),
  "panel/ground": surface.ground,
  "panel/podium": podium.podium,
  "panel/line": () => surface.pill(4, C.edge),
  "panel/shade": () => ({ svg: `<rect width="8" height="8" fill="#000"/>`, w: 8, h: 8, slice: [2, 2, 2, 2] }),
};

/**
 * The names pill/q1 and up follow the place in qualities, counted from 1; a lip that is no hex
 * colour gives way to the tile. In mark/down the spread has to come first, so that the turned svg
 * replaces the upright one while the size is kept. The half turn around 13,12 takes a point x,y to
 * 26 - x, 24 - y.
 */
const small: Pictures = {
  // Under texts over the scene: tip 72, chip 48 (with a number), label 30.
  "pill/tip": () => surface.pill(72, C.night, { outline: 4 }),
  "pill/chip": surface.chip,
  "pill/label": () => surface.pill(30, C.ink),
  "pill/night": () => surface.pill(40, C.night),
  "pill/good": () => surface.pill(40, "#2E8B2B"),
  // Badges: 34 to 38 high, on the upper corner of a cell or card.
  "pill/red": () => surface.pill(36, C.red, { r: 11, outline: 4 }),
  "pill/green": () => surface.pill(36, "#2E8B2B", { r: 11, outline: 4 }),
  "pill/purple": () => surface.pill(36, "#6D2FA5", { r: 11, outline: 4 }),
  "pill/blue": () => surface.pill(36, "#285FA6", { r: 11, outline: 4 }),
  "pill/yellow": () => surface.pill(44, "#FFE483", { r: 14, outline: 4 }),
  // What a quality is called: on its colour, dark enough for white letters.
  ...Object.fromEntries(
    qualities.map(({ tile, lip }, i) => [
      `pill/q${i + 1}`,
      () => surface.pill(44, lip.startsWith("#") ? lip : tile, { r: 14, outline: 4 }),
    ]),
  ),
  "pill/stamp": () => surface.pill(42, "#FFF9EA", { r: 9, outline: 4 }),
  "pill/price": surface.priceTag,
  "mark/dot": mark.redDot,
  "mark/dotN": mark.numberDot,
  "mark/lock": mark.lock,
  "mark/tick": () => mark.tick(),
  "mark/swap": mark.swap,
  "mark/again": mark.again,
  // mark/starS1 to mark/starS6 by tier, 0 for a place without one; M on cards, L under a name.
  ...each(mark.stars, (tier) => ({
    // S, M and L differ only in the size handed to star: 9, its default, and 18.
    [`mark/starS${tier}`]: () => mark.star(tier, 9),
    [`mark/starM${tier}`]: () => mark.star(tier),
    [`mark/starL${tier}`]: () => mark.star(tier, 18),
  })),
  "mark/up": () => control.upArrow(),
  "mark/down": () => ({
    ...control.upArrow("#D9342B"),
    svg: `<g transform="rotate(180 13 12)">${control.upArrow("#D9342B").svg}</g>`,
  }),
};

/**
 * A veil must have the corner radius of what it covers: 20 for a cell of 120, 24 for a card. A
 * ring is placed 9 outside the cell, so around 120 it measures 138, and its hole has the same
 * radius of 20.
 */
const cells: Pictures = {
  // cell/1 to cell/7 by quality, 120; cell/1S … where a cell is drawn at 88 and less. card/1 …: frames of hero cards, 164 x 224.
  ...each(levels, (q) => ({
    // The radius is 17 percent of the side, rounded: 20 at 120. The shadow adds 4 to the height,
    // so the box is 120 by 124.
    [`cell/${q}`]: () => cell.cell(q),
    // Drawn at 72 with a radius of 12 but the same outline of 4, which is therefore thicker in
    // proportion than on the large tile.
    [`cell/${q}S`]: () => cell.cell(q, true),
    // The box is 229 high: 224 for the card and 5 for its shadow.
    [`card/${q}`]: () => cell.heroCard(q),
  })),
  "cell/empty": cell.emptyCell,
  "cell/locked": () => cell.veil(20, 0.62),
  "cell/taken": () => cell.veil(20, 0.55),
  "cell/chosen": () => cell.ring("chosen"),
  "cell/claim": () => cell.ring("claim"),
  "cell/awake": () => cell.ring("awake"),
  "cell/claimStrip": cell.claimStrip,
  "card/veil": () => cell.veil(24, 0.55),
  "card/name": cell.nameStrip,
};

/**
 * fx/ray and fx/rays are different pieces from different modules, one letter apart.
 */
const lights: Pictures = {
  "fx/ray": shine.ray,
  "fx/glow": shine.glow,
  "fx/confetti": shine.confetti,
  "fx/spark": shine.spark,
  "fx/rays": podium.rays,
};

const controls: Pictures = {
  // Bars: a trough and what fills it, 4 smaller on each side. L 36, M 28 to 32, S 20 high.
  ...each([36, 28, 20], (h) => {
    // The letter becomes part of the key: 28 gives bar/troughM and, from the inner each,
    // bar/mainM, bar/goodM, bar/secondM and bar/dangerM. A height added to the list needs its
    // letter here.
    const size = { 36: "L", 28: "M", 20: "S" }[h]!;
    return {
      [`bar/trough${size}`]: () => control.trough(h),
      ...each(kinds.slice(0, 4), (k) => ({ [`bar/${k}${size}`]: () => control.fill(k, h) })),
    };
  }),
  "ctl/on": () => control.toggle(true),
  "ctl/off": () => control.toggle(false),
  "ctl/knob": () => control.knob(),
  "ctl/grip": () => control.knob(true),
  "ctl/input": control.input,
  "tab/track": control.tabTrack,
  "tab/tile": control.tabTile,
  "tab/sub": () => control.subTab(false),
  "tab/subOn": () => control.subTab(true),
  "tab/side": () => control.sideTab(false),
  "tab/sideOn": () => control.sideTab(true),
  "tab/bar": control.bottomBar,
  "tab/barOn": control.bottomTab,
  "tab/barLine": control.bottomLine,
  "skill/ready": control.skillRing,
  "skill/empty": control.skillPlace,
  "skill/cool": () => control.skillShade(0.38),
  "skill/wedge": () => control.skillShade(0.7),
  "entry/gold": () => mark.entryDisc("#FFF4DC", "#FFE3A8"),
  "entry/blue": () => mark.entryDisc("#D5F4FF", "#A9E0F7"),
  "entry/red": () => mark.entryDisc("#FFD9D2", "#FFB8AC"),
  "entry/purple": () => mark.entryDisc("#E9DBFA", "#D2B8F0"),
  "entry/ring": mark.entryRing,
  "entry/steamer": steam.steamer,
  "cat/asleep": () => cat.head("asleep"),
  "cat/awake": () => cat.head("awake"),
  "cat/paws": cat.paws,
  "cat/arm": cat.arm,
};

/** By the icon of their row in the table "show". */
const shown: Pictures = {
  "show/frame1": worn.awningFrame,
  "show/frame2": worn.neonFrame,
  "show/frame3": worn.popcornFrame,
  "show/frame4": worn.ropeFrame,
  "show/frame5": worn.moonFrame,
  "show/frame6": worn.clockFrame,
  "show/ride1": () => picture(emoji("auto-rickshaw", 110), 110),
  ...each([1, 2, 3, 4, 5], (tier) => ({ [`icon1/icon20_${tier}`]: () => worn.vipBadge(tier) })),
};

/** Those with words on them. */
export const wordedUi: Pictures = {
  "show/title1": () => worn.title("街坊的老朋友", "#2E8B2B"),
  "show/title2": () => worn.title("整条街的骄傲", "#D98A0B"),
};

/** Symbols for tabs, entries and texts, 72 in size: icon/<name>. */
const symbols: Record<string, string> = {
  fight: "crossed-swords",
  forge: "hammer-and-wrench",
  box: "package",
  play: "joystick",
  union: "convenience-store",
  skull: "skull",
  clock: "stopwatch",
  gift: "wrapped-gift",
  calendar: "spiral-calendar",
  shop: "shopping-bags",
  boss: "ogre",
  speed: "high-voltage",
  search: "magnifying-glass-tilted-left",
  mail: "envelope",
  phone: "mobile-phone",
  chat: "speech-balloon",
  friends: "handshake",
  rank: "trophy",
  book: "open-book",
  shirt: "t-shirt",
  heart: "red-heart",
  shield: "shield",
  settings: "gear",
  language: "globe-showing-europe-africa",
  bell: "bell",
  pencil: "pencil",
  camera: "camera",
  map: "world-map",
  flag: "triangular-flag",
  fire: "fire",
  crown: "crown",
  bag: "backpack",
  warning: "warning",
  hand: "backhand-index-pointing-up",
  hourglass: "hourglass-not-done",
  megaphone: "megaphone",
  question: "red-question-mark",
  reset: "counterclockwise-arrows-button",
  pot: "pot-of-food",
  fans: "smiling-face-with-heart-eyes",
  feats: "sports-medal",
};

/** Camps; who counts twice for one bears its symbol with a star. */
const camps: Record<string, string> = {
  street: "houses",
  kungfu: "martial-arts-uniform",
  trend: "skateboard",
  travel: "luggage",
};
/**
 * The star comes after the symbol and so lies over it, moved 20 to the right and 20 down. The
 * result is bare svg, which still needs picture to become a Drawing.
 */
const twice = (symbol: string): string => emoji(symbol, 72) + at(20, 20, mark.starShape(17, "#FFC629", 6));

/**
 * Currencies, symbols and camps all share "icon/", so a new symbol named like a currency would
 * replace it without a word, and a camp would replace both. A key that is missing gives undefined,
 * and parts.ts and shop.ts call what they find unchecked, so renaming a piece means following its
 * uses.
 */
export const ui: Pictures = {
  ...buttons,
  ...surfaces,
  ...small,
  ...cells,
  ...controls,
  ...lights,
  ...shown,
  ...each(Object.keys(mark.currencies) as mark.Currency[], (c) => ({ [`icon/${c}`]: () => mark.currency(c, 48) })),
  "icon/info": mark.info,
  ...each(Object.keys(symbols), (name) => ({ [`icon/${name}`]: () => picture(emoji(symbols[name]!, 72), 72) })),
  ...each(Object.keys(camps), (name) => ({
    [`icon/${name}`]: () => picture(emoji(camps[name]!, 72), 72),
    // The camp street, for example, gives icon/street and icon/streetSuper, both from the symbol
    // "houses".
    [`icon/${name}Super`]: () => picture(twice(camps[name]!), 72),
  })),
  // The one key in ui without a slash. In parts.ts, what looks into ui only for names with a
  // slash, so it would not find this one.
  nopic: () => picture(emoji("framed-picture", 72), 72),
};
