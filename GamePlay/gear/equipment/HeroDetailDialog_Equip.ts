/*
 * Draws what one hero's seat wears, and its bonuses, on the equipment tab of the hero page. The
 * hero id is taken from the page's view at each draw, and the tap handlers close over that id, so
 * they must be set again together with the picture when another hero is shown.
 */
import { tab } from "#content/tab";
import { getModel } from "#main/ModelManager";
import { Lang } from "#main/text";
import { DetailTab } from "../../heroes/detail/DetailTab";
import type prefab from "./HeroDetailDialog_Equip.prefab";
import { openMaster, openPiece } from "./openGear";
import { beginAgain, raiseSeat, seatOffer } from "./raiseSeat";

/** What the hero of the page wears. */
export class HeroDetailDialog_Equip extends DetailTab<typeof prefab> {
  override preloadResList = ["tex/gear/hook", "tex/gear/tool6"];
  protected override draw(): void {
    const { ui } = this;
    const id = this.inData.view.heroId;
    const hero = getModel("HeroesModel").getDataById(id)!;
    // The page leaves for another tab before it shows somebody without a seat.
    if (!hero.equips.length) return;
    // Pieces are addressed by their position on the wall, not by id.
    ui.wall.show(hero, { piece: (i) => openPiece(id, i), badge: () => openMaster(id) });
    ui.bonus.show(getModel("HeroesModel").getEquipMasterData(hero).attr, ({ gives }, [attribute, percent]) => {
      gives.text = `${Lang(tab.attrDes[attribute]!.name)} +${percent}%`;
    });
    ui.raise.show(seatOffer(id));
    ui.raise.onTap(() => raiseSeat(this, id, "WEAPONCANTLEVELUP"));
    ui.again.onTap(() => beginAgain(id));
  }
}
