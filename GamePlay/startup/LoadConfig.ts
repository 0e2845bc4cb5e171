// What the game reads everywhere: tables and texts.
import { type Table, tab } from "#content/tab";
import { type RoleCounts, setFrameCounts } from "#engine/animation";
import { loadFile } from "#engine/assets";
import { DataTableManager } from "#main/DataTableManager";
import { LocalizationManager } from "#main/text";
import { UIUtils } from "#uikit/UIUtils";

type Counts = { [table in "role_fc" | "sf_fc" | "bullet_fc"]: Table<any> };

export const LoadConfig = {
  async loadConfigExtend(): Promise<void> {
    await DataTableManager.load();
    const counts = tab as unknown as Counts;
    setFrameCounts({
      role: (art): RoleCounts | undefined => counts.role_fc[art],
      effect: (name) => counts.sf_fc[name],
      bullet: (name) => counts.bullet_fc[name],
    });
    UIUtils.InitColorTable();
  },

  /** All that the game says, in the language that it speaks already. */
  async loadTexts(): Promise<void> {
    const said = (await loadFile("json", "texts")) as Record<string, string>;
    LocalizationManager.use(LocalizationManager.CurrentLanguage, said);
  },
};
