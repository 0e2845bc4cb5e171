export { DiamondShopView_Vip } from "./DiamondShopView_Vip";
