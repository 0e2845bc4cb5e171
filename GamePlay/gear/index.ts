import { register } from "#main/registry";
import { LairdDetailDialog_Main } from "./LairdDetailDialog_Main";
import { LairdDetailMainDialog } from "./LairdDetailMainDialog";
import { LairdStage2Dialog } from "./LairdStage2Dialog";
import { LairdStage3Dialog } from "./LairdStage3Dialog";
import { LairdStageDialog } from "./LairdStageDialog";

const { views } = register({
  views: { LairdDetailDialog_Main, LairdDetailMainDialog, LairdStage2Dialog, LairdStage3Dialog, LairdStageDialog },
});
type V = typeof views;
declare module "#main/registry" {
  interface Views extends V {}
}
