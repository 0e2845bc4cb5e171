/*
 * Uses the shared layout for a finished stage under its own title.
 */
import { stageDone } from "../stages/parts";

export default stageDone("升星成功");
