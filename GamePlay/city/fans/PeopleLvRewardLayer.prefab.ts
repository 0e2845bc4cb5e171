import { box, list, prefab, sprite } from "#engine/prefab";
import { several } from "#uikit/pieces";
import { post, UNDER } from "./parts";

/** Four posts a row, along the carpet. */
const stretch = box(
  { w: 720, h: 200 },
  { _carpet: sprite("tex/city/fans/carpet", { top: 92 }), posts: several({ left: 10, top: 0, gap: 0 }, post) },
);
export default prefab(
  "cityBuild",
  { w: "fill", h: "fill", safe: true },
  { levels: list({ left: 0, right: 0, top: UNDER + 230, bottom: 0 }, stretch) },
);
