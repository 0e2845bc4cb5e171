/*
 * Fills one row for each gun of a rack and turns taps into a pick or the making of a gun. The list
 * keeps no rack of its own: show() hands it on to the rows and to the tap handler, and runs again
 * with the same arguments once a gun is made. Whether `chosen` is given decides if a tap on the
 * whole card counts too.
 */
import { tab } from "#content/tab";
import { Piece } from "#engine/build";
import type { Names, Ui } from "#engine/prefab";
import { getModel } from "#main/ModelManager";
import { I18N, Lang } from "#main/text";
import { HeroesUtils } from "#shared/HeroesUtils";
import { faceLook } from "#uikit/icons/faceLook";
import { shortNumber } from "#uikit/numbers";
import { makeGun } from "../../heroes/list/makeGun";
import type { GunEntry } from "../../heroes/list/roster";
import { type GunRack, gunsInRack, shotOf } from "./guns";
import type { gunListKids, gunRow } from "./parts";

/** The guns of a rack, one below the other. Owned ones can be picked, and whose parts are there can be made. */
export class GunList extends Piece<Names<typeof gunListKids>> {
  /**
   * Gets the ids of owned guns only; a tap on a gun without a star either makes it or does
   * nothing.
   */
  picked: ((gunId: number) => void) | undefined;

  /** `chosen`: waits to be taken, and then no gun has a button of its own. */
  show(rack: GunRack, chosen?: number): void {
    const pick = ({ id, star, canMerge }: GunEntry) => {
      if (star) this.picked?.(id);
      else if (canMerge) makeGun(id, () => this.show(rack, chosen));
    };
    // Compared with undefined because 0 is a valid `chosen`: nothing is selected yet, but cards
    // must still react.
    this.ui.rows.show(gunsInRack(rack), (cell, gun) => this.fillRow(cell, gun, rack, chosen), {
      use: pick,
      ...(chosen !== undefined && { card: pick }),
    });
  }
  private fillRow(cell: Ui<ReturnType<typeof gunRow>>, gun: GunEntry, rack: GunRack, chosen?: number): void {
    const { id, star, have, cost, canMerge } = gun;
    const { name, pos = "", qu } = tab.heroBase[id]!;
    const own = id === rack.gunId;
    const owned = star > 0;
    // Guns that the rack brings along count as power 0, which hides the figure; only the player's
    // own are looked up in the model.
    const power = rack.guns ? 0 : getModel("HeroesModel").getGunDataById(id).power;
    cell.face.show({ ...faceLook({ itemId: id }), quality: qu, dark: !owned });
    cell.shot.pic = shotOf(id, star);
    cell.name.text = Lang(name);
    cell.name.style = HeroesUtils.nameStyle(id);
    cell.manners.text = Lang(pos);
    cell.owned.visible = owned;
    if (owned) cell.stars.show(star);
    cell.strength.visible = power > 0;
    cell.power.text = shortNumber(power);
    cell.parts.visible = !owned;
    if (!owned) cell.parts.show(have, cost);
    // The text takes the place of the button: a gun in use and one that is still locked say so,
    // while the others leave it empty.
    const state = own ? I18N("使用中") : owned || canMerge ? "" : I18N("未解锁");
    cell.state.text = state;
    cell.state.visible = !!state;
    cell.state.style = own ? "bookTaken" : "side";
    // Making is offered with or without `chosen`. An owned gun that isn't in use has an empty
    // state, so it gets its button only when `chosen` is undefined.
    cell.use.visible = canMerge || (!state && chosen === undefined);
    cell.use.text = I18N(canMerge ? "合成" : "使用");
    cell.use.color = canMerge ? "good" : "main";
    cell.elsewhere.visible = !own && !!rack.isElsewhere?.(id);
    cell.elsewhere.text = Lang("ROLL_ARENA_PLACE_6");
    cell.ring.visible = id === chosen;
    cell.advised.visible = !!rack.isAdvised?.(id);
  }
}
