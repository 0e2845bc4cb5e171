import { tab } from "#content/tab";
import { getModel } from "#main/ModelManager";
import { UserRecord } from "./UserRecord";

/** From this VIP level on, the next badge. */
const badges = [
  [13, 5],
  [10, 4],
  [7, 3],
  [4, 2],
] as const;
const OPEN = 1;

/** What the player's VIP level brings, and what of it still waits. */
export class UserVip extends UserRecord {
  getVipBgPath(level: number): string {
    const badge = badges.find(([from]) => level >= from)?.[1] ?? 1;
    return `tex/ui/icon1/icon20_${badge}/spriteFrame`;
  }
  /** Levels that the player has reached, without those whose pack is bought. */
  private unbought(from: number, to: number): number[] {
    const { buy = {} } = this.getVipData();
    const last = Math.min(to, this.getViplevel());
    return Array.from({ length: Math.max(last - from + 1, 0) }, (_, i) => from + i).filter((level) => !buy[level]);
  }
  /** A pack waits, unless the VIP button leads to an activity instead. */
  getVipRed(from = 1, to = this.getViplevel()): boolean {
    const level = this.getViplevel();
    const [activity] = tab.vip[level]?.jumpact ?? [];
    const leads =
      activity &&
      (getModel("ActivityModel").getActivtyOpenWithMainIcon(...activity) === OPEN || tab.vip[level + 1]?.jumpact);
    return !leads && this.unbought(from, to).length > 0;
  }
  /** Where the VIP button leads. */
  getVipJumpLevel(): number {
    const level = this.getViplevel();
    const { jump, jumpGift } = tab.vip[level] ?? {};
    return this.unbought(1, level).at(-1) ?? jump ?? jumpGift ?? level;
  }
  getVipTalentIds(): readonly number[] {
    return tab.vip[this.getViplevel()]?.privilege ?? [];
  }
}
