/*
 * Draws a hero's sheet and one button whose purpose depends on the hero. `draw` reads the hero
 * from the page each time and sets everything anew: the button leads to missing fragments or
 * offers the next growth step, which `takeStep` carries out. Its callbacks let the gains fly up
 * and the sheet show a newly opened skill.
 */
import { tab } from "#content/tab";
import { ShowDialog } from "#main/BaseView";
import { getModel } from "#main/ModelManager";
import { I18N, Lang } from "#main/text";
import { itemWays } from "#uikit/popups/items/itemWays";
import { flyGains } from "../levels/flyGains";
import { growthOffer, takeStep } from "../levels/growthButton";
import { heroSheet } from "../levels/sheetLook";
import { slotStage, slots } from "../rules/heroSkills";
import { DetailTab } from "./DetailTab";
import type prefab from "./HeroDetailDialog_Level.prefab";

/** Attributes, skills, and the next level or stage. */
export class HeroDetailDialog_Level extends DetailTab<typeof prefab> {
  protected override draw(): void {
    const { ui } = this;
    const id = this.inData.view.heroId;
    const heroes = getModel("HeroesModel");
    // Compared with null, so a grid numbered 0 would count as a seat.
    const seated = getModel("FormationModel").getPVEGridIdByHeroId(id) !== null;
    const step = heroes.getGrowthStep(id);
    ui.sheet.show(heroSheet(id), {
      stats: () => ShowDialog("heroesView", "HeroAttrDetail", { id }),
      gift: () => ShowDialog("heroesView", "HeroStageDialog", { id }),
    });
    const { fr: pieces = 0 } = tab.heroBase[id]!;
    const isWanted = !heroes.ifHaveHero(id) && itemWays(pieces).length > 0;
    // An owned hero without a seat gets the note instead of the button. One who is neither owned
    // nor seated, and whose fragments have no source, gets neither.
    ui.action.visible = seated || isWanted;
    ui.note.visible = !seated && heroes.ifHaveHero(id);
    ui.noteText.text = Lang("CHARACTER_TEXT_14");
    if (isWanted) {
      ui.action.show({ text: I18N("去找碎片") });
      return ui.action.onTap(() => ShowDialog("common", "ItemDetailDialog", { id: pieces }));
    }
    ui.action.show(growthOffer(step));
    // Bound again with each drawing, because the handler keeps the `id` and `step` read above.
    ui.action.onTap(() =>
      takeStep(
        id,
        step,
        (levels) => flyGains(ui.action.node, heroes.getLevelAddAttr(id, false, levels)),
        () => this.showOpened(id),
      ),
    );
  }
  /** The skill that the stage has opened. */
  private showOpened(id: number): void {
    const { stage } = getModel("HeroesModel").getDataById(id)!;
    // Looks for a slot that opens at exactly this stage for the hero's `lb1`; most useful right
    // after the step, and without a match nothing is shown.
    const opened = slots.find((slot) => slotStage(tab.heroBase[id]!.lb1, slot) === stage);
    if (opened) this.ui.sheet.unlocked(opened);
  }
}
