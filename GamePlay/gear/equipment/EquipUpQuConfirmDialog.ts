/*
 * Draws one piece at its current and its next quality and leaves the rise itself to the callBack
 * it was opened with. Nothing is paid or changed here, so cancelling just closes.
 */
import { tab } from "#content/tab";
import { BaseDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { Lang } from "#main/text";
import { HeroesUtils } from "#shared/HeroesUtils";
import type prefab from "./EquipUpQuConfirmDialog.prefab";
import { gearPicture } from "./gearLook";

/** Asks before a piece takes its next quality, and shows both. */
export class EquipUpQuConfirmDialog extends BaseDialog<
  typeof prefab,
  { heroId: number; index: number; callBack: () => void }
> {
  override oninit(): void {
    const { ui } = this;
    const { heroId, index, callBack } = this.inData;
    const heroes = getModel("HeroesModel");
    const { id, quality } = heroes.getHeroEquipId(heroes.getDataById(heroId)!).equips[index]!;
    const sides = [
      [ui.tile, ui.thing, ui.name, ui.quality],
      [ui.nextTile, ui.nextThing, ui.nextName, ui.nextQuality],
    ] as const;
    // The index is added to the quality: a piece of quality 2 gets cell/2 and q2 on the left,
    // cell/3 and q3 on the right. The name is the same on both sides.
    for (const [i, [tile, thing, name, word]] of sides.entries()) {
      tile.pic = `tex/ui/cell/${quality + i}`;
      thing.pic = gearPicture(id, quality + i);
      name.text = Lang(tab.weapon[id]!.name);
      name.style = `q${(quality + i) as 1}`;
      word.text = HeroesUtils.qualityName(quality + i);
    }
    ui.cancel.onTap(() => this.close());
    ui.go.onTap(() => {
      callBack();
      this.close();
    });
  }
}
