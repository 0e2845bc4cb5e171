// How many pictures each animation has, as the game's tables say.

export interface RoleCounts {
  /** Pictures of each motion, by its number. */
  fc: readonly number[];
  /** From the feet to the top of the head, and the figure's size; in units. */
  h?: number;
  sh?: number;
  /** The directions that are drawn; the others are mirrored. */
  dir?: readonly number[];
}
export interface Counts {
  role(art: string): RoleCounts | undefined;
  effect(name: string): number | undefined;
  bullet(name: string): number | undefined;
}

export let counts: Counts = { role: () => undefined, effect: () => undefined, bullet: () => undefined };
export function setFrameCounts(c: Counts): void {
  counts = c;
}
