/*
 * Lays out the dialog for a change of places: figures in a room, a block for what is given back, a
 * line of words and two buttons. The apron and the refund start hidden, and the dialog's code
 * shows what the occasion needs.
 */
import { box, col, label, row, sprite } from "#engine/prefab";
import { button, chip, dialog, foot, rewardStrip, several } from "#uikit/pieces";

/** Somebody in the changing room, with name and power below. */
const person = () =>
  box(
    { w: 236, h: 384 },
    {
      figure: sprite("", { w: 302, h: 295, top: -32 }),
      name: label("", "q1", { w: 236, top: 284, fit: "shrink" }),
      power: chip({ w: 200, top: 330 }),
    },
  );

/**
 * Title and button texts are defaults that `layerData` can replace.
 */
export default dialog("formationView", "无损换人", {
  people: box(
    { w: "fill", h: 384 },
    {
      _room: sprite("tex/scene/shift", { top: 0 }),
      apron: box(
        { w: 128, h: 156, top: 42, hidden: true },
        { _cloth: sprite("tex/ui/formation/apron"), level: label("", "levelOnCard", { w: 96, y: -18, fit: "shrink" }) },
      ),
      crew: several({ gap: 110 }, person()),
    },
  ),
  back: col(
    { gap: 14, hidden: true },
    {
      refund: rewardStrip({ size: 120 }),
      _all: row({ pic: "tex/ui/pill/green", h: 42, pad: 18 }, { _whole: label("全额", "light") }),
    },
  ),
  words: label("", "side", { w: "fill" }),
  _foot: foot({ left: button("取消", { color: "second" }), right: button("确定") }),
});
