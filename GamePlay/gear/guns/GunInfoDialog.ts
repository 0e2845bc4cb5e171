import type { HeroBase } from "#content/tables/heroes/heroBase";
import { BaseDialog } from "#main/BaseView";
import type prefab from "./GunInfoDialog.prefab";
import { showGunSheet } from "./gunSheet";

/** The same as the main gun's tab, over any screen. */
export class GunInfoDialog extends BaseDialog<typeof prefab, { config: Pick<HeroBase, "id"> }> {
  override oninit(): void {
    this.keepDrawn(() => showGunSheet(this.ui, this.inData.config.id), "HeroesModel", "ItemModel");
  }
}
