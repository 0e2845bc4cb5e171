/*
 * Shows the roster and turns taps on it into requests, dialogs and flying caps. A filter or the
 * switch rebuilds `lines` from the models, and `draw` puts them into cells. New data only redraws
 * the present lines, so cards do not jump under the finger; the owned heroes are sorted anew when
 * the screen is shown again. While all stars are being collected, redraws wait until the caps have
 * arrived.
 */
import { tab } from "#content/tab";
import type { Node } from "#engine/Node";
import { BaseLayer, ShowDialog, ShowView } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { I18N } from "#main/text";
import { ask } from "#net/ask";
import { send } from "#net/ServerManager";
import { RET } from "#proto/RET";
import { findHeroes } from "#shared/findHeroes";
import { GlobalUtils } from "#uikit/GlobalUtils";
import { heroFacePath } from "#uikit/icons/faceLook";
import { showPowerChange } from "#uikit/rewards";
import { GUNS as GUN_TAB } from "../../gear/lordTabs";
import { ALL, campTabLook, campTabs } from "../campTabs";
import { celebrateProgress, flyCaps } from "../handbook/collect";
import { showBook } from "../handbook/showBook";
import { flyGains } from "../levels/flyGains";
import { showNewSkin } from "../skins/showNewSkin";
import type { SubTabData } from "../subTabs";
import { growthBar } from "../topBar";
import type prefab from "./HeroesListLayer.prefab";
import { makeGun } from "./makeGun";
import { GUNS, type GunEntry, gunEntry, gunsInOrder, ownedInOrder, rosterOf } from "./roster";
import { rosterLook } from "./rosterLook";

/** Heroes side by side, a main gun, the line above so many who are not hired, or what guns are good for. */
interface Line {
  /**
   * Each line sets one of these fields, and `draw` hides the parts of the cell that belong to the
   * others.
   */
  heroes?: number[];
  gun?: number;
  others?: number;
  tip?: true;
}
/**
 * Must match the columns of `heroes` in the prefab, or rows would break in the wrong place.
 */
const COLUMNS = 4;
/** From the middle of the row to that of its first and last card. */
const SPY = 252;
/** After its last cap a card waits, so that a quick finger does not open it, in ms. */
const REST = 2000;
/** How many fly for everybody, of which kind, and how long, in ms. */
const [CAPS, BEST_CAP, FLIGHT] = [12, 5, 600];

/** Everybody who works here or would like to, the main guns, and the handbook that grows with their stars. */
export class HeroesListLayer extends BaseLayer<typeof prefab, SubTabData> {
  private filter = ALL;
  /** Owned heroes as they were sorted when the player came. */
  private order: number[] = [];
  /**
   * Derived from filter, switch and order; `draw` reads it and never changes it.
   */
  private lines: Line[] = [];
  /**
   * Data came in since the last sorting, so the next `onShow` has to sort again.
   */
  private changed = false;
  /** Caps are on their way: what they bring shows when they arrive. */
  private collecting = false;
  /**
   * Heroes and guns share this set by id, but only taps on heroes ask it.
   */
  private readonly resting = new Set<number>();

  override oninit(): void {
    const { ui } = this;
    // Has to be set before `choose` below, which reads it by way of `heroLines`.
    ui.showAll.checked = true;
    ui.showAll.onChange(() => this.relist());
    ui.bottle.onTap(() => this.openBottle());
    ui.oneUpStar.onTap(() => this.raiseAll());
    this.order = ownedInOrder();
    this.choose(this.inData.thrIdx ?? ALL);
    this.setTopBar();
  }
  /**
   * Ends a collection that may still be marked as running, so that later refreshes are not held
   * back. Owned heroes are sorted again only if something has changed.
   */
  override onShow(thrIdx = ALL): void {
    this.collecting = false;
    if (this.changed) this.order = ownedInOrder();
    this.changed = false;
    this.choose(thrIdx);
    this.setTopBar();
  }
  /** Everybody stays in place until the player comes again. */
  refreshData(): void {
    // What is skipped here is made up for by `collectAll`, which calls this method again at its
    // end.
    if (this.collecting) return;
    this.changed = true;
    // Draws without `relist`: the cards get new values but keep their places. A hidden screen only
    // remembers the change.
    if (this.rootNode.shown) this.draw();
  }
  override getTopNodeData(): object {
    return growthBar;
  }
  private setTopBar(): void {
    this.inData.parentView?.refreshTopNode(undefined, this.getTopNodeData());
  }

  // ---- the list ----
  private choose(filter: number): void {
    // The filter must stand before `relist` reads it. Going back to the top belongs here, since
    // the switch and a finished gun relist without moving the list.
    this.filter = filter;
    this.ui.others.visible = filter !== GUNS;
    this.relist();
    this.ui.lines.scrollTo(0);
  }
  private relist(): void {
    // A function, so that the guns are only gathered when their tab is open. The tip closes the
    // list, which therefore has a line even without guns.
    const guns = () => [...gunsInOrder().map(({ id }) => ({ gun: id })), { tip: true as const }];
    this.lines = this.filter === GUNS ? guns() : this.heroLines();
    this.draw();
  }
  private heroLines(): Line[] {
    const owned = Object.keys(getModel("HeroesModel").getData().hero).map(Number);
    // The remembered order goes first and newly owned heroes follow: with 3, 1 remembered and 1,
    // 2, 3 owned, the result is 3, 1, 2. The set drops the repeats.
    const { here, away } = rosterOf(this.filter, [...new Set([...this.order, ...owned])]);
    const others = this.ui.showAll.checked ? away : [];
    // Only those in `here` are handed on, not the ones under the line.
    getModel("HeroesModel").setHeroListLayerData(here);
    return [...inLines(here), ...(others.length ? [{ others: others.length }, ...inLines(others)] : [])];
  }
  private draw(): void {
    const { ui } = this;
    // Everybody with the level that the main line's team gives.
    getModel("HeroesModel").getHeroData();
    showBook(ui);
    this.drawFilters();
    ui.oneUpStar.visible = this.filter !== GUNS && getModel("GuidBookModel").checkOneUpStarShow();
    ui.none.visible = !this.lines.length;
    if (!this.lines.length) ui.none.show(I18N("这里还没人上班。说不定宝箱里睡着一个。"), I18N("去拆宝箱"), findHeroes);
    ui.lines.show(this.lines, (cell, { heroes = [], gun, others = 0, tip }) => {
      cell.line.visible = others > 0;
      // He looks over the last card of a full row, else over the first: between them stand words.
      cell.spy.node.replace({ x: others < COLUMNS ? -SPY : SPY });
      // Visibility is set for each line both ways, so a cell that showed another kind of row
      // leaves nothing behind.
      cell.heroes.visible = heroes.length > 0;
      cell.heroes.show(heroes, ({ hero }, id) => {
        hero.show(rosterLook(id));
        hero.onTap(() => this.tapHero(id, hero.node));
      });
      cell.gun.visible = !!gun;
      cell.below.visible = !!tip;
      if (tip) cell.tip.show(I18N("每一门都算数，歇着的也算。有些关卡会掉零件。"));
      if (!gun) return;
      // The entry is read once for both card and tap, so the tap acts on what the card showed when
      // it was drawn.
      const entry = gunEntry(gun);
      cell.gunCard.show(entry);
      cell.gunCard.onTap(() => this.tapGun(entry, cell.gunCard.node));
    });
  }
  private drawFilters(): void {
    const heroes = getModel("HeroesModel");
    const guns = { icon: heroFacePath(heroes.mainGunId), word: "" };
    this.ui.filters.show(
      [...campTabs(), GUNS],
      ({ tile, icon, word, mark }, filter) => {
        // The chosen tab sits 6 lower and does not react to another tap.
        const on = filter === this.filter;
        tile.pic = on ? "tex/ui/tab/subOn" : "tex/ui/tab/sub";
        tile.node.replace({ y: on ? 6 : 0 });
        const look = filter === GUNS ? guns : campTabLook(filter);
        icon.pic = look.icon;
        word.text = look.word;
        mark.show(filter === GUNS && heroes.getGunRed_GunExp());
      },
      { tile: (filter) => filter !== this.filter && this.choose(filter) },
    );
  }

  // ---- taps ----
  private tapHero(id: number, card: Node): void {
    if (this.resting.has(id)) return;
    // Looked up at the time of the tap and not taken from the drawing, so a hero who has changed
    // since is handled as he is now.
    const { state, cap } = rosterLook(id);
    if (state === "hire")
      ask("HeroesServer", "Merge", { id }, () => ShowView("heroesView", "HeroesShowDialog", { id }));
    else if (cap) this.collect(id, card);
    else GlobalUtils.showHeroesDetailLayer({ id, useListData: true, closeCall: () => this.setTopBar() });
  }
  private tapGun({ id, star, canMerge, canUp }: GunEntry, card: Node): void {
    const heroes = getModel("HeroesModel");
    // The order of these checks matters: making comes first, then the preview of a gun without
    // stars. Caps are collected only when no star is due; otherwise the detail dialog opens.
    if (canMerge) makeGun(id, () => this.relist());
    else if (!star) ShowView("heroesView", "gunMergeShowDialog", { param: { id, max: true } });
    else if (!canUp && heroes.checkHeroBookExp(heroes.getGunDataById(id))) this.collect(id, card);
    else ShowDialog("heroesView", "LairdDetailMainDialog", { id: GUN_TAB, gunId: id });
  }

  // ---- the handbook ----
  private collect(id: number, card: Node): void {
    const [book, heroes] = [getModel("GuidBookModel"), getModel("HeroesModel")];
    // Level and gain are read before the request, because the answer may already have changed the
    // handbook and the celebration needs the old level.
    const { level } = book;
    const worth = tab.heroBase[id]!.bookexp!;
    const gain = book.getAddExpShowAttr(worth);
    ask("GuidBookServer", "TakeExp", { id }, () => {
      flyGains(card, gain);
      flyCaps(this.rootNode, card, this.ui.bottle.node, worth);
      // The lookup takes the hero or else the gun of this id. As long as caps are left the card
      // stays awake, so the next tap can collect again.
      if (!heroes.checkHeroBookExp(heroes.getHeroDataByHeroId(id) ?? heroes.getGunDataById(id))) this.rest(id);
      celebrateProgress(level, this.ui.progress.node);
    });
  }
  private rest(id: number): void {
    this.resting.add(id);
    this.delayCall(REST, () => this.resting.delete(id), 1, `rest ${id}`);
  }
  private openBottle(): void {
    // A waiting reward is taken first. `takenId` is read only when the dialog's callback runs,
    // after the request has succeeded, and so names the row to show.
    if (getModel("GuidBookModel").getCanReward())
      ask("GuidBookServer", "TakeReward", {}, () =>
        ShowDialog("heroesView", "HeroBookLevelDialog", undefined, undefined, () =>
          showNewSkin(tab.handbookaward[getModel("GuidBookModel").takenId]!.award, showPowerChange),
        ),
      );
    else ShowDialog("heroesView", "HeroBookDialog");
  }

  // ---- stars for everybody ----
  private raiseAll(): void {
    ShowDialog("heroesView", "HeroesUpSatrPreDialog", {
      heroList: getModel("HeroesModel").getHeroCanUpStarData(),
      baseNode: this.rootNode,
      // The caps fly when the dialogs call back, not when the button is tapped.
      cb: () => this.collectAll(),
    });
  }
  /** All new stars into the handbook. */
  private collectAll(): void {
    const { level } = getModel("GuidBookModel");
    const done = () => {
      this.collecting = false;
      this.refreshData();
    };
    // Set before sending, so that data arriving with the answer does not show early.
    this.collecting = true;
    send("HeroesServer", "HeroOneKeyReceive", {}, ({ code }) => {
      // A failed request has nothing to wait for, so redraws are allowed again at once. After
      // success `done` runs 600 ms later.
      if (code !== RET.Success) return done();
      flyCaps(this.rootNode, this.ui.lines.node, this.ui.bottle.node, BEST_CAP, CAPS);
      this.delayCall(FLIGHT, done, 1);
      celebrateProgress(level, this.ui.progress.node);
    });
  }
}

function inLines(heroes: readonly number[]): Line[] {
  const lines: Line[] = [];
  // Ten heroes give rows of 4, 4 and 2; none give no row at all.
  for (let i = 0; i < heroes.length; i += COLUMNS) lines.push({ heroes: heroes.slice(i, i + COLUMNS) });
  return lines;
}
