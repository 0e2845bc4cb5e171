import { dialog, lineUp } from "../../pieces";

export default dialog("globalPrefab", "对手阵容", { _team: lineUp() }, "busy");
