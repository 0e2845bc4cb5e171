import type { Sound } from "#content/sounds/sounds";
import { Setting } from "#content/tab";
import { playClip } from "#engine/clip";
import type { Prefab } from "#engine/prefab";
import { BaseDialog, type BaseView, ShowDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, I18N } from "#main/text";
import { ViewManager } from "#main/ViewManager";
import { IconUtils } from "#uikit/IconUtils";
import { faceLook } from "#uikit/icons/faceLook";
import type { RewardEntry } from "#uikit/rewards";
import { healthText, showHealth } from "../../../exploration/health";
import type { BattleResultRecord } from "../../sim/types";
import type { MatchLook } from "./MatchResult";
import type { ResultNodes } from "./parts";

/** Setting: seconds until the dialog chooses the way back. */
const COUNTDOWN = 6;
const slots = ["a", "b", "c", "d"] as const;
const PITCH = 144;
const MOST_LINES = 2.5;

/** Something measured, and whether it is better than ever. */
export interface RecordLook {
  name: string;
  value: string;
  isNew: boolean;
}
export interface ResultData {
  result?: BattleResultRecord;
  /** The player's side in it; the left one when not named. */
  mine?: 0 | 1;
  /** What it was about: the stage, the opponent. */
  about?: string;
  /** Where players met. */
  match?: MatchLook;
  /** Whose wounds stay, and what is left of their health, 0 to 1. */
  crew?: readonly { id: number; hp: number }[];
  records?: readonly RecordLook[];
  /** What comes next, in a sentence. */
  note?: string;
  rewards?: readonly RewardEntry[];
  /** What the report shows, when not who did how much. */
  report?: () => void;
  /** Also chosen when the player does nothing. */
  back: () => void;
  /** The next battle, or the same once more. `may` says what is missing, and the dialog stays when it gives false. */
  again?: { word: string; run: () => void; may?: () => boolean };
}

/** How a battle ended. The screens of the modes open one of the two dialogs below it, or derive their own. */
export abstract class ResultDialog<P extends Prefab<any, any>, D extends ResultData> extends BaseDialog<P, D> {
  abstract override readonly sound: Sound;
  /** Heroes by number, or enemies by picture: the first in the middle. */
  protected abstract figures(): readonly string[];
  private left = 0;

  protected get panel(): ResultNodes {
    return this.ui as never;
  }

  override oninit(): void {
    const { panel, inData } = this;
    panel.about.text = inData.about ?? "";
    panel.match.visible = !!inData.match;
    if (inData.match) panel.match.show(inData.match, inData.result?.win ? 0 : 1);
    panel.crew.visible = !!inData.crew;
    panel.crew.show(inData.crew ?? [], ({ face, hp: bar, state }, { id, hp }) => {
      const skinId = getModel("HeroesModel").getHeroDataByHeroId(id)?.skinId;
      face.show(faceLook({ itemId: id, skinId, hideLevel: true, hangCode: 1, darkF: hp <= 0 }));
      showHealth(bar, hp);
      state.text = healthText(hp);
    });
    panel.records.visible = !!inData.records;
    panel.records.show(inData.records ?? [], ({ measure, value, isNew }, record) => {
      measure.text = record.name;
      value.text = record.value;
      isNew.visible = record.isNew;
    });
    panel.note.text = inData.note ?? "";
    panel.note.visible = !!inData.note;
    this.showRewards(inData.rewards ?? []);
    for (const [i, place] of [panel.middle, panel.left, panel.right].entries()) place.pic = this.figures()[i] ?? "";
    playClip(panel.figures.node, "appear", () => playClip(panel.figures.node, "idle"));
    panel.statistics.visible = !!inData.result?.stat;
    panel.statistics.onTap(inData.report ?? (() => ShowDialog("common", "CommonBattleCountDialog", inData.result!)));
    panel.back.onTap(() => this.leave(inData.back));
    panel.again.visible = !!inData.again;
    panel.again.text = inData.again?.word ?? "";
    panel.again.onTap(() => {
      const { run, may = () => true } = inData.again!;
      if (may()) this.leave(run);
    });
    this.updateCloseBtn();
  }

  private showRewards(rewards: readonly RewardEntry[]): void {
    const { rewards: lines } = this.panel;
    const starts = Array.from({ length: Math.ceil(rewards.length / slots.length) }, (_, i) => i * slots.length);
    lines.visible = rewards.length > 0;
    lines.node.replace({ h: Math.min(starts.length, MOST_LINES) * PITCH });
    lines.show(starts, (cells, start) => {
      for (const [i, slot] of slots.entries()) {
        const reward = rewards[start + i];
        cells[slot].visible = !!reward;
        if (!reward) continue;
        const { id: itemId, count, showType, ext } = reward;
        IconUtils.updateItem(cells[slot], { itemId, count, showType, ext, click: 4 });
      }
    });
  }

  private updateCloseBtn(): void {
    this.left = Setting[COUNTDOWN];
    const tell = () => {
      this.panel.closing.text = format(I18N("{0}秒后自动回店里"), this.left);
    };
    tell();
    this.delayCall(
      1000,
      () => {
        // Whoever looks at something above takes the time that it takes.
        if (ViewManager.Instance().getCurDialog() !== this) return;
        this.left--;
        tell();
        if (!this.left) this.leave(this.inData.back);
      },
      0,
      "countdown",
    );
  }

  protected leave(then: () => void): void {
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
