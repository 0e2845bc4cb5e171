export { CustomCenterBattleDialog } from "./CustomCenterBattleDialog";
