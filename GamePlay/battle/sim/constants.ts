export { BattleConst } from "./BattleConst";
export * from "./enums";
