// How fast a battle runs: whole ticks of the logic, spread over drawn frames.

export interface Pacing {
  /** Drawn frames from one batch of ticks to the next; 1.5: two batches in three frames. */
  cycle: number;
  /** Ticks in a batch. */
  ticks: number;
  /** Drawn frames to a picture of the battle's animations. */
  frameInterval: number;
}

/** Ticks a second by level, 1 to 10. Players use 4 and 5, the others serve slow motion and developers. */
export const tickRates = [0, 5, 10, 15, 20, 30, 60, 120, 240, 480, 960] as const;

export function pacing(level: number, frameRate: number): Pacing {
  const frames = frameRate / tickRates[level]!;
  return { cycle: Math.max(frames, 1), ticks: Math.max(1 / frames, 1), frameInterval: 2 * frames };
}

/** How much of a batch's movement is shown by the end of the frame that begins at `phase` of the cycle. */
export function shownPart(phase: number, cycle: number): number {
  // Batches with 1/3 and 2/3 of the way in turn, and one frame between them that finishes the first.
  if (cycle === 1.5) return (2 * phase + 1) / 3;
  return Math.min((phase + 1) / cycle, 1);
}
