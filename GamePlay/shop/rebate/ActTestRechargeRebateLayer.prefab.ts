import { box, label, list, prefab, sprite } from "#engine/prefab";
import { button, figure, rewardStrip, sign } from "#uikit/pieces";
import { room } from "../../activities/room";

const EDGE = 440;
const { _wall, _light, _cloth, _edge } = room(EDGE, [360, 320]);

export default prefab(
  "activity",
  { w: "fill", h: "fill" },
  {
    _wall,
    _light,
    host: figure({ top: 150, w: 300, h: 296 }),
    _title: sign("CHARGERETURN_TITLE", { top: 44 }),
    _cloth,
    _edge,
    _panel: box(
      { pic: "tex/ui/panel/panel", left: 12, right: 12, top: 470, bottom: 14 },
      {
        lines: list(
          { left: 28, right: 28, top: 32, bottom: 330, gap: 14 },
          box({ w: "fill" }, { line: label("", "heading", { w: "fill" }) }),
        ),
        gifts: rewardStrip({ size: 140, most: 3.4, bottom: 160 }),
        take: button("领取", { size: "L", w: 400, bottom: 30 }),
        taken: sprite("tex/ui/mark/tick", { w: 96, h: 96, bottom: 36, hidden: true }),
      },
    ),
  },
);
