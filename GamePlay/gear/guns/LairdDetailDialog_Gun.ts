import { BaseLayer } from "#main/BaseView";
import type { GunSkill } from "#uikit/popups/panels/gunSkills";
import { showGunSheet } from "./gunSheet";
import type prefab from "./LairdDetailDialog_Gun.prefab";

export interface GunTab {
  /** The lord's page: which gun stands there, and how it may show what it shoots. */
  view: { readonly gunId: number; fire: (way: GunSkill) => void };
}

/** The main gun's own tab: its next star, and how it shoots then. */
export class LairdDetailDialog_Gun extends BaseLayer<typeof prefab, GunTab> {
  override oninit(): void {
    this.refreshData();
  }
  refreshData(): void {
    const { view } = this.inData;
    showGunSheet(this.ui, view.gunId, (way) => view.fire(way));
  }
}
