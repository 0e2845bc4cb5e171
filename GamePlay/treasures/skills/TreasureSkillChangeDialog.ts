import { BaseDialog } from "#main/BaseView";
import { I18N, Lang } from "#main/text";
import { findTreasures } from "../findTreasures";
import { showChoice } from "./showChoice";
import { showSlots } from "./showSlots";
import { type Choice, type SkillsOf, TeamSkills } from "./TeamSkills";
import type prefab from "./TreasureSkillChangeDialog.prefab";

/** Which skills a team takes along: tap one, then the slot that should have it. */
export class TreasureSkillChangeDialog extends BaseDialog<typeof prefab, SkillsOf | undefined> {
  private readonly team = new TeamSkills();
  private chosen = 0;

  override oninit(): void {
    Object.assign(this, { team: new TeamSkills(this.inData) });
    this.draw();
  }
  private choose({ treasureSkillId: id }: Choice): void {
    this.chosen = this.chosen === id ? 0 : id;
    this.draw();
  }
  private draw(): void {
    const { ui, team, chosen } = this;
    const choices = team.choices();
    showSlots(
      ui.slots,
      team,
      choices.find(({ treasureSkillId: id }) => id === chosen),
      () => {
        this.chosen = 0;
        this.draw();
        ui.choices.scrollTo(0);
      },
    );
    ui.hint.text = Lang(chosen ? "TREASURE_WHERE" : "TREASURE_USESKILL");
    ui.none.visible = !choices.length;
    if (!choices.length) ui.none.show(Lang("TREASURE_NONESKILL"), I18N("前往鉴宝"), findTreasures);
    ui.choices.show(choices, (cell, choice) => showChoice(cell, choice, choice.treasureSkillId === chosen), {
      card: (choice) => this.choose(choice),
    });
  }
}
