/*
 * Lets the player pick a language and passes the pick to a second dialog, which asks and stores
 * it. A tap on a card draws the whole list anew, so tick and button follow the pick.
 */
import { BaseDialog, ShowDialog } from "#main/BaseView";
import { LocalizationManager } from "#main/text";
import type prefab from "./LanguageDialog.prefab";
import { chosenLanguage, tongueOf, tongues } from "./languages";

/** Which language the game speaks. */
export class LanguageDialog extends BaseDialog<typeof prefab> {
  private chosen = chosenLanguage() ?? LocalizationManager.CurrentLanguage;

  override oninit(): void {
    this.ui.choose.onTap(() => {
      // Compared with the stored choice, not the spoken language: while nothing is stored, even
      // the current one is asked about.
      if (this.chosen !== chosenLanguage()) ShowDialog("language", "LanguageConfirm", this.chosen);
    });
    this.show();
  }

  private show(): void {
    const { languages, choose } = this.ui;
    const pick = ({ value }: { value: string }) => {
      this.chosen = value;
      this.show();
    };
    languages.show(
      tongues,
      (cell, tongue) => {
        cell.name.text = tongue.label;
        cell.hello.text = tongue.hello;
        cell.on.visible = tongue.value === this.chosen;
        cell.card.pic = `tex/ui/panel/${cell.on.visible ? "lord" : "card"}`;
      },
      { card: pick },
    );
    choose.text = tongueOf(this.chosen).yes;
  }
}
