/*
 * Lays out the dialog for a card that was bought: a crate on a lit stage, then its name, validity
 * and daily gifts. Plate, name and validity start empty and get their text when the dialog opens.
 */
import { box, label, mask, sprite } from "#engine/prefab";
import { dialog, rewardStrip, shine } from "#uikit/pieces";

export default dialog(
  "activity",
  "到手啦",
  {
    _stage: box(
      { pic: "tex/ui/panel/inset", w: "fill", h: 268 },
      {
        _light: mask({ left: 8, right: 8, top: 8, bottom: 8 }, { _shine: shine({ y: 10 }) }),
        _crate: sprite("tex/cards/crate", { w: 264, h: 242, bottom: 4 }),
        plate: label("", "scene", { w: 110, bottom: 38, fit: "shrink" }),
      },
    ),
    name: label("", "heading", { w: "fill", fit: "shrink" }),
    validity: label("", "side", { w: "fill" }),
    _every: label("每天都有", "body", { w: "fill" }),
    gifts: rewardStrip(),
    closing: label("", "side", { w: "fill" }),
  },
  "envelope",
);
