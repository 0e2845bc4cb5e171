import { box, label, mask, prefab, row, sprite } from "#engine/prefab";
import { bubble, closeButton, costButton, priceButton, sign, tickBox } from "#uikit/pieces";
import { night } from "../night";

const [PANEL, FOOT] = [412, 170];

export default prefab(
  "midas",
  { w: "fill", h: "fill" },
  {
    _night: night(),
    stage: mask(
      { left: 0, right: 0, top: 0, bottom: PANEL + FOOT - 18 },
      {
        show: box(
          { w: 720, h: 860, bottom: 0 },
          {
            _glow: sprite("tex/offers/glow", { top: -60, w: 720, h: 720 }),
            _coins: sprite("tex/midas/coins", { top: 0 }),
            pop: sprite("tex/midas/pop", { bottom: 0 }),
            _says: bubble(
              { left: 474, top: 582, w: 236, h: 70, tail: "down", tailAt: 110 },
              { _joke: label("哇，爆米花！", "heading", { left: 16, right: 16, fit: "shrink" }) },
            ),
          },
        ),
      },
    ),
    close: closeButton({ right: 16, top: 112 }),
    panel: box(
      { pic: "tex/ui/panel/panel", left: 12, right: 12, bottom: FOOT, h: PANEL },
      {
        _what: label("点一次至少有", "heading", { left: 20, right: 20, top: 60, fit: "shrink" }),
        _gain: row(
          { top: 100, h: 92, gap: 16 },
          { _coin: sprite("tex/ui/icon/gold", { w: 84, h: 84 }), gold: label("", "gold") },
        ),
        _ways: row(
          { left: 20, right: 20, top: 212, h: 109, gap: 16 },
          { free: costButton({ w: "fill", h: 109 }), buy: priceButton({ w: "fill", h: 109 }) },
        ),
        several: tickBox({ top: 330 }),
        later: label("{00:00}又能点", "side", { left: 20, right: 20, top: 344, fit: "shrink" }),
      },
    ),
    _title: sign("点金", { bottom: FOOT + PANEL - 38 }),
    noVideos: box(
      { left: 24, right: 24, bottom: 84, h: 60 },
      { _about: label("MONTHCARD_FREEAD_TIPS_3", "hint", { left: 0, right: 0, fit: "shrink" }) },
    ),
  },
);
