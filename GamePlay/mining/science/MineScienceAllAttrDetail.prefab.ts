/*
 * Lays out the summary of research: heroes' part, mine's part, and a line for when both are empty.
 */
import { label } from "#engine/prefab";
import { chalkboard, dialog, divider, menu } from "#uikit/pieces";

export default dialog(
  "mineDig",
  "研究总表",
  {
    nothing: label("还没研究出什么", "body"),
    heroes: divider("_heroes", "MINER_MAIN_56"),
    attributes: chalkboard(),
    mine: divider("_mine", "MINER_MAIN_59"),
    effects: menu(),
  },
  "explain",
);
