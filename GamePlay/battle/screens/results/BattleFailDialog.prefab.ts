/*
 * Lays out the defeat dialog from resultKids, with "ways" as its variant.
 */
import { prefab } from "#engine/prefab";
import { resultKids } from "./parts";

export default prefab("battleView", { w: "fill", h: "fill" }, { all: resultKids("歇口气，再来", "ways") });
