import { col, label, row, sprite } from "#engine/prefab";
import { cardRow, dialog, divider, playerHead } from "#uikit/pieces";

export default dialog(
  "serverGroup",
  "",
  {
    _best: divider("bestTitle"),
    _player: cardRow(
      { h: 136, pad: 20, gap: 20 },
      {
        head: playerHead(),
        _about: col(
          { w: "fill", gap: 6, align: "start" },
          {
            player: label("", "heading", { w: "fill", align: "left", fit: "shrink" }),
            guild: label("", "side", { w: "fill", align: "left", fit: "shrink" }),
            _power: row(
              { gap: 4, h: 34 },
              { _flash: sprite("tex/ui/icon/power", { w: 32, h: 32 }), power: label("", "value") },
            ),
          },
        ),
      },
    ),
    _guild: divider("guildTitle"),
    union: label("", "body", { w: "fill" }),
  },
  "busy",
);
