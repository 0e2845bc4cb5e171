export { LairdDetailDialog_Main } from "./LairdDetailDialog_Main";
export { LairdDetailMainDialog } from "./LairdDetailMainDialog";
export { LairdStage2Dialog } from "./LairdStage2Dialog";
export { LairdStage3Dialog } from "./LairdStage3Dialog";
export { LairdStageDialog } from "./LairdStageDialog";
