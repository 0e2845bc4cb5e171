import { fillTab, type TableData } from "#content/tab";
import { loadBundle, loadFile } from "#engine/assets";
import { LocalizationManager } from "./text";

/** The config tables in the player's language: from the bundle "configs" into `tab`, once, before anything reads them. */
export const DataTableManager = {
  async load(): Promise<void> {
    await loadBundle("configs");
    fillTab((await loadFile("json", `tables_${LocalizationManager.CurrentLanguage}`)) as Record<string, TableData>);
  },
};
