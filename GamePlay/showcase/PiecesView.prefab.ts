/*
 * Lays out buttons in each colour and size, then priced buttons, tabs, chips, bars and controls,
 * one kind to a row in a scrolling column. Pieces with fixed texts are finished here and have
 * underscored names; `PiecesView` brings the others, such as `cost`, `top` and `slide`, into their
 * states.
 */
import { edit, grid, prefab, row, scroll, slider, sprite, toggle } from "#engine/prefab";
import {
  backButton,
  button,
  chip,
  closeButton,
  costButton,
  priceButton,
  squareButton,
  stepper,
  subTabs,
  textBar,
  topTabs,
} from "#uikit/pieces";

/**
 * `as const` keeps the names as literals, so that they can look up `words`; a colour added here
 * needs a word there too.
 */
const colors = ["main", "good", "second", "danger", "off"] as const;
const words = { main: "升级", good: "确定", second: "前往", danger: "放弃", off: "未解锁" };
/**
 * Each of the 5 colours yields L, M and S before the next one starts, so the 15 buttons fall into
 * the grid of 3 with one row to a colour. The keys join both, as in `_mainL`, and the widths are
 * 240, 176 and 124.
 */
const buttons = Object.fromEntries(
  colors.flatMap((color) =>
    (["L", "M", "S"] as const).map((size) => [
      `_${color}${size}`,
      button(words[color], { color, size, w: { L: 240, M: 176, S: 124 }[size] }),
    ]),
  ),
);

export default prefab(
  "showcase",
  { w: "fill", h: "fill" },
  {
    _ground: sprite("tex/ui/panel/ground", { w: "fill", h: "fill", tiled: true }),
    _scroll: scroll(
      { left: 0, right: 0, top: 36, bottom: 48, pad: 14, gap: 20, dir: "col", align: "start" },
      {
        _buttons: grid(3, { gap: 14 }, buttons),
        _more: row(
          { gap: 16 },
          {
            cost: costButton({ w: 190 }),
            dear: costButton({ w: 190 }),
            _back: backButton(),
            _close: closeButton(),
            _find: squareButton("tex/ui/icon/search", { small: true }),
          },
        ),
        _priced: row(
          { gap: 16 },
          {
            _a: button("200", { color: "good", size: "S", icon: "tex/ui/icon/diamond", w: 130 }),
            _b: button("50 刷新", { color: "second", icon: "tex/ui/icon/diamond", w: 200 }),
            sale: priceButton({ w: 320 }),
          },
        ),
        top: topTabs(["全部", "材料", "碎片", "礼包", "票券"]),
        sub: subTabs(["升级", "英雄", "装备", "布阵", "背包"]),
        _chips: row({ gap: 12 }, { power: chip(), gold: chip(), diamond: chip() }),
        _bars: row(
          { gap: 12 },
          {
            good: textBar({ w: 220 }),
            blue: textBar({ w: 220, color: "second" }),
            red: textBar({ w: 220, color: "danger", size: "S" }),
          },
        ),
        _controls: row({ gap: 20 }, { on: toggle(), off: toggle(), slide: slider({ w: 280 }) }),
        _inputs: row({ gap: 16 }, { name: edit("给店起个名", { w: 210 }), step: stepper() }),
      },
    ),
  },
);
