import { tab } from "#content/tab";
import { BaseView, ShowTips } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { I18N, Lang } from "#main/text";
import { ViewManager } from "#main/ViewManager";
import { TabLayers } from "#uikit/TabLayers";
import { HeroesUtils } from "../HeroesUtils";
import { AWAKENING, detailTabs, SKINS } from "./detailTabs";
import type prefab from "./HeroDetailDialog.prefab";
import { heroPages } from "./pages";

export interface DetailData {
  id: number;
  /** The arrows lead through the list of heroes as it stands. */
  useListData?: boolean;
  /** When the player leaves by the way back. */
  closeCall?: () => void;
}
const STARS = 2;
/** Where a hint stands. */
const ABOVE = 3;
const GREY = 0x8a8a8a;

/** One hero in person; the arrows lead to the others. */
export class HeroDetailDialog extends BaseView<typeof prefab, DetailData> {
  /** Whose page it is; the tabs read it. */
  heroId = 0;
  private pages: number[] = [];
  private layersOfTabs!: TabLayers<number>;

  override oninit(): void {
    const { ui } = this;
    this.heroId = this.inData.id;
    this.pages = heroPages(this.inData.useListData);
    this.layersOfTabs = new TabLayers(this, ui.tabs, ui.place, detailTabs, () => ({ view: this }));
    ui.power.icon = "tex/ui/icon/power";
    ui.tabs.showTab(AWAKENING - 1, !!detailTabs[AWAKENING - 1]);
    ui.tabs.showTab(SKINS - 1, !!detailTabs[SKINS - 1]);
    ui.left.onTap(() => this.turn(-1));
    ui.right.onTap(() => this.turn(1));
    ui.job.onTap(() =>
      ViewManager.Instance().ShowHintView("common", "HeroJobHint", ui.job.node, ABOVE, { heroId: this.heroId }),
    );
    // Whoever comes is chosen among the formations, which are still to come.
    ui.swap.onTap(() => ShowTips(I18N("阵容界面还没开张，暂时换不了人")));
    ui.close.onTap(() => {
      this.inData.closeCall?.();
      this.close();
    });
    this.keepDrawn(() => this.refresh(), "HeroesModel", "ItemModel", "FormationModel");
    // A star that can be had is why most come here.
    this.layersOfTabs.choose(getModel("HeroesModel").getStarRed(this.heroId) ? STARS : 1);
  }
  private turn(by: 1 | -1): void {
    this.heroId = this.pages[this.pages.indexOf(this.heroId) + by] ?? this.heroId;
    this.refresh();
  }

  private refresh(): void {
    this.showHero();
    const heroes = getModel("HeroesModel");
    const at = this.pages.indexOf(this.heroId);
    const waits = (ids: number[]) => ids.some((id) => heroes.getStarRed(id));
    this.ui.left.visible = at > 0;
    this.ui.left.red = waits(this.pages.slice(0, Math.max(at, 0)));
    this.ui.right.visible = at < this.pages.length - 1;
    this.ui.right.red = waits(this.pages.slice(at + 1));
    this.layersOfTabs.showReds(this.heroId);
    this.layersOfTabs.refresh();
  }
  private showHero(): void {
    const { ui, heroId } = this;
    const heroes = getModel("HeroesModel");
    const hero = heroes.getDataById(heroId)!;
    const { qu, lb1, lb2 } = tab.heroBase[heroId]!;
    ui.wall.tint = HeroesUtils.qualityLight(qu);
    ui.figure.show(heroes.fullSizeOf(heroId, 1), hero.notHave ? GREY : undefined);
    ui.quality.text = HeroesUtils.qualityName(qu);
    ui.camp.pic = HeroesUtils.getHeroCampPath(heroId);
    ui.job.text = `${Lang(HeroesUtils.classTypes[lb1]!)} · ${Lang(tab.camp[lb2]?.name ?? "")}`;
    ui.name.text = HeroesUtils.nameOf(heroId, hero.stage);
    ui.stars.show(hero.star);
    ui.power.visible = !hero.notHave;
    const formations = getModel("FormationModel");
    ui.swap.visible = formations.checInFormation(heroId).code !== undefined;
    const seated = formations.getPveGridPowerByHeroId(heroId);
    ui.power.show(seated ?? heroes.getHeroPower(hero, 1, 0));
  }
}
