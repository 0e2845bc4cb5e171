// The dressing room: four hooks with the pieces of a seat, lights from each to the badge, and whoever wears it all.
import type { Place } from "#engine/data";
import { box, label, piece, row, sprite } from "#engine/prefab";
import { costButton, named, squareButton } from "#uikit/pieces";

const TILE = 144;
export const gearHookKids = {
  _hook: sprite("tex/gear/hook", { top: 0, w: 24, h: 34 }),
  glow: sprite("tex/ui/fx/glow", { w: 260, h: 260, y: 16, hidden: true }),
  tile: sprite("tex/ui/cell/1", { top: 28, w: TILE, h: TILE + 5 }),
  thing: sprite("", { top: 18, w: 168, h: 168 }),
  level: label("", "levelOnCard", { left: 36, top: 32 }),
  _plate: box({ pic: "tex/gear/plate", left: 0, right: 0, top: 166, h: 70 }, {}),
  _words: box(
    { left: 8, right: 8, top: 170, h: 60 },
    {
      name: label("", "q1", { top: 0, w: "fill", fit: "shrink" }),
      _worth: row({ top: 31, h: 28, gap: 6 }, { what: label("", "side"), worth: label("", "skillWorth") }),
    },
  ),
  // A step is possible for this piece.
  up: sprite("tex/ui/mark/up", { right: 18, top: 30, w: 34, h: 34, hidden: true }),
};
/** A piece on its hook. */
const gearHook = (o: Place = {}) => piece("GearHook", { w: 196, h: 236, ...o }, gearHookKids);

export const masterBadgeKids = {
  cap: box({ top: 0, w: 148, h: 148 }, { face: sprite("tex/gear/cap0"), level: label("", "masterLevel", { y: 2 }) }),
  ribbon: sprite("tex/gear/ribbon0", { bottom: 0 }),
  word: label("大师", "scene", { bottom: 12, w: 132, fit: "shrink" }),
};
/** The master badge of a seat. */
export const masterBadge = (o: Place = {}) => piece("MasterBadge", { w: 208, h: 176, ...o }, masterBadgeKids);

/** How far the second pair hangs below the first. */
const LOWER = 258;
const lights = <N extends string>(name: N, bow: "High" | "Low", mirrored: boolean) => {
  const [w, h, top] = bow === "High" ? [164, 76, 66] : [124, 216, 146];
  const place = { top, w, h, flipX: mirrored, ...(mirrored ? { right: 160 } : { left: 160 }) };
  return {
    ...named(`_${name}Off`, sprite(`tex/gear/lights${bow}`, place)),
    ...named(name, sprite(`tex/gear/lights${bow}On`, { ...place, fill: bow === "High" ? "bar" : "column" })),
  } as Record<N, ReturnType<typeof sprite>>;
};
export const gearWallKids = {
  // By the number of their piece.
  ...lights("lights3", "High", false),
  ...lights("lights1", "High", true),
  ...lights("lights2", "Low", false),
  ...lights("lights4", "Low", true),
  badge: masterBadge({ top: 10 }),
  piece3: gearHook({ left: 0, top: 0 }),
  piece1: gearHook({ right: 0, top: 0 }),
  piece2: gearHook({ left: 0, top: LOWER }),
  piece4: gearHook({ right: 0, top: LOWER }),
};
/** The four pieces of a seat around its badge; there is room for somebody in the middle. */
export const gearWall = (o: Place = {}) => piece("GearWall", { w: 692, h: LOWER + 236, ...o }, gearWallKids);

export const wearerKids = {
  back: sprite("", { w: 420, h: 560 }),
  near: sprite("", { w: 168, h: 168, hidden: true }),
  far: sprite("", { w: 168, h: 168, hidden: true }),
  apron: sprite("", { w: 168, h: 168, hidden: true }),
  // Turns around the hand that holds it.
  grip: box({ w: 0, h: 0 }, { tool: sprite("", { w: 168, h: 168, y: 38, scale: 1.25, hidden: true }) }),
  front: sprite("", { w: 420, h: 560 }),
  hat: sprite("", { w: 168, h: 168, hidden: true }),
};
/** Somebody who wears four pieces of equipment, on the lower edge of a place. */
export const wearer = (o: Place = {}) => piece("Wearer", { w: 420, h: 430, ...o }, wearerKids);

/** Below the hooks: everything back, and the one button that raises all four. */
export const seatButtons = (wide: number) => ({
  again: squareButton("tex/ui/mark/again", { color: "second" }),
  raise: costButton({ w: wide, h: 109 }),
});

/** A piece on the tile of its quality. */
export const gearTile = <T extends string, P extends string>(tile: T, thing: P, side = TILE) =>
  ({
    _tile: box({ w: side, h: side + 5 }, {
      ...named(tile, sprite("tex/ui/cell/1", { w: "fill", h: "fill" })),
      ...named(thing, sprite("", { w: side * 1.16, h: side * 1.16, y: 2 })),
    } as Record<T | P, ReturnType<typeof sprite>>),
  }) as const;
