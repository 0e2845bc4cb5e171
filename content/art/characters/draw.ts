// A character as a drawing: whoever it is, in whatever moment and from whatever side.

import { person } from "./body";
import type { Act, Creature } from "./creature";
import type { Moment, Side } from "./motions";
import { type Person, standing, view } from "./person";
import { at, flat, INK, oval } from "./shapes";

/** How far a character is turned when seen from a side; "stand" is for pictures where nothing moves. */
export const yaws: Record<Side | "stand", number> = { stand: 20, front: 4, side: 56, back: 176 };

export function drawPerson(c: Person, moment: Moment, yaw: number, shadow = true, close = false): string {
  const pose = { ...standing, ...c.stand, ...moment.pose };
  const v = view(c, yaw, close);
  return [
    shadow ? flat(oval(0, 0, 44, 10), INK, 0.22) : "",
    moment.under,
    c.behind?.(v),
    at(pose.x, pose.y, pose.turn, person(v, pose, moment.mood ?? {})),
    c.before?.(v),
    moment.over,
  ].join("");
}

export const drawCreature = (c: Creature, act: Act, side: Side, shadow = true) =>
  [
    shadow ? flat(oval(0, 0, c.shadow, 10), INK, 0.22) : "",
    act.under,
    at(act.x, act.y, act.turn, c.draw(act, side)),
    act.over,
  ].join("");
