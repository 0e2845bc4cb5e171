/*
 * Pages through the rows it was opened with, using one set of nodes for all of them. `at` is the
 * only state: show() draws the row it points to, and the first button moves it on or closes the
 * dialog after the last row. The list must hold at least one row, since oninit draws the first at
 * once.
 */
import { tab } from "#content/tab";
import type { AdShow } from "#content/tables/shell/adShow";
import { BaseDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, I18N, Lang } from "#main/text";
import { DateTool } from "#shared/DateTool";
import { SystemUtils } from "#shared/SystemUtils";
import type prefab from "./AdShowDialog.prefab";

interface Shown {
  adShowData: readonly AdShow[];
  /** Before it leads elsewhere. */
  callNextBack?: () => void;
}
/** Days, if any, then hours, minutes and seconds. */
const LONG = 5;

/** What is new on the street, one board after the other. */
export class AdShowDialog extends BaseDialog<typeof prefab, Shown> {
  private at = 0;

  private get row(): AdShow {
    return this.inData.adShowData[this.at]!;
  }
  override oninit(): void {
    this.ui.showNextNode.onTap(() => this.showNext());
    this.ui.btnJump.onTap(() => this.jump());
    this.delayCall(1000, () => this.refreshTime());
    this.show();
  }
  private show(): void {
    const { row } = this;
    const { picture, name, text, joke, showNextNode, btnJump } = this.ui;
    picture.pic = row.imgResource;
    // The table is turned on its side: rows 1, 2 and 3 hold name, text and joke, and modeType
    // picks the column, so modeType 2 reads `text2` of each.
    for (const [i, line] of [name, text, joke].entries())
      line.text = Lang(tab.adShowText[i + 1]?.[`text${row.modeType}`] ?? "");
    showNextNode.text = this.at < this.inData.adShowData.length - 1 ? I18N("下一张") : I18N("知道了");
    btnJump.visible = !!(row.jumpSystem || row.jumpAct);
    this.refreshTime();
    // Counted when drawn, not when listed, so a board the player never reached keeps its showing
    // for today. isDue asks for the count only when showType is not 1.
    if (row.showType === 2) getModel("AdShowModel").count(row);
  }
  private refreshTime(): void {
    const { timeLab } = this.ui;
    // Set for every row, because the node may still show the countdown of the board before.
    timeLab.visible = !!this.row.countDown;
    if (!timeLab.visible) return;
    const left = getModel("AdShowModel").timeLeft(this.row);
    timeLab.text = left > 0 ? format(I18N("{0}后结束"), DateTool.getTiming(left, LONG)) : I18N("活动现在已经关闭");
  }
  private showNext(): void {
    if (this.at === this.inData.adShowData.length - 1) return this.close();
    this.at++;
    this.show();
  }
  private jump(): void {
    const { jumpSystem, jumpAct } = this.row;
    this.inData.callNextBack?.();
    this.close();
    if (jumpSystem) SystemUtils.systemJump(jumpSystem, undefined, true);
    if (jumpAct) SystemUtils.jumpActivity(jumpAct);
  }
}
