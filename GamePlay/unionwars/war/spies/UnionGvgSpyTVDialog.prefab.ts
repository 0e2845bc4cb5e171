/*
 * Lays out one war post at twice its size above a parcel. The beams and the closing hint start
 * hidden until UnionGvgSpyTVDialog turns on the light.
 */
import { box, col, label, prefab, sprite } from "#engine/prefab";
import { shine } from "#uikit/pieces";
import { POST, warPost } from "../parts";

export default prefab(
  "unionGvg",
  { w: "fill", h: "fill" },
  {
    light: box({ w: 0, h: 0, y: 60, hidden: true }, { _beams: shine() }),
    _stage: col(
      { w: "fill", gap: 90 },
      {
        _post: box({ w: 2 * POST.w, h: 2 * POST.h }, { post: warPost({ scale: 2 }) }),
        _parcel: sprite("tex/war/spy", { w: 216, h: 166 }),
      },
    ),
    on: label("点击任意位置关闭", "scene", { bottom: 130, hidden: true }),
  },
);
