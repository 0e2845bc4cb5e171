import { box, col, label, list, row } from "#engine/prefab";
import {
  button,
  costButton,
  dialog,
  heap,
  itemCell,
  leftButton,
  rewardStrip,
  rightButton,
  squareButton,
  textBar,
} from "#uikit/pieces";
import { moraleBadge } from "../shell/topBar/parts";

const rate = <N extends number>(n: N) =>
  col({ w: 160, gap: 8 }, { [`item${n}`]: itemCell({ w: 96, h: 96 }), [`rate${n}`]: label("", "sideValue") } as {
    [K in `item${N}`]: ReturnType<typeof itemCell>;
  } & { [K in `rate${N}`]: ReturnType<typeof label> });

export default dialog(
  "afkDialog",
  "打工收入",
  {
    _time: col(
      { w: "fill", gap: 8 },
      { worked: label("", "body"), bar: textBar({ w: "fill", color: "main", size: "L" }) },
    ),
    _rates: row(
      { w: "fill" },
      {
        _1: rate(1),
        _2: rate(2),
        _3: rate(3),
        more: squareButton("tex/ui/icon/info", { color: "second", small: true }),
      },
    ),
    // Where it comes from, for whoever asks.
    details: col(
      { w: "fill", gap: 16, hidden: true },
      {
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
        _drops: row(
          { w: "fill", h: 72, gap: 8 },
          {
            brought: label("首领捎来", "side"),
            drops: rewardStrip({ size: 64, most: 4.5 }),
            later: itemCell({ w: 64, h: 64 }),
            closed: label("", "side", { w: 420, fit: "shrink" }),
            bonus: squareButton("tex/ui/icon/info", { color: "second", small: true }),
          },
        ),
      },
    ),
    chapter: button("", { color: "good", size: "S", w: 420 }),
    _foot: col(
      { w: "fill", gap: 10 },
      {
        _buttons: row(
          { w: "fill", gap: 20 },
          { quick: costButton({ w: 280 }), take: button("收下", { size: "L", w: 280 }) },
        ),
        counter: label("", "side"),
        pass: label("月卡：打工收入多攒4小时 ›", "link"),
      },
    ),
  },
  {
    stall: "tex/income/crew",
    h: 300,
    goods: { earned: heap({ left: 64, top: 108, scale: 0.6 }), morale: moraleBadge({ left: 12, top: 56 }) },
  },
);
