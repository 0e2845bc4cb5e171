import { box, col, label, prefab, row, sprite } from "#engine/prefab";
import { shine, sign } from "#uikit/pieces";

const rosette = <N extends string>(name: N, size: number) =>
  box({ w: size, h: size * 1.15 }, {
    _rosette: sprite("tex/ui/draws/rosette", { w: "fill", h: "fill" }),
    [name]: label("", "heading", { y: size * 0.06, scale: size / 90 }),
  } as Record<N, ReturnType<typeof label>>);

export default prefab(
  "drawCardView",
  { w: "fill", h: "fill" },
  {
    _light: shine(),
    all: box({ w: "fill", h: "fill" }, {}),
    _panel: col(
      { gap: 20 },
      {
        _sign: sign("招聘会升级"),
        _levels: row(
          { gap: 30 },
          {
            _old: rosette("before", 130),
            _arrow: sprite("tex/ui/mark/up", { w: 60, h: 56, angle: -90 }),
            _new: rosette("now", 190),
          },
        ),
        _news: row({ pic: "tex/ui/pill/night", h: 64, pad: 30 }, { news: label("", "tip") }),
      },
    ),
  },
);
