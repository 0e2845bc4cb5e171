/*
 * Lays out the speed-up dialog: the explanation with the speeds in its middle, the item beside its
 * countdown, and the buttons. The texts stay empty and `level` hidden until BattleAutoDialog fills
 * them in, as it alone knows the time left and the highest speed.
 */
import { label, rich, row, sprite } from "#engine/prefab";
import { button, dialog, itemCell, says } from "#uikit/pieces";

export default dialog(
  "mainView",
  "加速战斗",
  {
    _says: says({
      first: label("", "body", { w: "fill" }),
      speeds: rich("", { w: "fill", style: "body", align: "centre" }),
      second: label("", "body", { w: "fill" }),
    }),
    _drink: row(
      { gap: 28 },
      {
        item: itemCell(),
        clock: row(
          { pic: "tex/ui/pill/night", h: 60, pad: 24, gap: 12 },
          { _watch: sprite("tex/ui/icon/clock", { w: 44, h: 44 }), left: label("", "chip") },
        ),
      },
    ),
    level: button("换挡", { color: "good", size: "S", w: 216, hidden: true }),
    _buttons: row(
      { w: "fill", gap: 20 },
      { buy: button("购买", { color: "second", w: 260 }), use: button("使用", { w: 260 }) },
    ),
  },
  "team",
);
