/*
 * Takes the level tab of the heroes as it stands.
 */
import { levelTab } from "../heroes/detail/levelTab";

export default levelTab();
