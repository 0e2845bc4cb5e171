/*
 * Lays out the dungeon screen as data, with no behaviour of its own. A 720-wide stage shows the
 * scene and a figure, and the panel below it holds the two tabs, the aim, the list of tiers and a
 * foot row. DungeonView.ts takes its types from this layout and reaches the named pieces through
 * ui and the list cells, so the keys are a contract between the two. The keys it uses are those
 * without a leading underscore.
 */
import { box, col, holder, label, list, row, sprite } from "#engine/prefab";
import { breathing } from "#uikit/breath";
import { button, costButton, page, rewardStrip, slip, squareButton, tickBox, topTabs } from "#uikit/pieces";

/**
 * One row of the list. The four pieces in _end share the same box, and DungeonView.fill shows
 * exactly one of them in each row: fight, sweep, note or done.
 */
const tier = box(
  { w: "fill", h: 168 },
  {
    card: row(
      { pic: "tex/ui/panel/card", w: "fill", h: 158, pad: 14, gap: 14 },
      {
        _place: box({ w: 76, h: 76 }, { color: sprite("", { w: 76, h: 79 }), number: label("", "levelOnCard") }),
        _about: col(
          { w: "fill", gap: -6, align: "start" },
          {
            _power: row(
              { gap: 6 },
              {
                _icon: sprite("tex/ui/icon/power", { w: 30, h: 30 }),
                power: label("", "sideValue"),
                enough: label("", "side"),
                first: box(
                  { pic: "tex/ui/pill/green", h: 34 },
                  { _pad: row({ pad: 10 }, { _first: label("首通", "tinyLight") }) },
                ),
              },
            ),
            rewards: rewardStrip({ size: 86, most: 3 }),
          },
        ),
        record: squareButton("tex/ui/icon/camera", { color: "second", small: true }),
        _end: box(
          { w: 190, h: 101 },
          {
            fight: button("挑战", { w: 190 }),
            sweep: costButton({ w: 190 }),
            note: row(
              { gap: 8 },
              { lock: sprite("tex/ui/mark/lock", { w: 34, h: 34 }), why: label("", "side", { w: 150, fit: "shrink" }) },
            ),
            done: sprite("tex/ui/mark/tick", { w: 64, h: 64 }),
          },
        ),
      },
    ),
  },
);

/**
 * The captions of the tabs follow the order of dungeonNames, because the view turns a tab's index
 * into a dungeon. The two slips are looked up as the dungeon's name plus "Extra", so a renamed
 * dungeon needs its slip renamed too. The title given here is replaced whenever a dungeon is
 * entered.
 */
export default page(
  "dungeon",
  {
    _stage: box(
      { w: 720, h: 300, clips: breathing(), play: "idle" },
      { scene: sprite("", { w: 720, h: 320, bottom: -10 }), who: sprite("", { w: 290, h: 280, bottom: -2 }) },
    ),
    _panel: col(
      { pic: "tex/ui/panel/panel", w: 696, h: "fill", pad: 22, gap: 14 },
      {
        _choice: box(
          { w: "fill", h: 68 },
          {
            tabs: topTabs(["金库", "检查日"]),
            // While an event has more drop there.
            goldExtra: slip("red", "_gold", "额外掉落", { left: -10, top: -18 }),
            performanceExtra: slip("red", "_performance", "额外掉落", { left: 318, top: -18 }),
          },
        ),
        _aim: row(
          { w: "fill", gap: 12 },
          {
            aim: label("", "body", { w: "fill", align: "left", fit: "shrink" }),
            rules: squareButton("tex/ui/icon/question", { color: "second", small: true }),
          },
        ),
        tiers: list({ w: "fill", h: "fill" }, tier),
        _foot: row(
          { w: "fill", gap: 20 },
          {
            straight: tickBox(),
            _rest: holder({ w: "fill", h: 1 }),
            team: button("布阵", { color: "second", w: 220 }),
          },
        ),
      },
    ),
  },
  { title: "金库", gap: 0 },
);
