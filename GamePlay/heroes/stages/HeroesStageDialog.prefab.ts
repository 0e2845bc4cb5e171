/*
 * Supplies the layout that asks about a hero's next stage, with its own title.
 */
import { stageDialog } from "./parts";

export default stageDialog("英雄进阶");
