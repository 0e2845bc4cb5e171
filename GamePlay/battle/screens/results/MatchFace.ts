import { Piece } from "#engine/build";
import type { Names } from "#engine/prefab";
import { tween } from "#engine/tween";
import type { AvatarInfo } from "#proto/gen/messages";
import { IconUtils } from "#uikit/IconUtils";
import type { matchFaceKids } from "./matchParts";

interface FaceLook {
  avatarInfo?: Partial<AvatarInfo>;
  wins: boolean;
  /** What becomes of this one, in a word. */
  stamp?: string;
  /** -1 to the left, 1 to the right: how crown and stamp lean. */
  turn: -1 | 1;
}
/** Seconds until the stamp comes, and until it is down. */
const [PAUSE, DOWN] = [1, 0.2];
const [CROWN_LEANS, STAMP_LEANS] = [16, 6];

export class MatchFace extends Piece<Names<typeof matchFaceKids>> {
  show({ avatarInfo, wins, stamp, turn }: FaceLook): void {
    const { head, crown, stamp: paper, word } = this.ui;
    IconUtils.setHeadPicByAvatarInfo(head, avatarInfo, true, true);
    crown.visible = wins;
    crown.node.angle = -CROWN_LEANS * turn;
    word.text = stamp ?? "";
    if (!stamp) return;
    const { node } = paper;
    node.angle = STAMP_LEANS * turn;
    node.scale = 2.2;
    tween(this.node)
      .delay(PAUSE)
      .call(() => {
        paper.visible = true;
        tween(node).to(DOWN, { scale: 1 }, "quadIn").start();
      })
      .start();
  }
}
