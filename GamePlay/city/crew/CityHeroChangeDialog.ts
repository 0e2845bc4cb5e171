import { tab } from "#content/tab";
import { BaseDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, I18N } from "#main/text";
import { heroPicture } from "#uikit/icons/heroPicture";
import type { HeroRecord } from "../../heroes/models/records";
import type { HeroUse } from "../CityBuildModel";
import type prefab from "./CityHeroChangeDialog.prefab";

interface Asked {
  heroUseInfo: HeroUse;
  heroData: HeroRecord;
  /** Yes. */
  cb(): void;
}

/** Whoever works elsewhere would leave that place. */
export class CityHeroChangeDialog extends BaseDialog<typeof prefab, Asked> {
  override oninit(): void {
    const { ui } = this;
    const { heroUseInfo, heroData, cb } = this.inData;
    const { id, stage } = heroData;
    const { name, qu } = tab.heroBase[id]!;
    ui.who.show(heroPicture(id));
    ui.name.text = I18N(name) + (stage ? `+${stage}` : "");
    ui.name.style = `q${qu as 3}`;
    const street = getModel("CityBuildModel").getRegionName(heroUseInfo.streetId ?? 0);
    ui.about.text = format(I18N("已经在{0}干活了，换过来那边就空了。"), I18N(street));
    ui.cancel.onTap(() => this.close());
    ui.confirm.onTap(() => {
      this.close();
      cb();
    });
  }
}
