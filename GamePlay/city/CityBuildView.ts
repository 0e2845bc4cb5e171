import { BRICKS, WOOD } from "#content/items";
import { tab } from "#content/tab";
import type { Node } from "#engine/Node";
import { AudioManager } from "#main/AudioManager";
import { BaseView, CreatePanelLayer, ShowDialog, ShowTips } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, I18N } from "#main/text";
import { ask } from "#net/ask";
import { showBoard } from "#uikit/readBoard";
import { showRewardView } from "#uikit/rewards";
import type { TopNodeData } from "../shell/topBar/record";
import { Rank_Type } from "../social/ranks/rankTypes";
import { ONE_TAP } from "./CityBuildModel";
import type prefab from "./CityBuildView.prefab";
import { burst } from "./map/burst";
import { CityEvents } from "./map/CityEvents";
import { CityGuide } from "./map/CityGuide";
import { CityMap } from "./map/CityMap";
import { NearStreet } from "./map/NearStreet";
import { StreetTaps } from "./map/StreetTaps";
import type { RegionInfo } from "./region/RegionInfo";
import { Street_QiPao_Status as Bubble } from "./rules/states";
import { allStreets } from "./rules/streetRules";

const EVERY = -1;
/** Words for newcomers: the key under which the device remembers them, and their row of talk. */
const HELLO = ["CITY_BUILD_ENTER_KEY", 201] as const;
/** The street that is opened first. */
const SECOND = 2;
const ofSecond: { [bubble: number]: readonly [key: string, talk: number] } = {
  [Bubble.can]: ["CITY_BUILD_NEW_UNLOCK", 206],
  [Bubble.unlocking]: ["CITY_BUILD_SPEED_UNLOCK", 207],
};
/** The scene over the panel at its full size, and what stands around it. */
const [SCENE, AROUND] = [694, 866];
/** Where words for newcomers stand: so far from the top, or from the foot. */
const [OVER_HOUSES, OVER_BUTTONS] = [150, 356];
/** ms in which a new street comes out of its box. */
const [BURSTS, OPEN] = [600, 1900];

/** The city: all streets on a map; a tap leads into one, where houses are built. */
export class CityBuildView extends BaseView<typeof prefab, { street?: number }> {
  override readonly music = "music/counter";
  guide!: CityGuide;
  private map!: CityMap;
  private near!: NearStreet;
  private events!: CityEvents;
  private taps!: StreetTaps;
  private panel: RegionInfo | undefined;
  /** The street that is looked at closely; 0 on the map. */
  private street = 0;
  private redNum = 0;
  private isOpening = false;
  private readonly model = getModel("CityBuildModel");

  override getTopNodeData(): TopNodeData {
    return {
      showNode: [
        { type: 1, id: BRICKS },
        { type: 1, id: WOOD },
      ],
      w: 488,
    };
  }

  override oninit(): void {
    const { ui } = this;
    // On the map it leaves what is to be tapped free.
    this.guide = new CityGuide(ui, () => (this.street ? OVER_HOUSES : this.rootNode.h - OVER_BUTTONS));
    this.map = new CityMap(ui.map.node, (street, onBubble) => this.tapStreet(street, onBubble));
    this.events = new CityEvents(ui.map.node, {
      touched: () => this.guide.hide(),
      done: () => this.panel?.refreshRegions(),
      play: (eventID) => ShowDialog("cityBuild", "EventGameDialog", { eventID, cb: () => this.events.draw() }),
    });
    this.near = new NearStreet(ui.scene.node, (house) => this.panel?.doUp(house));
    this.taps = new StreetTaps({
      drawStreet: () => void (this._closeFlag || this.map.tick()),
      open: (street) => this.openStreet(street),
      cheer: (street) => this.cheer(street),
    });
    CreatePanelLayer(
      "cityBuild",
      "RegionInfo",
      (panel) => {
        this.mountLayer(panel);
        this.panel = panel;
        panel.initData({ parentView: this });
        if (this.inData.street) this.tapStreet(this.inData.street);
      },
      undefined,
      (root) => ui.panel.node.add(root),
    );
    this.connect();
    this.resize();
    this.redNum = this.model.isShowRed;
    this.keepDrawn(() => this.refresh(), "CityBuildModel", "TaskModel", "HeroesModel");
    if (this.model.checkStreetUnlock(1)[0]) this.guide.offer(...HELLO);
    this.delayCall(1000, () => this.tick());
  }
  private connect(): void {
    const { ui } = this;
    const redraw = () => {
      this.refresh();
      this.panel?.refreshRegions();
    };
    ui.close.onTap(() => (this.street ? this.updateView() : this.close()));
    ui.near.onTap(() => this.updateView());
    ui.people.onTap(() => ShowDialog("cityBuild", "CityStreetDialog", { cb: redraw }));
    ui.feats.onTap(() => ShowDialog("cityBuild", "CityAchieveRewardDialog", { cb: redraw }));
    ui.ranks.onTap(() => showBoard(Rank_Type.street));
    ui.claim.onTap(() => this.claim());
    ui.crew.onTap(() =>
      ask("StreetServer", "AutoDispatch", {}, () => {
        ShowTips(I18N("派遣成功"));
        if (this._closeFlag) return;
        this.near.board.cheer();
        this.panel?.refreshView(true);
      }),
    );
    ui.area.onScroll(() => {
      this.map.showNames(true);
      this.delayCall(700, () => this.map.showNames(false), 1, "names");
    });
  }
  /** The street keeps standing on the panel where the screen is low. */
  override resize(): void {
    this.ui.scene.node.scale = Math.min((this.rootNode.h - AROUND) / SCENE, 1);
  }

  /** Where fans are counted. */
  get fansNode(): Node {
    return this.ui.heart.node;
  }

  // ---- drawing ----
  private refresh(): void {
    if (this.isOpening) return;
    this.map.draw();
    this.events.draw();
    if (this.street) this.near.draw(this.street);
    this.refreshRes();
  }
  /** Fans, and what waits behind the buttons. */
  refreshRes(): void {
    const { ui, model } = this;
    const { OB = 0 } = tab.systemOpen[ONE_TAP]!;
    ui.fans.show(model.peopleNum, model.peopleUpNeed ?? 0, format(I18N("粉丝{0}级"), model.peopleLv));
    ui.fansRed.show(model.isShowPeopleRed());
    ui.feats.red = getModel("TaskModel").getCityAchvRed();
    ui.crew.visible = getModel("BattleModel").getStageId() >= OB;
    ui.crew.red = model.getOneProxyRed();
    ui.claim.red = allStreets().some((id) => model.checkStreetCanRewardForRed(id));
    this.refreshClaim();
  }
  private refreshClaim(): void {
    this.ui.claim.color = allStreets().some((id) => this.model.checkStreetCanReward(id)) ? "good" : "off";
  }
  private tick(): void {
    this.refreshClaim();
    if (!this.isOpening && !this.covered) {
      this.map.tick();
      this.events.draw();
      if (!this.street) this.offerHelp();
    }
    const red = this.model.isShowRed;
    if (red === this.redNum) return;
    // Red dots elsewhere follow what only time has changed.
    this.redNum = red;
    this.model.reflashData();
  }
  private offerHelp(): void {
    const help = ofSecond[this.model.getStreetQipaoStatus(SECOND)];
    if (help && this.getonTopF()) this.guide.offer(...help);
  }

  // ---- the map ----
  private tapStreet(street: number, onBubble?: true): void {
    if (this.isOpening || this.street) return;
    this.guide.hide(true);
    if (onBubble && this.model.getStreetQipaoStatus(street) === Bubble.hasReward) return this.claim();
    if (!this.taps.canEnter(street)) return;
    this.street = street;
    this.near.draw(street);
    this.ui.near.visible = true;
    this.near.come(this.map.boardOf(street).node);
    this.ui.area.visible = false;
    this.panel?.showRegionInfoNode(street);
  }
  /** Back to the map. */
  updateView(): void {
    this.street = 0;
    this.ui.near.visible = false;
    this.ui.area.visible = true;
    this.panel?.hideRegionInfoNode();
    this.refresh();
  }
  private claim(): void {
    ask("StreetServer", "TakeReward", { regionId: EVERY }, ({ show }) => {
      if (!show.length) return ShowTips(I18N("暂无奖励可领取"));
      showRewardView({ rewardData: show, type: 2 });
      AudioManager.playSound("sound/reward");
      if (this._closeFlag) return;
      this.map.tick();
      this.panel?.refreshRegions();
    });
  }

  /** A box drops, bursts, and there is a street. Whatever happens, touches are free again after that. */
  private openStreet(street: number): void {
    if (this._closeFlag) return;
    this.isOpening = true;
    this.lock("CityBuildView.showUnLockEff");
    this.map.bubbleOf(street).node.visible = false;
    burst(this.map.boardOf(street).node);
    AudioManager.playSound("sound/unlock");
    this.delayCall(
      BURSTS,
      () => {
        this.isOpening = false;
        this.refresh();
        this.map.boardOf(street).dropAll();
        this.events.flyIn(street, 0.6);
      },
      1,
    );
    this.delayCall(OPEN, () => this.unlock("CityBuildView.showUnLockEff"), 1, "open");
  }
  private cheer(street: number): void {
    if (this._closeFlag) return;
    AudioManager.playSound("sound/levelUp");
    burst(this.map.boardOf(street).node);
    this.refresh();
    this.map.boardOf(street).dropAll();
  }

  // ---- the street that is looked at ----
  /** A tap has done something: the house trembles, or its next floor drops. */
  refreshStreetLvThings(street: number, house: number, hasFloor: boolean): void {
    const { board } = this.near;
    board.draw(street);
    const tower = board.towerOf(house);
    if (hasFloor) tower?.drop(() => board.cheer());
    else tower?.knock();
  }
}
