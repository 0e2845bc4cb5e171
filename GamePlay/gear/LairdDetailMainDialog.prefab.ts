import { raisePage } from "../heroes/detail/parts";
import { lordTabNames } from "./lordTabs";

export default raisePage(lordTabNames);
