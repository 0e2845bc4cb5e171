import { tab } from "#content/tab";
import { BaseDialog, BgType, ShowAnimType, ShowTips } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { I18N, Lang } from "#main/text";
import { TabLayers } from "#uikit/TabLayers";
import { HeroesUtils } from "../heroes/HeroesUtils";
import type prefab from "./LairdDetailMainDialog.prefab";
import { lordTabs } from "./lordTabs";

const GUNS = 2;
/** Above and below the stall. */
const MARGINS = 182;

/** The boss, and the main gun that fights with the boss's level and stage. */
export class LairdDetailMainDialog extends BaseDialog<typeof prefab, { id: number }> {
  override bgType: number = BgType.None;
  override showAnimType: number = ShowAnimType.None;
  private layersOfTabs!: TabLayers;

  override oninit(): void {
    const { ui } = this;
    this.layersOfTabs = new TabLayers(this, ui.place, lordTabs, () => ({}));
    ui.power.icon = "tex/ui/icon/power";
    for (const [i, tab] of lordTabs.entries()) ui.tabs.lock(i, !tab);
    ui.tabs.allowed = (i) => {
      if (!lordTabs[i]) ShowTips(I18N("功能未解锁"));
      return !!lordTabs[i];
    };
    ui.tabs.changed = (i) => this.layersOfTabs.open(i + 1);
    for (const model of ["HeroesModel", "ItemModel", "FormationModel"] as const)
      this.registerListenerInView(model, this, () => this.delayCall(0, () => this.refresh(), 1, "refresh"));
    this.refresh();
    // It is tall: on a low screen its roof would reach the boss's name.
    const stall = ui.figure.node;
    stall.setAnchor(0.5, 0);
    stall.scale = Math.min(1, (stall.parent!.h - MARGINS) / stall.h);
    ui.tabs.choose((lordTabs[this.inData.id - 1] ? this.inData.id : 1) - 1);
  }
  private refresh(): void {
    const { ui } = this;
    const heroes = getModel("HeroesModel");
    const laird = heroes.getLairdData();
    const gun = heroes.getGunDataById(heroes.mainGunId);
    const { qu, name } = tab.heroBase[gun.id]!;
    ui.wall.tint = HeroesUtils.qualityLight(qu);
    ui.figure.pic = heroes.fullSizeOf(gun.id);
    ui.quality.text = HeroesUtils.qualityName(qu);
    ui.camp.visible = false;
    ui.job.text = Lang(name);
    ui.name.text = HeroesUtils.lordName(laird);
    ui.stars.show(HeroesUtils.getHeroesStar(gun).starNum);
    ui.power.show(laird.power);
    ui.tabs.red(GUNS - 1, !!lordTabs[GUNS - 1] && heroes.getWearGunRed_Gun());
    this.layersOfTabs.refresh();
  }
}
