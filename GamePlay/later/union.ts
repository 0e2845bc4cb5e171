import type { GuildTech } from "../battle/fighters/server";

/** What the union's science gives its members. */
export const union = {
  science: (): GuildTech | undefined => undefined,
  power: (_job: number): number => 0,
};
