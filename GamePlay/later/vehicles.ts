import type { Vehicle } from "../battle/fighters/server";

/** Vehicles, which heroes ride to work. */
export const vehicles = {
  of: (_uuid: string): Vehicle | undefined => undefined,
  /** What one adds to its hero's power: as it stands, and as a part of it. */
  power: (_uuid: string, _hero: number): readonly [flat: number, share: number] => [0, 0],
  /** Links every vehicle to its hero again. */
  relink: (): void => {},
};
