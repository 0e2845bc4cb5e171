// Where shots leave a figure, and where they hit it; in cells.
import type { Place } from "#content/tables/battle/heroArt";
import { BattleConst } from "../../sim/BattleConst";
import type { BattleSFAnimation } from "../nodes/BattleSFAnimation";

/** Heights of a figure's feet and of the middle of its body, as they are seen. */
export const feetOf = (role: BattleSFAnimation): number => role.y + role.root.y * BattleConst.ObjScale;
export const bodyOf = (role: BattleSFAnimation): number => feetOf(role) + role.h2;

/** One for all: asked for and used at once. */
const muzzle = { x: 0, y: 0 };
/** What it shoots with, by the way it faces; the middle of its body where its art names nothing. */
export function muzzleOf(role: BattleSFAnimation): typeof muzzle {
  const { artD, dir } = role.agent;
  muzzle.x = role.x;
  muzzle.y = bodyOf(role);
  if (typeof artD.py === "object") {
    const [dx, dy] = artD.py.length > 2 ? (artD.py[dir - 1] as Place) : (artD.py as Place);
    muzzle.x += dx * role.root.scaleX;
    muzzle.y += dy * role.root.scaleX;
  }
  return muzzle;
}
