import { Piece } from "#engine/build";
import type { Names } from "#engine/prefab";
import type { playerHeadKids } from "../parts/cells";

export class PlayerHead extends Piece<Names<typeof playerHeadKids>> {
  /** `url`: a picture from elsewhere, which shows instead of the face once it is there. */
  show(o: { face: string; url?: string; frame?: string; title?: string }): void {
    const { face, worn, title } = this.ui;
    face.pic = o.face;
    face.url = o.url ?? "";
    worn.visible = !!o.frame;
    worn.pic = o.frame ?? "";
    title.visible = !!o.title;
    title.pic = o.title ?? "";
  }
}
