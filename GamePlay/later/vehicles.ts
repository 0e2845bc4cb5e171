import type { IconData } from "../uikit/icons/IconData";

/** Vehicles, which heroes ride to work. */
export const vehicles = {
  /** Links every vehicle to its hero again. */
  relink: (): void => {},
  /** The player's own, as the bag lists them. */
  owned: (): IconData[] => [],
  /** One that a hero rides can have another star. */
  canStarUp: (): boolean => false,
};
