/*
 * Lays out the totals: a board for the base values, then a heading and a scrolling menu for the
 * rest.
 */
import { label, scroll } from "#engine/prefab";
import { chalkboard, dialog, menu } from "#uikit/pieces";

export default dialog(
  "treasure",
  "总加成",
  {
    _whom: label("CAMP_5", "heading"),
    core: chalkboard(),
    more: label("附加属性", "heading"),
    extra: scroll({ w: "fill", h: 420, dir: "col" }, { all: menu() }),
  },
  "proud",
);
