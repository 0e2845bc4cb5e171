export { EquipMainLayer } from "./EquipMainLayer";
export { EquipMasterInfoDialog } from "./EquipMasterInfoDialog";
export { EquipUpQuConfirmDialog } from "./EquipUpQuConfirmDialog";
export { EquipUpQuSucessDialog } from "./EquipUpQuSucessDialog";
export { HeroDetailDialog_Equip } from "./HeroDetailDialog_Equip";
export { SingleEquipUpDialog } from "./SingleEquipUpDialog";
