import { platform } from "#engine/platform";
import { ShowTips } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { I18N, Lang } from "#main/text";
import { ask } from "#net/ask";
import type { CostButton } from "#uikit/pieces/CostButton";
import { priceOfTime } from "./science/scienceRules";

interface Wait {
  /** Its video, a row of advertiseAdd. */
  ad: number;
  /** Seconds. */
  left(): number;
  service: "SpeedUpTask" | "SpeedUpResearch";
  /** What the request names beside how it is paid. */
  request: { taskId?: number };
  /** The server has granted it. */
  done(): void;
}

/** Two taps are quick until so many ms lie between them. */
const JUST = 600;

/** A wait can be shortened by a video, or ended for diamonds. */
export class Hurry {
  private readonly videos = getModel("AdvertiseModel");
  /** When the wait began, in ms, and what was left of it last. */
  private begun = 0;
  private left = 0;

  constructor(
    private readonly ui: { video: CostButton; pay: CostButton },
    private readonly wait: Wait,
  ) {
    ui.video.onTap(() => this.watch());
    ui.pay.onTap(() => this.pay());
    this.refresh();
  }
  private get price(): number {
    return priceOfTime(this.wait.left());
  }
  refresh(): void {
    const { ui, videos, wait } = this;
    const seconds = wait.left();
    if (seconds > this.left) this.begun = platform.now();
    this.left = seconds;
    const left = videos.getAdLeft(wait.ad);
    ui.video.visible = videos.isOffered(wait.ad);
    ui.video.show({
      text: Lang("MINER_MAIN_30"),
      icon: "tex/ui/icon/camera",
      cost: `${left}/${videos.getAdMaxTimes(wait.ad)}`,
      enough: left > 0,
      red: videos.isFree(wait.ad),
    });
    const enough = getModel("ItemModel").getDiamonNum() >= this.price;
    ui.pay.show({
      text: Lang("MINER_MAIN_29"),
      icon: "tex/ui/icon/diamond",
      cost: this.price,
      enough,
      color: enough ? "good" : "off",
    });
  }
  private ask(how: { ad: true } | { diamond: number }): void {
    const { service, request, done } = this.wait;
    ask("MiningAdventureServer", service, { ...request, ...how } as never, done);
  }
  private watch(): void {
    if (!this.videos.getAdLeft(this.wait.ad)) return ShowTips(I18N("广告次数已用完"));
    this.videos.playAd(this.wait.ad, undefined, false, () => this.ask({ ad: true }), "MineScienceView");
  }
  private pay(): void {
    // The second of two quick taps was meant for the button that stood here before.
    if (platform.now() - this.begun < JUST) return;
    if (getModel("ItemModel").getDiamonNum() < this.price) return ShowTips(I18N("钻石不足"));
    this.ask({ diamond: this.price });
  }
}
