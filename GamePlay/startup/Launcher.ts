import { AudioManager } from "#main/AudioManager";
import { Singletons } from "#main/Singleton";
import { DeviceManager } from "#main/sdk/DeviceManager";
import type { SdkConfig } from "#main/sdk/records";
import { SdkManager } from "#main/sdk/SdkManager";
import { emGaEnv, SdkSystemInfo } from "#main/sdk/SdkSystemInfo";
import { I18N } from "#main/text";
import { absolute } from "./address";
import { GameConfig } from "./GameConfig";
import type { LoginView } from "./login/LoginView";
import { inTime, persist, tell } from "./persist";

/** In milliseconds. */
const PATIENCE = 20_000;

/** Reads the settings of this build, gets the platform ready and hands over to the game. */
export async function Launcher(door: LoginView): Promise<void> {
  door.showLoading(0.05, I18N("正在开灯…"));
  const device = Singletons.AddSingleton(DeviceManager.Create());
  device.device.keepScreenOn();
  AudioManager.applySettings();
  const game = loadGame(device); // while the settings are read
  await persist("settings", () => readSettings(device), PATIENCE);
  SdkManager.getInstance().Init().Setup(emGaEnv.Online, "1.0.0", false);
  const { GameMain } = await game;
  door.showLoading(0.15, I18N("正在擦柜台…"));
  await GameMain(door);
}

/** Browsers never ask again for code that they could not load: only a fresh page does. */
async function loadGame({ device }: DeviceManager): Promise<typeof import("./GameMain")> {
  try {
    return await inTime(import("./GameMain"), PATIENCE);
  } catch (e) {
    await tell("game code", e);
    device.restartGame();
    return new Promise(() => {});
  }
}

async function readSettings(device: DeviceManager): Promise<void> {
  const [game, sdk] = await Promise.all([device.loadGameConfig<GameConfig & SdkConfig>(), device.loadSdkConfig()]);
  Object.assign(GameConfig, game);
  GameConfig.SERVER_URL = absolute(GameConfig.SERVER_URL);
  GameConfig.CDN_URL = absolute(GameConfig.CDN_URL);
  GameConfig.SITE_URL = absolute(GameConfig.SITE_URL);
  const info = SdkSystemInfo.getInstance();
  info.ChangeConfig(game, emGaEnv.Online);
  info.ChangeConfig(sdk, emGaEnv.Online);
}
