export { ActivityWelfareView } from "./tabs/ActivityWelfareView";
export { NormalActView } from "./tabs/NormalActView";
export { ExchangeActDialog } from "./tasks/ExchangeActDialog";
export { LimitRechargeLayer } from "./tasks/LimitRechargeLayer";
