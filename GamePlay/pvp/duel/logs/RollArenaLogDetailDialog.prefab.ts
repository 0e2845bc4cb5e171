import { box, col, label, row, sprite } from "#engine/prefab";
import { button, dialog, emptyList, heroFace, named, several } from "#uikit/pieces";
import { matchResult } from "../../../battle/screens/results/matchParts";

const FACE = 62;
/** Six heroes and a gun; the guests' side begins at the right. */
const team = () =>
  several({ columns: 4, w: 4 * FACE + 18, gap: 6 }, box({ w: FACE, h: FACE }, { face: heroFace({ scale: 0.6 }) }));
/** Its place stays when nobody wears it. */
const crown = <N extends string>(name: N) =>
  box({ w: 42, h: 42 }, named(name, sprite("tex/ui/icon/crown", { w: 42, h: 42 })));

const round = col(
  { pic: "tex/ui/panel/card", w: 602, h: 246, pad: 14, gap: 10 },
  {
    _head: row(
      { w: "fill", h: 78, gap: 10 },
      {
        _own: crown("ownWon"),
        name: label("", "heading", { w: "fill", align: "left", fit: "shrink" }),
        report: button("战报", { color: "second", size: "S", w: 130 }),
        _middle: box({ w: 12, h: 1 }, {}),
        _enemy: crown("enemyWon"),
      },
    ),
    _teams: row(
      { w: "fill", gap: 10, align: "start" },
      { own: team(), _between: box({ w: "fill", h: 1 }, {}), enemy: team() },
    ),
  },
);

export default dialog(
  "rollArena",
  "对局详情",
  {
    match: matchResult(),
    rounds: several({ dir: "col", gap: 12 }, round),
    _nothing: box({ w: "fill" }, { empty: emptyList("ring", { h: 300 }) }),
  },
  "busy",
);
