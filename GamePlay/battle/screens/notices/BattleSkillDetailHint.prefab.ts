/*
 * Lays out the bubble that explains a skill: name, kind and level in one line, then the
 * description, then two waiting times.
 */
import { box, col, label, row } from "#engine/prefab";
import { hintBubble } from "#uikit/pieces";

/**
 * The cast keeps the label's name in the type, which a computed key would lose.
 */
const time = <N extends string>(word: string, name: N) =>
  row({ gap: 8 }, { _word: label(word, "side"), [name]: label("", "value") } as Record<N, ReturnType<typeof label>>);

export default hintBubble("common", {
  _lines: col(
    { w: 546, pad: 26, gap: 14 },
    {
      _head: row(
        { w: "fill", gap: 14 },
        {
          name: label("", "heading", { fit: "shrink" }),
          kind: row({ pic: "tex/ui/pill/blue", h: 38, pad: 14 }, { kindText: label("", "tinyLight") }),
          _room: box({ w: "fill", h: 1 }, {}),
          level: label("", "side"),
        },
      ),
      text: label("", "body", { w: "fill", align: "left" }),
      _times: row({ w: "fill", gap: 40 }, { _first: time("开场等待", "first"), _cd: time("冷却", "cd") }),
    },
  ),
});
