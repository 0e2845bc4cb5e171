import { detailTabNames } from "./detailTabs";
import { raisePage } from "./parts";

export default raisePage(detailTabNames);
