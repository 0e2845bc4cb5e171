import "../rounds/pieces";
import "../rounds/textStyles";

export { JWDuelBattleView } from "./JWDuelBattleView";
