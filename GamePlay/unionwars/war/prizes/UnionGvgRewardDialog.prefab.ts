import { box, col, holder, label, list, prefab, row, sprite } from "#engine/prefab";
import { bubble, button, closeButton, rewardStrip, sign, textBar, topTabs, unionBadge } from "#uikit/pieces";
import { rankRewardRow } from "#uikit/rankRewards";

/** Something to do: by the player, or by the whole guild. */
const task = box(
  { w: "fill", h: 104 },
  {
    card: box(
      { pic: "tex/ui/panel/card", w: "fill", h: 98 },
      {
        own: sprite("tex/ui/icon/fight", { left: 18, top: 18, w: 58, h: 58 }),
        badge: unionBadge(64, { left: 14, top: 14 }),
        ready: label("", "heading", { left: 92, top: 28, w: 380, align: "left", fit: "shrink" }),
        open: label("", "body", { left: 92, top: 12, w: 380, align: "left", fit: "shrink" }),
        progress: textBar({ left: 92, top: 50, w: 300 }),
        _end: row(
          { right: 12, h: 94, gap: 6 },
          {
            prizes: rewardStrip({ size: 70, most: 2.3 }),
            tick: sprite("tex/ui/mark/tick", { w: 54, h: 54 }),
          },
        ),
      },
    ),
  },
);
/** Above the lower edge: the board below the list. */
const FOOT = 146;
const below = { left: 16, right: 16, top: 572 } as const;

export default prefab(
  "unionGvg",
  { w: "fill", h: "fill" },
  {
    _ground: sprite("tex/war/street", { w: "fill", h: "fill", tiled: true }),
    _night: sprite("tex/war/night", { w: "fill", h: 60, top: 0, tiled: true }),
    _all: box(
      { w: "fill", h: "fill", safe: true },
      {
        _lunch: sprite("tex/war/lunch", { w: 720, h: 522, top: -48 }),
        _says: bubble(
          { left: 96, top: 76, w: 204, h: 96, tail: "down", tailAt: 30 },
          { _words: label("多吃点，锅里还有", "body", { left: 16, right: 16 }) },
        ),
        tabs: topTabs(["今天", "本赛季"], { left: 16, right: 16, w: 688, top: 488 }),
        today: box(
          { w: "fill", h: "fill" },
          {
            tasks: list({ ...below, bottom: FOOT + 20 }, task),
            _foot: sprite("tex/war/night", { left: 0, right: 0, bottom: -60, h: FOOT + 60, tiled: true }),
            _beam: sprite("tex/war/shelf", { bottom: FOOT - 14, w: 720, h: 34 }),
            sum: rewardStrip({ left: 10, bottom: -6, size: 92, most: 2 }),
            all: button("一键领取", { size: "L", right: 16, bottom: 4, w: 460 }),
          },
        ),
        season: col(
          { ...below, bottom: 0, gap: 14 },
          {
            rows: list({ w: "fill", h: "fill" }, rankRewardRow),
            tip: label("", "scene", { w: "fill", fit: "shrink" }),
            _own: row(
              { pic: "tex/ui/panel/lord", w: "fill", h: 112, pad: 18, gap: 14 },
              {
                place: label("", "heading", { w: 190, align: "left", fit: "shrink" }),
                _between: holder({ w: "fill", h: 1 }),
                mine: rewardStrip({ size: 72, most: 4 }),
                nothing: label("", "side", { w: 340, align: "left", fit: "shrink" }),
              },
            ),
          },
        ),
        _sign: sign("商会战奖励", { top: -10 }),
        close: closeButton({ right: 16, top: -6 }),
      },
    ),
  },
);
