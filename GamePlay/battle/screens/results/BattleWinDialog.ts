import { tab } from "#content/tab";
import { IconUtils } from "#uikit/IconUtils";
import type prefab from "./BattleWinDialog.prefab";
import { heroPicture, type ResultData, ResultDialog } from "./ResultDialog";

const COLUMNS = 4;
const PITCH = 144;
const MOST_LINES = 2.5;
/** Who celebrates when nobody else was there. */
const staff = [101, 102, 103];

export interface Victory extends ResultData {
  rewards?: readonly { id: number; count: number }[];
}

export class BattleWinDialog extends ResultDialog<typeof prefab, Victory> {
  protected override readonly sound = "sound/Common_win";

  /** Those who did most, the best in the middle. */
  protected override figures(): string[] {
    const heroes = [...(this.inData.result?.stat?.[0]?.hero ?? [])].sort((a, b) => b.damage - a.damage);
    const known = heroes.map(({ id }) => id).filter((id) => tab.heroBase[id]?.type === 1);
    return [...new Set([...known, ...staff])].slice(0, 3).map(heroPicture);
  }

  override oninit(): void {
    super.oninit();
    const { rewards = [] } = this.inData;
    const { rewards: cells } = this.panel;
    cells.visible = rewards.length > 0;
    cells.node.replace({ h: Math.min(Math.ceil(rewards.length / COLUMNS), MOST_LINES) * PITCH });
    void IconUtils;
  }
}
