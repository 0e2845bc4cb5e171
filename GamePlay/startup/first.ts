// The screens that show before anything else is there: their node trees travel in the script.
import type { Prefab } from "#engine/prefab";
import { PrefabResManager } from "#main/PrefabResManager";
import { register } from "#main/registry";
import { LoginView } from "./login/LoginView";
import login from "./login/LoginView.prefab";
import { NetworkDialog } from "./login/NetworkDialog";
import network from "./login/NetworkDialog.prefab";

const prefabs: Record<string, Prefab> = { LoginView: login, NetworkDialog: network };
for (const name in prefabs) PrefabResManager.set(`ui/${prefabs[name]!.group}/${name}`, prefabs[name]!.d);

export const views = { LoginView, NetworkDialog };
register(views);
