/*
 * Lays out the dialog in which an enemy introduces itself, from its picture down to the line that
 * counts to the closing.
 */
import { box, col, label, row, sprite } from "#engine/prefab";
import { button, dialog, skillIcon } from "#uikit/pieces";

/**
 * The mark and the text share a row, so hiding the label's parent hides both.
 */
const tip = <N extends string>(name: N) =>
  row({ w: "fill", gap: 12 }, {
    _mark: sprite("tex/ui/icon/info", { w: 40, h: 40 }),
    [name]: label("", "body", { w: "fill", align: "left" }),
  } as Record<N, ReturnType<typeof label>>);

/**
 * Three tips and three skills are the most it can show.
 */
export default dialog("heroView", "来者不善", {
  _stage: box(
    { w: "fill", h: 360 },
    {
      ground: sprite("tex/ui/card/3", { w: 380, h: 360 }),
      picture: sprite("", { w: 372, h: 360, y: 6 }),
    },
  ),
  name: label("", "title", { w: "fill", fit: "shrink" }),
  des: label("", "body", { w: "fill" }),
  tips: col(
    { w: "fill", gap: 10, pad: 20, pic: "tex/ui/panel/inset" },
    { _1: tip("sp1"), _2: tip("sp2"), _3: tip("sp3") },
  ),
  skills: row({ gap: 24 }, { skill1: skillIcon(), skill2: skillIcon(), skill3: skillIcon() }),
  ok: button("来就来", { size: "L" }),
  closing: label("", "side"),
});
