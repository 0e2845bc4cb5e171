import { prefab } from "#engine/prefab";
import { doorStreet } from "../hub/parts";

export default prefab("camp", { w: "fill", h: "fill" }, { street: doorStreet() });
