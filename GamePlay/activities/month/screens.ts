export { MonthSignLayer } from "./MonthSignLayer";
