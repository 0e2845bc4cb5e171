export { EmployBattleView } from "./hire/EmployBattleView";
export { PKBattleView } from "./spar/PKBattleView";
