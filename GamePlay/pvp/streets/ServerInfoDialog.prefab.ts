import { col, label, row, sprite } from "#engine/prefab";
import { button, cardRow, dialog, divider, playerHead, unionBadge } from "#uikit/pieces";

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
    none: label("cross_tips_1", "body", { w: "fill" }),
    union: cardRow(
      { h: 136, pad: 16, gap: 16 },
      {
        badge: unionBadge(100),
        _sign: col(
          { w: "fill", gap: 2, align: "start" },
          {
            unionName: label("", "heading", { w: "fill", align: "left", fit: "shrink" }),
            leader: label("", "side", { w: "fill", align: "left", fit: "shrink" }),
            _strength: row(
              { gap: 4, h: 34 },
              {
                _bolt: sprite("tex/ui/icon/power", { w: 32, h: 32 }),
                unionPower: label("", "value"),
                own: label("我的商会", "gain", { x: 10, hidden: true }),
              },
            ),
          },
        ),
        hall: button("看看", { size: "S", color: "second", w: 132 }),
      },
    ),
  },
  "place",
);
