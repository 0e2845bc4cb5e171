import { tab } from "#content/tab";
import { NoticeLayer } from "./NoticeLayer";

/** A poster for what begins tomorrow. */
export class ActAdBoardLayer extends NoticeLayer {
  override oninit(): void {
    super.oninit();
    const { imgResource, modeType } = tab.adShow[this.row.task![0]!]!;
    const [head, about, joke] = [1, 2, 3].map((line) => tab.adShowText[line]?.[`text${modeType}`]);
    this.ui.banner.pic = imgResource;
    this.ui.go.visible = false;
    this.tell({ head, about, joke });
  }
}
