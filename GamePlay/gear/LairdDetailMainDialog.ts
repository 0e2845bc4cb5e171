/*
 * Runs the page on which the boss and the main gun share one stage, one figure and a set of tabs.
 * The chosen tab decides who is shown: opening a tab redraws only the figure and its names, while
 * a change in the models redraws the whole page, the red marks and the tab inside. The gun comes
 * from the data the page was opened with or else from the model, and is looked up at each use, so
 * a swap shows without reopening.
 */
import { tab } from "#content/tab";
import { stopTweens, tween } from "#engine/tween";
import { BaseDialog, BgType, HintSide, ShowAnimType, ShowDialog, ShowHintView } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { Lang } from "#main/text";
import { FormationType } from "#shared/FormationType";
import { HeroesUtils } from "#shared/HeroesUtils";
import { written } from "#uikit/numbers";
import { type GunSkill, wayAt } from "#uikit/popups/panels/gunSkills";
import { type LayerTab, TabLayers } from "#uikit/TabLayers";
import { stallOf } from "../heroes/stages/stageChange";
import { salvo } from "./guns/salvo";
import type prefab from "./LairdDetailMainDialog.prefab";
import { GUNS } from "./lordTabs";

/** The float on which the gun stands; its wheels are behind the tabs. */
const STALL = { w: 600, h: 375, bottom: -136 };
const HIGH = 18;
/**
 * The order matters: `ofGun` compares the index of the open tab with `GUNS`.
 */
const tabs: LayerTab[] = [
  { group: "heroesView", layer: "LairdDetailDialog_Main" },
  { group: "heroesView", layer: "LairdDetailDialog_Gun", red: () => getModel("HeroesModel").getWearGunRed_Gun() },
];

export interface LordPage {
  /** The tab to begin with; that of the guns comes first while the one in use can take a star. */
  id: number;
  /** Only about this main gun. */
  gunId?: number;
}

/** The boss, and the main gun that fights with the boss's level and stage. */
export class LairdDetailMainDialog extends BaseDialog<typeof prefab, LordPage> {
  override bgType: number = BgType.None;
  override showAnimType: number = ShowAnimType.None;
  private layersOfTabs!: TabLayers;

  override oninit(): void {
    const { ui } = this;
    const { id, gunId } = this.inData;
    this.layersOfTabs = new TabLayers(this, ui.tabs, ui.place, tabs, () => ({ view: this }));
    // Set before the first tab is chosen at the end, so that this choice can already show its
    // figure.
    this.layersOfTabs.opened = () => this.showWho();
    ui.power.icon = "tex/ui/icon/power";
    ui.board.node.replace(STALL);
    ui.figure.node.replace({ bottom: 86 });
    // A page about one gun offers neither another tab nor another gun.
    ui.tabs.visible = ui.swap.visible = !gunId;
    ui.swap.onTap(() =>
      ShowDialog("formationView", "FormationChangeDialog", { formationType: FormationType.PVE, formationIndex: 0 }),
    );
    ui.stars.onTap(() => ShowHintView("globalPrefab", "Wd7_1", ui.stars.node, HintSide.Below, { id: this.gunId }));
    ui.figure.onTap(() => {
      if (this.ofGun) this.fire(wayAt(this.gunId, getModel("HeroesModel").getGunDataById(this.gunId).star));
      else this.hop();
    });
    this.keepDrawn(() => this.refresh(), "HeroesModel", "ItemModel", "FormationModel");
    // The condition is the whole `gunId || red` part: a given gun or a possible star leads to the
    // guns, and `id` counts only when there is neither.
    this.layersOfTabs.choose(gunId || getModel("HeroesModel").getWearGunRed_Gun() ? GUNS : id);
  }
  /** Which main gun stands there. */
  get gunId(): number {
    return this.inData.gunId || getModel("HeroesModel").mainGunId;
  }
  /** The boss is glad to be seen. */
  private hop(): void {
    const { node } = this.ui.figure;
    // A second tap during a hop would otherwise leave two tweens moving the same node.
    stopTweens(node);
    tween(node)
      .run(0.3, (t) => {
        // Half a sine wave from the laid place: 0 at the start, 18 at half time, 0 again at the
        // end. Counting from `laidY` keeps a broken-off hop from shifting the figure for good.
        node.y = node.laidY + HIGH * Math.sin(Math.PI * t);
      })
      .start();
  }
  private get ofGun(): boolean {
    return this.layersOfTabs.curIndex === GUNS;
  }
  /**
   * Open to the tabs, which are handed this page as `view`.
   */
  fire(way: GunSkill): void {
    salvo(this.ui.figure.picture, this.gunId, way);
  }

  private refresh(): void {
    const { ui } = this;
    const heroes = getModel("HeroesModel");
    const { stage } = heroes.getLairdData();
    const gun = heroes.getGunDataById(this.gunId);
    const { qu } = tab.heroBase[gun.id]!;
    ui.wall.tint = HeroesUtils.qualityLight(qu);
    ui.board.pic = stallOf(stage);
    // The table counts in tenths of a percent: 25 gives 2.5. A stage without a row adds 0.
    const { aE = 0, hE = 0 } = tab.heroStage[stage] ?? {};
    ui.teamAtk.text = `+${written(aE / 10)}%`;
    ui.teamHp.text = `+${written(hE / 10)}%`;
    ui.quality.show(qu);
    ui.ofCamp.visible = false;
    ui.stars.show(gun.star);
    ui.power.show(gun.power);
    this.showWho();
    this.layersOfTabs.showReds();
    this.layersOfTabs.refresh();
  }
  /** Each tab is about somebody else. */
  private showWho(): void {
    const { ofGun } = this;
    const { figure, quality, stars, job, name } = this.ui;
    const heroes = getModel("HeroesModel");
    const laird = heroes.getLairdData();
    const gun = tab.heroBase[this.gunId]!;
    figure.show(ofGun ? heroes.fullSizeOf(gun.id) : "tex/scene/boss");
    quality.visible = stars.visible = ofGun;
    job.text = Lang(ofGun ? (gun.pos ?? "") : gun.name);
    // The gun's name goes by the boss's stage, as the gun has none of its own here.
    name.text = ofGun ? HeroesUtils.nameOf(gun.id, laird.stage) : HeroesUtils.lordName(laird);
  }
}
