import { tab } from "#content/tab";
import { tween } from "#engine/tween";
import { BaseDialog } from "#main/BaseView";
import { format, I18N, Lang } from "#main/text";
import type { EquipMaster } from "../../heroes/models/HeroGear";
import type prefab from "./EquipUpQuSucessDialog.prefab";

export interface MasterRisen {
  /** The new level. */
  masterLev: number;
  oldData: EquipMaster;
  newData: EquipMaster;
  masterData: EquipMaster;
}
/** Taps in the first moment are still meant for the button that led here. */
const SETTLE = 300;

/** The fourth piece has reached a colour: the badge of the seat rises. */
export class EquipUpQuSucessDialog extends BaseDialog<typeof prefab, MasterRisen> {
  override readonly sound = "sound/levelUp";
  override oninit(): void {
    const { ui } = this;
    const { masterLev, oldData, newData, masterData } = this.inData;
    ui.badge.show(masterData.qu);
    const { node } = ui.badge;
    const { scale } = node;
    node.scale = 0.4 * scale;
    tween(node).to(0.35, { scale }, "backOut").start();
    ui.title.text = format(I18N("大师{0}级"), masterLev);
    ui.changes.show(newData.attr, (cell, [attribute, percent], i) => {
      cell.what.text = Lang(tab.attrDes[attribute]!.name);
      cell.before.text = `+${oldData.attr[i]?.[1] ?? 0}%`;
      cell.after.text = `+${percent}%`;
    });
    this.delayCall(SETTLE, () => ui.outside.onTap(() => this.close()), 1);
  }
}
