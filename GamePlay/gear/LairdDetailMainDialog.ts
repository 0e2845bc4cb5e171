import { tab } from "#content/tab";
import { BaseDialog, BgType, ShowAnimType } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { Lang } from "#main/text";
import { written } from "#uikit/numbers";
import { TabLayers } from "#uikit/TabLayers";
import { HeroesUtils } from "../heroes/HeroesUtils";
import { stallOf } from "../heroes/stages/stageChange";
import type prefab from "./LairdDetailMainDialog.prefab";
import { lordTabs } from "./lordTabs";

/** The float on which the gun stands; its wheels are behind the tabs. */
const STALL = { w: 600, h: 375, bottom: -136 };

/** The boss, and the main gun that fights with the boss's level and stage. */
export class LairdDetailMainDialog extends BaseDialog<typeof prefab, { id: number }> {
  override bgType: number = BgType.None;
  override showAnimType: number = ShowAnimType.None;
  private layersOfTabs!: TabLayers;

  override oninit(): void {
    const { ui } = this;
    this.layersOfTabs = new TabLayers(this, ui.tabs, ui.place, lordTabs);
    ui.power.icon = "tex/ui/icon/power";
    ui.board.node.replace(STALL);
    ui.figure.node.replace({ bottom: 86 });
    this.keepDrawn(() => this.refresh(), "HeroesModel", "ItemModel", "FormationModel");
    this.layersOfTabs.choose(this.inData.id);
  }
  private refresh(): void {
    const { ui } = this;
    const heroes = getModel("HeroesModel");
    const laird = heroes.getLairdData();
    const gun = heroes.getGunDataById(heroes.mainGunId);
    const { qu, name } = tab.heroBase[gun.id]!;
    ui.wall.tint = HeroesUtils.qualityLight(qu);
    ui.figure.show(heroes.fullSizeOf(gun.id));
    ui.board.pic = stallOf(laird.stage);
    const { aE = 0, hE = 0 } = tab.heroStage[laird.stage] ?? {};
    ui.teamAtk.text = `+${written(aE / 10)}%`;
    ui.teamHp.text = `+${written(hE / 10)}%`;
    ui.quality.text = HeroesUtils.qualityName(qu);
    ui.camp.visible = false;
    ui.job.text = Lang(name);
    ui.name.text = HeroesUtils.lordName(laird);
    ui.stars.show(gun.star);
    ui.power.show(laird.power);
    this.layersOfTabs.showReds();
    this.layersOfTabs.refresh();
  }
}
