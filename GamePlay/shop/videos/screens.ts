export { DiamondShopView_Ad } from "./DiamondShopView_Ad";
export { GetAdCardView } from "./GetAdCardView";
