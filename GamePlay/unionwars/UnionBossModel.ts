import { tab } from "#content/tab";
import { BaseModel } from "#main/BaseModel";
import type { GuildBoss, SC_GuildBoss } from "#proto/gen/messages";

type State = Pick<SC_GuildBoss, "rank" | "stage">;

/** The bosses whom the guild wears down together, one after the other. */
export class UnionBossModel extends BaseModel<"born", Partial<GuildBoss>> {
  /** Asks before the best fight is repeated. */
  ShowSweepDialog = true;
  private state: Partial<State> = {};

  /** The player's best fight. */
  getData(): Partial<GuildBoss> {
    return this._baseData;
  }

  setEnterData({ rank, stage }: Partial<State>): void {
    this.state = { rank, stage };
  }
  /** After a fight, which may have brought the next boss. */
  updateEnterData(state: Partial<State>): void {
    const before = this.state.stage;
    this.setEnterData(state);
    const born = before && state.stage && before.stageId !== state.stage.stageId;
    this.reflashData(born ? "born" : undefined);
  }
  getEnterData(): Partial<State> {
    return this.state;
  }

  /** The one to fight; after the last one it is still that one. */
  getCurBossId(): number {
    const bosses = Object.keys(tab.ghboss).map(Number);
    const next = bosses.indexOf(this.state.stage?.stageId ?? 0) + 1;
    return bosses[next] ?? bosses.at(-1)!;
  }
  getStageBossHp(stageId: number): number {
    const { xt, w } = tab.ghboss[stageId]!;
    return xt * w;
  }
}
