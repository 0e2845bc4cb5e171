import { prefab, sprite } from "#engine/prefab";
import { leaderboardKids } from "../../../social/ranks/boardParts";
import { pancakes } from "./parts";

export default prefab(
  "union",
  { w: "fill", h: "fill" },
  {
    ...leaderboardKids,
    _cloth: sprite("tex/war/street", { w: "fill", h: "fill", tiled: true }),
    _sundae: pancakes({ top: 0 }),
  },
);
