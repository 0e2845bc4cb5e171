import { Piece } from "#engine/build";
import type { Names } from "#engine/prefab";
import { I18N } from "#main/text";
import type { PlayerCard } from "#net/HttpUtils";
import { setHeadPicByAvatarInfo } from "#uikit/icons/head";
import { lookAtDuelist } from "#uikit/players";
import { nameOf } from "../../arena/playerNames";
import type { somebodyKids } from "./parts";

/** One of two who met or will meet. Whoever is not known yet has a face that everybody has. */
export class Somebody extends Piece<Names<ReturnType<typeof somebodyKids>>> {
  show(card: PlayerCard | undefined, won?: boolean, hasBet = false): void {
    const { ui } = this;
    ui.name.text = card ? nameOf(card) : "";
    setHeadPicByAvatarInfo(ui.head, card?.avatarInfo, true);
    ui.head.onTap(() => lookAtDuelist(card?.uid));
    ui.won.visible = won !== undefined;
    ui.won.pic = won ? "tex/ui/pill/green" : "tex/ui/pill/red";
    ui.wonWord.text = won === undefined ? "" : I18N(won ? "赢了" : "输了");
    ui.bet.visible = hasBet;
  }
}
