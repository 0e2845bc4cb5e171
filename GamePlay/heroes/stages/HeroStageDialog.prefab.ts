/*
 * Supplies the layout of the hero's list of stages, with its own title.
 */
import { stageList } from "./parts";

export default stageList("进阶效果");
