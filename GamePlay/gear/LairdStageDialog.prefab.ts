/*
 * Lays out the question whether the boss takes a stage.
 */
import { stageDialog } from "../heroes/stages/parts";

export default stageDialog("店长进阶");
