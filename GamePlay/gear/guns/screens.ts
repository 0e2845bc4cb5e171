export { GunInfoDialog } from "./GunInfoDialog";
export { gunMergeShowDialog } from "./gunMergeShowDialog";
export { gunUpShowDialog } from "./gunUpShowDialog";
export { LairdDetailDialog_Gun } from "./LairdDetailDialog_Gun";
