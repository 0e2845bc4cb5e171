export { ActDividenCardDialog } from "./ActDividenCardDialog";
export { ActMonthLayer } from "./ActMonthLayer";
export { MonthGetDialog } from "./MonthGetDialog";
