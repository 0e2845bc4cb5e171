// Everybody who can appear: the art's name, as tables use it, and how it is drawn.

import type { Box } from "../svg";
import { actsOf } from "./acts";
import { cargosaur } from "./bosses/cargosaur";
import { catlord } from "./bosses/catlord";
import { claw } from "./bosses/claw";
import { closingCat } from "./bosses/closingCat";
import { crumbs } from "./bosses/crumbs";
import { digger } from "./bosses/digger";
import { dockosaur } from "./bosses/dockosaur";
import { gloom } from "./bosses/gloom";
import { kingTwice } from "./bosses/kingTwice";
import { lastTrain } from "./bosses/lastTrain";
import { picnicCat } from "./bosses/picnicCat";
import { queueCat } from "./bosses/queueCat";
import type { Creature } from "./creature";
import { drawCreature, drawPerson, yaws } from "./draw";
import { bag } from "./enemies/bag";
import { cart } from "./enemies/cart";
import { clock } from "./enemies/clock";
import { crab, lidCrab } from "./enemies/crab";
import { durian } from "./enemies/durian";
import { freezer } from "./enemies/freezer";
import { goldCart } from "./enemies/goldCart";
import { missing } from "./enemies/missing";
import { cookPigeon, picnicPigeon, pigeon } from "./enemies/pigeon";
import { raccoon } from "./enemies/raccoon";
import { sock } from "./enemies/sock";
import { darkVending, vending } from "./enemies/vending";
import { iceGun } from "./guns/iceGun";
import { popcornGun } from "./guns/popcornGun";
import { sodaGun } from "./guns/sodaGun";
import type { Aim, Gun, GunAct } from "./guns/stall";
import { toastGun } from "./guns/toastGun";
import { barber } from "./heroes/barber";
import { boba } from "./heroes/boba";
import { boxer } from "./heroes/boxer";
import { camera } from "./heroes/camera";
import { canoe } from "./heroes/canoe";
import { cook } from "./heroes/cook";
import { courier } from "./heroes/courier";
import { dancer } from "./heroes/dancer";
import { diver } from "./heroes/diver";
import { fish } from "./heroes/fish";
import { fixer } from "./heroes/fixer";
import { granny } from "./heroes/granny";
import { horn } from "./heroes/horn";
import { lollipop } from "./heroes/lollipop";
import { luck } from "./heroes/luck";
import { magician } from "./heroes/magician";
import { melon } from "./heroes/melon";
import { neon } from "./heroes/neon";
import { rocket } from "./heroes/rocket";
import { singer } from "./heroes/singer";
import { student } from "./heroes/student";
import { sugar } from "./heroes/sugar";
import { tea } from "./heroes/tea";
import { umbrella } from "./heroes/umbrella";
import { type Motion, plays, type Side } from "./motions";
import { dinoBoxer } from "./outfits/dinoBoxer";
import { goldenCook } from "./outfits/goldenCook";
import { lionGranny } from "./outfits/lionGranny";
import { nightCourier } from "./outfits/nightCourier";
import type { Person } from "./person";

/** Whom players can meet on their first day. */
export const regulars = {
  courier,
  cook,
  fixer,
  neon,
  boxer,
  umbrella,
  magician,
  student,
  granny,
  barber,
  fish,
  dancer,
} satisfies Record<string, Person>;
const latecomers = {
  lollipop,
  melon,
  sugar,
  tea,
  luck,
  boba,
  rocket,
  diver,
  horn,
  singer,
  canoe,
  camera,
} satisfies Record<string, Person>;
export const heroes = { ...regulars, ...latecomers };
/** Heroes in other clothes. */
const outfits = { nightCourier, goldenCook, dinoBoxer, lionGranny } satisfies Record<string, Person>;
export const people: Record<string, Person> = { ...heroes, ...outfits };
const enemies = { missing, cart, goldCart, freezer, pigeon, vending, clock, raccoon, sock, bag, crab, durian };
/** Who carries the rule of a place: nobody meets them on the first day. */
export const carriers = { cookPigeon, lidCrab, darkVending, picnicPigeon };
const bosses = { catlord, claw, digger };
/** Whom the places of the main line end with. They come down the middle of the street, and are drawn from the front only. */
export const placeBosses = {
  queueCat,
  crumbs,
  lastTrain,
  gloom,
  closingCat,
  cargosaur,
  picnicCat,
  kingTwice,
  dockosaur,
};
/** Drawn larger than the others. */
export const isBig = (name: string): boolean => name in bosses || name in placeBosses || name in guns;
const guns = { gun: popcornGun, gun2: sodaGun, gun3: toastGun, gun4: iceGun };

/** Motions by their number in the game. */
const motions: Record<number, Motion | "fallen"> = {
  1: "idle",
  2: "walk",
  3: "attack",
  4: "skill",
  5: "die",
  6: "fallen",
  7: "hurt",
  8: "skill",
  9: "skill",
};
/** The directions that are drawn, by their number; the game mirrors them for the others. */
export const directions = [1, 5, 6, 7, 8];
const FRONT = 1;
// People show their faces where they can; enemies that go away do not.
const heroSides: Record<number, Side> = { 1: "front", 5: "back", 6: "side", 7: "side", 8: "side" };
const enemySides: Record<number, Side> = { 1: "front", 5: "back", 6: "back", 7: "side", 8: "side" };
const aims: Record<number, Aim> = { 1: "down", 5: "up", 6: "upRight", 7: "right", 8: "downRight" };

export interface Figure {
  /** Units on screen for one unit of the drawing. */
  scale: number;
  /** Where its pictures reach from the point between its feet, in units on screen. */
  room: Box;
  /** The pictures of a motion in a direction, drawn around the point between the feet. */
  frames: (motion: number, direction: number) => string[];
}

const small: Box = { x: -140, y: -180, w: 290, h: 240 };
const large: Box = { x: -190, y: -250, w: 380, h: 340 };
/** For those who lie longer than they stood wide. */
const whole: Box = { x: -250, y: -250, w: 500, h: 340 };

/** A fall looks the same from everywhere, and who shows his skill turns to the player. */
function played(motion: number, side: Side, draw: (motion: Motion, side: Side) => string[]): string[] {
  const name = motions[motion]!;
  if (name === "fallen") return draw("die", "side").slice(-1);
  return draw(name, name === "die" ? "side" : name === "skill" ? "front" : side);
}
const hero = (c: Person): Figure => ({
  scale: 0.6,
  room: small,
  frames: (motion, direction) =>
    played(motion, heroSides[direction]!, (name, side) =>
      plays[name](c, side).map((moment) => drawPerson(c, moment, yaws[side], false)),
    ),
});
const creature = (c: Creature, scale: number, room: Box): Figure => ({
  scale,
  room,
  frames: (motion, direction) =>
    played(motion, enemySides[direction]!, (name, side) =>
      actsOf(name, side).map((act) => drawCreature(c, act, side, false)),
    ),
});
/** Everybody sees its face. */
const facing = (c: Creature): Figure => {
  const { frames, ...seen } = creature(c, 0.55, whole);
  return { ...seen, frames: (motion) => frames(motion, FRONT) };
};

const calm: GunAct = { recoil: 0, mood: "calm" };
const gunActs: Record<Motion | "fallen", GunAct[]> = {
  idle: [calm],
  walk: [calm],
  attack: [{ recoil: 1, mood: "fire" }, { recoil: 0.5, mood: "calm" }, calm],
  skill: [
    { recoil: 0.6, mood: "power" },
    { recoil: 1, mood: "power" },
    { recoil: 0.3, mood: "calm" },
  ],
  die: [
    { recoil: 0, mood: "hurt", lean: -4 },
    { recoil: 0, mood: "hurt", lean: 5 },
    { recoil: 0, mood: "out", lean: 9 },
  ],
  fallen: [{ recoil: 0, mood: "out", lean: 9 }],
  hurt: [{ recoil: 0.4, mood: "hurt" }],
};
const gun = (g: Gun): Figure => ({
  scale: 0.6,
  room: large,
  frames: (motion, direction) => gunActs[motions[motion]!].map((act) => g.draw(act, aims[direction]!)),
});

const all = <T>(named: Record<string, T>, figure: (of: T) => Figure) =>
  Object.fromEntries(Object.entries(named).map(([name, of]) => [name, figure(of)]));
export const cast: Record<string, Figure> = {
  ...all<Person>(people, hero),
  ...all<Creature>(enemies, (c) => creature(c, 0.56, small)),
  ...all<Creature>(carriers, (c) => creature(c, 0.56, small)),
  ...all<Creature>(bosses, (c) => creature(c, 0.6, large)),
  ...all<Creature>(placeBosses, facing),
  ...all<Gun>(guns, gun),
};
