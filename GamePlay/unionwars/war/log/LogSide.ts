/*
 * Fills one half of a row in the battle log with a fighter, their post and what the fight brought.
 * It only draws what it is handed: the dialog works out the winner, the points and their colour,
 * and calls `show` for each side of a fight.
 */
import { Piece } from "#engine/build";
import type { Names } from "#engine/prefab";
import { Lang } from "#main/text";
import { setHeadPicByAvatarInfo } from "#uikit/icons/head";
import { setPowerNumberShow } from "#uikit/numbers";
import { playerName } from "#uikit/playerName";
import { lookAt } from "#uikit/players";
import { postRow, type UnionGvgPost } from "../posts";
import type { Fighter } from "../UnionGvgModel";
import type { logSideKids } from "./parts";

interface Look {
  fighter: Fighter;
  post: UnionGvgPost;
  won: boolean;
  /** What it brought their guild; `good` for the player's own. */
  points: number;
  /**
   * Sets the colour apart from the sign: the log passes `ours > 0` for the own side, but `!won`
   * for the other.
   */
  good: boolean;
}

export class LogSide extends Piece<Names<ReturnType<typeof logSideKids>>> {
  show({ fighter, post, won, points, good }: Look): void {
    const { ui } = this;
    setHeadPicByAvatarInfo(ui.head, fighter.avatarInfo);
    ui.head.onTap(() => lookAt(fighter.id));
    ui.result.pic = won ? "tex/war/won" : "tex/war/lost";
    // The log may know no more of a fighter than the id; the name is then empty and the power 0.
    ui.name.text = playerName(fighter.name ?? "");
    ui.power.text = setPowerNumberShow(fighter.power ?? 0);
    ui.post.text = Lang(postRow(post).name);
    ui.pill.pic = `tex/war/post/${post}`;
    // Negating first drops the hyphen in favour of a real minus sign: -3 becomes “−3”, 5 becomes
    // “+5”, and 0 becomes “+0”.
    ui.points.text = points < 0 ? `−${-points}` : `+${points}`;
    ui.points.style = good ? "gain" : "lack";
  }
}
