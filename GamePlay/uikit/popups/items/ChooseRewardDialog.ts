import { BaseDialog, HintSide, ShowHintView } from "#main/BaseView";
import { I18N } from "#main/text";
import { ConstUtils } from "#shared/ConstUtils";
import { getItemCfg, getItemType } from "#shared/itemRows";
import type { Price } from "#shared/itemRules";
import { updateItem } from "../../IconUtils";
import { itemLook } from "../../icons/itemLook";
import { openItem } from "../../icons/openItem";
import type prefab from "./ChooseRewardDialog.prefab";
import { showName } from "./showThing";

const { itemType } = ConstUtils;
const PITCH = 140;
const EDGE = 12;
/** From the belt: the chosen one is held up. */
const [ON_PLATE, LIFTED] = [16, 34];
/** As many as stand side by side; of more, a piece of the next one shows. */
const MOST = 4.7;

export interface Choosing {
  showData: readonly Price[];
  /** It ends with a button; else it only shows what there is. */
  get?: boolean;
  /** All of it comes. */
  isNotChoose?: boolean;
  /** 1: they come out of a parcel. */
  imgType?: 1;
  clickCallBack?: (index: number) => void;
}

/** Rewards side by side: to take one of them, to take them all, or to look at. */
export class ChooseRewardDialog extends BaseDialog<typeof prefab, Choosing> {
  private chosen = 0;

  override oninit(): void {
    const { ui, inData } = this;
    const { showData, get, isNotChoose, imgType, clickCallBack } = inData;
    const chooses = !!get && !isNotChoose;
    ui.title.text = chooses ? I18N("选择奖励") : I18N("奖励预览");
    ui.rewards.node.replace({ w: PITCH * Math.min(showData.length, MOST) + EDGE });
    ui.ok.visible = !!get;
    ui.ok.onTap(() => {
      this.close();
      clickCallBack?.(this.chosen);
    });
    ui.name.visible = !!get;
    ui.name.text = I18N("全部领取");
    if (chooses) this.name();
    ui.rewards.show(showData, ({ plate, item }, [itemId, count], at) => {
      if (imgType) plate.pic = "tex/parcels/lid";
      const data = { itemId, count, hideLevel: true, hideNewSp: true } as const;
      if (!chooses) return updateItem(item, { ...data, click: 2 });
      const taken = at === this.chosen;
      item.show({ ...itemLook(data), state: taken ? "chosen" : undefined });
      item.node.replace({ bottom: taken ? LIFTED : ON_PLATE });
      item.onTap(() => this.choose(at));
    });
  }
  private choose(at: number): void {
    if (at === this.chosen) return;
    this.chosen = at;
    this.ui.rewards.modelController.update();
    this.name();
    this.explain(this.inData.showData[at]![0]);
  }
  private name(): void {
    showName(this.ui.name, this.inData.showData[this.chosen]![0]);
  }
  /** Everybody knows the heroes. */
  private explain(itemId: number): void {
    const type = getItemType(itemId);
    if (type === itemType.commander || getItemCfg(itemId)?.hero) return;
    if (type === itemType.weaponY)
      ShowHintView("common", "ComBookDetailHint", this.ui.name.node, HintSide.Above, { itemId });
    else openItem({ itemId });
  }
}
