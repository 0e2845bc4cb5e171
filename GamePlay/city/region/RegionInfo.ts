/*
 * Runs the panel of the street chosen on the city's map: it shows output, store, helpers and
 * houses, and turns taps into server requests or further dialogs. initData must come first, since
 * it sets the map and the resting height that sliding needs. showRegionInfoNode then sets
 * streetId, and refreshView derives regionID from it before drawing; the smaller drawing methods
 * rely on both. A streetId of 0 means closed, and refreshes and ticks then do nothing. Model
 * changes and accepted taps lead back to refreshView.
 */
import { BRICKS, WOOD } from "#content/items";
import { tab } from "#content/tab";
import { FANS, FASTER, MORE } from "#content/tables/city/streetFacility";
import type { CellOf } from "#engine/list/TableView";
import type { Node } from "#engine/Node";
import { stopTweens, tween } from "#engine/tween";
import { AudioManager } from "#main/AudioManager";
import { type AnyView, BaseLayer, HintSide, ShowDialog, ShowHintView, ShowTips } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import type { View } from "#main/registry";
import { format, I18N, Lang, LangWithParam } from "#main/text";
import { ask } from "#net/ask";
import { DateTool } from "#shared/DateTool";
import { HeroesUtils } from "#shared/HeroesUtils";
import { getItemCfg } from "#shared/itemRows";
import { heroFacePath } from "#uikit/icons/faceLook";
import { itemPicture } from "#uikit/icons/itemLook";
import { globalShowItemDetailHint } from "#uikit/icons/openItem";
import { shortNumber } from "#uikit/numbers";
import { TweenUtils } from "#uikit/TweenUtils";
import type { CityGuide } from "../map/CityGuide";
import { type Bonus, worthOf } from "../rules/houseRules";
import { Fac_Up_Fail_Reason, Facility_Up_Status } from "../rules/states";
import type prefab from "./RegionInfo.prefab";

type Ui = View<"RegionInfo">["ui"];
type House = CellOf<Ui["houses"]>;
type Place = CellOf<Ui["places"]>;

/** What the panel needs of the map that it lies on. */
interface CityView extends AnyView {
  guide: CityGuide;
  refreshRes(): void;
  refreshStreetLvThings(street: number, house: number, hasFloor: boolean): void;
  updateView(): void;
  fansNode: Node;
}
const HOUSE_GUIDE = ["CITY_BUILD_FAC_UP_GUIDE", 202] as const;
const HERO_GUIDE = ["CITY_BUILD_HERO_GUIDE", 203] as const;
const LEVEL_GUIDE = ["CITY_BUILD_RegionUp_GUIDE", 204] as const;
const SLIDE = 0.2;
/**
 * How far below its resting height the panel starts when it comes and ends when it goes.
 */
const LOW = 700;
/** Icons that fly at most. */
const MANY = 15;
const HOUR = 3600;
const CAMPS = 4;

/** What a bonus looks like: a house's floor or tap brings it. */
function markOf({ addType, ...bonus }: Bonus, product: number): { icon: string; text: string } | undefined {
  // A worth of 2 reads -2 for FASTER and ×3 for kind 4, where the worth is added to 1. A kind
  // without an entry gives undefined, and callers then hide the pill or skip the flight.
  const worth = worthOf(bonus);
  const more = `+${shortNumber(worth)}`;
  const marks: { [kind: number]: { icon: string; text: string } } = {
    [MORE]: { icon: itemPicture(product), text: more },
    [FASTER]: { icon: "tex/ui/icon/clock", text: `-${worth}` },
    [FANS]: { icon: "tex/ui/icon/fans", text: more },
    4: { icon: itemPicture(product), text: `×${1 + worth}` },
  };
  return marks[addType ?? 0];
}

/** The street that the player looks at: what it makes, who works there, and its houses, which grow by taps. */
export class RegionInfo extends BaseLayer<typeof prefab> {
  private city!: CityView;
  private streetId = 0;
  /**
   * Set by refreshView alone, and it changes when the street's level does. Methods that read it
   * count on a refresh having run for the current street.
   */
  private regionID = 0;
  private home = 0;
  /** Where a house's card says what it brings. */
  private readonly marks = new Map<number, { tap: Node; floor: Node }>();
  private readonly model = getModel("CityBuildModel");

  initData({ parentView }: { parentView: CityView }): void {
    this.city = parentView;
    const { ui } = this;
    // Read before any slide has moved the node; later the height could be one from the middle of a
    // slide.
    this.home = ui.content.node.y;
    this.rootNode.visible = false;
    ui.swallow.node.touch = { end: () => {} };
    ui.up.onTap(() => this.onUpBtn());
    ui.makes.onTap(() => this.explainProduct());
    ui.store.onTap(() => this.explainStore());
    this.registerListenerInView("CityBuildModel", this, () => this.redraw());
    this.registerListenerInView("ItemModel", this, () => this.redraw());
    this.delayCall(1000, () => this.tick());
  }
  private redraw(): void {
    // The drawing is put off, and the panel may be hidden by then, which is why refreshView checks
    // streetId again.
    if (this.streetId) this.delayCall(0, () => this.refreshView(), 1, "redraw");
  }
  private get product(): number {
    return this.model.getRegionCfgById(this.regionID)!.produceBase[0];
  }

  // ---- coming and going ----
  showRegionInfoNode(streetId: number): void {
    // Set before the refresh, which returns at once for street 0. The panel is filled before it
    // slides in, and helping hints come last.
    this.streetId = streetId;
    this.rootNode.visible = true;
    this.refreshView();
    this.ui.houses.scrollTo(0);
    this.slide(this.home - LOW, this.home, "backOut");
    this.offerHelp();
  }
  hideRegionInfoNode(): void {
    if (!this.streetId) return;
    // Cleared before the slide, so that model changes and ticks no longer redraw a panel on its
    // way out.
    this.streetId = 0;
    this.city.guide.hide();
    this.slide(this.home, this.home - LOW, "quadIn", () => {
      // If another street was opened during the slide, streetId is set again and the panel has to
      // stay visible.
      if (!this.streetId) this.rootNode.visible = false;
    });
  }
  private slide(from: number, to: number, ease: "backOut" | "quadIn", done: () => void = () => {}): void {
    const { node } = this.ui.content;
    // A slide still under way would go on moving the same y against the new one.
    stopTweens(node);
    node.y = from;
    tween(node).to(SLIDE, { y: to }, ease).call(done).start();
  }
  private offerHelp(): void {
    const { guide } = this.city;
    guide.offer(...HOUSE_GUIDE);
    // Who has sent somebody here knows the plus.
    const isEmpty = !this.model.getRegionUseHeros(this.streetId).some((id) => id);
    if (isEmpty && this.model.checkStreetHasGezi(this.streetId)) guide.offer(...HERO_GUIDE);
    // The level hint, and the delayed mayGo with it, are for streets that can go up now; the hints
    // above do not depend on that.
    if (!this.model.checkStreetCanUp(this.streetId)) return;
    guide.offer(...LEVEL_GUIDE, true);
    this.delayCall(2000, () => guide.mayGo(), 1, "mayGo");
  }

  // ---- drawing ----
  refreshView(animate = false): void {
    const { ui, model, streetId } = this;
    if (!streetId) return;
    // Must come before the drawing below: product, houses and helpers all look things up by
    // regionID.
    this.regionID = model.getRegionIdByStreetId(streetId);
    ui.title.text = format(I18N("{0} {1}级"), I18N(model.getRegionName(streetId)), model.getRegionLv(streetId));
    const done = model.getRegionTotalClick(streetId);
    const [need] = model.getRegionUpNeedClick(streetId);
    if (need) ui.street.show(done, need, `${done}/${need}`);
    else ui.street.show(1, 1, I18N("已满级"));
    // On the last level need is 0, and without the first test any count would pass as full. With
    // 12 of 20 the button is off; at 20 it lights up, but the red dot also waits for
    // checkStreetCanUp.
    const isFull = need > 0 && done >= need;
    ui.up.color = isFull ? "main" : "off";
    ui.up.red = isFull && model.checkStreetCanUp(streetId);
    this.showProduct(animate);
    this.refreshRegions();
    this.refreshHeros();
    this.tick();
    this.city.refreshRes();
  }
  private showProduct(animate: boolean): void {
    const { ui, model, streetId } = this;
    const [amount, round] = [model.getRegionOutNum(streetId), model.getRegionPerTime(streetId)];
    const more = model.getRegionOutNumByHero(streetId);
    // Kept before it is overwritten. Comparing the shortened texts means a change too small to be
    // seen does not make the number jump.
    const before = ui.amount.text;
    ui.product.pic = itemPicture(this.product);
    ui.amount.text = shortNumber(amount);
    ui.bonus.text = more > 0 ? `+${Math.floor(more)}%` : "";
    ui.round.text = model.getOutTimeStr(round);
    // An amount of 10 in 7200 seconds gives 5/h. An amount of 1 gives 0 by the hour, so the day's
    // count is shown instead: 12.
    const hourly = Math.floor((HOUR * amount) / round);
    // What takes longer than an hour is counted by the day.
    ui.hourly.text = hourly
      ? `${shortNumber(hourly)}/h`
      : format(I18N("{0}/天"), Math.floor((24 * HOUR * amount) / round));
    if (animate && before !== ui.amount.text)
      tween(ui.amount.node).to(0.1, { scale: 1.2 }).to(0.2, { scale: 1 }).start();
  }

  /** The houses alone. */
  refreshRegions(): void {
    if (!this.streetId) return;
    const houses = this.model.getRegionFacs(this.regionID);
    // The first house whose taps are complete and whose floor can be built now. If there is none,
    // hot is undefined and no card is lit.
    const hot = houses.find(
      (id) =>
        this.model.getFacilityUpStatus(this.regionID, id) === Facility_Up_Status.up &&
        this.model.checkFaciltiyCanOpt(this.regionID, id)[0],
    );
    this.ui.houses.show(
      houses,
      (cell, id) => {
        cell.hot.visible = id === hot;
        this.fillHouse(cell, id);
      },
      { buy: (id) => this.doUp(id), card: (id) => this.doUp(id) },
    );
  }
  private fillHouse(cell: House, id: number): void {
    const { model, streetId, regionID } = this;
    const { name, art } = model.getThingCfgById(model.getCurrShwoThing(streetId, id)!)!;
    cell.card.pic = `tex/city/${art}/card`;
    cell.name.text = I18N(name);
    cell.level.text = format(Lang("CITY_LEVEL"), model.getFacClickLv(streetId, id));
    // A full house brings nothing more: both marks stay undefined, which hides their pills, and
    // its bar is drawn as 1 of 1.
    const isFull = model.checkFacMax(streetId, id);
    const tap = isFull ? undefined : markOf(model.getFacCanAdd(streetId, id), this.product);
    const floor = isFull ? undefined : markOf(model.getFacNextAdd(streetId, id), this.product);
    cell.tapBrings.visible = !!tap;
    cell.tapIcon.pic = tap?.icon ?? "";
    cell.tapGain.text = tap?.text ?? "";
    cell.brings.visible = !!floor;
    cell.gainIcon.pic = floor?.icon ?? "";
    cell.gain.text = floor?.text ?? "";
    // Each fill replaces the entry, so showGain starts from the icons last drawn for this house.
    this.marks.set(id, { tap: cell.tapIcon.node, floor: cell.gainIcon.node });
    this.showNext(cell, id);

    const taps = model.getFacClickNum(streetId, id);
    const need = model.getFacUpNeedClickNum(regionID, id);
    const isReady = taps >= need;
    cell.taps.color = isReady || isFull ? "main" : "good";
    if (isFull) cell.taps.show(1, 1, "");
    else cell.taps.show(taps, need, `${taps}/${need}`);
    this.fillButton(cell, id, isFull, isReady);
  }
  /** What comes onto the house with its next floor. */
  private showNext({ fresh, thing }: House, id: number): void {
    // Without a next thing the id falls back to 0, and a missing row to an empty object; either
    // way more is undefined and the corner card is hidden.
    const { thingId = 0, hased } = this.model.getFacNextThing(this.streetId, id);
    const { more } = this.model.getThingCfgById(thingId) ?? {};
    fresh.visible = !hased && !!more;
    if (!more) return;
    thing.pic = `tex/city/new/${more}`;
  }
  private fillButton(cell: House, id: number, isFull: boolean, isReady: boolean): void {
    const { model, streetId, regionID } = this;
    // The order of the cases matters: a full house comes first, then one held back by the street's
    // level, which names the next level. Any other refusal still shows the price, with enough set
    // to false.
    const [can, reason] = model.checkFaciltiyCanOpt(regionID, id);
    const text = I18N(isReady ? "加一层！" : "盖楼");
    if (isFull) cell.buy.show({ text: I18N("已满级"), color: "off" });
    else if (reason === Fac_Up_Fail_Reason.limit)
      cell.buy.show({ text, why: format(I18N("要街道{0}级"), model.getRegionLv(streetId) + 1), color: "off" });
    else {
      const [item, cost] = model.getFacClickCost(regionID, id) ?? [0, 0];
      cell.buy.show({ text, icon: itemPicture(item), cost, enough: can });
    }
  }

  private refreshHeros(): void {
    const { model, streetId, regionID } = this;
    const { lb } = model.getRegionCfgById(regionID)!;
    // Where everybody can help nothing needs to be said.
    this.ui.camps.show(lb.length < CAMPS ? lb : [], ({ camp }, id) => {
      camp.pic = HeroesUtils.getHeroCampPath(0, id);
    });
    const level = model.getRegionLv(streetId);
    const crew = model.getRegionUseHeros(streetId);
    // The list holds the levels that open the places, and crew is read by the same index. With [1,
    // 5, 10] at level 5, the first two are open and the third shows its lock and a 10.
    this.ui.places.show(
      model.getRegionHeroGezi(regionID),
      (cell, opensAt, i) => this.fillPlace(cell, opensAt <= level ? undefined : opensAt, crew[i]),
      { face: (opensAt, i) => this.choose(opensAt, i), free: (opensAt, i) => this.choose(opensAt, i) },
    );
  }
  /**
   * Here opensAt is given only for a locked place, and undefined means open. An empty place
   * arrives as 0 or undefined, and both count as no hero.
   */
  private fillPlace({ face, free, lock, help, red }: Place, opensAt: number | undefined, hero = 0): void {
    const { model, streetId, regionID } = this;
    if (hero) face.show({ face: heroFacePath(hero), quality: tab.heroBase[hero]!.qu });
    else face.clear();
    free.visible = !opensAt && !hero;
    lock.visible = !!opensAt;
    const { addNum = 0 } = hero ? model.getHeroUseInfo(hero, regionID) : {};
    help.style = opensAt ? "side" : "gain";
    help.text = opensAt ? format(Lang("CITY_LEVEL"), opensAt) : addNum ? `+${addNum}%` : "";
    red.show(model.checkRegionGeziRed(streetId, regionID, !opensAt, hero));
  }
  private choose(opensAt: number, pos: number): void {
    const { model, streetId, regionID } = this;
    // The tap passes the place's opening level even when it is open, so it is compared with the
    // street's level again; locked places do nothing.
    if (opensAt > model.getRegionLv(streetId)) return;
    this.city.guide.hide();
    const heroId = model.getRegionUseHeros(streetId)[pos] || undefined;
    const cb = () => this.refreshView(true);
    ShowDialog("cityBuild", "CityHeroSelectDialog", { streetId, regionID, pos, heroId, cb });
  }

  // ---- building ----
  /** A tap on a house: it gets a little higher, or a whole floor. */
  doUp(facId: number): void {
    const { model, streetId, regionID } = this;
    if (!streetId) return;
    this.city.guide.hide();
    // Besides yes or no this gives the reason and, when the cost is lacking, a list that starts
    // with the missing item's id.
    const [can, reason, what] = model.checkFaciltiyCanOpt(regionID, facId);
    if (!can) {
      AudioManager.playSound("sound/refuse");
      if (reason === Fac_Up_Fail_Reason.limit) ShowTips(I18N("等级已达上限"));
      if (reason === Fac_Up_Fail_Reason.noCost)
        ShowTips(LangWithParam("ITEM_NONE", [I18N(getItemCfg((what as readonly number[])[0]!)!.name!)]));
      return this.refreshView();
    }
    // Complete taps turn the next tap into a floor. This and what it brings are read before the
    // request, because afterwards the model may already describe the following step.
    const hasFloor = model.getFacilityUpStatus(regionID, facId) === Facility_Up_Status.up;
    const brings = hasFloor ? model.getFacNextAdd(streetId, facId) : model.getFacCanAdd(streetId, facId);
    ask("StreetServer", hasFloor ? "FacLevelUp" : "FacProgUp", { regionId: streetId, facId }, () => {
      // The answer can arrive after the layer is closed, when there is nothing left to draw on.
      if (this._closeFlag) return;
      if (!hasFloor) AudioManager.playSound("sound/stone");
      // Has to run before showGain, which takes its starting icon from the marks that this refresh
      // renews.
      this.refreshView(true);
      this.city.refreshStreetLvThings(streetId, facId, hasFloor);
      this.showGain(facId, brings, hasFloor);
    });
  }
  /** What a floor brings flies to where it is counted; of a tap a small number rises. */
  private showGain(facId: number, bonus: Bonus, hasFloor: boolean): void {
    const mark = markOf(bonus, this.product);
    const from = this.marks.get(facId)?.[hasFloor ? "floor" : "tap"];
    if (!mark || !from) return;
    // Fans and goods have a counter to fly to. Other floors, like taps, just let the icon and its
    // text rise from the card.
    const flies = hasFloor && (bonus.addType === MORE || bonus.addType === FANS);
    if (!flies) return TweenUtils.flyIconText(from, this.city.rootNode, mark.icon, mark.text);
    const to = bonus.addType === FANS ? this.city.fansNode : this.counterOf(this.product);
    // The number of icons follows the worth, rounded up and capped: 3.2 sends 4, and 40 sends 15.
    TweenUtils.flyEffect(
      this.city.rootNode,
      mark.icon,
      to.toWorld(),
      from.toWorld(),
      Math.min(Math.ceil(worthOf(bonus)), MANY),
    );
  }
  private counterOf(item: number): Node {
    const bar = this.city.topUserInfo as (AnyView & { getTopNodeById(id: number): Node | undefined }) | undefined;
    // Bricks and wood fly to the bar at the top if it has a node for them; everything else, or a
    // missing bar, falls back to the product's picture in this panel.
    return ([BRICKS, WOOD].includes(item) && bar?.getTopNodeById(item)) || this.ui.product.node;
  }

  private onUpBtn(): void {
    const { model, streetId, regionID, city } = this;
    city.guide.hide(true);
    // Asked first, so that a street on its last level gets its own message and not one about the
    // houses' levels.
    if (model.checkStreetMax(streetId)) return ShowTips(I18N("这条街满级了"));
    const [need, all] = model.getRegionUpNeedClick(streetId);
    if (model.getRegionTotalClick(streetId) < need) return ShowTips(format(I18N("房子一共{0}级就能升级"), all));
    // The dialog calls this once the server has accepted the new level, just before it closes.
    const cb = () => {
      AudioManager.playSound("sound/levelUp");
      city.updateView();
    };
    ShowDialog("cityBuild", "CityRegionUpDialog", { streetId, regionID, cb });
  }

  // ---- the store ----
  private tick(): void {
    const { ui, model, streetId } = this;
    if (!streetId) return;
    const [now, full] = [model.getRegionCurrTime(streetId), model.getRegionTotalTime(streetId)];
    // Either sign is enough: the model's own check, or a time that has reached the total. With
    // 6600 of 7200 the text counts down the remaining 600.
    const isFull = model.checkStreetRewardMax(streetId) || now >= full;
    const text = isFull ? I18N("奖励已满") : format(I18N("{0}后存满"), DateTool.getTiming(full - now));
    ui.store.show(Math.min(now, full), full, text);
  }
  private explainProduct(): void {
    const itemId = this.product;
    globalShowItemDetailHint({ itemId, count: getModel("ItemModel").getCountByItemId(itemId), click: 2 });
  }
  private explainStore(): void {
    const { ui, model, streetId } = this;
    const full = model.getRegionTotalTime(streetId);
    // Capped as in the bar, so the hint does not name a longer time than the store can hold.
    const now = Math.min(model.getRegionCurrTime(streetId), full);
    const desc = format(Lang("CITY_STORE"), DateTool.getTiming(full), DateTool.getTiming(now));
    ShowHintView("globalPrefab", "Wd5_7", ui.store.node, HintSide.Above, { desc });
  }
}
