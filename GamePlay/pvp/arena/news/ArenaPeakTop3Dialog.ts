import { BaseDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { I18N } from "#main/text";
import { HttpUtils, type PlayerCard } from "#net/HttpUtils";
import { setPowerNumberShow } from "#uikit/numbers";
import { lookAt, portraitOf, withGone } from "#uikit/players";
import { evenLines } from "#uikit/popups/questions/evenLines";
import { nameOf } from "../playerNames";
import type prefab from "./ArenaPeakTop3Dialog.prefab";

const BEST = 3;

/** Who has won the city's cup: they stand where the best of every board stand. */
export class ArenaPeakTop3Dialog extends BaseDialog<typeof prefab> {
  override oninit(): void {
    const ids = (getModel("ArenaModel").getData().top3 ?? []).slice(0, BEST).map(({ id = 0 }) => id);
    evenLines(this.ui.about, I18N("全城的鼓掌声，吵醒了三只鸽子。"));
    this.draw([]);
    HttpUtils.getPlayerSimpleList(ids, ({ data = [] }) => {
      if (!this._closeFlag) this.draw(withGone(ids, data));
    });
  }
  private draw(best: readonly PlayerCard[]): void {
    const { scoop1, scoop2, scoop3, plate1, plate2, plate3 } = this.ui;
    const plates = [plate1, plate2, plate3];
    for (const [i, scoop] of [scoop1, scoop2, scoop3].entries()) {
      const card = best[i];
      plates[i]!.show(card ? nameOf(card) : "", card ? setPowerNumberShow(card.power) : "");
      if (card) scoop.show(portraitOf(card.avatarInfo, card.hero_id), () => lookAt(card.uid));
      else scoop.show();
    }
  }
}
