// What an opening is made of: pictures that the game has, and rooms for those who have no place yet.
import { heroes as people } from "../characters/cast";
import { rays, thing, who } from "../characters/placed";
import { at, flat, INK, stroke } from "../characters/shapes";
import { type Pictures, ui } from "../pictures";
import { num } from "../svg";

/** Of a window. */
export const [W, H] = [640, 300];
/** Pictures of screens, by their path below "tex/". */
export type Own = Pictures;

/** A picture fills the window: `x` moves it, `y` and `h` are the part of its height that is seen. */
export function fill(own: Own, name: string, { x = 0, y = 0, h = 0 } = {}): string {
  const d = own[`tex/${name}`]!();
  const k = Math.max(H / (h || d.h), h ? 0 : W / d.w);
  return at(W / 2 - (d.w / 2 + x + (d.x ?? 0)) * k, -(y + (d.y ?? 0)) * k, 0, d.svg, k);
}
/** As seen behind the tab "Games": its people lean out over the frame. */
export const door = (own: Own, name: string, x = 0): string => fill(own, name, { x, y: 58, h: 138 });
export function place(own: Own, name: string, x: number, y: number, w: number): string {
  const d = own[`tex/${name}`]!();
  const k = w / d.w;
  return at(x, y, 0, at(-(d.x ?? 0) * k, -(d.y ?? 0) * k, 0, d.svg, k));
}

export const room = (ground: string, beams: string, inside: string): string =>
  flat(`M0,0H${W}V${H}H0Z`, ground) +
  rays(W / 2, H * 0.6, 16, beams, 0.9, 700) +
  flat(`M0,${H - 44}H${W}V${H}H0Z`, INK, 0.25) +
  stroke(`M0,${H - 44}H${W}`, 6) +
  inside;
type Name = keyof typeof people;
export const hero = (name: Name, x: number, flip = false, size = 1.3): string =>
  who({ ...people[name], behind: undefined }, x, H - 14, size, {}, { mouth: "big" }, flip);
const piece = (name: string, size: number) => {
  const d = ui[name]!();
  return `<svg x="${num(-size / 2)}" y="${num(-size / 2)}" width="${size}" height="${size}" viewBox="${d.x ?? 0} ${d.y ?? 0} ${d.w} ${d.h}">${d.svg}</svg>`;
};
export const what = (name: string, x = 440, size = 200, turn = 8): string =>
  name.includes("/") ? at(x, H - 130, turn, piece(name, size)) : thing(name, x, H - 130, size, turn, 6);
export const pair = (ground: string, beams: string, name: Name, holds: string): string =>
  room(ground, beams, hero(name, 210) + what(holds));
