import { format, I18N } from "#main/text";
import { itemName } from "#uikit/itemName";
import { setNumberShow } from "#uikit/numbers";

/** So many are named; of more the last place tells how many others there are. */
const MOST = 3;

/** What came in since the last time, until somebody reads it. */
export class Gains {
  private readonly counts = new Map<number, number>();

  get waits(): boolean {
    return this.counts.size > 0;
  }
  add(rewards: readonly { id: number; count: number }[]): void {
    for (const { id, count } of rewards) this.counts.set(id, (this.counts.get(id) ?? 0) + count);
  }
  /** In a line. */
  take(): string {
    const all = [...this.counts].map(([id, count]) => `+${setNumberShow(count)} ${itemName(id)}`);
    this.counts.clear();
    const named = all.length > MOST ? all.slice(0, MOST - 1) : all;
    const more = all.length - named.length;
    if (more) named.push(format(I18N("还有{0}样好东西"), more));
    return named.join("  ");
  }
}
