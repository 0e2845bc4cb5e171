export { DungeonBattleView } from "./DungeonBattleView";
export { DungeonView } from "./DungeonView";
