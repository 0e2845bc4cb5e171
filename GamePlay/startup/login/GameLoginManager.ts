// From the door to the game: who plays, on which server, and the session with it.
import { platform } from "#engine/platform";
import { ShowTips } from "#main/BaseView";
import { Const } from "#main/Const";
import { getModel, ModelManager } from "#main/ModelManager";
import { Singleton } from "#main/Singleton";
import type { AccountType } from "#main/sdk/account/AccountBase";
import { consent } from "#main/sdk/consent";
import { SdkUtils } from "#main/sdk/SdkUtils";
import { I18N } from "#main/text";
import { ViewManager } from "#main/ViewManager";
import { errorText } from "#net/errorText";
import { loginSign } from "#net/gatewayLogin";
import { ServerManager } from "#net/ServerManager";
import type { C2G_Login, G2C_Login, LoginExtension } from "#proto/gen/messages";
import { RET } from "#proto/RET";
import { leaveGame } from "#shared/leaveGame";
import { GameTrackUtils } from "../../sdk/GameTrackUtils";
import { asked } from "../address";
import { Game } from "../Game";
import { GameConfig } from "../GameConfig";
import { loadPatches } from "../patches/patches";
import { persist, Told } from "../persist";
import { type Account, CLOSED, type GameServer, lobby, NEW, type ServerList, type ServerNews } from "./lobby";
import { askPlatform, keepType, platformAccount } from "./platformAccount";

const ACCOUNT = "LOCAL_ACCOUNT_NAME";
const SERVER_ID = "LOCAL_SERVER_ID";
const SERVER_NAME = "LOCAL_SERVER_KEY";
/** In milliseconds; the session itself would go on trying for ever. */
const PATIENCE = 15_000;

type Place = Pick<GameServer, "id" | "name">;

export class GameLoginManager extends Singleton {
  /** Where the player is, or is about to go. */
  server: Place | undefined;
  /** The server list has it. One that an address names is taken at its word. */
  private exists = false;
  private account: Account = { userId: "", token: "" };
  /** Whoever waits for the session to begin, and what ends the waiting. */
  private waiting: { fail(e: Error): void; tooLong: ReturnType<typeof setTimeout> } | undefined;

  override OnLoad(): void {
    const id = Number(asked("server") ?? platform.storage.get(SERVER_ID));
    this.exists = asked("server") !== null;
    if (id > 0) this.server = { id, name: platform.storage.get(SERVER_NAME) ?? "" };
  }

  /** A session is open, or was and comes back. */
  get isIn(): boolean {
    return ModelManager.hasModel("UserModel") && getModel("UserModel").getUserId() !== null;
  }
  /** Who played here last. */
  get lastAccount(): string {
    return platform.storage.get(ACCOUNT) ?? "";
  }
  servers(): Promise<ServerList> {
    return lobby.servers(this.account.userId || this.lastAccount);
  }
  /** The chosen server while it exists; else the one where this account played last, or one for new players. */
  async findServer(): Promise<Place> {
    if (this.server && this.exists) return this.server;
    const asked = this.servers();
    const { groups, roles } = await told(
      asked,
      "GameGetServerListStart",
      "GameGetServerListEnd",
      "GameGetServerListFail",
    );
    const all = groups.flatMap((group) => group.servers);
    this.exists = true;
    if (this.server && all.some(({ id }) => id === this.server!.id)) return this.server;
    const found =
      all.find(({ id }) => id === lastServer(roles)) ??
      all.find(({ state }) => state === NEW) ??
      all.find(({ state }) => state !== CLOSED);
    if (!found) throw new Told(I18N("现在没有开着的街，请晚点再来。"));
    this.server = found;
    return found;
  }

  /** Opens the session; ends when the player's data has arrived. */
  async login(name: string): Promise<void> {
    const known = platformAccount();
    const signedIn = known.then((account) => account ?? lobby.login(name));
    const [account, { id }] = await Promise.all([
      told(signedIn, "GameSdkStart", "GameSdkSuccess", "GameSdkFail"),
      this.findServer(),
    ]);
    this.account = account;
    const news = await lobby.news(account.userId, id);
    obeyVersion(news.ver.state);
    await told(loadPatches(news.patches), "GameUpdateStart", "GameUpdateEnd");
    take(await told(this.connect(id, news), "GameStartGame", "GameStartSuccess", "GameStartError"));
    this.remember();
    askPlatform();
    if (await known) platform.storage.set(ACCOUNT, account.userId);
    else if (!platform.storage.set(ACCOUNT, name)) ShowTips(I18N("这台设备记不住名字，下次请再写一遍"), 2);
  }

  /** Goes on as somebody else, who signs in for it, on the server where they played last. */
  async switchAccount(type: AccountType): Promise<void> {
    const account = await platformAccount(type);
    if (!account) return;
    const { groups, roles } = await lobby.servers(account.userId);
    const all = groups.flatMap((group) => group.servers);
    const { id, name } = all.find((server) => server.id === lastServer(roles)) ?? this.server!;
    await this.switchServer(id, name, account);
    if (this.account !== account) return;
    keepType(type);
    platform.storage.set(ACCOUNT, account.userId);
  }

  /** Goes on at another server. When that fails, everything stays as it is. */
  async switchServer(id: number, name: string, account = this.account): Promise<void> {
    const views = ViewManager.Instance();
    const before = { id: this.server!.id, account: this.account };
    const go = async (to: number, as: Account) => {
      this.account = as;
      return this.connect(to, await lobby.news(as.userId, to));
    };
    views.lock("switchServer");
    views.showLoading(true);
    views.ShowTips(I18N("正在切换服务器"));
    let reply: G2C_Login;
    try {
      reply = await go(id, account);
    } catch {
      GameTrackUtils.TrackAll("SwitchServerError");
      views.ShowTips(I18N("那条街现在去不了，稍后再试吧"));
      return take(await persist("back to the old server", () => go(before.id, before.account)));
    } finally {
      views.showLoading(false);
      views.unlock("switchServer");
    }
    GameTrackUtils.TrackAll("SwitchServerSuccess");
    this.server = { id, name };
    this.remember();
    leaveGame();
    take(reply);
    Game.Startup();
  }

  /** The session ended before it had begun: whoever waits for it hears why. False when nobody does. */
  refused(text: string): boolean {
    const waiting = this.stopWaiting();
    waiting?.fail(new Told(text));
    return !!waiting;
  }
  private stopWaiting() {
    const { waiting } = this;
    clearTimeout(waiting?.tooLong);
    this.waiting = undefined;
    return waiting;
  }

  private connect(id: number, { gateway }: Pick<ServerNews, "gateway">): Promise<G2C_Login> {
    const session = ServerManager.Instance();
    this.stopWaiting();
    return new Promise((done, fail) => {
      const tooLong = setTimeout(() => {
        session.close();
        this.refused(I18N("这条街没有人应门，可能是网络不通。"));
      }, PATIENCE);
      this.waiting = { fail, tooLong };
      session.connect(
        gateway,
        () => this.request(id),
        (reply, code) => {
          if (code !== RET.Success) session.host.showNetworkDialog(whyNot(code));
          else if (this.stopWaiting()) done(reply);
          else take(reply); // the line was lost and is back
        },
      );
    });
  }

  private request(serverId: number): C2G_Login {
    const { userId: account, token } = this.account;
    const time = Math.floor(Date.now() / 1000);
    const signed = { token, account, serverId, deviceId: SdkUtils.getLocalUUID(), time };
    return {
      ...signed,
      sign: loginSign(signed, GameConfig.GATEWAY_KEY),
      extension: whereFrom(),
    } as C2G_Login;
  }

  private remember(): void {
    const { id, name } = this.server!;
    platform.storage.set(SERVER_ID, String(id));
    platform.storage.set(SERVER_NAME, name);
  }
}

const whyNot = (code: number): string =>
  (code !== RET.Refused && errorText(code, false)) || I18N("进不了店，请再试一次。");

/** Where an account played last. */
export const lastServer = (roles: ServerList["roles"]): number | undefined =>
  [...roles].sort((a, b) => b.lastLogin - a.lastLogin)[0]?.sid;

/** Whose account and device this is. What the device can do is told only with the player's consent. */
const whereFrom = (): Partial<LoginExtension> => ({
  openId: GameTrackUtils.getSDKOpenId(),
  platform: GameTrackUtils.getPlatformID(),
  os: platform.system.os,
  deviceType: consent.given ? GameTrackUtils.getDeviceType() : undefined,
  clientMem: consent.given ? GameTrackUtils.getClientMem() : undefined,
  clientId: GameTrackUtils.getClientId(),
  unionId: GameTrackUtils.getWxUnionId(),
  gameId: String(GameTrackUtils.getGameID()),
});

/** Counts a step on the way into the game: that it began, and how it ended. */
async function told<T>(step: Promise<T>, begun: string, done: string, failed?: string): Promise<T> {
  GameTrackUtils.TrackAll(begun);
  try {
    const result = await step;
    GameTrackUtils.TrackAll(done);
    return result;
  } catch (e) {
    if (failed) GameTrackUtils.TrackAll(failed);
    throw e;
  }
}

/** Gives the player's data to the models. */
function take({ result, time }: G2C_Login): void {
  getModel("UserModel").clock.sync(time);
  getModel("GlobalModel").handLoginServerData(result!.data!);
}

/** 1 is a public version, 3 one of ours to test; 2 is reviewed by a platform, which gets the game that players get. */
function obeyVersion(state: number): void {
  Const.SERVER_VER_STATE = state === 2 ? 1 : state;
}
