import { Setting, tab } from "#content/tab";
import { playClip } from "#engine/clip";
import type { Names, Prefab } from "#engine/prefab";
import { AudioManager } from "#main/AudioManager";
import { BaseDialog, type BaseView, ShowDialog } from "#main/BaseView";
import { format, I18N } from "#main/text";
import { heroFacePath } from "#uikit/icons/faceLook";
import type { BattleResultRecord } from "../../sim/types";
import type { resultKids } from "./parts";

/** Setting: seconds until the dialog chooses the way back. */
const COUNTDOWN = 6;

export interface ResultData {
  result?: BattleResultRecord;
  /** What it was about: the stage, the opponent. */
  about?: string;
  /** Also chosen when the player does nothing. */
  back: () => void;
  /** The next battle, or the same once more. */
  again?: { word: string; run: () => void };
}

/** How a battle ended. The screens of the modes open one of the two dialogs below it, or derive their own. */
export abstract class ResultDialog<P extends Prefab<any, any>, D extends ResultData> extends BaseDialog<P, D> {
  protected abstract readonly sound: string;
  /** Heroes by number, or enemies by picture: the first in the middle. */
  protected abstract figures(): readonly string[];
  private left = 0;

  protected get panel(): Names<{ all: ReturnType<typeof resultKids> }> {
    return this.ui as never;
  }

  override oninit(): void {
    const { panel, inData } = this;
    AudioManager.playSound(this.sound);
    panel.about.text = inData.about ?? "";
    for (const [i, place] of [panel.middle, panel.left, panel.right].entries()) place.pic = this.figures()[i] ?? "";
    playClip(panel.figures.node, "appear", () => playClip(panel.figures.node, "idle"));
    panel.statistics.visible = !!inData.result?.stat;
    panel.statistics.onTap(() => ShowDialog("common", "CommonBattleCountDialog", inData.result!));
    panel.back.onTap(() => this.leave(inData.back));
    panel.again.visible = !!inData.again;
    panel.again.text = inData.again?.word ?? "";
    panel.again.onTap(() => this.leave(inData.again!.run));
    this.updateCloseBtn();
  }

  private updateCloseBtn(): void {
    this.left = Setting[COUNTDOWN];
    const tell = () => {
      this.panel.closing.text = format(I18N("{0} 秒后自动回店里"), this.left);
    };
    tell();
    this.delayCall(
      1000,
      () => {
        this.left--;
        tell();
        if (!this.left) this.leave(this.inData.back);
      },
      this.left,
      "countdown",
    );
  }

  private leave(then: () => void): void {
    this.close();
    then();
  }
  /** What was opened from here goes first. */
  override close(): void {
    if (this._closeFlag) return;
    const { dialogArr } = this.parentView as BaseView;
    for (const above of dialogArr.slice(dialogArr.indexOf(this) + 1).reverse()) above.close();
    super.close();
  }
}

/** A hero as large as there is a picture. */
export const heroPicture = (hero: number): string => {
  const art = tab.heroArt[tab.heroBase[hero]?.art ?? 0];
  return art ? `tex/hero/${art.art}` : heroFacePath(hero);
};
