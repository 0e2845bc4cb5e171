// The game proper: its features, its session, and the device's coming and going.
import "../features";
import { Const } from "#main/Const";
import { Singletons } from "#main/Singleton";
import { DeviceManager } from "#main/sdk/DeviceManager";
import { I18N } from "#main/text";
import { viewHooks } from "#main/viewHooks";
import { globalNetworkDialog } from "#shared/notice";
import { GameLauncher } from "./GameLauncher";
import type { LoginView } from "./login/LoginView";

/**
 * Connects the device's events before the loading starts, so that a game hidden halfway through it
 * is disabled too. The promise ends when the launcher has run through.
 */
export async function GameMain(door: LoginView): Promise<void> {
  const device = DeviceManager.Instance();
  device.on(Const.EVENT_SHOW, () => {
    device.device.keepScreenOn();
    Singletons.Enable();
  });
  device.on(Const.EVENT_HIDE, () => {
    device.device.restoreScreenBrightness();
    Singletons.Disable();
  });
  // The message has a single callback, a restart of the game.
  viewHooks.codeFailed = () =>
    globalNetworkDialog({ lab1: I18N("重新进店"), btnType: 1, callback1: () => device.device.restartGame() });
  device.device.listenMemory();
  const launcher = new GameLauncher(door);
  // Must come before `run`, which asks for the instance of GameLoginManager almost at once.
  launcher.loadingInit();
  await launcher.run();
}
