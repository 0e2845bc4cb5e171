// From the loading bar to the first screen, step by step.
import { loadBundle, loadPictures } from "#engine/assets";
import { getModel } from "#main/ModelManager";
import { ResourceManager } from "#main/ResourceManager";
import { predownloads } from "#main/registry";
import { ScheduleManager } from "#main/ScheduleManager";
import { Singletons } from "#main/Singleton";
import { I18N, Lang } from "#main/text";
import { ViewManager } from "#main/ViewManager";
import { HttpManager } from "#net/HttpManager";
import { ServerManager } from "#net/ServerManager";
import { BattleReplayManager } from "../battle/flow/BattleReplayManager";
import { askAccount } from "./askAccount";
import { Game } from "./Game";
import { GameLoginManager } from "./GameLoginManager";
import { gameHost } from "./gameHost";
import { LoadConfig } from "./LoadConfig";
import type { LoginView } from "./LoginView";
import { awaitOpening } from "./maintenance";
import { persist } from "./persist";
import { watchUpdates } from "./updates";

/** In milliseconds; bundles go on loading when it ends. */
const PATIENCE = 30_000;
/** What every screen is made of. */
const SHARED = ["res", "bmfont", "prefab"];

export class GameLauncher {
  private shared: Promise<unknown> | undefined;

  constructor(private readonly door: LoginView) {}

  /** Those that the first screen needed are there already. */
  loadingInit(): void {
    Singletons.AddSingleton(HttpManager.Create());
    Singletons.AddSingleton(ServerManager.Create()).use(gameHost);
    Singletons.AddSingleton(GameLoginManager.Create());
    Singletons.AddSingleton(BattleReplayManager.Create());
    ScheduleManager.Instance().serverTime = () => getModel("UserModel").getServerTime();
    ViewManager.Instance().SetShowClickEffect(0);
  }

  async run(): Promise<void> {
    const { door } = this;
    door.showLoading(0.25, I18N("看看今天营不营业…"));
    await persist("opening hours", awaitOpening);
    watchUpdates();
    door.showLoading(0.4, I18N("正在理货…"));
    const records = () => Promise.all([LoadConfig.loadTexts(), LoadConfig.loadConfigExtend()]);
    await persist("tables and texts", records, PATIENCE);
    door.showLoading(0.6, I18N("正在开门…"));
    void this.loadShared(); // while the player types
    await askAccount(door);
    door.showLoading(0.8, Lang(`LOADING_TIP_${1 + Math.floor(Math.random() * TIPS)}`));
    await persist("shared pictures", () => this.loadShared(), PATIENCE);
    door.showLoading(1, I18N("欢迎光临！"));
    Game.Startup();
    ResourceManager.preload(predownloads(), () => {});
  }

  private loadShared(): Promise<unknown> {
    this.shared ??= Promise.all(SHARED.map(loadBundle)).then(() => loadPictures(["tex/ui/panel/card"]));
    return this.shared;
  }
}
const TIPS = 6;
