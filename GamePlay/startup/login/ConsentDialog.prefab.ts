import { col, label, row } from "#engine/prefab";
import { button, dialog, foot, says } from "#uikit/pieces";

const answer = (text: string) => button(text, { color: "second", w: 260 });

export default dialog(
  "container",
  "先问一句",
  {
    _says: says({
      _question: label("我们能记下您怎么玩吗？", "heading", { w: "fill" }),
      why: label("这样就知道哪一关太难。不记也一样玩。", "body", { w: "fill" }),
    }),
    _answers: foot({ no: answer("不用"), yes: answer("可以") }),
    pages: col(
      { w: "fill", gap: 16 },
      {
        _accepted: label("开始玩，就是接受用户协议：", "side", { w: "fill" }),
        _links: row({ w: "fill", gap: 48 }, { terms: label("用户协议", "link"), privacy: label("隐私政策", "link") }),
      },
    ),
  },
  "ask",
);
