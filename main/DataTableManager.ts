import { fillTab, type TableData } from "#content/tab";
import { loadBundle, loadFile } from "#engine/assets";

/** The config tables: from the bundle "configs" into `tab`, once, before anything reads them. */
export const DataTableManager = {
  async load(): Promise<void> {
    await loadBundle("configs");
    fillTab((await loadFile("json", "tables")) as Record<string, TableData>);
  },
};
