import { stageList } from "../heroes/stages/parts";

export default stageList("老板进阶");
