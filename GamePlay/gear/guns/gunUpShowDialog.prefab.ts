import { stageDone } from "../../heroes/stages/parts";

export default stageDone("升星成功");
