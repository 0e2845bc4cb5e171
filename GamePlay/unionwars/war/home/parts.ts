// The clash at home: both guilds with their points above, their stalls along a street below, and doors at its end.
// Places are those of a screen of 720 x 1560.
import type { Place } from "#engine/data";
import { box, col, label, mask, piece, row, sprite } from "#engine/prefab";
import { figure, redDot } from "#uikit/pieces";
import { guildCardKids } from "../parts";

// ---- the top
/** What is kept free at the top and the bottom of a screen. */
const EDGE = 48;
export const TOP = 330 - EDGE;
/** What the board shows lies so far inside of its bulbs. */
export const RIM = 3;
export const BOARD = { x: 148, y: 196 - EDGE, w: 424, h: 116 };
const inBoard = { top: BOARD.y + RIM, h: BOARD.h - 2 * RIM };
const around = { left: BOARD.x - 18, top: BOARD.y - 16, w: BOARD.w + 36, h: BOARD.h + 36 };
const card = (side: "left" | "right") => piece("GuildCard", { w: "fill", h: 200, top: -EDGE }, guildCardKids[side]);
export const clashTopKids = {
  _sky: sprite("tex/clash/sky", { top: -EDGE, w: 720, h: 330 }),
  moon: sprite("tex/clash/moon", { left: 252, top: -4 - EDGE, w: 216, h: 216 }),
  _beam: sprite("tex/war/shelf", { top: 314 - EDGE, w: 720, h: 34 }),
  own: card("left"),
  enemy: card("right"),
  clock: col(
    { w: 150, h: 80, top: 64 - EDGE, gap: 0 },
    { what: label("", "body", { w: 140, fit: "shrink" }), ends: label("", "moonTime") },
  ),
  noodle: sprite("tex/clash/noodle", { left: 0, top: 238 - EDGE, w: 172, h: 76 }),
  otherEnd: sprite("tex/clash/noodle", { right: 0, top: 238 - EDGE, w: 172, h: 76 }),
  boxer: sprite("tex/clash/boxer/pull", { left: 2, top: 148 - EDGE, w: 166, h: 184 }),
  fixer: sprite("tex/clash/fixer/pull", { right: 0, top: 148 - EDGE, w: 166, h: 184 }),
  _wood: sprite("tex/clash/boardBack", around),
  red: sprite("tex/clash/red", { ...inBoard, left: BOARD.x + RIM, w: BOARD.w / 2, tiled: true }),
  blue: sprite("tex/clash/blue", { ...inBoard, right: BOARD.x + RIM, w: BOARD.w / 2, tiled: true }),
  dark: sprite("tex/clash/dark", { ...inBoard, w: BOARD.w - 2 * RIM, tiled: true }),
  _bulbs: sprite("tex/clash/boardFront", around),
  ownPoints: label("", "trails", { left: 168, top: 210 - EDGE, w: 184, h: 96, fit: "shrink" }),
  theirPoints: label("", "trails", { right: 160, top: 210 - EDGE, w: 184, h: 96, fit: "shrink" }),
  when: label("", "soon", { left: 170, right: 170, top: 212 - EDGE, h: 34, fit: "shrink" }),
  until: label("", "until", { left: 170, right: 170, top: 238 - EDGE, h: 72, fit: "shrink" }),
  bun: sprite("tex/clash/bun", { top: 158 - EDGE, w: 80, h: 70 }),
  banner: box(
    { pic: "tex/clash/banner", top: 316 - EDGE, w: 372, h: 74, angle: 2, hidden: true },
    { result: label("", "won", { left: 22, right: 22, y: 2, fit: "shrink" }) },
  ),
};
export const clashTop = () => piece("ClashTop", { w: 720, h: 420, top: 0 }, clashTopKids);

// ---- the street. It stands on the lower edge: low screens see less of what is far away.
const FOOT = 1002;
export const LOW = 1560 - EDGE - FOOT;
/** From far to near: the middle of a stall's roof on our side, and how large it is. */
const places = [
  [184, 364, 0.76],
  [152, 524, 0.88],
  [122, 712, 1.02],
] as const;
/** Of its pictures; the roof's middle is so far below their upper edge. */
const [SIZE, ROOF] = [320, 20];
/** Below it the farthest stalls would lose their roofs. */
export const ALL_SEEN = FOOT - 340;

export const stallKids = {
  inside: sprite("tex/clash/stall/oursDark", { w: "fill", h: "fill" }),
  who: figure({ w: 250, h: 218, top: 44 }),
  counter: sprite("tex/clash/counter/oursDark", { w: "fill", h: "fill" }),
};
const stall = (place: number, mirrored: boolean) => {
  const [x, y, scale] = places[place]!;
  const left = (mirrored ? 720 - x : x) - SIZE / 2;
  const bottom = FOOT - (y + scale * (SIZE / 2 - ROOF)) - SIZE / 2;
  return piece("ClashStall", { left, bottom, w: SIZE, h: SIZE, scale }, stallKids);
};
export const plateKids = {
  pill: box(
    { pic: "tex/ui/pill/label", h: 36 },
    { _pad: row({ pad: 12 }, { name: label("", "tinyLight", { fit: "shrink" }) }) },
  ),
};
/** Who works there: level, whatever the stall does. */
const plate = (place: number, mirrored: boolean) => {
  const [x, y, scale] = places[place]!;
  const w = 196 * scale + 24;
  const left = (mirrored ? 720 - x : x) - w / 2;
  return piece("ClashPlate", { left, bottom: FOOT - (y + 238 * scale) - 18, w, h: 36 }, plateKids);
};
const lamps = (y: number, scale: number) =>
  sprite("tex/clash/lampsOff", { left: 248, bottom: FOOT - y - 82, w: 224, h: 82, scale });
const flag = (o: Place) => sprite("tex/clash/flag/ours", { bottom: 130, w: 94, h: 112, ...o });
export const clashStreetKids = {
  _road: sprite("tex/clash/road", { bottom: FOOT - 1010, w: 720, h: 790 }),
  farLamps: lamps(348, 0.84),
  ours1: stall(0, false),
  theirs1: stall(0, true),
  ours2: stall(1, false),
  theirs2: stall(1, true),
  nearLamps: lamps(552, 1),
  ours3: stall(2, false),
  theirs3: stall(2, true),
  ownFlag: flag({ left: 212, angle: 14 }),
  theirFlag: flag({ right: 212, angle: -14 }),
  beak: sprite("tex/clash/beak", { left: 240, bottom: 94, w: 240, h: 190 }),
  own1: plate(0, false),
  their1: plate(0, true),
  own2: plate(1, false),
  their2: plate(1, true),
  own3: plate(2, false),
  their3: plate(2, true),
  thrown: sprite("tex/clash/thrown/1", { w: 68, h: 68, hidden: true }),
  // All of their side leads there.
  visit: box({ right: 0, top: 0, bottom: 0, w: 250 }, {}),
};
export const clashStreet = () =>
  mask(
    { left: 0, right: 0, top: TOP, bottom: LOW },
    { street: piece("ClashStreet", { w: 720, h: "fill" }, clashStreetKids) },
  );

// ---- the doors
export const DOOR = { w: 224, h: 326 };
export const clashDoorKids = {
  ring: box({ pic: "tex/hub/ring", left: -10, right: -10, top: -10, h: DOOR.h + 24, hidden: true }, {}),
  frame: box({ pic: "tex/hub/teal", left: 0, right: 0, top: 0, h: DOOR.h + 7 }, {}),
  scene: sprite("tex/clash/door/shut", { left: -10, top: -10, w: 248, h: 236 }),
  lock: sprite("tex/ui/mark/lock", { top: 52, w: 104, h: 104, hidden: true }),
  _sill: box(
    { pic: "tex/hub/sill", left: 8, right: 8, top: 204, h: 112 },
    {
      name: label("", "door", { left: 12, right: 12, top: 10, h: 46, fit: "shrink" }),
      line: row(
        { left: 10, right: 10, top: 56, h: 42, gap: 8 },
        { gain: label("", "gain"), note: label("", "side", { fit: "shrink" }) },
      ),
      post: row(
        { left: 10, right: 10, top: 54, h: 44, gap: 10, hidden: true },
        {
          pill: box({ pic: "tex/war/post/3", h: 44 }, { _pad: row({ pad: 16 }, { kind: label("", "light") }) }),
          why: sprite("tex/ui/icon/info", { w: 44, h: 44 }),
        },
      ),
    },
  ),
  red: redDot({ right: -8, top: -12 }),
};
export const clashDoor = (o: Place) => piece("ClashDoor", { ...DOOR, ...o }, clashDoorKids);
