/** The player's union. */
export const union = {
  /** 0 without one. */
  id: (): number => 0,
  /** The boss that it fights, a row of ghboss: hit points it has lost, and the most that the player took at once. */
  boss: (): { id: number; lost: number; best: number } => ({ id: 1, lost: 0, best: 0 }),
  /** Whether to ask before a sweep. */
  sweep: { asks: true },
};
