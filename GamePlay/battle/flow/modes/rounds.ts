// Matches over up to three rounds. The server's record holds the match; every round takes the next line-ups from it.
import { BattleEvent } from "../../sim/enums";
import { BattleInstance } from "../BattleInstance";

abstract class RoundMatch extends BattleInstance {
  protected get decided(): boolean {
    return !!this.server.winRound?.includes(2);
  }
  protected endRound(): void {
    this.Clear();
    this.inited = false;
  }
}

/** Goes on by itself, and reports the whole match. */
export class BattleInstance_JWDuel extends RoundMatch {
  protected override BattleEnd(): void {
    if (this.decided) return super.BattleEnd();
    this.endRound();
    this.later(1, () => this.Init(this.server));
  }
}

/** Shows a match of the past: the screen starts each round with what the server has stored of the last. */
export class BattleInstance_JWKOF extends RoundMatch {
  protected override BattleEnd(): void {
    if (!this.decided) {
      this.endRound();
      return this.tell(BattleEvent.NEXT_ROUND);
    }
    this.over = true;
    const { battleResult } = this.logic;
    this.tell(BattleEvent.END, battleResult!.win, battleResult);
  }
}
