/*
 * Holds the two tabs, streamers and shows, and the countdown to the next card. `oninit` builds the
 * tabs and starts the clock, but no tab is chosen until the daily gifts have been dealt with and
 * `begin` is called. From then on changes in the streamer or item model redraw the layers, the red
 * dots and the top bar.
 */
import { LIVE_CARD } from "#content/items";
import { CALLING_CARDS, SEAT_STREAMERS } from "#content/settings";
import { Setting } from "#content/tab";
import { BaseView, ShowTips } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, Lang } from "#main/text";
import { DateTool } from "#shared/DateTool";
import { TabLayers } from "#uikit/TabLayers";
import { power } from "../../shell/topBar/entries";
import type { TopNodeData } from "../../shell/topBar/record";
import { BarTabs } from "../../treasures/collection/BarTabs";
import { VtuberUtils } from "../VtuberUtils";
import type prefab from "./VtuberMainView.prefab";

/**
 * Tab numbers count from 1, and `jumpIndex` uses the same numbers.
 */
const [PEOPLE, SHOWS] = [1, 2];
const MINUTES = 4;

/** The shop window full of television sets, and behind it the studio. */
export class VtuberMainView extends BaseView<typeof prefab, { jumpIndex?: number }> {
  override readonly music = "music/counter";
  private readonly model = getModel("VtuberModel");
  private parts!: TabLayers;

  override getTopNodeData(): TopNodeData {
    return { showNode: [power, { type: 1, id: LIVE_CARD }], w: 468 };
  }
  override oninit(): void {
    const { people, shows, place } = this.ui;
    const bar = new BarTabs(
      [people, shows],
      [
        { name: Lang("VTUBER_UI_2"), icon: "tex/streamers/tv" },
        { name: Lang("VTUBER_UI_3"), icon: "tex/streamers/mic" },
      ],
    );
    this.parts = new TabLayers(this, bar, place, [
      { group: "vtuber", layer: "VtuberLayer", red: () => !!this.model.getVtuberAllRedPoint() },
      {
        group: "vtuber",
        layer: "VtuberLiveLayer",
        red: () => !!this.model.getLiveAllRedPoint(),
        // The same text locks the tab and serves as the tip in `begin`; undefined means open.
        closed: () => this.closed(),
      },
    ]);
    // Called once directly, so that the label is not empty during the first second.
    this.countDown();
    this.delayCall(1000, () => this.countDown());
    VtuberUtils.takeDailyGifts(this.model.getRewardVtuberIds(), () => this.begin(), true);
  }
  private begin(): void {
    // Without a line the answer may come when the player has left.
    if (this._closeFlag) return;
    const { model, parts } = this;
    const asked = this.inData.jumpIndex;
    // Shows come first only when they alone have a red dot; with dots on both, or on none, it is
    // the streamers.
    const waiting = !model.getVtuberAllRedPoint() && model.getLiveAllRedPoint() ? SHOWS : PEOPLE;
    const closed = this.closed();
    // This only explains; the asked tab is still handed to `choose` below.
    if (asked === SHOWS && closed) ShowTips(closed);
    parts.choose(asked ?? waiting);
    this.keepDrawn(() => this.draw(), "VtuberModel", "ItemModel");
  }
  /** Why there is no show yet. */
  private closed(): string | undefined {
    // The text names how many streamers there are now and how many the first seat needs.
    return this.model.getMaxLiveEffectUnLockCount()
      ? undefined
      : format(Lang("VTUBER_TEXT_3"), this.model.getCrrentVtubersCount(), Setting[SEAT_STREAMERS][0]);
  }
  private draw(): void {
    this.parts.refresh();
    this.parts.showReds();
    this.refreshTopNode();
  }

  /** Cards come back by themselves; a new one is counted at once. */
  private countDown(): void {
    const { itemCount, leftTime } = this.model.getLiveCount();
    const isFull = itemCount >= Setting[CALLING_CARDS];
    this.ui.wait.text = isFull ? Lang("VTUBER_UI_34") : DateTool.getTiming(leftTime, MINUTES);
    // These two values mark the moment a card has just come, at the end of one wait or the start
    // of the next. At other times the top bar is left alone.
    if (leftTime === 0 || leftTime === this.model.getCurrentCd()) this.refreshTopNode();
  }
}
