import { box, label, row, sprite } from "#engine/prefab";
import { dialog, figure } from "#uikit/pieces";

export default dialog("rollWar", "卷王争霸", {
  _scene: box(
    { w: 602, h: 330 },
    {
      red: figure({ left: -10, w: 290, h: 300, bottom: 0 }),
      blue: figure({ right: -10, w: 290, h: 300, bottom: 0 }),
      _versus: sprite("tex/championship/versus", { w: 176, h: 176, y: 20 }),
    },
  ),
  _slogan: label("卷王生死斗，车轮战到底", "heading", { w: "fill", fit: "shrink" }),
  countdown: row(
    { pic: "tex/ui/pill/chip", w: 520, h: 76, gap: 12 },
    { _clock: sprite("tex/ui/icon/clock", { w: 52, h: 52 }), time: label("", "chip", { fit: "shrink" }) },
  ),
  _hint: label("点击任意位置关闭", "side"),
});
