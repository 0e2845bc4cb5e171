import { tab } from "#content/tab";
import { BaseView, ShowTips } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, I18N, Lang } from "#main/text";
import { placeOf, powerOn, type Spot } from "../../heroes/exchange";
import type { PickLook } from "../board/HeroPicker";
import { heroesInOrder, standing } from "../board/looks";
import type prefab from "./FormationListDialog.prefab";

export interface ListData extends Spot {
  /** As the board lists them; left out, everybody. */
  heroes?: readonly number[];
  lookOf?: (heroId: number) => PickLook;
  /** Asked before somebody is chosen; false has said why not. */
  mayPick?: (heroId: number) => boolean;
  switchCall: (heroId: number) => void;
  /** The player has left without choosing. */
  callback?: () => void;
}

/** Who takes a hero's place? Everybody shows how strong they would be there. */
export class FormationListDialog extends BaseView<typeof prefab, ListData> {
  override oninit(): void {
    const { heroId, formationType, lent, free, switchCall, callback, mayPick } = this.inData;
    const {
      heroes: listed = heroesInOrder(formationType),
      lookOf = (id) => ({ seated: forms.checInFormation(id, formationType).code !== undefined }),
    } = this.inData;
    const { title, leaves, heroes, close } = this.ui;
    title.text = Lang("HERO_23");
    const forms = getModel("FormationModel");
    const place = lent ? undefined : placeOf(this.inData);
    leaves.pic = standing(heroId);
    heroes.picked = (id) => {
      if (mayPick?.(id) === false) return;
      this.close();
      switchCall(id);
    };
    heroes.mayTurn = (camp, there) => {
      if (!there.length) ShowTips(format(I18N("还没有{0}阵营的英雄"), Lang(tab.camp[camp]!.name)));
      return there.length > 0;
    };
    heroes.show(
      listed.filter((id) => id !== heroId || free),
      (id) => ({ ...lookOf(id), chosen: false, power: lent ? 0 : powerOn(id, place) }),
    );
    close.onTap(() => {
      this.close();
      callback?.();
    });
  }
}
