export { ActDigTreasureExchangeDialog } from "./ActDigTreasureExchangeDialog";
export { ActDigTreasureLayer } from "./ActDigTreasureLayer";
export { ActDigTreasureRewardPreviewDialog } from "./ActDigTreasureRewardPreviewDialog";
