/*
 * Fills the plates of the two finalists and the smaller ones of the match for third place from
 * player cards. Both kinds take an undefined card for a player not known yet, show "?" and get no
 * tap. They can be shown again and again, as each call sets everything anew.
 */
import { Piece } from "#engine/build";
import type { Names } from "#engine/prefab";
import { getModel } from "#main/ModelManager";
import { I18N } from "#main/text";
import type { PlayerCard } from "#net/HttpUtils";
import { setHeadPicByAvatarInfo } from "#uikit/icons/head";
import { setPowerNumberShow } from "#uikit/numbers";
import { lookAtDuelist } from "#uikit/players";
import { nameOf } from "../../arena/playerNames";
import type { finalistKids, thirdKids } from "./parts";

/** A finalist's plate; the player's own is yellow. */
export class Finalist extends Piece<Names<ReturnType<typeof finalistKids>>> {
  /**
   * The plate's picture from the prefab, read in `ready` before `show` can replace it, and put
   * back for other players.
   */
  private ground = "";

  override ready(): void {
    this.ground = this.ui.plate.pic;
  }
  /** `odds`: while this match takes bets. */
  show(card: PlayerCard | undefined, odds?: number): void {
    const { ui } = this;
    const isMe = !!card && card.uid === getModel("UserModel").getUserId();
    ui.plate.pic = isMe ? "tex/ui/championship/ownName" : this.ground;
    ui.name.text = card ? nameOf(card) : "?";
    ui.strength.visible = !!card;
    ui.power.text = setPowerNumberShow(card?.power ?? 0);
    // Compared with undefined, so odds of 0 would still be shown.
    ui.odds.visible = odds !== undefined;
    if (odds !== undefined) ui.odds.show(odds);
    this.onTap(card && (() => lookAtDuelist(card.uid)));
  }
}

/** Who plays for third place, and how it ended. */
export class ThirdPlace extends Piece<Names<ReturnType<typeof thirdKids>>> {
  show(card: PlayerCard | undefined, won: boolean | undefined): void {
    const { ui } = this;
    setHeadPicByAvatarInfo(ui.head, card?.avatarInfo, true);
    ui.head.onTap(card && (() => lookAtDuelist(card.uid)));
    ui.name.text = card ? nameOf(card) : "?";
    // Undefined means not played yet: the mark is hidden, and the losing look set below stays
    // unseen.
    ui.mark.visible = won !== undefined;
    ui.mark.pic = won ? "tex/ui/pill/green" : "tex/ui/pill/red";
    ui.won.text = I18N(won ? "赢了" : "输了");
  }
}
