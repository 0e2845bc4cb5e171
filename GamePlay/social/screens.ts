export { OtherPlayerDialog } from "./card/OtherPlayerDialog";
export { OtherPlayerPKPowerDialog } from "./card/OtherPlayerPKPowerDialog";
export { OtherPlayerSp1Dialog } from "./card/OtherPlayerSp1Dialog";
export { EmployBattleView } from "./hire/EmployBattleView";
export { RankListView } from "./ranks/RankListView";
export { RankView } from "./ranks/RankView";
export { RewardTaskDialog } from "./ranks/RewardTaskDialog";
export { PKBattleView } from "./spar/PKBattleView";
