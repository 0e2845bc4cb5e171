import { tab } from "#content/tab";
import { BaseDialog, BgType, ShowAnimType } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, I18N, Lang } from "#main/text";
import { ConstUtils } from "#shared/ConstUtils";
import { DateTool } from "#shared/DateTool";
import { attributeText } from "../../../heroes/attributeText";
import { updateItem } from "../../IconUtils";
import type { IconData } from "../../icons/IconData";
import type prefab from "./ComShowItemDetailHint.prefab";
import { showName } from "./showThing";

const [LIMITED, FROM_GAIN] = [1, 3];

/** Explains something to show off: what it adds, and how long it lasts. */
export class ComShowItemDetailHint extends BaseDialog<typeof prefab, { data: IconData }> {
  override bgType: number = BgType.None;
  override showAnimType: number = ShowAnimType.None;

  override oninit(): void {
    const { ui } = this;
    const { itemId, endTime, showType } = this.inData.data;
    const { titleID, des } = tab.showitem[itemId]!;
    this.swallowLayer!.tap = () => this.close();
    updateItem(ui.icon, { itemId, endTime, click: 1 });
    showName(ui.name, itemId);
    ui.des.text = Lang(des);
    const attributes = tab.show[titleID]?.attr ?? [];
    ui.attributes.visible = attributes.length > 0;
    ui.attributes.show(attributes, (cell, [attribute, value]) => {
      cell.attribute.text = attributeText(attribute, value);
    });
    ui.lasts.text = showType ? this.until() : this.once();
    ui.lasts.visible = !!ui.lasts.text;
    // A letter's item is looked at before it is taken.
    ui.use.visible = !!showType;
    ui.use.onTap(() => this.close());
  }
  /** Of one that the player has, or that waits in a letter. */
  private until(): string {
    const { endTime } = this.inData.data;
    if (!endTime) return "";
    if (endTime === ConstUtils.showItemForeverTime) return I18N("永久有效");
    const zone = getModel("UserModel").getServerTimeZone();
    return format(I18N("有效期至 {0}"), DateTool.getTimeFormat(1000 * (endTime + zone), 3));
  }
  private once(): string {
    const { timetype, ddltype, time } = tab.showitem[this.inData.data.itemId]!;
    return timetype === LIMITED && ddltype === FROM_GAIN ? format(Lang("SHOWITEM_DETAILS_TIME"), time) : "";
  }
}
