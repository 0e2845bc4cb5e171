import { stageList } from "../heroes/stages/parts";

export default stageList("店长进阶");
