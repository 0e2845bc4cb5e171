import "../../features";
import { loadBundle } from "#engine/assets";
import { LoadConfig } from "../LoadConfig";
import { openByName } from "./openByName";

/** One screen alone, with its sample data; the page's title tells when it stands. */
export async function showScreen(name: string): Promise<void> {
  await Promise.all([
    ...["res", "bmfont", "moreWords", "prefab"].map(loadBundle),
    LoadConfig.loadTexts(),
    LoadConfig.loadConfigExtend(),
  ]);
  openByName(name, () => {
    document.title = `ready ${name}`;
  });
}
