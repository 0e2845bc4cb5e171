// What a fight against the guild's boss shows besides what all battles do.
import type { Place } from "#engine/data";
import { bar, box, col, label, piece, row, sprite } from "#engine/prefab";
import { playerHead } from "#uikit/pieces";

const bite = () =>
  box(
    { w: "fill", h: 36 },
    {
      before: bar("tex/ui/bar/mainL", { w: "fill", h: 36, back: "tex/ui/bar/troughL" }),
      left: bar("tex/ui/bar/dangerL", { w: "fill", h: 36 }),
      percent: label("", "onBar", { w: 120 }),
    },
  );
export const bossTollKids = {
  _row: row(
    { w: "fill", gap: 18 },
    {
      head: playerHead({ w: 96, h: 96 }),
      _life: col(
        { w: "fill", gap: 8, align: "start" },
        { name: label("", "heading", { w: "fill", fit: "cut", align: "left" }), _bar: bite() },
      ),
    },
  ),
};
/** A boss, and the bite that the last fight took out of its life. */
export const bossToll = (o: Place = {}) => piece("BossToll", { w: 590, h: 100, ...o }, bossTollKids);

const counter = { pic: "tex/ui/pill/night", h: 48, gap: 6, pad: 16 } as const;
/** Below the boss's bar: what this fight has taken from it so far, and how much it rages. */
export const fightCounters = () =>
  box(
    { w: "fill", h: "fill", safe: true },
    {
      _counters: row(
        { right: 12, top: 118, gap: 10 },
        {
          rage: row(
            { ...counter, hidden: true },
            { _fire: sprite("tex/ui/icon/fire", { w: 36, h: 36 }), rageCount: label("", "chip") },
          ),
          _toll: row({ ...counter }, { _fist: sprite("tex/ui/icon/fight", { w: 36, h: 36 }), toll: label("", "chip") }),
        },
      ),
    },
  );
