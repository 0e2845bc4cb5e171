// Small answers that many features ask for.
import { Setting } from "#content/tab";
import { DeviceManager } from "#main/sdk/DeviceManager";
import type { ColorName } from "./colors";

const FIRST_PLAYER = 1_000_000;
/** Opponents whom the server made up. */
export const isRobot = (playerId: number): boolean => playerId < FIRST_PLAYER;
/** Players' numbers begin with their server's; made-up ones are shorter. */
export const isRobort = (playerId: number, serverId: number): boolean => digits(playerId) < digits(serverId);
const digits = (n: number): number => (n >= 1 ? String(Math.trunc(n)).length : 0);

/** Whole, both ends included, never the excluded one. */
export function randomNum(min: number, max: number, exclude?: number): number {
  const n = Math.round(min + Math.random() * (max - min));
  return n === exclude ? randomNum(min, max, exclude) : n;
}

/** Leaves the game, or starts it anew. */
export function exitGame(exit = false): void {
  const { device } = DeviceManager.Instance();
  if (exit) device.exitGame();
  else device.restartGame();
}

/** An address with a slash at its end; null for what is none. */
export const checkAndFixUrl = (text: string): string | null =>
  /^https?:\/\//.test(text) ? text.replace(/\/?$/, "/") : null;

/** Settings: the factor from which on there is each of the four levels, the first is the highest. */
const MORALE = [23001, 23002, 23003, 23004] as const;
const moraleColors = ["DC66", "DC65", "DC62", "DC61"] as const;
export const getMoraleIndex = (value: number): number =>
  MORALE.findIndex((setting) => value >= Setting[setting]) + 1 || MORALE.length;
export const getMoraleColor = (level: number): ColorName => moraleColors[level - 1]!;
export const moraleStr = ["", "SQ_1", "SQ_2", "SQ_3", "SQ_4"];
/** Pictures below "tex/ui/". */
export const moraleSp = ["", "icon/fire", "icon/megaphone", "icon/flag", "icon/hourglass"];
