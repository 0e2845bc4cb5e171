import { label, row, sprite } from "#engine/prefab";
import { dialog, rewardStrip, several, squareButton } from "#uikit/pieces";

export default dialog(
  "unionGvg",
  "商会战",
  {
    _about: row(
      { w: "fill", gap: 12 },
      {
        _why: label("这些都齐了，{00:00}自动报名", "body", { w: "fill", align: "left" }),
        rules: squareButton("tex/ui/icon/question", { color: "second", small: true }),
      },
    ),
    needs: several(
      { dir: "col", w: "fill", gap: 10 },
      row(
        { pic: "tex/ui/panel/card", w: 602, h: 76, pad: 18, gap: 12 },
        {
          what: label("", "body", { w: "fill", align: "left", fit: "shrink" }),
          has: label("", "lack", { hidden: true }),
          met: sprite("tex/ui/mark/tick", { w: 44, h: 44 }),
        },
      ),
    ),
    _season: label("赛季第一名，每人都有", "side", { w: "fill" }),
    prizes: rewardStrip({ size: 96, most: 4.4 }),
  },
  "bet",
);
