import "./pieces";

export { ArenaChallengeDialog } from "./ArenaChallengeDialog";
export { ArenaView } from "./ArenaView";
export { ArenaNewSeasonDialog } from "./news/ArenaNewSeasonDialog";
export { ArenaNewStageDialog } from "./news/ArenaNewStageDialog";
export { ArenaPeakTop3Dialog } from "./news/ArenaPeakTop3Dialog";
export { ArenaSignUpDialog } from "./news/ArenaSignUpDialog";
export { PVPBattleView } from "./PVPBattleView";
export { ArenaReportDialog } from "./reports/ArenaReportDialog";
export { ArenaRewardDialog } from "./rewards/ArenaRewardDialog";
