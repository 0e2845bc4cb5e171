import type { BattleResultRecord } from "../../sim/types";
import { RoundDuel } from "./RoundDuel";

/** Shows a match that is already decided: what the server stored of a round decides how the next one starts. */
export class BattleLogic_JWKOF_Creater extends RoundDuel {
  OnBattleEndReplay({ rounds = [] }: BattleResultRecord): void {
    const server = this.battleInfo.serverInfo!;
    const played = rounds.slice(0, server.battleRound);
    const { win, stat } = played.at(-1)!;
    const won = played.filter((round) => round.win).length;
    server.targetIndex = won;
    server.ownerIndex = played.length - won;
    this.carryOver(win, stat!);
  }
}
