import { tab } from "#content/tab";
import { IconUtils } from "#uikit/IconUtils";
import type prefab from "./BattleWinDialog.prefab";
import { heroPicture, type ResultData, ResultDialog } from "./ResultDialog";

const slots = ["a", "b", "c", "d"] as const;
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
    const { rewards: lines } = this.panel;
    const starts = Array.from({ length: Math.ceil(rewards.length / slots.length) }, (_, i) => i * slots.length);
    lines.visible = rewards.length > 0;
    lines.node.replace({ h: Math.min(starts.length, MOST_LINES) * PITCH });
    lines.show(starts, (cells, start) => {
      for (const [i, slot] of slots.entries()) {
        const reward = rewards[start + i];
        cells[slot].visible = !!reward;
        if (reward) IconUtils.updateItem(cells[slot], { itemId: reward.id, count: reward.count, click: 4 });
      }
    });
  }
}
