import type { Place } from "#engine/data";
import { label, piece } from "#engine/prefab";
import { rewardStripKids } from "#uikit/parts/rewards";
import { button, dialog, says } from "#uikit/pieces";

/** Four lie between the cook and whoever waits there. */
const SIZE = 76;
const rewards = piece("RewardStrip", { top: 100, h: 118, size: SIZE, most: 4 } as Place, rewardStripKids(SIZE, true));

export default dialog(
  "mineDig",
  "辛苦啦",
  { double: says({ _double: label("双倍！多跑了一趟。", "gain") }), ok: button("确定", { w: 300 }) },
  { stall: "belt", goods: { rewards } },
);
