export { ActCashGiftDialog } from "./ActCashGiftDialog";
export { ActDailyBenefitsLayer } from "./ActDailyBenefitsLayer";
export { ActDiamondShopGiftDialog } from "./ActDiamondShopGiftDialog";
