/*
 * Takes the shared battle screen as it is, without further parts.
 */
import { battleScreen } from "../../../battle/screens/battleScreen";

export default battleScreen("unionGvg", {});
