// The bench beside the team on an adventure.
import { bar, box, label, list, sprite } from "#engine/prefab";
import { emptyList, heroFace } from "#uikit/pieces";
import { BENCH } from "../../exploration/runRules";

export const BENCH_HEIGHT = 158;
const place = () =>
  box(
    { pic: "tex/ui/panel/inset", w: 154, h: 146 },
    {
      free: label("", "side", { w: 132 }),
      ring: sprite("tex/ui/cell/chosen", { w: 112, h: 112, top: 0, hidden: true }),
      face: heroFace({ w: 92, h: 92, top: 8 }),
      swap: sprite("tex/ui/icon/reset", { w: 44, h: 44, right: 14, top: 2, hidden: true }),
      hp: bar("tex/ui/bar/goodS", { w: 92, h: 18, top: 92, back: "tex/ui/bar/troughS", hidden: true }),
      name: label("", "tiny", { w: 144, bottom: 6, fit: "shrink" }),
    },
  );
export const bench = () => ({
  bench: list({ left: -6, right: -6, top: -16, h: 160, columns: BENCH.length, gap: 8, pad: 6 }, place()),
  // In place of everybody else, where only the team can be changed.
  rest: emptyList("dressing", { left: 0, right: 0, top: BENCH_HEIGHT + 4, h: 240, hidden: true }),
});
