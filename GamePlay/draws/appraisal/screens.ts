import "./textStyles";

export { DrawTreasureCollectDialog } from "./DrawTreasureCollectDialog";
export { DrawTreasureCollectView } from "./DrawTreasureCollectView";
export { DrawTreasureDialog } from "./DrawTreasureDialog";
export { DrawTreasureRewardDialog } from "./DrawTreasureRewardDialog";
