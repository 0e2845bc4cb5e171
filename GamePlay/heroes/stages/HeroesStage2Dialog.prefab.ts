/*
 * Supplies the layout that celebrates a hero's stage, with its own title.
 */
import { stageDone } from "./parts";

export default stageDone("进阶成功");
