import type { GuildTech } from "../battle/fighters/server";

/** The player's union, and what its science gives its members. */
export const union = {
  /** 0 without one. */
  id: (): number => 0,
  science: (): GuildTech | undefined => undefined,
  power: (_job: number): number => 0,
};
