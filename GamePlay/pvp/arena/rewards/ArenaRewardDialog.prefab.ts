import { col, holder, label, list, row } from "#engine/prefab";
import { button, dialog, rewardStrip, topTabs, wares } from "#uikit/pieces";
import { rankRewardRow } from "#uikit/rankRewards";

const extra = <N extends string, M extends string>(words: N, prizes: M) =>
  row({ w: "fill", h: 96, gap: 12 }, {
    [words]: label("", "side", { w: 210, align: "left" }),
    [prizes]: rewardStrip({ size: 68, most: 4.4 }),
  } as Record<N, ReturnType<typeof label>> & Record<M, ReturnType<typeof rewardStrip>>);

export default dialog(
  "arena",
  "",
  {
    tabs: topTabs(["", ""]),
    extras: col(
      { pic: "tex/ui/panel/inset", w: "fill", pad: 12, gap: 0, hidden: true },
      { _street: extra("forAll", "treat"), _champion: extra("forOne", "keeps") },
    ),
    rows: list({ w: "fill", h: 560 }, rankRewardRow),
    tip: label("", "side", { w: "fill" }),
    own: row(
      { pic: "tex/ui/panel/lord", w: "fill", h: 112, pad: 18, gap: 14 },
      {
        place: label("", "heading", { w: 130, align: "left", fit: "shrink" }),
        _between: holder({ w: "fill", h: 1 }),
        mine: rewardStrip({ size: 72, most: 4.6 }),
        nothing: label("", "side", { w: 260, align: "left" }),
        go: button("去挑战", { size: "S", w: 150 }),
      },
    ),
  },
  { stall: "belt", goods: { wares: wares() } },
);
