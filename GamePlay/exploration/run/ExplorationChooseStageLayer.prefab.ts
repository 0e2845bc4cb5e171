/*
 * Lays out the table of a run: four small cards in two rows, one large card across the same area,
 * and the panel for a finished chapter. They overlap, so the layer has to show one kind at a time;
 * only the panel starts hidden here.
 */
import { box, col, holder, label, prefab, row, sprite } from "#engine/prefab";
import { button, named, shine } from "#uikit/pieces";
import { stageCard } from "../parts";

/** Each has its own place, also when the one beside it is gone. */
const place = <N extends string>(name: N, angle: number) =>
  box({ w: 300, h: "fill" }, named(name, stageCard({ angle })));

/**
 * Two places of 300 and the gap of 44 take 644, which just fits the 648 that a width of 720 leaves
 * between the margins.
 */
export default prefab(
  "exploration",
  { w: "fill", h: "fill" },
  {
    cards: col(
      { left: 36, right: 36, top: 20, bottom: 8, gap: 14 },
      {
        _top: row({ w: "fill", h: "fill", gap: 44 }, { _1: place("card1", -1.4), _2: place("card2", 1.4) }),
        _below: row({ w: "fill", h: "fill", gap: 44 }, { _3: place("card3", -1), _4: place("card4", 1) }),
      },
    ),
    _large: box({ left: 44, right: 44, top: 34, bottom: 26 }, { large: stageCard({}, true) }),
    cleared: box(
      { w: "fill", h: "fill", hidden: true },
      {
        _light: shine(),
        _card: col(
          { pic: "tex/run/stock", w: 560, pad: 30, gap: 16 },
          {
            _crown: sprite("tex/run/emblem", { w: 110, h: 132 }),
            _done: label("已通关", "gainWords"),
            won: label("", "body", { w: 470 }),
            _gap: holder({ h: 6 }),
            back: button("返回", { w: 260 }),
          },
        ),
      },
    ),
  },
);
