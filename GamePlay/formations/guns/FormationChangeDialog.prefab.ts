/*
 * Lays out the dialog for choosing a main gun: a masked range with the gun's cart and its guest,
 * then the list of guns and the button that takes one.
 */
import { mask, sprite } from "#engine/prefab";
import { button, dialog } from "#uikit/pieces";
import { gunCart, gunList } from "./parts";

export default dialog("formationView", "选择主炮", {
  _range: mask(
    { w: "fill", h: 260 },
    {
      _street: sprite("tex/scene/range"),
      cart: gunCart({ side: -1, at: [330, -56], x: -176, y: -14, scale: 0.8 }),
      guest: sprite("tex/ui/formation/guest", { x: 176, y: -44 }),
    },
  ),
  guns: gunList({ h: 600 }),
  take: button("使用"),
});
