import { box, col, grid, label, row, sprite, toggle } from "#engine/prefab";
import { button, dialog } from "#uikit/pieces";

const choice = <N extends string>(name: N, text: string) =>
  row({ w: "fill", h: 66, gap: 16 }, {
    _what: label(text, "body", { w: "fill", align: "left", fit: "shrink" }),
    [name]: toggle(),
  } as { _what: ReturnType<typeof label> } & Record<N, ReturnType<typeof toggle>>);
const way = (text: string, color: "second" | "danger" = "second") => button(text, { color, size: "S", w: 293 });

export default dialog("container", "设置", {
  _fuses: sprite("tex/ui/player/fuses", { w: 602, h: 132 }),
  _choices: col(
    { pic: "tex/ui/panel/card", w: "fill", pad: 22 },
    {
      _music: choice("music", "音乐"),
      _sound: choice("sound", "音效"),
      _taps: choice("taps", "点击特效"),
      powerSave: choice("savePower", "省电（每秒30帧）"),
      _damage: choice("damage", "伤害数字"),
      counted: choice("count", "记下我怎么玩"),
    },
  ),
  _ways: grid(
    2,
    { w: "fill", gap: 16 },
    {
      code: way("兑换码"),
      language: way("语言"),
      server: way("换一条街"),
      support: way("客服"),
      account: way("切换账号"),
      leave: way("注销账号", "danger"),
    },
  ),
  _foot: row(
    { w: "fill", h: 60, gap: 24 },
    {
      terms: label("用户协议", "link", { fit: "shrink" }),
      privacy: label("隐私政策", "link", { fit: "shrink" }),
      _corn: box({ w: 60, h: 60 }, { corn: sprite("tex/ui/player/corn", { w: 44, h: 44 }) }),
      version: label("", "side"),
    },
  ),
});
