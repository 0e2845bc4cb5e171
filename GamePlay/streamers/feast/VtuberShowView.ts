/*
 * Celebrates a streamer who has joined: the figure is named for preloading first, then the panel
 * is filled and the animation started.
 */
import { tab } from "#content/tab";
import { BaseView } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { bonusOf, showStep, showWhatComes } from "../page/words";
import { fadeIn, guestPictures, LEAST, showFeast } from "./showFeast";
import type prefab from "./VtuberShowView.prefab";

/** Somebody has joined: what they bring now, and all that is still to come. */
export class VtuberShowView extends BaseView<typeof prefab, { selvtuberId: number }> {
  override readonly sound = "sound/unlock";

  override setEnterData(): void {
    this.preloadResList = guestPictures(this.inData.selvtuberId);
  }
  override oninit(): void {
    const { ui } = this;
    const { selvtuberId: id } = this.inData;
    // The streamer must already be in VtuberModel when this view opens.
    const streamer = getModel("VtuberModel").getVtuberById(id)!;
    showWhatComes(ui.brings, bonusOf(id, streamer));
    ui.steps.show(tab.vtuber[id]!.bre, (cell, step) => showStep(cell, step, streamer.lastBreakPoint));
    showFeast(this.node, ui, id);
    fadeIn([ui.brings, ui.steps]);
    // The tap is connected only after LEAST, so an early one cannot close the view.
    this.delayCall(LEAST, () => ui.ground.onTap(() => this.close()), 1);
  }
}
