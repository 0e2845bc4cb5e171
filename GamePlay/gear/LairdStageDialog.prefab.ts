import { stageDialog } from "../heroes/stages/parts";

export default stageDialog("老板进阶");
