import { label } from "#engine/prefab";
import { dialog, says } from "#uikit/pieces";

const line = (n: 1 | 2 | 3 | 4) => label(`TREASURE_ATTRTIPS_${n}`, "body", { w: "fill", align: "left" });

export default dialog(
  "treasure",
  "核心效果",
  { _says: says({ _1: line(1), _2: line(2), _3: line(3), _4: line(4) }) },
  "explain",
);
