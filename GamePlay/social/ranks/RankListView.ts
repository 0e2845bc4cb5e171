import type { RankEntry } from "#proto/gen/messages";
import { Leaderboard } from "./Leaderboard";
import type prefab from "./RankListView.prefab";
import { Rank_Type } from "./rankTypes";

/** A board that everybody has a place on, or every guild. */
export class RankListView extends Leaderboard<typeof prefab> {
  protected override get ofGuilds(): boolean {
    return this.rankId === Rank_Type.union;
  }
  protected override nameOf(entry: Partial<RankEntry>): string {
    const name = super.nameOf(entry);
    return this.ofGuilds && entry.guild ? `${name} Lv.${entry.guild.level}` : name;
  }
}
