export { MonthGetDialog } from "./MonthGetDialog";
