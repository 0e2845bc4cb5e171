/*
 * Lays out the screen of BattlePictureView: the field fills it, and the gold and box icons are
 * also handed to the battle.
 */
import { label, prefab, row, sprite } from "#engine/prefab";
import { battleField } from "../screens/parts";

export default prefab(
  "battle",
  { w: "fill", h: "fill" },
  {
    field: battleField(),
    _top: row(
      { top: 56, left: 16, gap: 8, align: "centre" },
      { gold: sprite("tex/ui/icon/gold"), count: label("0", "onPicture") },
    ),
    box: sprite("tex/ui/icon/box", { left: 90, bottom: 60 }),
    stage: label("", "scene", { top: 64, right: 16 }),
  },
);
