import { Piece } from "#engine/build";
import type { Names } from "#engine/prefab";
import { stopTweens, tween } from "#engine/tween";
import { getModel } from "#main/ModelManager";
import { setHeadPicByAvatarInfo } from "#uikit/icons/head";
import { playerName } from "#uikit/playerName";
import { lookAtDuelist } from "#uikit/players";
import type { contenderKids } from "./parts";

/** Whoever is out can still be recognized. */
const OUT = 184;
/** How long the way through the noodle takes, in seconds, and how much of it is seen. */
const [PULL, FROM] = [0.4, 150];

/** One side of a match of the brackets. */
export class Contender extends Piece<Names<typeof contenderKids>> {
  private id: number | undefined;

  /** 0: not known yet. `winner` of the match: 0 until it is over. `pulled`: whoever is new comes before everybody's eyes. */
  show(id: number, winner: number, pulled: boolean): void {
    const { ui } = this;
    const card = getModel("RollWarModel").getPlayerInfo(id);
    const [won, lost] = [!!winner && id === winner, !!winner && id !== winner];
    const isMe = !!id && id === getModel("UserModel").getUserId();
    ui.line.visible = won || isMe;
    ui.line.pic = isMe ? "tex/ui/championship/own" : "tex/ui/championship/won";
    setHeadPicByAvatarInfo(ui.head, card?.avatarInfo);
    ui.head.visible = !!id;
    ui.head.onTap(() => lookAtDuelist(id));
    ui.head.node.opacity = ui.name.node.opacity = lost ? OUT : 255;
    ui.plaster.visible = lost;
    ui.crown.visible = won;
    ui.name.text = id ? playerName(card?.name ?? "") : "?";
    if (pulled && id && this.id === 0) this.arrive();
    this.id = id;
  }
  private arrive(): void {
    const { node } = this.ui.who;
    stopTweens(node);
    node.x = -FROM;
    node.opacity = 0;
    tween(node).to(PULL, { x: 0, opacity: 255 }, "quadOut").start();
  }
}
