// What the game reads everywhere: tables and texts.
import { type Table, tab } from "#content/tab";
import { type RoleCounts, setFrameCounts } from "#engine/animation";
import { loadBundle, loadFile } from "#engine/assets";
import { Missing } from "#engine/pages";
import { platform } from "#engine/platform";
import { texts } from "#engine/text";
import { DataTableManager } from "#main/DataTableManager";
import { I18N, Language, LocalizationManager } from "#main/text";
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

  /** The player's language; one that this build doesn't have is the game's own. */
  async loadTexts(): Promise<void> {
    const asked = platform.storage.get("localLanguage") ?? Language.Chinese;
    try {
      await useLanguage(asked);
    } catch (e) {
      if (!(e instanceof Missing) || asked === Language.Chinese) throw e;
      await useLanguage(Language.Chinese);
    }
    texts.translate = I18N;
  },
};

async function useLanguage(name: string): Promise<void> {
  await loadBundle(`localization_${name}`);
  LocalizationManager.use(name, (await loadFile("json", "texts")) as Record<string, string>);
}
