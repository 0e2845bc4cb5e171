// How people, neighbors and things are put into a picture.

import { emoji } from "../symbols";
import type { Act, Creature } from "./creature";
import { resting } from "./creature";
import { drawCreature, drawPerson, yaws } from "./draw";
import type { Mood } from "./head";
import type { Person, Pose } from "./person";
import { at, f, flat } from "./shapes";

/**
 * To flip, the width alone gets a negative scale: the picture is mirrored around x and stays
 * upright.
 */
export const who = (
  c: Person,
  x: number,
  y: number,
  size: number,
  pose: Partial<Pose> = {},
  mood: Mood = {},
  flip = false,
): string => at(x, y, 0, drawPerson(c, { pose, mood }, yaws.stand, false, true), size, flip ? -size : size);
/**
 * An act may name just what differs, as the resting one fills in the rest. Flipping works as for
 * people.
 */
export const beast = (
  c: Creature,
  x: number,
  y: number,
  size: number,
  act: Partial<Act> = {},
  side: "front" | "side" | "back" = "front",
  flip = false,
): string => at(x, y, 0, drawCreature(c, { ...resting, ...act }, side, false), size, flip ? -size : size);
/**
 * The size goes into the drawing itself, so placing it only moves and turns.
 */
export const thing = (name: string, x: number, y: number, size: number, turn = 0, line = 4): string =>
  at(x, y, turn, emoji(name, size, line));

/** Light from a point: every other ray, from a share of a turn on. */
export const rays = (x: number, y: number, n: number, colour: string, alpha = 1, r = 1600, from = 0): string =>
  flat(
    Array.from({ length: n }, (_, i) => {
      // The start counts in shares of the circle, not degrees: with 4 rays, 0.5 turns them by 45
      // degrees. Each ray fills half its share, here 45 of 90 degrees, which leaves equal gaps.
      const a = ((i + from) * 2 * Math.PI) / n;
      const b = a + Math.PI / n;
      return `M${x},${y}L${f(x + r * Math.cos(a))},${f(y + r * Math.sin(a))}L${f(x + r * Math.cos(b))},${f(y + r * Math.sin(b))}Z`;
    }).join(""),
    colour,
    alpha,
  );
