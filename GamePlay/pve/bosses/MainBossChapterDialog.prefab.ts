import { box, col, label, list, row, sprite } from "#engine/prefab";
import { button, dialog, figure, heroFace, itemCell, rewardStrip, several } from "#uikit/pieces";

/** A rival; whoever is next shows their team below. */
const rival = col(
  { w: "fill", pad: 5 },
  {
    card: col(
      { pic: "tex/ui/panel/card", w: "fill", pad: 14, gap: 10 },
      {
        _line: row(
          { w: "fill", gap: 12 },
          {
            _disc: box({ w: 60, h: 63 }, { _d: sprite("tex/bosses/disc"), number: label("", "value", { y: 2 }) }),
            _about: col(
              { w: "fill", gap: 0, align: "start" },
              {
                name: label("", "heading", { w: "fill", align: "left", fit: "shrink" }),
                rewards: rewardStrip({ size: 64, most: 3 }),
              },
            ),
            beaten: sprite("tex/ui/mark/tick", { w: 64, h: 64 }),
            closed: row(
              { gap: 8 },
              { lock: sprite("tex/ui/mark/lock", { w: 34, h: 34 }), why: label("", "side", { w: 130, fit: "shrink" }) },
            ),
            fight: button("开打！", { w: 200 }),
          },
        ),
        team: col(
          { w: "fill", gap: 14 },
          {
            faces: several({ gap: 6 }, box({ w: 76, h: 82 }, { face: heroFace({ scale: 0.72 }) })),
            _line: row(
              { gap: 6 },
              {
                _icon: sprite("tex/ui/icon/power", { w: 32, h: 32 }),
                power: label("", "value"),
                _enough: label("就够", "side"),
                record: box(
                  { w: 290, h: 77, hidden: true },
                  { how: button("他们怎么赢的", { color: "second", size: "S", w: 270, right: 0 }) },
                ),
              },
            ),
          },
        ),
      },
    ),
  },
);

export default dialog("mainBoss", "", {
  _head: row(
    { w: "fill", gap: 14 },
    {
      _stage: box({ pic: "tex/ui/panel/inset", w: 190, h: 170 }, { boss: figure({ w: 180, h: 164 }) }),
      _texts: col(
        { w: "fill", gap: 10, align: "start" },
        {
          des: label("", "body", { w: "fill", align: "left" }),
          tip: row(
            { gap: 10 },
            {
              tipItem: itemCell({ w: 64, h: 64 }),
              tipText: label("", "side", { w: 300, fit: "shrink", align: "left" }),
            },
          ),
        },
      ),
    },
  ),
  rivals: list({ w: "fill", h: 840 }, rival),
});
