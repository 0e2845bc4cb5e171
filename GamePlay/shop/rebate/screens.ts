export { ActTestRechargeRebateLayer } from "./ActTestRechargeRebateLayer";
