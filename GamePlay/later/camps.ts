import type { ServerFighterInfo } from "../battle/fighters/server";

/** The camps of the city and who works there. */
export const camps = {
  staff: (): Pick<ServerFighterInfo, "arms" | "army"> => ({}),
  /** In ten-thousandths, for a hero of this camp and job; and what is added as it stands. */
  power: (_camp: number, _job: number): { share: number; flat: number } => ({ share: 0, flat: 0 }),
};
