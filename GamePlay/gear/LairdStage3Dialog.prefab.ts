/*
 * Lays out the list of stages under its own title.
 */
import { stageList } from "../heroes/stages/parts";

export default stageList("进阶效果");
