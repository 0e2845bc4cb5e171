/*
 * Fills the dialog once, on opening, from the hero id handed in. The hero's master level picks two
 * rows of weaponM, the current and the one after it, and whether the second exists decides the
 * rest: with it the dialog compares two levels, without it the pieces read as finished.
 */
import { tab } from "#content/tab";
import { BaseDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { format, I18N, Lang } from "#main/text";
import { HeroesUtils } from "#shared/HeroesUtils";
import { masterAttr } from "../../heroes/models/HeroGear";
import type prefab from "./EquipMasterInfoDialog.prefab";
import { gearPicture } from "./gearLook";

/** The badge of a seat, the next one, and which pieces are ready for it. */
export class EquipMasterInfoDialog extends BaseDialog<typeof prefab, { heroId: number }> {
  override oninit(): void {
    const { ui } = this;
    const heroes = getModel("HeroesModel");
    const hero = heroes.getDataById(this.inData.heroId)!;
    const { masterLev, attr, qualityTab } = heroes.getEquipMasterData(hero);
    const row = tab.weaponM[masterLev];
    const nextRow = tab.weaponM[masterLev + 1];
    ui.des.text = row ? Lang(row.des) : "";
    ui.now.show(masterLev);
    ui.arrow.visible = ui.next.visible = !!nextRow;
    if (nextRow) ui.next.show(masterLev + 1);
    const next = nextRow && masterAttr(nextRow);
    // The two lists are paired by position, so their attributes must come in the same order; a
    // bonus missing from the current level reads +0%. At the top the current list is shown alone.
    ui.bonus.show(next ?? attr, (cell, [attribute, percent], i) => {
      cell.what.text = Lang(tab.attrDes[attribute]!.name);
      cell.now.text = `+${attr[i]?.[1] ?? 0}%`;
      cell.up.visible = cell.gets.visible = !!next;
      cell.gets.text = `+${percent}%`;
    });
    ui.how.text = nextRow
      ? format(I18N("四件都到【{0}】，徽章就升级"), HeroesUtils.qualityName(masterLev + 1))
      : I18N("四件都是最好的了");
    ui.pieces.show(heroes.getHeroEquipId(hero).equips, (cell, { id, quality }, i) => {
      // qualityTab holds positions, not ids: [0, 1, 2] ticks the first three pieces.
      const done = !nextRow || qualityTab.includes(i);
      cell.tile.pic = `tex/ui/cell/${quality}`;
      cell.thing.pic = gearPicture(id, quality);
      cell.done.progress = done ? 1 : 0;
      cell.tick.visible = done;
    });
  }
}
