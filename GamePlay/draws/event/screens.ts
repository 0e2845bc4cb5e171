import "./textStyles";

export { LimitDrawBuyDialog } from "./LimitDrawBuyDialog";
export { LimitDrawRewardDialog } from "./LimitDrawRewardDialog";
export { LimitTimeDrawTaskDialog } from "./LimitTimeDrawTaskDialog";
export { LimitTimeDrawView } from "./LimitTimeDrawView";
export { DrawBattleView } from "./trials/DrawBattleView";
export { DrawShowView } from "./trials/DrawShowView";
