/** The player's union. */
export const union = {
  /** 0 without one. */
  id: (): number => 0,
};
