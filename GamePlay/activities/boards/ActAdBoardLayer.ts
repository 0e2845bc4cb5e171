/*
 * Fills the notice page from the poster row that the activity's first task names, and hides the
 * button.
 */
import { tab } from "#content/tab";
import { NoticeLayer } from "./NoticeLayer";

const POSTER = { w: 698, h: 348 };

/** A poster for what begins tomorrow. */
export class ActAdBoardLayer extends NoticeLayer {
  override oninit(): void {
    super.oninit();
    const { imgResource, modeType } = tab.adShow[this.row.task![0]!]!;
    // `modeType` picks the column: with 2, the three lines come from `text2`.
    const [head, about, joke] = [1, 2, 3].map((line) => tab.adShowText[line]?.[`text${modeType}`]);
    this.ui.banner.pic = imgResource;
    // From wall to wall.
    this.ui.banner.node.replace(POSTER);
    this.ui.go.visible = false;
    this.tell({ head, about, joke });
  }
}
