/*
 * The common battle screen, with the signs of the match's rounds added.
 */
import { battleScreen } from "../../battle/screens/battleScreen";
import { matchRounds } from "../rounds/parts";

export default battleScreen("battleView", { rounds: matchRounds() });
