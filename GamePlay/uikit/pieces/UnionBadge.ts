import { Piece } from "#engine/build";
import type { Names } from "#engine/prefab";
import type { unionBadgeKids } from "../parts/badges";
import { UIUtils } from "../UIUtils";

export class UnionBadge extends Piece<Names<typeof unionBadgeKids>> {
  show(avatar = 0, flag = 0): void {
    this.visible = avatar > 0;
    UIUtils.setUnionHead(this.ui, avatar, flag);
  }
}
