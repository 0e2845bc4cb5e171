/*
 * The shared battle screen, with this fight's own counters added.
 */
import { battleScreen } from "../../battle/screens/battleScreen";
import { fightCounters } from "./parts";

export default battleScreen("union", { _counters: fightCounters() });
