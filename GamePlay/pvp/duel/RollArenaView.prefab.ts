/*
 * Lays out the screen of the duel ladder: sky and ground behind, the podium of the best, a panel
 * with league, reward and challenge button, and rows of controls above and below. Heights hang on
 * LADDERS_FOOT, PANEL_FOOT and PANEL, so the podium and the panel move with those shared numbers.
 * Texts, pictures and visibility that depend on the player are left to RollArenaView, which fills
 * the named nodes through its ui.
 */
import { box, col, holder, label, mask, prefab, row, sprite } from "#engine/prefab";
import { backButton, button, costButton, rewardStrip, roof, sideEntry, squareButton, textBar } from "#uikit/pieces";
import { PANEL_FOOT, podium } from "../arena/podium/parts";
import { LADDERS_FOOT, PANEL } from "./places";

/** The clouds' lower edge lies behind the panel. */
const SKY = LADDERS_FOOT - 76;

/**
 * Renaming a node without a leading underscore breaks RollArenaView, which reaches it by that
 * name. The ground is 8 higher than the sky's lower edge, so the two overlap without a gap. In the
 * panel the league and the prize are measured from the top, down to 262 + 142 = 404, but the
 * button from the bottom, up to 58 + 116 = 174: PANEL must stay at 578 or more to keep them apart.
 * Of claim and all, the view shows one at a time.
 */
export default prefab(
  "rollArena",
  { w: "fill", h: "fill" },
  {
    _ground: sprite("tex/duel/ground", { left: 0, right: 0, bottom: 0, h: SKY + 8, tiled: true }),
    _far: mask(
      { left: 0, right: 0, top: 0, bottom: SKY },
      { _sky: sprite("tex/duel/sky", { w: 720, h: 930, bottom: 0 }) },
    ),
    podium: podium({ bottom: LADDERS_FOOT }, "tex/duel/ladder"),
    _panel: box(
      { left: 8, right: 8, bottom: PANEL_FOOT, h: PANEL },
      {
        _paper: box({ pic: "tex/ui/panel/panel", left: 0, right: 0, top: 10, bottom: 0 }, {}),
        _league: row(
          { left: 28, right: 28, top: 72, h: 168, gap: 22 },
          {
            cap: sprite("", { w: 156, h: 161 }),
            _way: col(
              { w: "fill", gap: 10, align: "start" },
              {
                place: label("", "heading", { w: "fill", align: "left", fit: "shrink" }),
                way: textBar({ w: 456, color: "main", size: "L" }),
                next: label("", "side", { w: "fill", align: "left", fit: "shrink" }),
              },
            ),
          },
        ),
        _prize: row(
          { pic: "tex/ui/panel/inset", left: 24, right: 24, top: 262, h: 142, pad: 18, gap: 14 },
          {
            _words: col(
              { w: 178, gap: 4, align: "start" },
              {
                prize: label("", "body", { w: "fill", align: "left", fit: "shrink" }),
                from: label("", "side", { w: "fill", align: "left", fit: "shrink" }),
              },
            ),
            prizes: rewardStrip({ size: 84, most: 2.2 }),
            _between: holder({ w: "fill", h: 1 }),
            claim: button("领取", { color: "good", size: "S", w: 170 }),
            all: button("全部", { color: "second", size: "S", w: 170 }),
          },
        ),
        go: costButton({ w: 460, h: 116, bottom: 58 }),
        left: label("", "side", { w: 460, bottom: 24 }),
        _roof: roof(15, { top: 0 }),
      },
    ),
    _over: box(
      { w: "fill", h: "fill", safe: true },
      {
        _season: row(
          { pic: "tex/ui/pill/chip", left: 16, top: 70, w: 380, h: 52, pad: 8, gap: 8 },
          {
            _clock: sprite("tex/ui/icon/clock", { w: 40, h: 40 }),
            season: label("", "light", { w: "fill", align: "left", fit: "shrink" }),
          },
        ),
        rules: squareButton("tex/ui/icon/question", { color: "second", small: true, left: 406, top: 60, scale: 0.8 }),
        streets: button("邻街", { color: "second", size: "S", w: 200, right: 16, top: 58 }),
      },
    ),
    _foot: row(
      { left: 16, right: 16, bottom: 40, h: 112, gap: 5 },
      {
        close: backButton(),
        logs: sideEntry(),
        rewards: sideEntry(),
        team: sideEntry(),
        ranks: sideEntry(),
        shop: sideEntry(),
        _rest: holder({ w: "fill", h: 1 }),
      },
    ),
  },
);
