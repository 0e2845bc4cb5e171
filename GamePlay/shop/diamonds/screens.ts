export { DiamondFirstGiftDialog } from "./DiamondFirstGiftDialog";
export { DiamondFirstMonthDialog } from "./DiamondFirstMonthDialog";
export { DiamondShopView } from "./DiamondShopView";
export { DiamondShopView_Diamond } from "./DiamondShopView_Diamond";
