export { PVPBattleView } from "./PVPBattleView";
