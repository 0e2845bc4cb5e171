// Pictures of characters where they do not fight: faces in cells, busts on cards, whole figures on their own screens.
import { clip, type Drawing, rect } from "../svg";
import { carriers, cast, isBig, people, placeBosses, regulars } from "./cast";
import { chef } from "./chef";
import { drawPerson, yaws } from "./draw";
import type { Person } from "./person";

/** Height of the middle of somebody's head over the ground. */
export const headOf = (c: Person) => (c.legLength ?? 44) + 6 + (c.body.height ?? 54) + 29 - (c.neck ?? 0);
/** Somebody as he stands before you. */
export const near = (c: Person) => drawPerson(c, {}, yaws.stand, false, true);
const placed = (x: number, y: number, scale: number, svg: string) =>
  `<g transform="translate(${x} ${y}) scale(${scale})">${svg}</g>`;

/** A head that fills a cell of 104; 92 wide, with the cell's round corners. */
export const face = (c: Person): Drawing => ({
  svg: clip(rect(0, 0, 92, 89, 14, "#000"), placed(46, 50 + headOf(c) * 0.82, 0.82, near(c))),
  w: 92,
  h: 92,
  drawn: { x: -200, y: -200, w: 500, h: 600 },
});
/** Head and shoulders for a card of 164 by 224. */
const bust = (c: Person): Drawing => ({
  svg: clip(rect(0, -40, 144, 240, 15, "#000"), placed(72, 92 + headOf(c) * 1.08, 1.08, near(c))),
  w: 144,
  h: 200,
  drawn: { x: -200, y: -200, w: 500, h: 600 },
});
/** The whole figure, large; the ground between its feet is at the middle of the lower edge. */
const whole = (svg: string, scale: number): Drawing => ({
  svg: `<g transform="scale(${scale})">${svg}</g>`,
  x: -300,
  y: -560,
  w: 600,
  h: 580,
});

const named = (folder: string, draw: (c: Person) => Drawing, who: Record<string, Person> = people) =>
  Object.fromEntries(Object.entries(who).map(([name, c]) => [folder + name, () => draw(c)]));
const others = Object.keys(cast).filter((name) => !(name in people));
/** Enemies, bosses and guns as they stand before the player. */
const standing = (name: string) => cast[name]!.frames(1, name.startsWith("gun") ? 7 : 1)[0]!;
/** Place bosses carry parasols and masts. */
const sizeOf = (name: string) => (name in placeBosses ? 1.35 : isBig(name) ? 1.4 : 2);
const small = (name: string): Drawing => {
  const tall = name in placeBosses ? 410 : isBig(name) ? 350 : 176;
  return { svg: placed(46, 86, 84 / tall, standing(name)), w: 92, h: 92 };
};

const later = Object.fromEntries(Object.entries(people).filter(([name]) => !(name in regulars)));
const smallFaces = (names: string[]) =>
  Object.fromEntries(names.map((name) => [`tex/ui/heroIcon/${name}`, () => small(name)]));
const latecomers = Object.keys({ ...carriers, ...placeBosses });
/** Of everybody who is not there from the start. */
export const laterFaces = { ...named("tex/ui/heroIcon/", face, later), ...smallFaces(latecomers) };
export const faces = {
  ...named("tex/ui/heroIcon/", face, regulars),
  "tex/ui/heroIcon/chef": chef,
  ...smallFaces(others.filter((name) => !latecomers.includes(name))),
};
export const busts = named("tex/ui/heroCard/", bust);
export const figures: Record<string, () => Drawing> = {
  ...named("tex/hero/", (c) => whole(near(c), 2)),
  ...Object.fromEntries(others.map((name) => [`tex/hero/${name}`, () => whole(standing(name), sizeOf(name))])),
};
