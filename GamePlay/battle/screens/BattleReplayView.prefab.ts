/*
 * Makes the replay's prefab with the battleScreen builder.
 */
import { battleScreen } from "./battleScreen";

export default battleScreen("battleView", {});
