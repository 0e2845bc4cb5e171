/*
 * Lays out a line of rich text above a grid of heroes with their health, five to a row.
 */
import { rich } from "#engine/prefab";
import { dialog, says, several } from "#uikit/pieces";
import { feeling } from "./parts";

export default dialog(
  "exploration",
  "",
  {
    _says: says({ text: rich("", { w: "fill", align: "centre", style: "body", theme: "light" }) }),
    heroes: several({ columns: 5, gap: 10 }, feeling()),
  },
  "sorry",
);
