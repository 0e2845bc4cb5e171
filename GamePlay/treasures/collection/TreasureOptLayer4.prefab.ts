/*
 * Gives the whole layer to the shelves and a notice, the two parts that showCollection() fills.
 */
import { list, prefab } from "#engine/prefab";
import { emptyList } from "#uikit/pieces";
import { shelfRow } from "../parts";

export default prefab(
  "treasure",
  { w: "fill", h: "fill" },
  {
    shelves: list({ left: 0, right: 0, top: 0, bottom: 0, gap: 14, pad: 16 }, shelfRow()),
    none: emptyList("cabinet", { left: 24, right: 24, top: 20, bottom: 20 }),
  },
);
