import { type AnyView, ShowTips } from "#main/BaseView";
import { Lang } from "#main/text";
import { ViewManager } from "#main/ViewManager";
import { SystemUtils } from "#shared/SystemUtils";
import type { Button } from "#uikit/pieces/Button";
import { hasCard, MINE_CARD_PAGE } from "../mineCard";
import type { DigSite } from "./DigSite";
import { DigMode, type Place } from "./shaft";
import { findNearstTreasure } from "./wayTo";

const STEP = 1000;
const [DIGS, CLOSES] = ["MineDigAutoDig", "MineDigCloseDialog"];

/** With the mine card the drill finds its way by itself, until the player does anything else. */
export class AutoDig {
  private path: Place[] = [];
  isOn = false;

  constructor(
    private readonly view: AnyView,
    private readonly site: DigSite,
    private readonly button: Button,
  ) {}

  toggle(): void {
    if (!hasCard()) {
      ShowTips(Lang("MINER_MAIN_80"));
      return SystemUtils.systemJump(MINE_CARD_PAGE);
    }
    if (!this.hasDrills) return ShowTips(Lang("MINER_MAIN_8"));
    if (this.isOn) return this.stop(false);
    ShowTips(Lang("MINER_MAIN_74"));
    this.forget();
    this.view.delayCall(STEP, () => this.step(), 0, DIGS);
    this.turn(true);
  }
  stop(withTip = true): void {
    if (!this.isOn) return;
    if (withTip) ShowTips(Lang("MINER_MAIN_75"));
    for (const key of [DIGS, CLOSES]) this.view.deleteDelayCallByKey(key);
    this.turn(false);
  }
  private turn(on: boolean): void {
    this.isOn = on;
    this.button.color = on ? "main" : "second";
  }
  private get hasDrills(): boolean {
    const { tools, digging } = this.site;
    return tools.countOf(DigMode.Drill) > digging.spent(DigMode.Drill);
  }

  /** The mine looks different now. */
  forget(): void {
    this.path = [];
  }
  private step(): void {
    if (!this.hasDrills) return this.stop();
    // Something lies over the mine, or the last hit is still on its way.
    if (!this.site.canDig || ViewManager.Instance().getCurDialogName()) return;
    const { mine, light, events } = this.site.digging;
    if (!this.path.length) this.path = findNearstTreasure(mine, light, events);
    const next = this.path.shift();
    if (!next) return;
    this.site.tools.use(DigMode.Drill);
    this.site.dig(next, true);
  }
  /** What has opened closes by itself after a moment; `then` says what it was. */
  closeSoon(then: () => void = () => {}): void {
    if (!this.isOn) return;
    const close = () => {
      ViewManager.Instance().returnToViewByName("MineDigView");
      then();
    };
    this.view.delayCall(STEP, close, 1, CLOSES);
  }
}
