// What places on a ladder are worth, as rows of a list: the player's own stands out.
import type { RankReward } from "#content/ranges";
import { box, holder, label, row, sprite, type Ui } from "#engine/prefab";
import { rewardStrip } from "./pieces";

const MEDALS = 3;

export const rankRewardRow = box(
  { w: "fill", h: 112 },
  {
    worth: row(
      { pic: "tex/ui/panel/card", w: "fill", h: 104, pad: 14, gap: 14 },
      {
        _place: box(
          { w: 120, h: 78 },
          { medal: sprite("", { w: 76, h: 78 }), places: label("", "heading", { w: 120, fit: "shrink" }) },
        ),
        _between: holder({ w: "fill", h: 1 }),
        prizes: rewardStrip({ size: 72, most: 5 }),
      },
    ),
  },
);

/**
 * Both ends count: 4 and 10 are within 4 to 10. A rank of 0 or below is within no range, whatever
 * its first place.
 */
export const isWithin = ({ range: [first, last] }: RankReward, rank: number): boolean =>
  rank > 0 && first <= rank && rank <= last;
/**
 * Whole-number keys come out in ascending order, so the rows follow their ids and not the order
 * they were written in.
 */
export const rewardsOf = (table: { [id: number]: RankReward | undefined }): RankReward[] =>
  Object.values(table).map((row) => row!);

export function fillRankReward(cell: Ui<typeof rankRewardRow>, reward: RankReward, rank: number): void {
  const [first, last] = reward.range;
  const alone = first === last;
  cell.worth.pic = `tex/ui/panel/${isWithin(reward, rank) ? "lord" : "card"}`;
  // Only a single place among the first three has a medal; a range such as 1-3 shows as text
  // alone.
  cell.medal.visible = alone && first <= MEDALS;
  // The limit keeps the picture's name at medal3 for later places, where the medal is hidden
  // anyway.
  cell.medal.pic = `tex/ui/arena/medal${Math.min(first, MEDALS)}`;
  // [4, 4] becomes 4, and [4, 10] becomes 4-10.
  cell.places.text = alone ? first : `${first}-${last}`;
  cell.prizes.show(reward.reward);
}
