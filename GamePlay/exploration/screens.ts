export { ExplorationBattleView } from "./ExplorationBattleView";
