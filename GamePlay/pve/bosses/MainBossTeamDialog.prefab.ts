import { dialog, several, victory } from "#uikit/pieces";

export default dialog("mainBoss", "他们怎么赢的", { records: several({ dir: "col", gap: 16 }, victory()) }, "busy");
