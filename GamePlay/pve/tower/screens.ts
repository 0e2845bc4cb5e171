import "./house/pieces";

export { TowerBoxHint } from "./rewards/TowerBoxHint";
export { TowerDailyRewardDialog } from "./rewards/TowerDailyRewardDialog";
export { TowerJinDuRewardDialog } from "./rewards/TowerJinDuRewardDialog";
export { TowerStageRewardDialog } from "./rewards/TowerStageRewardDialog";
export { TowerTaskDialog } from "./rewards/TowerTaskDialog";
export { TowerZhenRongDialog } from "./rewards/TowerZhenRongDialog";
export { TowerBattleView } from "./TowerBattleView";
export { TowerTypeView } from "./TowerTypeView";
export { TowerView } from "./TowerView";
