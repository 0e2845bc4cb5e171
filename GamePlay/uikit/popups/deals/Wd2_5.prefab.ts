/*
 * Takes the shared deal layout as it is.
 */
import { deal } from "../../pieces";

export default deal();
