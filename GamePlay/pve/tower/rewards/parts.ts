import { box, col, label, list, row, sprite } from "#engine/prefab";
import { button, named, rewardStrip, textBar } from "#uikit/pieces";

const goal = box(
  { w: "fill", h: 156 },
  {
    card: row(
      { pic: "tex/ui/panel/card", w: "fill", h: 146, pad: 14, gap: 10 },
      {
        _about: col(
          { w: "fill", gap: 0, align: "start" },
          {
            name: label("", "body", { w: "fill", fit: "shrink", align: "left" }),
            rewards: rewardStrip({ size: 70, most: 4 }),
          },
        ),
        _end: col(
          { w: 140, gap: 10 },
          {
            take: button("领取", { size: "S", w: 140 }),
            state: label("", "side", { w: 136, fit: "shrink" }),
            progress: textBar({ w: 130, size: "S" }),
          },
        ),
      },
    ),
  },
);
/** Rewards for floors, one below the other. */
export const goalList = (h: number) => list({ w: "fill", h, gap: 2 }, goal);

const camps = { 1: "street", 2: "kungfu", 3: "trend", 4: "travel" } as const;
/** How far somebody has come in a camp's tower. */
export const campProgress = <N extends keyof typeof camps>(n: N) =>
  col(
    { w: "fill", gap: 6 },
    {
      _icon: sprite(`tex/ui/icon/${camps[n]}`, { w: 64, h: 64 }),
      ...named(`camp${n}`, textBar({ w: 132, size: "M" })),
    },
  );
