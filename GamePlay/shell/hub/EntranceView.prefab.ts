/*
 * Gives the layer one full-size street, which EntranceView reaches as `ui.street`.
 */
import { prefab } from "#engine/prefab";
import { doorStreet } from "./parts";

export default prefab("entrance", { w: "fill", h: "fill" }, { street: doorStreet() });
