// Bamboo steamers and what is in them: the arena's winners stand on the ones and fight for the others.
import { at, box, curls, f, flat, INK, oval, shape, stroke } from "../characters/shapes";
import { mix } from "../colours";

const WOOD = "#E9B46B";
/** A steamer of this size, its upper edge at 0. */
export function basket(w: number, h: number, wood = WOOD): string {
  const grain = mix(wood, "#8A4F1C", 0.38);
  const slats = Array.from(
    { length: Math.floor((w - 32) / 26) + 1 },
    (_, i) => `M${f(-w / 2 + 22 + 26 * i)},${f(h * 0.34)}V${f(h * 0.74)}`,
  );
  return shape(box(-w / 2, 0, w, h, 14), wood, {
    dark: [5, 6],
    inside:
      flat(box(-w / 2, h * 0.3, w, h * 0.48, 2), mix(wood, "#FFE9B8", 0.4)) +
      stroke(slats.join(""), 3, grain, 0.55) +
      stroke(`M${-w / 2},${f(h * 0.3)}H${w / 2}M${-w / 2},${f(h * 0.78)}H${w / 2}`, 4, grain),
  });
}

/** A stack of them; the upper one is open, and its rim is at 0. */
export function stack(w: number, tiers: number, h = 67): string {
  const rx = w / 2 - 8;
  const bars = `M${-rx},-2H${rx}M${-rx},8H${rx}M${-rx},17H${rx}`;
  const tier = (_: unknown, i: number) => at(i % 2 ? 3 : -3, i * h, 0, basket(w - (i % 2 ? 10 : 0), h));
  return (
    Array.from({ length: tiers }, tier).reverse().join("") +
    shape(oval(0, 2, rx, 24), "#F6D79C", {
      dark: [2, 4],
      inside: flat(oval(0, 8, rx - 18, 17), "#E3B26B") + stroke(bars, 2.4, "#C98D45", 0.6),
    })
  );
}

export const steam = (x: number, y: number, scale = 1): string =>
  at(
    x,
    y,
    0,
    flat(curls(0, 0, 26, 18, 7, 0.6), "#FFFFFF", 0.85) +
      flat(curls(20, -24, 17, 13, 6, 0.6), "#FFFFFF", 0.85) +
      flat(curls(8, -46, 10, 8, 6, 0.6), "#FFFFFF", 0.85),
    scale,
  );

const dough = "M-24,12C-28,-8 -14,-22 0,-24C14,-22 28,-8 24,12Q0,20 -24,12Z";
/** It knows what is coming, and takes it with a smile. */
export const bun = (x = 0, y = 0, scale = 1): string =>
  at(
    x,
    y,
    0,
    shape(dough, "#FFF6E4", { line: 5, dark: [4, 4] }) +
      stroke("M0,-22Q-3,-14 -9,-11M0,-22Q4,-15 9,-12M0,-22V-13", 3, "#D9B98A") +
      flat(oval(-7, 0, 2.6, 3.6), INK) +
      flat(oval(7, 0, 2.6, 3.6), INK) +
      stroke("M-4,6Q0,9 4,6", 2.6) +
      flat(oval(-13, 5, 4, 2.5), "#FF9C8A", 0.7) +
      flat(oval(13, 5, 4, 2.5), "#FF9C8A", 0.7),
    scale,
  );
/** Crumbs. */
export const eaten = (x = 0, y = 0): string =>
  at(
    x,
    y,
    0,
    flat(dough, "#E6CB98") +
      stroke(dough, 3.5, "#C9975A").replace("/>", ' stroke-dasharray="7 7"/>') +
      flat(oval(-8, 8, 3), "#C9975A") +
      flat(oval(4, 10, 2.4), "#C9975A") +
      flat(oval(10, 6, 2), "#C9975A"),
  );
