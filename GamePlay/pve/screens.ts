export { AfkDialog } from "./AfkDialog";
export { AfkRewardDialog } from "./AfkRewardDialog";
export { ComLanHint } from "./ComLanHint";
export { TaskDialog } from "./TaskDialog";
export { TaskTipLayer } from "./TaskTipLayer";
