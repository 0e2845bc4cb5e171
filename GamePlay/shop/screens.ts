export { ShopView } from "./ShopView";
