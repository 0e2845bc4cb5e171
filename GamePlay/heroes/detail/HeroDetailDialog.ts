/*
 * Shows one hero with picture, power, belongings and tabs, while the arrows walk through a list
 * taken at opening. `heroId` is the state that all share: the tabs read it through the `view`
 * handed to them, and `turnTo` changes it for arrows and swaps alike. `refresh` redraws after that
 * and whenever a watched model changes. It draws the person first, then lets `fitTabs` settle
 * which tabs this hero has, and only then redraws the tab layers.
 */
import type { HeroArt } from "#content/tables/battle/heroArt";
import { BaseView } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { SystemUtils } from "#shared/SystemUtils";
import { TabLayers } from "#uikit/TabLayers";
import { exchangeInMainLine } from "../exchange";
import { looksOf } from "../skins/looks";
import { belongings } from "./belongings";
import { AWAKENING, detailTabs, GEAR, SKINS, STARS } from "./detailTabs";
import { fittingTab } from "./fittingTab";
import type prefab from "./HeroDetailDialog.prefab";
import { heroPages } from "./pages";
import { showPerson } from "./showPerson";

export interface DetailData {
  id: number;
  /** The arrows lead through the list of heroes as it stands. */
  useListData?: boolean;
  /** When the player leaves by the way back. */
  closeCall?: () => void;
}

/** One hero in person; the arrows lead to the others. */
export class HeroDetailDialog extends BaseView<typeof prefab, DetailData> {
  /** Whose page it is; the tabs read it. */
  heroId = 0;
  /**
   * Taken once in `oninit`. The hero shown need not be among them, for instance after a swap.
   */
  private pages: number[] = [];
  /** Who was drawn last. */
  private lastId = 0;
  /** A skin that is only tried on. */
  private triedOn: HeroArt | undefined;
  private layersOfTabs!: TabLayers<number>;

  override oninit(): void {
    const { ui } = this;
    this.heroId = this.inData.id;
    this.pages = heroPages(this.inData.useListData);
    this.layersOfTabs = new TabLayers(this, ui.tabs, ui.place, detailTabs, () => ({ view: this }));
    ui.left.onTap(() => this.turn(-1));
    ui.right.onTap(() => this.turn(1));
    ui.swap.onTap(() => exchangeInMainLine(this.heroId, (newcomer) => this.turnTo(newcomer)));
    ui.close.onTap(() => {
      this.inData.closeCall?.();
      this.close();
    });
    this.keepDrawn(() => this.refresh(), "HeroesModel", "ItemModel", "FormationModel", "BookModel");
  }
  private turn(by: 1 | -1): void {
    // Past either end there is no entry, and the hero stays. One outside the list has index -1, so
    // the right arrow leads to the first entry.
    this.turnTo(this.pages[this.pages.indexOf(this.heroId) + by] ?? this.heroId);
  }
  private turnTo(heroId: number): void {
    this.heroId = heroId;
    // It belongs to the hero before; left in place, `showHero` would draw its art for the new one.
    this.triedOn = undefined;
    this.refresh();
  }
  /** Shows a skin on the hero before it is worn. */
  setSelectHeroArt(heroId: number, art: HeroArt): void {
    // A tab may still speak for a hero whose page has been left; that skin must not land on this
    // one.
    if (heroId !== this.heroId) return;
    this.triedOn = art;
    this.showHero();
  }

  private refresh(): void {
    this.showHero();
    const heroes = getModel("HeroesModel");
    const at = this.pages.indexOf(this.heroId);
    const waits = (ids: number[]) => ids.some((id) => heroes.getStarRed(id));
    this.ui.left.visible = at > 0;
    // Without `Math.max` an index of -1 would make `slice(0, -1)` count all but the last hero as
    // standing to the left.
    this.ui.left.red = waits(this.pages.slice(0, Math.max(at, 0)));
    this.ui.right.visible = at < this.pages.length - 1;
    this.ui.right.red = waits(this.pages.slice(at + 1));
    // Has to come before the refresh below, so that the tab redrawn is one this hero has.
    this.fitTabs();
    this.layersOfTabs.showReds(this.heroId);
    this.layersOfTabs.refresh();
  }
  private fitTabs(): void {
    const { heroId, layersOfTabs } = this;
    const heroes = getModel("HeroesModel");
    const hang = heroes.checkHang(heroId);
    const seated = getModel("FormationModel").checInFormation(heroId).code !== undefined;
    const skins = looksOf(heroId).length > 1 && SystemUtils.isOpen("skin");
    // `showTab` counts from 0, the constants and `curIndex` from 1. Stars and awakening exclude
    // each other, so one of the two is always on offer.
    this.ui.tabs.showTab(STARS - 1, hang < 2);
    this.ui.tabs.showTab(AWAKENING - 1, hang === 2);
    this.ui.tabs.showTab(GEAR - 1, seated);
    this.ui.tabs.showTab(SKINS - 1, skins);
    // `lastId` starts at 0, so the first drawing counts as a new hero. A redraw for the same hero,
    // say after a step, keeps the open tab unless the hero has lost it.
    const next = fittingTab(layersOfTabs.curIndex, heroId !== this.lastId, {
      hang,
      seated,
      skins,
      canStarUp: heroes.getStarRed(heroId),
      canAwaken: heroes.checkUpHang(heroId) === 1,
    });
    // Stored only after the comparison above, which would otherwise never notice a new hero.
    this.lastId = heroId;
    if (next !== layersOfTabs.curIndex) layersOfTabs.choose(next);
  }
  private showHero(): void {
    const { ui, heroId } = this;
    const heroes = getModel("HeroesModel");
    const hero = heroes.getDataById(heroId)!;
    showPerson(ui, hero, (this.triedOn ?? heroes.getHeroArtByHeroId(heroId, 1)!).art);
    ui.power.visible = !hero.notHave;
    const formations = getModel("FormationModel");
    ui.swap.visible = formations.checInFormation(heroId).code !== undefined;
    const seated = formations.getPveGridPowerByHeroId(heroId);
    // The power from the formation goes first; only null or undefined leads to the hero's own,
    // while a 0 would be shown.
    ui.power.show(seated ?? heroes.getHeroPower(hero, 1, 0));
    this.showBelongings();
  }
  private showBelongings(): void {
    const { ui, heroId } = this;
    // Matched with `belongings` by index, so the order must be that of the places under which
    // `addBelonging` stores them.
    const places = [
      [ui.ride, ui.rideThing, ui.rideName],
      [ui.own, ui.ownThing, ui.ownName],
    ] as const;
    for (const [i, [place, thing, name]] of places.entries()) {
      // Stays undefined both when nothing is registered for the place and when this hero has
      // nothing to show; the place is then hidden.
      const look = belongings[i]?.look(heroId);
      place.visible = !!look;
      if (!look) continue;
      thing.show(look);
      name.text = look.name;
      thing.onTap(() => belongings[i]!.tap(heroId));
    }
  }
}
