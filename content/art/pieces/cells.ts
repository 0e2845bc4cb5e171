import { C, faces, qualities } from "../colours";
import { circle, clip, type Drawing, path, rect } from "../svg";

/** The tile under an item: 120 in grids, the small one where it is drawn at 88 and less. */
export function cell(quality: number, small = false): Drawing {
  const s = small ? 72 : 120;
  const r = Math.round(s * 0.17);
  const c = qualities[quality - 1]!;
  const rainbow = quality === 7;
  const face = rainbow
    ? rect(9, 9, s - 18, s - 21, r - 7, c.tile) + circle(s / 2, s / 2 - 2, s * 0.34, c.light)
    : rect(4, 8, s - 8, s - 17, r - 4, c.tile) + circle(s / 2, s / 2 - 2, s * 0.34, c.light, 0.55);
  return {
    svg:
      rect(0, 4, s, s, r, C.ink, 0.18) +
      rect(0, 0, s, s, r, C.ink) +
      rect(4, 4, s - 8, s - 8, r - 4, c.lip) +
      rect(4, 4, s - 8, s - 13, r - 4, rainbow ? c.lip : c.light) +
      face,
    w: s,
    h: s + 4,
  };
}

export const emptyCell = (): Drawing => ({
  svg: rect(0, 0, 120, 120, 20, "#EED3A1") + rect(3, 6, 114, 111, 18, C.inset),
  w: 120,
  h: 120,
  slice: [24, 26, 24, 24],
});

/** Lies over a cell or card that is locked or already taken. */
export const veil = (r: number, alpha: number): Drawing => ({
  svg: rect(0, 0, 2 * r + 8, 2 * r + 8, r, "#2A1A10", alpha),
  w: 2 * r + 8,
  h: 2 * r + 8,
  slice: [r + 2, r + 2, r + 2, r + 2],
});

/** How far in each colour begins. Awakened heroes have rings of many colours: those are tinted. */
const rings = {
  chosen: [
    [0, C.white],
    [2, "#2FA4E0"],
    [7, C.white],
  ],
  claim: [
    [0, "#FFE483"],
    [4, "#FF8A2B"],
  ],
  awake: [
    [0, C.ink],
    [3, C.white],
  ],
} as const;
/** Around a cell, 9 wider on every side. */
export const ring = (kind: keyof typeof rings): Drawing => {
  const s = 84;
  const hole = `M0 0H${s}V${s}H0ZM29 9H55A20 20 0 0 1 75 29V55A20 20 0 0 1 55 75H29A20 20 0 0 1 9 55V29A20 20 0 0 1 29 9Z`;
  return {
    svg: clip(
      path(hole, "#000", { "clip-rule": "evenodd" }),
      rings[kind].map(([at, colour]) => rect(at, at, s - 2 * at, s - 2 * at, 29 - at, colour)).join(""),
    ),
    w: s,
    h: s,
    slice: [34, 34, 34, 34],
  };
};

/** The green strip at the foot of what can be claimed. */
export const claimStrip = (): Drawing => ({
  svg: rect(0, 0, 60, 30, 14, faces.good.lip) + rect(0, 0, 60, 27, 13, faces.good.face),
  w: 60,
  h: 30,
  slice: [20, 14, 20, 14],
});

/** Light beams from a point. */
export function rays(x: number, y: number, radius: number, colour: string, { alpha = 1, count = 16 } = {}): string {
  const point = (a: number) => `${(x + radius * Math.cos(a)).toFixed(1)} ${(y + radius * Math.sin(a)).toFixed(1)}`;
  let d = "";
  for (let i = 0; i < count; i++) {
    const a = (i * 2 * Math.PI) / count;
    d += `M${x} ${y}L${point(a)}L${point(a + Math.PI / count)}Z`;
  }
  return path(d, colour, { "fill-opacity": alpha });
}

/** The frame of a hero card; the bust and the name strip go on it. */
export function heroCard(quality: number): Drawing {
  const [w, h] = [164, 224];
  const c = qualities[quality - 1]!;
  const rainbow = quality === 7;
  const face = rect(10, 10, w - 20, h - 20, 15, rainbow ? c.light : c.tile);
  return {
    svg:
      rect(0, 5, w, h, 24, C.ink, 0.2) +
      rect(0, 0, w, h, 24, C.ink) +
      rect(4, 4, w - 8, h - 8, 20, rainbow ? c.lip : c.light) +
      face +
      clip(face, rays(w / 2, 90, 190, rainbow ? "#B58BE8" : c.light, { alpha: 0.6, count: 12 })),
    w,
    h: h + 5,
  };
}
/** Under the name at the foot of a hero card. */
export const nameStrip = (): Drawing => ({
  svg: clip(rect(0, -40, 144, 82, 15, "#000"), rect(0, 0, 144, 42, 0, C.ink, 0.82)),
  w: 144,
  h: 42,
});
