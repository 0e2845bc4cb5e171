import { box, col, prefab, rich, row } from "#engine/prefab";
import { button, closeButton, rewardStrip, slip } from "#uikit/pieces";

/** Over the panel of the show: see VtuberLiveLayer. */
const FOOT = 490;

export default prefab(
  "vtuber",
  { w: "fill", h: "fill" },
  {
    card: box(
      { pic: "tex/ui/panel/lord", w: 692, bottom: FOOT },
      {
        _line: row(
          { w: "fill", pad: 18, gap: 10 },
          {
            des: rich("", { w: "fill", align: "left", style: "body" }),
            _gift: col({}, { award: rewardStrip({ size: 80, most: 2 }) }),
            take: button("领取", { color: "good", size: "S", w: 136 }),
          },
        ),
        _slip: slip("red", "title", "VTUBER_SURPRISE", { left: 18, top: -22, angle: -3, hidden: false }),
        close: closeButton({ right: -8, top: -40, hidden: true }),
      },
    ),
  },
);
