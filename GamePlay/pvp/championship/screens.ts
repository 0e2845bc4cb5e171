import "../rounds/pieces";
import "../rounds/textStyles";

export { JWKOFBattleView } from "./JWKOFBattleView";
