import "./textStyles";

export { DrawShowPercentDialog } from "../odds/DrawShowPercentDialog";
export { DrawCardDialog } from "./DrawCardDialog";
export { DrawCardNodeShowUP } from "./DrawCardNodeShowUP";
export { DrawCardSpine } from "./DrawCardSpine";
export { DrawChooseDrawIdDialog } from "./DrawChooseDrawIdDialog";
export { DrawShowPercentArrowDialog } from "./DrawShowPercentArrowDialog";
