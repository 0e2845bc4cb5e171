// One of two who are about to meet.
import type { Clips } from "#engine/clip";
import type { Place } from "#engine/data";
import { box, col, label, piece, row, sprite } from "#engine/prefab";
import { figure } from "#uikit/pieces";

/** The reels have stopped: here they are. */
const lands: Clips = {
  land: {
    tracks: {
      who: {
        scale: [
          [0, 1.35],
          [0.2, 0.95, "quadIn"],
          [0.32, 1],
        ],
      },
    },
  },
};
const BAND = 470;

export const duelistKids = (side: "own" | "rival") => {
  const isOwn = side === "own";
  const align = isOwn ? "start" : "end";
  return {
    _band: sprite(`tex/duel/${side}`, { w: 720, h: BAND }),
    who: figure({ ...(isOwn ? { left: 6 } : { right: 6 }), w: 350, h: 470, bottom: 22 }),
    about: col(
      { ...(isOwn ? { right: 24 } : { left: 24 }), w: 340, gap: 12, align },
      {
        name: label("", "title", { w: "fill", align: isOwn ? "left" : "right", fit: "shrink" }),
        strength: box(
          { pic: "tex/ui/pill/night", h: 48 },
          {
            _line: row(
              { gap: 4, pad: 16 },
              { _flash: sprite("tex/ui/icon/power", { w: 34, h: 34 }), power: label("", "chip") },
            ),
          },
        ),
        _league: row({ gap: 8 }, { cap: sprite("", { w: 72, h: 74 }), points: label("", "powerBig") }),
      },
    ),
  };
};
export const duelist = (side: "own" | "rival", o: Place = {}) =>
  piece("Duelist", { w: 720, h: BAND, clips: lands, ...o } as Place, duelistKids(side));
