import { tab } from "#content/tab";
import { BaseDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, Lang } from "#main/text";
import { HeroesUtils } from "#shared/HeroesUtils";
import { heroPicture } from "#uikit/icons/heroPicture";
import type prefab from "./CampHeroChangeDialog.prefab";
import type { HeroUseInfo } from "./CampModel";
import { groupName } from "./looks";

/** Asks before somebody leaves one school for another. */
export class CampHeroChangeDialog extends BaseDialog<
  typeof prefab,
  { heroUseInfo: Pick<HeroUseInfo, "campId">; heroId: number; campId: number; cb: () => void }
> {
  override oninit(): void {
    const { ui } = this;
    const { heroUseInfo, heroId, campId, cb } = this.inData;
    const { stage } = getModel("HeroesModel").getDataById(heroId)!;
    const nameOf = (camp: number) => groupName(tab.camp[camp]!);
    ui.who.show(heroPicture(heroId));
    ui.name.text = HeroesUtils.nameOf(heroId, stage);
    ui.name.style = HeroesUtils.nameStyle(heroId);
    ui.question.text = format(Lang("CAMP_15"), nameOf(heroUseInfo.campId!), nameOf(campId));
    ui.cancel.onTap(() => this.close());
    ui.sure.onTap(() => {
      this.close();
      cb();
    });
  }
}
