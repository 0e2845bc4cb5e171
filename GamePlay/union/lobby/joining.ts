// What stands between a player and a seat at a guild's table.
import type { GuildListEntry } from "#proto/gen/messages";
import { levelRow } from "../donations";

export type Joining = "join" | "ask" | "asked" | "full" | "weak";

export const roomAt = ({ level, memCount = 0 }: Pick<GuildListEntry, "level" | "memCount">): number =>
  levelRow(level).numA - memCount;

export function joining(guild: GuildListEntry, power: number): Joining {
  if (guild.hasRequest) return "asked";
  if (roomAt(guild) <= 0) return "full";
  if (power < (guild.powerLimit ?? 0)) return "weak";
  return guild.confirm ? "ask" : "join";
}
