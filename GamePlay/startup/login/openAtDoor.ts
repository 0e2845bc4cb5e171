import { loadBundle } from "#engine/assets";
import { ShowDialog } from "#main/BaseView";
import { persist } from "../persist";

type AtDoor = "ChooseServerDialog" | "ConsentDialog" | "CreditsDialog" | "LanguageDialog";

/** Opens a dialog before the game has; ends when it has closed. */
export async function openAtDoor(name: AtDoor): Promise<void> {
  await persist("dialogs", () => Promise.all(["res", "prefab"].map(loadBundle)), 10_000);
  await new Promise<void>((closed) => ShowDialog("container", name, undefined, undefined, closed));
}
