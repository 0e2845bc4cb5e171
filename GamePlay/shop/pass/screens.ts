export { SeasonBuyLevelDialog } from "./SeasonBuyLevelDialog";
export { SeasonBuySuperDialog } from "./SeasonBuySuperDialog";
export { SeasonGetExpDialog } from "./SeasonGetExpDialog";
export { SeasonPassLayer } from "./SeasonPassLayer";
