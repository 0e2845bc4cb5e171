import type { ServerFighterInfo } from "../battle/fighters/server";

/** Streamers, who advertise the shop. */
export const streamers = {
  owned: (): ServerFighterInfo["vtubers"] => undefined,
  /** Per mille. */
  power: (): number => 0,
};
