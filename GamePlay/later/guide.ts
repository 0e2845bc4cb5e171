/** The new player's guide. */
export const guide = {
  /** A forced step runs: only what it points at can be tapped, and nothing else asks for attention. */
  isGuiding: (): boolean => false,
  /** The last one: the guide is over. */
  step: (): number => 9,
};
