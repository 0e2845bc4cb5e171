/*
 * Fills its container with the shared leaderboard tree, adding no nodes of its own.
 */
import { prefab } from "#engine/prefab";
import { leaderboardKids } from "./boardParts";

export default prefab("container", { w: "fill", h: "fill" }, leaderboardKids);
