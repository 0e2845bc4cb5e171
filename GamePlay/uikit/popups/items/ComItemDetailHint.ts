import { tab } from "#content/tab";
import { BaseDialog, BgType, ShowAnimType } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, I18N, Lang } from "#main/text";
import { getItemCfg } from "#shared/itemRows";
import { updateItem } from "../../IconUtils";
import type { IconData } from "../../icons/IconData";
import { itemLock } from "../../itemLock";
import { setNumberShow } from "../../numbers";
import type prefab from "./ComItemDetailHint.prefab";
import { itemAction } from "./itemAction";
import { fillWay, itemWays } from "./itemWays";
import { showName } from "./showThing";

/** The opener wants no ways to get the item. */
const WITHOUT_WAYS = 4;
const GIFT_LINES = 2.5;
const GIFT_PITCH = 112;
const WAY_PITCH = 98;
const MOST_WAYS = 4;

/** Explains an item, offers what can be done with it, and tells where it is found. */
export class ComItemDetailHint extends BaseDialog<typeof prefab, { data: IconData; closeCall?: () => void }> {
  override bgType: number = BgType.None;
  override showAnimType: number = ShowAnimType.None;
  private showsWays = false;

  override oninit(): void {
    const { ui } = this;
    const { itemId, click } = this.inData.data;
    this.swallowLayer!.tap = () => this.close();
    updateItem(ui.icon, { itemId, click: 1 });
    showName(ui.name, itemId);
    ui.des.text = Lang(getItemCfg(itemId)!.des ?? "");
    const ways = itemWays(itemId);
    ui.where.visible = ways.length > 0 && click !== WITHOUT_WAYS;
    ui.where.onTap(() => {
      this.showsWays = !this.showsWays;
      this.refresh();
    });
    ui.ways.node.replace({ h: WAY_PITCH * Math.min(ways.length, MOST_WAYS) });
    ui.ways.show(ways, fillWay, {
      go: (way) => {
        this.inData.closeCall?.();
        way.go?.();
      },
    });
    const gift = tab.itemGift[itemId];
    const rewards = gift?.tips ? gift.reward : [];
    const lines = Math.min(Math.ceil(rewards.length / 5), GIFT_LINES);
    ui.inside.node.replace({ h: lines * GIFT_PITCH + 8 });
    ui.inside.show(rewards, ({ item }, [id, count]) => updateItem(item, { itemId: id, count, click: 2 }));
    this.keepDrawn(() => this.refresh(), "ItemModel");
  }

  private refresh(): void {
    const { ui, showsWays } = this;
    const { data, closeCall } = this.inData;
    const action = itemAction(data);
    ui.ways.visible = showsWays;
    ui.des.visible = !showsWays;
    ui.inside.visible = !showsWays && !!tab.itemGift[data.itemId]?.tips;
    ui.where.text = showsWays ? I18N("说明") : I18N("去哪儿找");
    ui.use.visible = !!action && !showsWays;
    ui.use.text = action?.word ?? "";
    ui.use.onTap(() => {
      data.closeCall?.();
      closeCall?.();
      action?.run(() => this.close());
    });
    ui.actions.visible = ui.use.visible || ui.where.visible;
    ui.have.visible = !!action?.progress;
    if (action?.progress) ui.have.show(...action.progress);
    ui.owned.visible = !action?.progress;
    ui.owned.text = format(I18N("拥有 {0}"), setNumberShow(getModel("ItemModel").getItemNumById(data.itemId)));
    const lock = itemLock(tab.compose[data.itemId]?.condition ?? tab.item[data.itemId]?.condition);
    ui.lock.visible = !!lock;
    ui.lock.text = lock?.text ?? "";
  }
}
