import { loadBundle } from "#engine/assets";
import { ShowDialog } from "#main/BaseView";
import { persist } from "../persist";

/** Opens the list of servers before the game has; ends when it has closed. */
export async function chooseServer(): Promise<void> {
  await persist("server list", () => Promise.all(["res", "prefab"].map(loadBundle)), 10_000);
  await new Promise<void>((closed) => ShowDialog("container", "ChooseServerDialog", undefined, undefined, closed));
}
