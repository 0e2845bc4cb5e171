export { FirstRcgView } from "./FirstRcgView";
