import { box, label, sprite } from "#engine/prefab";
import { button, dialog, rewardStrip } from "#uikit/pieces";

export default dialog("tower", "下一个目标", {
  _stage: box(
    { w: 560, h: 230 },
    { _glow: sprite("tex/ui/fx/glow", { w: 420, h: 300 }), _bucket: sprite("tex/tower/bucket", { w: 236, h: 220 }) },
  ),
  about: label("", "body", { w: "fill" }),
  rewards: rewardStrip({ size: 110, most: 4 }),
  ok: button("", { w: 300 }),
});
