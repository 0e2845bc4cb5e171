/*
 * Lays out the dialog in which the guild sends its spies: shelves at the top, the scene of the
 * sending below them, then a panel with the gains and the button. UnionGvgSpyDialog reaches the
 * parts without a leading underscore directly on ui, however deep they lie, as with sent inside
 * _send, _sent and _pad. Renaming one of those breaks the dialog, while the underscored ones are
 * only scenery and frames.
 */
import { box, col, label, prefab, row, sprite } from "#engine/prefab";
import { bubble, closeButton, costButton, several, sign } from "#uikit/pieces";

/** What all spies together do for every fighter of the guild. */
const card = { pic: "tex/ui/panel/card", w: 316, h: 218, pad: 16, gap: 6 } as const;
const attribute = (icon: "tex/ui/icon/fight" | "tex/ui/icon/heart", word: string) =>
  row({ gap: 10 }, { _icon: sprite(icon, { w: 52, h: 52 }), _word: label(word, "heading", { fit: "shrink" }) });
/**
 * A function, because both cards need a label of their own. Its 280 fit into the card's 316 less
 * 16 of padding on either side.
 */
const more = () => label("", "gain", { w: 280, fit: "shrink" });
/**
 * Four spies of 166 take 664 of the 720. The height of 156 is also SHELF in UnionGvgSpyDialog,
 * which works out from it how many shelves fit, so the two must change together.
 */
const shelf = box(
  { w: 720, h: 156 },
  {
    spies: several(
      { bottom: 22, gap: 0, align: "end" },
      box({ w: 166, h: 130 }, { spy: sprite("tex/war/spy", { w: 166, h: 127, bottom: 0 }) }),
    ),
    _board: sprite("tex/war/shelf", { w: 720, h: 34, bottom: 0 }),
  },
);

/**
 * The sending scene reaches 560 + 300 = 860 up from the lower edge and the shelves start 96 below
 * the upper one, which makes 956 of the 1020 that BELOW in UnionGvgSpyDialog keeps free. Moving
 * either means checking that number.
 */
export default prefab(
  "unionGvg",
  { w: "fill", h: "fill" },
  {
    _wall: sprite("tex/war/curtain", { w: "fill", h: "fill", tiled: true }),
    _yard: sprite("tex/war/road", { w: "fill", h: 620, bottom: 0, tiled: true }),
    _all: box(
      { w: "fill", h: "fill", safe: true },
      {
        _send: box(
          { w: 720, h: 300, bottom: 560 },
          {
            _scene: sprite("tex/war/sending", { w: 720, h: 300 }),
            _label: label("不是间谍", "body", { w: 150, left: 278, top: 190, angle: 3, fit: "shrink" }),
            _says: bubble(
              { left: 486, top: 96, w: 220, h: 76 },
              {
                _tail: sprite("tex/ui/panel/bubbleTail", { left: -38, angle: -90 }),
                _words: label("装作没事", "body", { left: 14, right: 14, fit: "shrink" }),
              },
            ),
            _sent: row(
              { pic: "tex/ui/pill/label", bottom: -6, h: 54 },
              { _pad: row({ pad: 18 }, { sent: label("", "light") }) },
            ),
          },
        ),
        shelves: several({ dir: "col", top: 96, gap: 0 }, shelf),
        _panel: col(
          { pic: "tex/ui/panel/panel", left: 12, right: 12, bottom: 160, pad: 24, gap: 10 },
          {
            _one: label("每个间谍看清一个据点", "body", { w: "fill" }),
            _two: label("间谍越多，全商会越强", "side", { w: "fill" }),
            _gains: row(
              { w: "fill", gap: 16 },
              {
                _a: col(card, {
                  _name: attribute("tex/ui/icon/fight", "攻击"),
                  attack: label("", "gainBig"),
                  attackNext: more(),
                }),
                _b: col(card, {
                  _name: attribute("tex/ui/icon/heart", "生命"),
                  health: label("", "gainBig"),
                  healthNext: more(),
                }),
              },
            ),
          },
        ),
        send: costButton({ w: 460, h: 116, bottom: 16 }),
        _sign: sign("间谍", { top: 0 }),
        close: closeButton({ right: 16, top: 4 }),
      },
    ),
  },
);
