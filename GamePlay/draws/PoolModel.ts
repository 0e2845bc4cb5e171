import type { Table } from "#content/tab";
import { BaseModel } from "#main/BaseModel";

type Counts<R> = Partial<Omit<R, "drawId">>;

/** What the server counts of each pool where something is drawn. */
export abstract class PoolModel<R extends { drawId?: number; times?: number }> extends BaseModel<undefined> {
  private counts: { [pool: number]: Counts<R> } = {};

  protected abstract get pools(): Table<{ id: number; main: number }>;

  /** A record replaces the old one of its pool; what pools share lies over it. Others stay as they are. */
  protected merge(records: readonly R[], shared: { [main: number]: Counts<R> }): void {
    for (const { id, main } of Object.values(this.pools).map((row) => row!)) {
      const fresh = records.filter(({ drawId }) => drawId === id).at(-1);
      this.counts[id] = { ...(fresh ?? this.counts[id]), ...shared[main] } as Counts<R>;
    }
    this.reflashData();
  }
  protected forget(): void {
    this.counts = {};
  }

  getDataById(pool: number): Counts<R> {
    return this.counts[pool] ?? {};
  }
  /** Draws ever made there. */
  getDrawCardNumById(pool: number): number {
    return this.getDataById(pool).times ?? 0;
  }
}
