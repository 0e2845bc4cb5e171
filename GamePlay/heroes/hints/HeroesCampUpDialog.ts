import { tab } from "#content/tab";
import { BaseDialog } from "#main/BaseView";
import { I18N, Lang } from "#main/text";
import { HeroesUtils } from "#shared/HeroesUtils";
import { written } from "#uikit/numbers";
import type prefab from "./HeroesCampUpDialog.prefab";

/** In percent: with all that strengthens the camp, and what its heroes give it. */
interface CampGain {
  armyAttr: number;
  baseAttr: number;
}
export interface CampChange {
  campId: number;
  oldData: CampGain;
  newData: CampGain;
}
const percent = (n: number): string => `${written(Math.round(100 * n) / 100)}%`;

/** Camps that many new stars have strengthened. */
export class HeroesCampUpDialog extends BaseDialog<typeof prefab, { campList: CampChange[]; cb?: () => void }> {
  override oninit(): void {
    const { campList, cb } = this.inData;
    this.ui.camps.show(campList, (cell, { campId, oldData, newData }) => {
      cell.icon.pic = HeroesUtils.getHeroCampPath(0, campId);
      cell.total.text = Lang(tab.camp[campId]!.name);
      cell.totalWas.text = percent(oldData.armyAttr);
      cell.totalNow.text = percent(newData.armyAttr);
      cell.base.text = I18N("基础加成");
      cell.baseWas.text = percent(oldData.baseAttr);
      cell.baseNow.text = percent(newData.baseAttr);
    });
    this.ui.close.onTap(() => {
      this.close();
      cb?.();
    });
  }
}
