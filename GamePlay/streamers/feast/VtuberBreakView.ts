import { BaseView } from "#main/BaseView";
import { bonusOf, showGrowth, showStep } from "../page/words";
import { fadeIn, guestPictures, LEAST, showFeast } from "./showFeast";
import type prefab from "./VtuberBreakView.prefab";

interface Breakthrough {
  selvtuberId: number;
  /** What was just done, and where the streamer stood before. */
  breId: number;
  lastBreId: number;
  lastLv: number;
  /** Has the streamer say something, back on their page. */
  closeCall(vtuberId: number, kind: number): void;
}
const PROUD = 3;

/** A breakthrough: before, after, and what is new. */
export class VtuberBreakView extends BaseView<typeof prefab, Breakthrough> {
  override readonly sound = "sound/starUp";

  override setEnterData(): void {
    this.preloadResList = guestPictures(this.inData.selvtuberId);
  }
  override oninit(): void {
    const { ui, inData } = this;
    const { selvtuberId: id, breId, lastBreId, lastLv: level, closeCall } = inData;
    showGrowth(
      ui.growth,
      bonusOf(id, { level, lastBreakPoint: lastBreId }),
      bonusOf(id, { level, lastBreakPoint: breId }),
    );
    ui.learned.show([breId], (cell) => showStep(cell, breId, breId));
    showFeast(this.node, ui, id);
    fadeIn([ui.growth, ui.learned]);
    const end = () => {
      closeCall(id, PROUD);
      this.close();
    };
    this.delayCall(LEAST, () => ui.ground.onTap(end), 1);
  }
}
