// From the loading bar to the first screen, step by step.
import { loadPictures } from "#engine/assets";
import { Singletons } from "#main/Singleton";
import { SdkTimerRecord } from "#main/sdk/ga/SdkTimerRecord";
import { I18N, Lang } from "#main/text";
import { ViewManager } from "#main/ViewManager";
import { HttpManager } from "#net/HttpManager";
import { ServerManager } from "#net/ServerManager";
import { BattleReplayManager } from "../battle/flow/BattleReplayManager";
import { GameTrackUtils } from "../sdk/GameTrackUtils";
import { Game } from "./Game";
import { gameHost } from "./gameHost";
import { LoadConfig } from "./LoadConfig";
import { loadShared } from "./loadShared";
import { askAccount } from "./login/askAccount";
import { GameLoginManager } from "./login/GameLoginManager";
import type { LoginView } from "./login/LoginView";
import { awaitOpening } from "./maintenance";
import { persist } from "./persist";
import { watchUpdates } from "./updates";

/** In milliseconds; bundles go on loading when it ends. */
const PATIENCE = 30_000;
export class GameLauncher {
  /** Each runs once, however often a patient player asks for it. */
  private readonly records = once(() => Promise.all([LoadConfig.loadTexts(), LoadConfig.loadConfigExtend()]));
  private readonly shared = once(async () => {
    await loadShared();
    // Items, skills and faces travel while the player types; the main screen waits a moment for them itself.
    loadPictures(["tex/ui/item/gift", "tex/ui/iconSkill/4001", "tex/ui/heroIcon/courier"]).catch(() => {});
    await loadPictures(["tex/ui/panel/card", "tex/ui/icon/diamond"]);
  });

  constructor(private readonly door: LoginView) {}

  /** Those that the first screen needed are there already. */
  loadingInit(): void {
    Singletons.AddSingleton(HttpManager.Create());
    Singletons.AddSingleton(ServerManager.Create()).use(gameHost);
    Singletons.AddSingleton(GameLoginManager.Create());
    Singletons.AddSingleton(BattleReplayManager.Create());
    ViewManager.Instance().SetShowClickEffect(0);
  }

  async run(): Promise<void> {
    const { door } = this;
    door.showLoading(0.25, I18N("看看今天营不营业…"));
    // What is needed soon is asked for now; who waits for it hears of a failure.
    void this.records();
    GameLoginManager.Instance()
      .findServer()
      .catch(() => {});
    await persist("opening hours", awaitOpening);
    watchUpdates();
    track("GameLoading1End", "GameLoadingBar1End");
    track("GameLoading2Start", "GameLoadingBar2Start");
    door.showLoading(0.4, I18N("正在理货…"));
    await persist("tables and texts", this.records, PATIENCE);
    door.showLoading(0.6, I18N("正在开门…"));
    void this.shared(); // while the player types
    track("GameLoading2End", "GameLoadingBar2End");
    await askAccount(door);
    door.showLoading(0.8, Lang(`LOADING_TIP_${1 + Math.floor(Math.random() * TIPS)}`));
    await persist("shared pictures", this.shared, PATIENCE);
    door.showLoading(1, I18N("欢迎光临！"));
    Game.Startup();
  }
}

/** A step of the loading, and how long the player has seen the bar by then. */
function track(step: string, bar: string): void {
  GameTrackUtils.TrackAll(step);
  GameTrackUtils.TrackAll(bar, { gloadingTime: SdkTimerRecord.getInstance().getTimeSinceStart() });
}

const once = <T>(load: () => Promise<T>): (() => Promise<T>) => {
  let loading: Promise<T> | undefined;
  return () => {
    loading ??= load();
    loading.catch(() => {
      loading = undefined;
    });
    return loading;
  };
};
const TIPS = 6;
