import type { Price } from "#content/tables/items/itemBuy";
import { TalentType } from "#content/talents";
import { BaseModel } from "#main/BaseModel";
import { getModel } from "#main/ModelManager";
import type { GuildBoss, SC_GuildBoss } from "#proto/gen/messages";
import { SystemUtils } from "#shared/SystemUtils";
import { talentValue } from "#shared/talentValue";
import { bossAfter, bossIds, isLast, lifeOf, prizeFor, TRIES, type Tries, triesOf } from "./chain";

type State = Pick<SC_GuildBoss, "rank" | "stage">;

/** The bosses whom the guild wears down together, one after the other. */
export class UnionBossModel extends BaseModel<"born", Partial<GuildBoss>> {
  /** Asks before the best fight is repeated. */
  ShowSweepDialog = true;
  /** All of them in their order, and the place of each, from 0. */
  readonly GhbossKeys: readonly number[] = bossIds();
  readonly GhbossIds: { readonly [id: number]: number } = Object.fromEntries(this.GhbossKeys.map((id, i) => [id, i]));
  private state: Partial<State> = {};

  /** It comes whole. Whoever tells it tells more, and announces that. */
  override baseUpdate(record: Partial<GuildBoss>): void {
    this._baseData = record;
  }
  /** The player's best fight. */
  getData(): Partial<GuildBoss> {
    return this._baseData;
  }
  /** What it did to the present boss; 0 when it was against another one. */
  get best(): number {
    const { stageId, maxHp = 0 } = this.getData();
    return stageId === this.getCurBossId() ? maxHp : 0;
  }

  // ---- the state of the chain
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
  /** Somebody else brought it down. */
  setNotifyData(state: Partial<State>): void {
    this.setEnterData(state);
    this.reflashData("born");
  }
  getEnterData(): Partial<State> {
    return this.state;
  }

  getPassBossId(): number {
    return this.state.stage?.stageId ?? 0;
  }
  /** The one to fight; after the last one it is still that one. */
  getCurBossId(): number {
    return bossAfter(this.getPassBossId());
  }
  /** All are beaten. */
  getStageIsEnd(): boolean {
    return isLast(this.getPassBossId());
  }
  getStageBossHp(stageId: number): number {
    return lifeOf(stageId);
  }
  /** Hit points that the present one still has. */
  get left(): number {
    return this.getStageIsEnd() ? 0 : lifeOf(this.getCurBossId()) - (this.state.stage?.hp ?? 0);
  }
  getStageRankReward(stageId: number, rank: number): readonly Price[] | undefined {
    return prizeFor(stageId, rank);
  }

  // ---- the player's tries
  get tries(): Tries {
    return triesOf(getModel("RefreshModel").getDataByRefreshId(TRIES), talentValue(TalentType.BossTries));
  }
  getRedPoint(): boolean {
    return SystemUtils.isOpen("unionBoss") && !isLast(this.getData().stageId ?? 0) && this.tries.left > 0;
  }
}
