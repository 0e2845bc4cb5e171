import { box, col, holder, label, list, prefab, row, sprite } from "#engine/prefab";
import {
  bubble,
  button,
  closeButton,
  playerHead,
  rewardStrip,
  sign,
  textBar,
  topTabs,
  unionBadge,
} from "#uikit/pieces";
import { rankRewardRow } from "#uikit/rankRewards";

/** Something to do: by the player, whose face it bears, or by the whole guild. */
const task = box(
  { w: "fill", h: 152 },
  {
    card: box(
      { pic: "tex/ui/panel/card", w: "fill", h: 144 },
      {
        head: playerHead({ left: 18, top: 14, w: 60, h: 60 }),
        badge: unionBadge(62, { left: 16, top: 12 }),
        what: label("", "body", { left: 92, top: 24, w: 400, align: "left", fit: "shrink" }),
        progress: textBar({ left: 18, top: 92, w: 290 }),
        prizes: rewardStrip({ left: 318, top: 52, size: 66, most: 2.3 }),
        take: button("领取", { right: 16, top: 26, w: 160 }),
        later: sprite("tex/ui/icon/clock", { right: 62, top: 40, w: 64, h: 64 }),
        taken: sprite("tex/ui/mark/tick", { right: 54, top: 34, w: 80, h: 80 }),
      },
    ),
  },
);
const below = { left: 16, right: 16, top: 588, bottom: -30 } as const;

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
        tabs: topTabs(["今天", "本赛季"], { left: 16, right: 16, w: 688, top: 500 }),
        tasks: list(below, task),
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
