import "./boss/pieces";

export { UBossBattleView } from "./boss/UBossBattleView";
export { UBossBattleWinDialog } from "./boss/UBossBattleWinDialog";
export { UGvgBattleView } from "./clash/UGvgBattleView";
