export { MainBossChapterDialog } from "./MainBossChapterDialog";
export { MainBossHint } from "./MainBossHint";
export { MainBossPieceDialog } from "./MainBossPieceDialog";
export { MainBossTeamDialog } from "./MainBossTeamDialog";
export { MainBossUnlockDialog } from "./MainBossUnlockDialog";
export { MainBossView } from "./MainBossView";
export { MBossBattleView } from "./MBossBattleView";
