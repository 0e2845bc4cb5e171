/*
 * Shows how long an errand still takes and its rate, and hands the ways to hurry it to `Hurry`.
 * Whatever changes leads to `refresh`, which reads the errand from the model again and closes the
 * dialog when no time is left.
 */
import { BaseDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import type { OreTask } from "#proto/gen/messages";
import { DateTool } from "#shared/DateTool";
import { showNoVideos } from "../../draws/showNoVideos";
import { Hurry } from "../Hurry";
import { doubleRate, errandRow, luckOf, timeLeft } from "./errandRules";
import type prefab from "./MineEmployeeAdWd.prefab";
import { rateText } from "./rateText";

const VIDEO = 22;

/** An errand that could be faster. */
export class MineEmployeeAdWd extends BaseDialog<typeof prefab, OreTask> {
  override oninit(): void {
    const id = this.inData.Id!;
    const hurry = new Hurry(this.ui, {
      ad: VIDEO,
      // A function, so that the time is worked out when it is asked for and not fixed at opening.
      left: () => this.left,
      service: "SpeedUpTask",
      request: { taskId: id },
      done: () => this.refresh(),
    });
    this.keepDrawn(() => this.refresh(), "MineDigModel", "ItemModel", "MonthModel", "UserModel");
    this.delayCall(1000, () => this.refresh());
    this.refreshHurry = () => hurry.refresh();
    this.refresh();
  }
  /**
   * Does nothing until `oninit` has made its Hurry, so `refresh` can call it at any time.
   */
  private refreshHurry: () => void = () => {};
  /** As the model has it now: a video has changed it. */
  private get task(): OreTask | undefined {
    return getModel("MineDigModel").getTaskData()[this.inData.Id!];
  }
  private get left(): number {
    // An errand the model no longer has counts as finished, which closes the dialog.
    return this.task ? timeLeft(this.task, getModel("UserModel").getServerTime()) : 0;
  }
  private refresh(): void {
    if (this.left <= 0) return this.close();
    const { time, rate } = this.ui;
    const heroes = getModel("HeroesModel");
    // Heroes the model doesn't find drop out of the party instead of leaving gaps.
    const party = this.inData.heroes.flatMap((id) => heroes.getHeroDataByHeroId(id) ?? []);
    time.text = DateTool.getTiming(this.left);
    rate.text = rateText(doubleRate(errandRow(this.inData), party.map(luckOf)));
    showNoVideos(this.ui.noVideos, VIDEO);
    this.refreshHurry();
  }
}
