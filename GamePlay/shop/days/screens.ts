export { DailyDiscountLayer } from "./DailyDiscountLayer";
export { DailyRechargeLayer } from "./DailyRechargeLayer";
