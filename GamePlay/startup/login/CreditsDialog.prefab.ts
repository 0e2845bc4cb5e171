import { col, type Kids, label } from "#engine/prefab";
import { dialog } from "#uikit/pieces";

const line = { w: "fill", align: "left" } as const;
const thanks = <K extends Kids>(what: string, who: string, licence: string, k: K) =>
  col(
    { pic: "tex/ui/panel/card", w: "fill", pad: 20, gap: 6 },
    {
      _what: label(what, "side", line),
      _who: label(who, "heading", line),
      ...k,
      _licence: label(licence, "tiny", line),
    },
  );

export default dialog(
  "container",
  "鸣谢",
  {
    _items: thanks("物品图案", "Fluent Emoji", "Microsoft · MIT License", {}),
    _skills: thanks(
      "技能图案，换了颜色，加了描边",
      "game-icons.net",
      "CC BY 3.0 · creativecommons.org/licenses/by/3.0",
      {
        authors: label("", "body", line),
      },
    ),
    _letters: thanks("字体", "Chiron GoRound TC, Lilita One", "SIL Open Font License 1.1", {}),
    _rest: label("其余都是我们自己画的。鸽子说，它们也帮了忙。", "side", { w: "fill" }),
  },
  "thanks",
);
