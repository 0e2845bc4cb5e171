import { Piece } from "#engine/build";
import type { Names } from "#engine/prefab";
import type { WarRollPair } from "#proto/gen/messages";
import { showDuel } from "../../showDuel";
import type { matchCardKids } from "./parts";

type Pair = Partial<WarRollPair>;
/** How it went, round by round. */
export function watchAgain({ battleId, player1, player2, score1, score2 }: Pair): void {
  const attacker = { playerId: player1, score: score1 } as { playerId: number };
  showDuel({ battleId, attacker, defender: { playerId: player2, score: score2 } as typeof attacker });
}

/** A match of the brackets: a tap says how it went, a tap on a head who that is. */
export class MatchCard extends Piece<Names<typeof matchCardKids>> {
  show(pair: Pair = {}, pulled = false): void {
    const { ui } = this;
    const { player1 = 0, player2 = 0, winner = 0 } = pair;
    ui.first.show(player1, winner, pulled);
    ui.second.show(player2, winner, pulled);
    ui.state.visible = !!player1;
    ui.state.pic = winner ? "tex/ui/championship/again" : "tex/ui/championship/soon";
    this.onTap(winner ? () => watchAgain(pair) : undefined);
  }
}
