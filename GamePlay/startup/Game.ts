import { log } from "#engine/log";
import { platform } from "#engine/platform";
import { AudioManager } from "#main/AudioManager";
import { Const } from "#main/Const";
import { ViewManager } from "#main/ViewManager";
import { loadLater } from "./loadLater";
import { applySettings } from "./settings";

export const Game = {
  /** The player is here: their settings and the first real screen. */
  Startup(): void {
    const views = ViewManager.Instance();
    firstSounds();
    applySettings();
    const before = [...views.views];
    views.ShowView("mainView", "MainView", undefined, (view) => {
      view.onStands = () => {
        for (const door of before) views.closeViewOf(door);
        log("the shop is open");
        void loadLater();
      };
    });
  },
};

/** In the messaging app on this system players turn sounds on themselves. */
function firstSounds(): void {
  if (!Const.PLATFORM_IS_WECHAT || !Const.OS_IS_IOS || platform.storage.get("GAME_SET_AUDIO") !== null) return;
  AudioManager.soundEnabled = AudioManager.musicEnabled = false;
}
