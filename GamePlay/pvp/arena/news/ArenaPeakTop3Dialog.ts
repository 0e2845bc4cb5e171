import { BaseDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { I18N } from "#main/text";
import { HttpUtils, type PlayerCard } from "#net/HttpUtils";
import { setHeadPicByAvatarInfo } from "#uikit/icons/head";
import { withGone } from "#uikit/players";
import { nameOf } from "../playerNames";
import type prefab from "./ArenaPeakTop3Dialog.prefab";

const BEST = 3;

/** Who has won the city's cup. */
export class ArenaPeakTop3Dialog extends BaseDialog<typeof prefab> {
  override oninit(): void {
    const ids = (getModel("ArenaModel").getData().top3 ?? []).slice(0, BEST).map(({ id = 0 }) => id);
    this.ui.about.text = I18N("全城的鼓掌声，吵醒了三只鸽子。");
    this.draw(ids, []);
    HttpUtils.getPlayerSimpleList(ids, ({ data = [] }) => {
      if (!this._closeFlag) this.draw(ids, withGone(ids, data));
    });
  }
  private draw(ids: readonly number[], cards: readonly PlayerCard[]): void {
    this.ui.champions.show(ids, (cell, id, i) => {
      const card = cards.find(({ uid }) => uid === id);
      cell.medal.pic = `tex/ui/arena/medal${i + 1}`;
      cell.place.text = i + 1;
      cell.name.text = card ? nameOf(card) : "";
      setHeadPicByAvatarInfo(cell.head, card?.avatarInfo);
    });
  }
}
