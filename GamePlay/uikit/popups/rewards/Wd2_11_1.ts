import { BaseDialog } from "#main/BaseView";
import { Lang } from "#main/text";
import { updateItem } from "../../IconUtils";
import { remind } from "../parts";
import { evenLines } from "../questions/evenLines";
import type { RewardConfirm } from "../records";
import type prefab from "./Wd2_11_1.prefab";

const PITCH = 138;
/** The piece of a fifth says that there are more. */
const MOST = 4.25;

/** Asks, and shows what there is to win. */
export class Wd2_11_1 extends BaseDialog<typeof prefab, RewardConfirm> {
  override oninit(): void {
    const { ui, inData } = this;
    ui.title.text = inData.titleStr;
    evenLines(ui.desc, inData.desStr);
    ui.rewards.node.replace({ w: PITCH * Math.min(Math.max(inData.reward.length, 1), MOST) + 10 });
    ui.rewards.show(inData.reward, ({ item }, [itemId, count]) => updateItem(item, { itemId, count, click: 2 }));
    ui.reminder.visible = !!inData.tipVisible;
    remind(ui.reminder, inData, Lang("CURRENCY_TEXT_3"));
    ui.first.onTap(() => {
      inData.callback1?.();
      this.close();
    });
    ui.second.onTap(() => {
      inData.callback2?.();
      this.close();
    });
  }
}
