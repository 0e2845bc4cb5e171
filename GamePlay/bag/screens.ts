export { BagBoxUseDialog } from "./BagBoxUseDialog";
export { BagItemUseDialog } from "./BagItemUseDialog";
export { BagView } from "./BagView";
