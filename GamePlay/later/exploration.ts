/** The adventure that the player is on. */
export const exploration = {
  /** Blessings that it has brought so far, rows of rogueBless. */
  blessings: (): number[] => [],
  /** One that the player has and can raise. */
  canRaise: (_blessing: number): boolean => false,
};
