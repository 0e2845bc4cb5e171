/*
 * Lays out the search dialog: a field for the guild's name beside its button, and a 640 by 800
 * area shared by the guild rows and the notice for an empty list.
 */
import { box, edit, list, row } from "#engine/prefab";
import { dialog, emptyList, squareButton } from "#uikit/pieces";
import { guildRow } from "./parts";

export default dialog(
  "union",
  "商会名录",
  {
    _search: row(
      { w: "fill", h: 76, gap: 10 },
      {
        wanted: edit("商会的名字", { w: "fill", h: 72, max: 40 }),
        search: squareButton("tex/ui/icon/search", { color: "second", small: true }),
      },
    ),
    _list: box(
      { w: 640, h: 800 },
      { guilds: list({ w: 640, h: "fill", gap: 6 }, guildRow(640)), none: emptyList("desk") },
    ),
  },
  "papers",
);
