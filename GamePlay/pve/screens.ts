export { AfkDialog } from "./AfkDialog";
export { AfkRewardDialog } from "./AfkRewardDialog";
export { TaskDialog } from "./TaskDialog";
export { TaskTipLayer } from "./TaskTipLayer";
