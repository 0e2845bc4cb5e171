import { Leaderboard } from "./Leaderboard";
import type prefab from "./RankListView.prefab";

/** A board that everybody has a place on. */
export class RankListView extends Leaderboard<typeof prefab> {}
