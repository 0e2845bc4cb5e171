import { BaseModel } from "#main/BaseModel";
import type { Arena, ArenaOpponent, PeakOpponent, RankEntry, RankPage } from "#proto/gen/messages";
import { BattleMode } from "../../battle/sim/enums";

/** What a field told when the player came in: the own entry, and who can be fought. */
interface Field<Rival> {
  me?: Partial<RankEntry>;
  chaps?: Partial<Rival>[];
}
export type ArenaMode = BattleMode.Arena | BattleMode.ArenaPeak;

/** The player in the arena: in the own street, and among the best of the city. */
export class ArenaModel extends BaseModel<undefined, Partial<Arena>> {
  private street: Field<ArenaOpponent> = {};
  private city: Field<PeakOpponent> = {};
  private battleMode: ArenaMode = BattleMode.Arena;

  getData(): Partial<Arena> {
    return this._baseData;
  }

  setEnterData({ ranks }: { ranks?: Partial<RankPage> }): void {
    this.street = { me: ranks?.me ?? {} };
  }
  setChapsData(chaps: Partial<ArenaOpponent>[]): void {
    this.street = { ...this.street, chaps };
  }
  getEnterData(): Field<ArenaOpponent> {
    return this.street;
  }
  setCurRank(rank: number): void {
    this.street = { ...this.street, me: { ...this.street.me, rank } };
  }
  getCurRank(): number {
    return this.street.me?.rank ?? 0;
  }

  setPeakEnterData({ ranks, chaps }: { ranks?: Partial<RankPage>; chaps?: Partial<PeakOpponent>[] }): void {
    this.city = { me: ranks?.me, chaps };
  }
  getPeakEnterData(): Field<PeakOpponent> {
    return this.city;
  }
  getPeakRank(): number {
    return this.city.me?.rank ?? 0;
  }

  /** Of the next battle. */
  setArenaBattleMode(mode: ArenaMode): void {
    this.battleMode = mode;
  }
  getArenaBattleMode(): ArenaMode {
    return this.battleMode;
  }
}
