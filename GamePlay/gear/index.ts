import { feature } from "../feature";
import { LairdDetailDialog_Main } from "./LairdDetailDialog_Main";
import { LairdDetailMainDialog } from "./LairdDetailMainDialog";
import { LairdStage2Dialog } from "./LairdStage2Dialog";
import { LairdStage3Dialog } from "./LairdStage3Dialog";
import { LairdStageDialog } from "./LairdStageDialog";

export const views = {
  LairdDetailDialog_Main,
  LairdDetailMainDialog,
  LairdStage2Dialog,
  LairdStage3Dialog,
  LairdStageDialog,
};

feature({ views });
