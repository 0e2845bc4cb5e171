/*
 * Fills the room it is given with the shared leaderboard's parts and adds none.
 */
import { prefab } from "#engine/prefab";
import { leaderboardKids } from "../../../social/ranks/boardParts";

export default prefab("union", { w: "fill", h: "fill" }, leaderboardKids);
