import "./pieces";

export { UBossRankView } from "./ranks/UBossRankView";
export { UBossBattleView } from "./UBossBattleView";
export { UBossBattleWinDialog } from "./UBossBattleWinDialog";
export { UBossJobHint } from "./UBossJobHint";
export { UnionBossView } from "./UnionBossView";
