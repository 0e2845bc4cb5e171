/*
 * Lays out the celebration of a stage under the boss's title.
 */
import { stageDone } from "../heroes/stages/parts";

export default stageDone("进阶成功");
