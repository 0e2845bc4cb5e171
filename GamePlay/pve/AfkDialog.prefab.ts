import { box, col, label, list, row, sprite } from "#engine/prefab";
import { button, costButton, dialog, itemCell, leftButton, rightButton, textBar } from "#uikit/pieces";

const rate = <N extends number>(n: N) =>
  col({ w: 180, gap: 8 }, { [`item${n}`]: itemCell({ w: 104, h: 104 }), [`rate${n}`]: label("", "sideValue") } as {
    [K in `item${N}`]: ReturnType<typeof itemCell>;
  } & { [K in `rate${N}`]: ReturnType<typeof label> });

export default dialog("afkDialog", "打工收入", {
  _stage: box(
    { w: "fill", h: 226 },
    {
      _ground: sprite("tex/ui/panel/inset", { w: "fill", h: "fill" }),
      _left: sprite("tex/hero/cook", { w: 230, h: 223, x: -190, bottom: 4 }),
      _right: sprite("tex/hero/fixer", { w: 230, h: 223, x: 190, bottom: 4 }),
      _middle: sprite("tex/hero/granny", { w: 250, h: 242, bottom: 4 }),
    },
  ),
  _time: col(
    { w: "fill", gap: 8 },
    { worked: label("", "body"), bar: textBar({ w: "fill", color: "main", size: "L" }) },
  ),
  _places: col(
    { w: "fill", gap: 8 },
    {
      _where: row(
        { w: "fill", h: 88 },
        {
          before: box({ w: 88, h: 88 }, { left: leftButton() }),
          place: label("", "heading", { w: "fill", fit: "shrink" }),
          after: box({ w: 88, h: 88 }, { right: rightButton() }),
        },
      ),
      stages: list(
        { w: "fill", h: 136, columns: 5, gap: 8 },
        box({ w: "fill", h: 64 }, { ground: box({ w: "fill", h: "fill" }, { number: label("", "value") }) }),
      ),
    },
  ),
  _rates: row({ w: "fill" }, { _1: rate(1), _2: rate(2), _3: rate(3) }),
  chapter: button("", { color: "good", size: "S", w: 420 }),
  _buttons: row({ w: "fill", gap: 20 }, { quick: costButton({ w: 280 }), take: button("收下", { size: "L", w: 280 }) }),
  counter: label("", "side"),
});
