import { col, label, row, sprite } from "#engine/prefab";
import { hintBubble, itemCell, several } from "../../pieces";

export default hintBubble("globalPrefab", {
  card: col(
    { w: 440, pad: 28 },
    {
      front: col(
        { w: "fill", gap: 16 },
        {
          icon: itemCell({ w: 140, h: 140 }),
          name: label("", "q3"),
          des: label("", "body", { w: "fill" }),
          pips: several({ gap: 10 }, row({}, { pip: sprite("tex/ui/mark/starM1") })),
          suit: label("", "link"),
        },
      ),
      back: col(
        { w: "fill", gap: 14, hidden: true },
        {
          heading: label("", "heading"),
          members: several({ dir: "col", gap: 8 }, row({}, { member: label("", "body") })),
          count: label("", "value"),
          turn: label("", "link"),
        },
      ),
    },
  ),
});
