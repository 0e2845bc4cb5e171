export { ExclusiveDetailDialog } from "./ExclusiveDetailDialog";
export { ExclusiveShowDialog } from "./ExclusiveShowDialog";
export { ExclusiveUpView } from "./ExclusiveUpView";
export { OwnItemCardLayer } from "./OwnItemCardLayer";
