/*
 * Takes the layout from `levelTab`, called without any arguments.
 */
import { levelTab } from "./levelTab";

export default levelTab();
