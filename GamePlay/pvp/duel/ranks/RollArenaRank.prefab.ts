import { prefab } from "#engine/prefab";
import { leaderboardKids } from "../../../social/ranks/boardParts";

export default prefab("rollArena", { w: "fill", h: "fill" }, leaderboardKids);
