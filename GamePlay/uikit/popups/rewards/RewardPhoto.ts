import { tab } from "#content/tab";
import { screen } from "#engine/screen";
import { BaseDialog, ShowAnimType } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, I18N } from "#main/text";
import { itemPicture } from "../../icons/itemLook";
import { itemName } from "../../itemName";
import { fitPicture } from "../../pieces/fitPicture";
import { type RewardRecord, rowsOf } from "../../rewards";
import { firstOfItsKind, keepPhoto } from "./photos";
import type prefab from "./RewardPhoto.prefab";

const PRIZE = 232;
/** In ms: the second of two quick taps on a price does not close what the first has brought. */
const SEEN = 500;
/** On lower screens the photo is smaller. */
const [LOW, SMALLER] = [1500, 0.85];

/** The first of the rarest things: everybody wants to be in the picture. */
export class RewardPhoto extends BaseDialog<typeof prefab, RewardRecord> {
  override readonly sound = "sound/reward";
  override showAnimType: number = ShowAnimType.None;

  override oninit(): void {
    const { ui, inData } = this;
    const rows = rowsOf(inData.rewardData);
    const first = firstOfItsKind(rows) ?? rows[0]!;
    keepPhoto(first.id);
    ui.prize.pic = itemPicture(first.id);
    fitPicture(ui.prize, PRIZE);
    ui.title.text = format(I18N("第一次拿到{0}！"), itemName(first.id));
    const stage = tab.stage[getModel("BattleModel").getStageId()]?.ib ?? 1;
    ui.where.text = `${I18N("店长英雄")} · ${format(I18N("第{0}关"), stage)}`;
    const others = rows.filter((row) => row !== first);
    ui.more.visible = others.length > 0;
    ui.others.show(others.map(({ id, count }) => [id, count]));
    ui.ok.onTap(() => this.closeAni());
    this.delayCall(SEEN, () => ui.outside.onTap(() => this.closeAni()), 1);
    this.resize();
  }
  /** Then whoever opened it goes on, as after a receipt. */
  closeAni(): void {
    this.close();
    this.inData.callBack?.();
  }
  override resize(): void {
    const low = screen.h < LOW;
    this.ui.photo.node.scale = low ? SMALLER : 1;
    this.ui.photo.node.replace({ top: low ? 100 : 172 });
  }
}
