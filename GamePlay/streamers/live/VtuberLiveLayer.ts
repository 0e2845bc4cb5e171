import { LIVE_CARD } from "#content/items";
import { SEAT_STREAMERS } from "#content/settings";
import { Setting, tab } from "#content/tab";
import { platform } from "#engine/platform";
import { stopTweens, tween } from "#engine/tween";
import { AudioManager } from "#main/AudioManager";
import { HintSide, ShowDialog, ShowTips } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, I18N, Lang } from "#main/text";
import { claimInTurn } from "#uikit/claim";
import { FreshLayer } from "#uikit/FreshLayer";
import { fitShow } from "#uikit/fitShow";
import { itemPicture } from "#uikit/icons/itemLook";
import { shortNumber } from "#uikit/numbers";
import { dialogWd1_1 } from "#uikit/openPopups";
import { showTopics } from "../page/words";
import type { LiveSeat } from "./LiveModel";
import { FANS, SHOW } from "./parts";
import { showCaller, showGuest, showPlate } from "./seats";
import type prefab from "./VtuberLiveLayer.prefab";

/** Whether ten shows run at once is kept for this device. */
const TEN = "tenTimesLiveLayer";
const MOST_SHOWS = 10;
/** So many cards want to be used. */
const MANY_CARDS = 20;
/** The first seat is in the middle of the table, the next two beside it. */
const TABLE = [1, 0, 2];
const TOP_LEVEL = 10;

/** The studio: who is on stage, what that brings, and the button that starts a show. */
export class VtuberLiveLayer extends FreshLayer<typeof prefab, unknown> {
  private readonly model = getModel("VtuberModel");
  private currentVtubers: readonly LiveSeat[] = this.model.getDefaultLiveFormation();
  private currentLevel = this.model.getCurrentLiveLevelProcessByArr(this.currentVtubers).currentLevel;

  override oninit(): void {
    const { ten, all, best, go, surprise } = this.ui;
    this.resize();
    ten.text = Lang("VTUBER_TEN_SHOWS");
    ten.on = platform.storage.get(TEN) === JSON.stringify({ tenTimes: true });
    ten.onTap(() => {
      ten.on = !ten.on;
      platform.storage.set(TEN, JSON.stringify({ tenTimes: ten.on }));
      this.updateCostCount();
    });
    all.onTap(() => ShowDialog("vtuber", "VtuberLiveRewardDialog", { vtubers: this.currentVtubers }));
    best.onTap(() => this.takeBest());
    go.onTap(() => this.start());
    surprise.onTap(() => this.model.checkShowSpecialEventDialog());
    super.oninit();
    this.delayCall(1000, () => this.updateCostCount());
    this.model.checkShowSpecialEventDialog();
  }
  /** On low screens the first row gives way, then the table shrinks. */
  override resize(): void {
    const { stage, show, fans } = this.ui;
    fans.node.replace({ h: FANS.most });
    fitShow(this.node, stage.node, show.node, SHOW);
    const lacks = Math.max(SHOW.drawn - stage.node.h, 0);
    fans.node.replace({ h: Math.max(FANS.most - lacks, FANS.least) });
    fitShow(this.node, stage.node, show.node, SHOW);
  }

  protected draw(): void {
    this.updateView();
  }
  updateView(): void {
    const open = this.model.getMaxLiveEffectUnLockCount();
    this.currentVtubers = this.currentVtubers.map((seat, i) => (i < open ? { ...seat, lock: false } : seat));
    showTopics(this.ui.topics, this.model.getTodayTags(), HintSide.Below);
    this.showSeats();
    this.showLevel();
    this.updateCostCount();
  }
  /** Others were chosen. */
  updateLiveLayerCallback(lineUp: readonly LiveSeat[]): void {
    this.currentVtubers = lineUp;
    this.updateView();
  }

  private showSeats(): void {
    const { ui, currentVtubers: seats, model } = this;
    const atTable = TABLE.map((n) => seats[n]!);
    const tap = (_: LiveSeat, i: number) => this.tapSeat(TABLE[i]!);
    ui.guests.show(atTable, showGuest, { place: tap });
    ui.plates.show(atTable, (cell, seat, i) => showPlate(cell, seat, TABLE[i]!), { card: tap });
    ui.phones.show(seats.slice(TABLE.length), (cell, seat, i) => showCaller(cell, seat, TABLE.length + i), {
      phone: (_, i) => this.tapSeat(TABLE.length + i),
    });
    const isOn = seats.some(({ vtuber }) => vtuber);
    ui.lamp.visible = ui.hearts.visible = isOn;
    ui.plate.pic = `tex/ui/pill/${isOn ? "red" : "label"}`;
    const [surprise] = model.getSurprises();
    ui.surprise.visible = !!surprise;
    if (surprise) ui.surprise.pic = `tex/live/guest/${surprise}`;
    ui.best.red = !model.isBestFormation(seats);
  }
  private tapSeat(n: number): void {
    if (this.currentVtubers[n]!.lock)
      return ShowTips(format(Lang("VTUBER_TEXT_3"), this.model.getCrrentVtubersCount(), Setting[SEAT_STREAMERS][n]));
    ShowDialog("vtuber", "VtuberLiveChooseDialog", {
      currentVtubers: this.currentVtubers,
      updateLiveLayerCallback: (lineUp: readonly LiveSeat[]) => this.updateLiveLayerCallback(lineUp),
    });
  }

  private showLevel(): void {
    const { ui } = this;
    const { currentLevel: level, currentExp } = this.model.getCurrentLiveLevelProcessByArr(this.currentVtubers);
    if (level > this.currentLevel) this.sweep();
    this.currentLevel = level;
    const expOf = (n: number) => tab.vtuberLive[n]?.exp ?? 0;
    ui.level.text = format(Lang("VTUBER_LIVE_LEVEL"), level);
    if (level < TOP_LEVEL) ui.bar.show(currentExp, expOf(level + 1) - expOf(level));
    else ui.bar.show(1, 1, `${shortNumber(currentExp)}/${shortNumber(expOf(level))}`);
    const { award = [] } = tab.vtuberLiveAward[level] ?? {};
    ui.rewards.show(award);
    ui.nobody.visible = !award.length;
  }
  private sweep(): void {
    const { node } = this.ui.sweep;
    const from = -node.parent!.w / 2 - node.w;
    AudioManager.playSound("sound/levelUp");
    stopTweens(node);
    node.visible = true;
    node.x = from;
    tween(node)
      .to(0.7, { x: -from }, "sineInOut")
      .call(() => {
        node.visible = false;
      })
      .start();
  }

  private takeBest(): void {
    const { model } = this;
    if (model.isBestFormation(this.currentVtubers)) return ShowTips(I18N("主播已为最佳搭配"));
    this.currentVtubers = model.getMaxLiveEffectFormations();
    this.showSeats();
    this.showLevel();
  }

  // ---- the show ----
  private get cards(): number {
    return this.model.getLiveCount().itemCount;
  }
  /** How many a tap on the button takes. */
  private get shows(): number {
    return this.ui.ten.on ? Math.max(Math.min(this.cards, MOST_SHOWS), 1) : 1;
  }
  updateCostCount(): void {
    const { cards } = this;
    this.ui.go.show({
      text: I18N("开始直播"),
      icon: itemPicture(LIVE_CARD),
      cost: this.shows,
      enough: cards > 0,
      red: cards >= MANY_CARDS,
    });
  }
  private start(): void {
    const ids = this.currentVtubers.flatMap(({ vtuber }) => vtuber?.id ?? []);
    if (this.cards <= 0) return ShowTips(I18N("开播卡用完了，歇一会儿吧"));
    if (!ids.length) return ShowTips(I18N("台上还没有人"));
    const goLive = () =>
      claimInTurn(this.model, "VtuberServer", "Live", { ids, time: this.shows }, undefined, {
        callBack: () => this.model.checkShowSpecialEventDialog(),
      });
    if (this.model.isBestFormation(this.currentVtubers)) return goLive();
    dialogWd1_1({
      title: I18N("提示"),
      rxdesc: I18N("还有更合适的主播没上台。就这样开播？"),
      callback1: goLive,
    });
  }
}
