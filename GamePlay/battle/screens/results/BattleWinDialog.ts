/*
 * Gives the shared result dialog its sound of victory and the pictures of three heroes, the first
 * for the middle, then left and right.
 */
import { tab } from "#content/tab";
import type { Prefab } from "#engine/prefab";
import { heroPicture } from "#uikit/icons/heroPicture";
import type prefab from "./BattleWinDialog.prefab";
import { type ResultData, ResultDialog } from "./ResultDialog";

/** Who celebrates when nobody else was there. */
const staff = [101, 102, 103];

export class BattleWinDialog<
  P extends Prefab<any, any> = typeof prefab,
  D extends ResultData = ResultData,
> extends ResultDialog<P, D> {
  override readonly sound = "sound/win";

  /** Those who did most, the best in the middle. */
  protected override figures(): string[] {
    const { result, mine = 0 } = this.inData;
    // Sorted as a copy, since `sort` works in place and would reorder the heroes in the battle
    // record itself.
    const heroes = [...(result?.stat?.[mine]?.hero ?? [])].sort((a, b) => b.damage - a.damage);
    const known = heroes.map(({ id }) => id).filter((id) => tab.heroBase[id]?.type === 1);
    // The staff fill the places left over, and the Set drops repeats: 102 alone becomes 102, 101,
    // 103.
    return [...new Set([...known, ...staff])].slice(0, 3).map(heroPicture);
  }
}
