import "../../pve/pieces";
import "./pieces";

export { JWDuelBattleView } from "./JWDuelBattleView";
export { RollArenaLogDetailDialog } from "./logs/RollArenaLogDetailDialog";
export { RollArenaLogDialog } from "./logs/RollArenaLogDialog";
export { DuelMatchView } from "./match/DuelMatchView";
export { RollArenaNewSeasonDialog } from "./news/RollArenaNewSeasonDialog";
export { RollShowLevelUpDialog } from "./news/RollShowLevelUpDialog";
export { RollShowTipDialog } from "./news/RollShowTipDialog";
export { RollArenaView } from "./RollArenaView";
export { RollArenaRank } from "./ranks/RollArenaRank";
export { RollArenaRewardDialog } from "./rewards/RollArenaRewardDialog";
export { RollArenaRewardStageDialog } from "./rewards/RollArenaRewardStageDialog";
