import { Piece } from "#engine/build";
import type { Names } from "#engine/prefab";
import { getModel } from "#main/ModelManager";
import type { WarRollPair } from "#proto/gen/messages";
import { setHeadPicByAvatarInfo } from "#uikit/icons/head";
import { playerName } from "#uikit/playerName";
import { lookAtDuelist } from "#uikit/players";
import { showDuel } from "../../showDuel";
import type { matchCardKids } from "./parts";

const OUT = 90;
const GOLD = "#B06A00";

/** A match of the brackets: a tap shows it again, a tap on a head tells who that is. */
export class MatchCard extends Piece<Names<typeof matchCardKids>> {
  show({ player1 = 0, player2 = 0, winner = 0, battleId, score1 = 0, score2 = 0 }: Partial<WarRollPair> = {}): void {
    const { ui } = this;
    const me = getModel("UserModel").getUserId();
    for (const [line, head, name, id] of [
      [ui.line1, ui.head1, ui.name1, player1],
      [ui.line2, ui.head2, ui.name2, player2],
    ] as const) {
      const card = getModel("RollWarModel").getPlayerInfo(id);
      line.node.opacity = winner && id !== winner ? OUT : 255;
      setHeadPicByAvatarInfo(head, card?.avatarInfo);
      head.visible = !!id;
      head.onTap(() => lookAtDuelist(id));
      name.text = id ? playerName(card?.name ?? "") : "?";
      name.color = id === me ? GOLD : undefined;
    }
    ui.state.visible = !!player1;
    ui.state.pic = winner ? "tex/ui/icon/camera" : "tex/ui/icon/hourglass";
    const attacker = { playerId: player1, score: score1 };
    const replay = () => showDuel({ battleId, attacker, defender: { playerId: player2, score: score2 } });
    this.onTap(winner ? replay : undefined);
  }
}
