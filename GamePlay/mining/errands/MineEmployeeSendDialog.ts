/*
 * Lists the heroes for an errand and writes the chosen one into a slot of MineDigModel's party,
 * then closes. The party is not sent from here; whoever opened the dialog reads it from the model.
 */
import { tab } from "#content/tab";
import { BaseDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { I18N, Lang } from "#main/text";
import type { OreTask } from "#proto/gen/messages";
import { fitList } from "#uikit/fitList";
import { IconUtils } from "#uikit/IconUtils";
import { doubleRate, errandRow } from "./errandRules";
import type prefab from "./MineEmployeeSendDialog.prefab";
import { rateText } from "./rateText";

/** Chooses a hero for one place of an errand. */
export class MineEmployeeSendDialog extends BaseDialog<typeof prefab, { slot: number; task: OreTask }> {
  override oninit(): void {
    const { slot, task } = this.inData;
    const model = getModel("MineDigModel");
    const party = model.getHerosList(task).flatMap((hero) => hero?.id ?? []);
    const heroes = model.getDigHeros(task, true);
    fitList(this.ui.heroes, heroes.length);
    this.ui.heroes.show(
      heroes,
      (cell, { hero, luck, occupied }) => {
        const isChosen = party.includes(hero.id);
        IconUtils.updateCommanderIcon(cell.face, { itemId: hero.id, level: hero.level, star: hero.star, click: 1 });
        cell.name.text = I18N(tab.heroBase[hero.id]!.name);
        // The chance this hero would bring alone, without those already chosen.
        cell.luck.text = rateText(doubleRate(errandRow(task), [luck]));
        // Exactly one of button and note is visible. Whoever is both occupied and chosen is noted
        // as occupied.
        cell.take.visible = !occupied && !isChosen;
        cell.note.visible = occupied || isChosen;
        cell.note.text = Lang(occupied ? "MINER_MAIN_22" : "MINER_MAIN_23");
      },
      {
        take: ({ hero }) => {
          // Written before closing, so that the opener redraws with the new hero.
          model.setSelectHeroData(slot, hero);
          this.close();
        },
      },
    );
  }
}
