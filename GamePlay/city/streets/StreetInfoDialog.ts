import { BaseDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, I18N } from "#main/text";
import { Street_lock_Reason as Reason } from "../rules/states";
import type prefab from "./StreetInfoDialog.prefab";
import { showStreet } from "./showStreet";

/** A street that is still closed: what will be there, and what opens it. */
export class StreetInfoDialog extends BaseDialog<typeof prefab, { streetId: number; cb?: () => void }> {
  override oninit(): void {
    const { ui } = this;
    const { streetId } = this.inData;
    const model = getModel("CityBuildModel");
    showStreet(ui, streetId);
    ui.about.text = I18N(model.getStreetCfg(streetId)!.desc);
    const [, reason, [first = 0, second = 0] = []] = model.checkStreetUnlock(streetId);
    const texts: { [reason: number]: () => string } = {
      [Reason.mainLevel]: () => format(I18N("主线通关{0}关可解锁"), model.getStageLvById(first)),
      [Reason.regionLevel]: () => format(I18N("{0}达到{1}级可解锁"), I18N(model.getRegionName(first)), second),
      [Reason.peopleNum]: () => format(I18N("粉丝达到{0}级可解锁"), first),
    };
    ui.condition.visible = reason !== undefined;
    ui.heart.visible = reason === Reason.peopleNum;
    ui.why.text = texts[reason ?? Reason.lock]?.() ?? "";
  }
}
