import type { ServerFighterInfo } from "../battle/fighters/server";

/** The mine's science. */
export const mining = {
  science: (): ServerFighterInfo["mineScience"] => undefined,
  /** Per mille, and as it stands. */
  power: (): { share: number; flat: number } => ({ share: 0, flat: 0 }),
};
