import { box, label, row, sprite } from "#engine/prefab";
import { dialog, figure, lineUp, several } from "../../pieces";

const [RING, PLACE] = [356, 156];
const one = (w: number, h: number) => box({ w, h }, { one: figure() });

export default dialog(
  "globalPrefab",
  "对手阵容",
  { _team: lineUp() },
  {
    stall: "tex/ui/host/ring",
    h: RING,
    goods: {
      // Whoever stands behind looks through between two of those in front.
      back: several({ bottom: 122, gap: 0 }, one(PLACE, 136)),
      front: several({ bottom: 22, gap: 0 }, one(PLACE, 150)),
      strength: row(
        { pic: "tex/ui/pill/night", right: 16, top: 50, h: 46, pad: 16, gap: 4 },
        { _bolt: sprite("tex/ui/icon/power", { w: 38, h: 38 }), power: label("", "chip") },
      ),
    },
  },
);
