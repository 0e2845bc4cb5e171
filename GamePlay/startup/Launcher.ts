/*
 * Takes the game from the first script to its main code. The device comes first, since both the
 * settings and a restart go through it; then settings and code load side by side. GameConfig,
 * shared by the modules that import it, is filled before GameMain runs.
 */
import { AudioManager } from "#main/AudioManager";
import { Singletons } from "#main/Singleton";
import { DeviceManager } from "#main/sdk/DeviceManager";
import { SdkTimerRecord } from "#main/sdk/ga/SdkTimerRecord";
import type { SdkConfig } from "#main/sdk/records";
import { type SdkBuild, SdkManager } from "#main/sdk/SdkManager";
import { emGaEnv, SdkSystemInfo } from "#main/sdk/SdkSystemInfo";
import { I18N } from "#main/text";
import { TrackUtils } from "../sdk/TrackUtils";
import { absolute } from "./address";
import { GameConfig } from "./GameConfig";
import type { LoginView } from "./login/LoginView";
import { inTime, persist, tell } from "./persist";

/** In milliseconds. */
const PATIENCE = 20_000;

/**
 * Reads the settings of this build, gets the platform ready and hands over to the game. `loadSdk` brings the platform's own
 * components; some have none.
 */
export async function Launcher(door: LoginView, loadSdk: () => Promise<SdkBuild | undefined>): Promise<void> {
  door.showLoading(0.05, I18N("正在开灯…"));
  const sdk = SdkManager.getInstance().Init();
  const device = Singletons.AddSingleton(DeviceManager.Create());
  device.device.keepScreenOn();
  AudioManager.applySettings();
  // Errors in loading are caught inside, so a failure while the settings are still awaited is
  // dealt with there.
  const code = loadCode(device, loadSdk); // while the settings are read
  await persist("settings", () => readSettings(device), PATIENCE);
  // `classes` is what `loadSdk` brought, undefined on platforms without components; Setup
  // therefore waits for this line.
  const [{ GameMain }, classes] = await code;
  sdk.Setup(emGaEnv.Online, "1.0.0", false, classes);
  TrackUtils.TrackAll("GameStart");
  TrackUtils.TrackAll("GameLoading1Start");
  TrackUtils.TrackAll("GameLoadingBar1Start", { gloadingTime: SdkTimerRecord.getInstance().getTimeSinceStart() });
  door.showLoading(0.15, I18N("正在擦柜台…"));
  await GameMain(door);
}

/** Browsers never ask again for code that they could not load: only a fresh page does. */
async function loadCode<T>(
  { device }: DeviceManager,
  loadSdk: () => Promise<T>,
): Promise<[game: typeof import("./GameMain"), sdk: T]> {
  try {
    // One limit of 20 seconds for both together, not for each.
    return await inTime(Promise.all([import("./GameMain"), loadSdk()]), PATIENCE);
  } catch (e) {
    await tell("game code", e);
    device.restartGame();
    // Never settles: Launcher stays at its `await` and doesn't go on without code while the game
    // restarts.
    return new Promise(() => {});
  }
}

async function readSettings(device: DeviceManager): Promise<void> {
  const [game, sdk] = await Promise.all([device.loadGameConfig<GameConfig & SdkConfig>(), device.loadSdkConfig()]);
  // Fills the object in place, so that modules which imported it see the values; keys that the
  // loaded settings lack keep their defaults.
  Object.assign(GameConfig, game);
  // On a page in the folder "play/", "api/" becomes the full address of "play/api/"; a full
  // address stays, so a repeated run does no harm.
  GameConfig.SERVER_URL = absolute(GameConfig.SERVER_URL);
  GameConfig.CDN_URL = absolute(GameConfig.CDN_URL);
  GameConfig.SITE_URL = absolute(GameConfig.SITE_URL);
  const info = SdkSystemInfo.getInstance();
  info.ChangeConfig(game, emGaEnv.Online);
  info.ChangeConfig(sdk, emGaEnv.Online);
}
