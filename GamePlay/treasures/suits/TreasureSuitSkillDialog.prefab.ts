import { box, col, label, list, rich, row } from "#engine/prefab";
import { cardRow, dialog, itemCell, several, skillButton, stars } from "#uikit/pieces";

export default dialog(
  "treasure",
  "",
  {
    _head: row(
      { w: "fill", gap: 18 },
      {
        skill: skillButton(),
        _about: col(
          { w: "fill", gap: 6, align: "start" },
          {
            _kind: box(
              { pic: "tex/ui/pill/night", h: 40 },
              { _pad: row({ pad: 16 }, { kind: label("", "tinyLight", { fit: "shrink" }) }) },
            ),
            waits: label("", "side", { w: "fill", align: "left", fit: "shrink" }),
            does: rich("", { w: "fill", style: "body", theme: "light" }),
          },
        ),
      },
    ),
    members: several({ gap: 12 }, box({ w: 96, h: 96 }, { one: itemCell({ w: 92, h: 92 }) })),
    levels: list(
      { w: "fill", h: 460, gap: 10 },
      cardRow(
        { pad: 16 },
        {
          _star: col(
            { w: 150, gap: 4 },
            { stars: stars({ size: "S" }), now: label("TREASURE_NOW", "gain", { hidden: true }) },
          ),
          text: rich("", { w: "fill", style: "side", theme: "light" }),
        },
      ),
    ),
    _rule: label("TREASURE_SUIT_4", "side", { w: "fill" }),
  },
  "proud",
);
