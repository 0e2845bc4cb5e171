export { CampAttrChangeDialog } from "./CampAttrChangeDialog";
export { CampBonusAttrChangeDialog } from "./CampBonusAttrChangeDialog";
export { CampBonusView } from "./CampBonusView";
export { CampHeroAttrChangeDialog } from "./CampHeroAttrChangeDialog";
export { CampHeroChangeDialog } from "./CampHeroChangeDialog";
export { CampHeroSelectDialog } from "./CampHeroSelectDialog";
export { CampInfo } from "./CampInfo";
export { CampMainView } from "./CampMainView";
